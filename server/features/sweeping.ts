/*
 * Gives a player a limited number of sweeps, each paying two hours of idle income at once. infoOf
 * works out what is left, the total and the rewards, and serves both the messages and the sweep
 * itself, so what is shown and what is paid come from the same sum. Using a sweep or buying one
 * sends fresh info before the answer code.
 */
import { OnhookIncomeCfg } from "../../src/modules/config/OnhookIncomeCfg";
import * as messages from "../../src/modules/lineClearOut/messages";
import { COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { buySweep } from "../../src/modules/vip/messages";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { passedGates } from "./gates";
import { boughtToday, buyOne, sales } from "./vip";

const SWEEPING = 107;
const PRIVILEGE = 68;
const FREE = 2;
const HOURS = 2;

/** Bought by themselves, not for a copy. */
sales.set(PRIVILEGE, []);

const made = dayPart("sweeping", () => ({ times: 0 }));

function infoOf(player: Player): messages.SweepingInfo {
  // Bought sweeps add to the two free ones: with one bought and two made, the result is 1 left of
  // 3.
  const all = FREE + boughtToday(player, PRIVILEGE);
  const gate = passedGates(player);
  // The income is that of the gate the player is now facing. Past the last row it falls back to
  // the gate already passed, and if that has no row either the rewards are 0.
  const income = OnhookIncomeCfg.instance.getIncomeCfgByLv(gate + 1) ?? OnhookIncomeCfg.instance.getIncomeCfgByLv(gate);
  const rewards = [
    [COPPER, HOURS * (income?.copper ?? 0)],
    [EXPERIENCE, HOURS * (income?.exp ?? 0)],
  ] as const;
  return [Math.max(0, all - made(player).times), all, rewards];
}

const tell = (player: Player): void => player.send(messages.sweepingChanged, infoOf(player));
keepsTold(tell);

answer(messages.askSweepingState, (player) => player.send(messages.sweepingState, [isFunctionOpen(player, SWEEPING)]));
answer(messages.askSweeping, (player) => player.send(messages.sweeping, infoOf(player)));

answer(messages.sweepAll, (player) => {
  // The rewards are taken before the count goes up, and the same values are given below.
  const [left, , rewards] = infoOf(player);
  const isAllowed = left > 0 && isFunctionOpen(player, SWEEPING);
  if (isAllowed) {
    made(player).times++;
    give(player, rewards, TOLD);
    // This must follow the increment, because infoOf reads the count again to tell the client what
    // is left.
    tell(player);
  }
  player.send(messages.swept, [isAllowed ? 0 : REFUSED]);
});

answer(buySweep, (player) => {
  const code = buyOne(player, PRIVILEGE);
  // Only a completed purchase changes the total, so a refused one sends nothing but its code.
  if (code === 0) tell(player);
  player.send(messages.sweepBought, [code]);
});
