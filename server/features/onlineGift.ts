/*
 * Rewards the time a player spends online in a day. A timer adds one second to each online player
 * whose function is open, and a gift becomes ready once the seconds reach its minutes. The list is
 * sent when asked for, after a claim, and in the very second a gift becomes ready, so the client
 * can count down by itself in between.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/onlineGift/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { eachSecond, keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";

const FUNCTION = 8;
/**
 * The two have different units: milliseconds in a second, and seconds in a minute.
 */
const [SECOND, MINUTE] = [1000, 60];

/** Time counts on from login to login of a day. */
const today = dayPart("onlineGift", () => ({ seconds: 0, claimed: [] as number[] }));

const rows = () => DataCfg.rows("online_gift");
function stateOf(player: Player, { id, minutes }: ReturnType<typeof rows>[number]): ClaimState {
  const { seconds, claimed } = today(player);
  if (claimed.includes(id)) return ClaimState.claimed;
  return seconds >= minutes * MINUTE ? ClaimState.ready : ClaimState.notYet;
}

function tell(player: Player): void {
  const { seconds } = today(player);
  // The client gets milliseconds, never below zero: for a gift of 5 minutes after 240 seconds, 300
  // - 240 = 60 seconds are sent as 60000.
  const left = (minutes: number): number => Math.max(0, minutes * MINUTE - seconds) * SECOND;
  player.send(messages.onlineGifts, [rows().map((row) => [row.id, stateOf(player, row), left(row.minutes)] as const)]);
}
answer(messages.askOnlineGifts, tell);
keepsTold(tell);

eachSecond.push(() => {
  for (const player of World.instance.online) {
    if (!isFunctionOpen(player, FUNCTION)) continue;
    const part = today(player);
    part.seconds++;
    // Equality is enough because the count rises by exactly one, so a limit can't be skipped and
    // is met in one tick, not in all later ones.
    if (rows().some(({ minutes }) => minutes * MINUTE === part.seconds)) tell(player);
  }
});

function claim(player: Player, id: number): number {
  const row = rows().find((one) => one.id === id);
  if (!row || stateOf(player, row) !== ClaimState.ready || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!hasRoom(player, row.reward)) return NO_ROOM;
  // Noted before `tell`, so the new list already shows the gift as claimed when the reply follows
  // it.
  today(player).claimed.push(id);
  give(player, row.reward, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimOnlineGift, (player, [id]) => player.send(messages.onlineGiftClaimed, [claim(player, id), id]));

/** One of them is ready. */
veteran((player) => Object.assign(today(player), { seconds: 35 * MINUTE, claimed: [1] }));
