/*
 * Pays daily rewards for kills, in one row of grades for ordinary demons and one for bosses. Kills
 * come from the day's deeds and are capped by the gates passed; claims are counted here, and that
 * count decides which grade is next. The client is told on request, when a kill completes a grade
 * and after each claim.
 */
import { DailyDemonCfg } from "../../src/modules/config/DailyDemonCfg";
import { capOf } from "../../src/modules/dailyDemon/caps";
import * as messages from "../../src/modules/dailyDemon/messages";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { doneToday, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { passedGates } from "./gates";
import { growth } from "./player";

const DEMONS = 901151;
const [MINOR, BOSS] = [0, 1] as const;
/** So many rewards of each kind a day. */
const MOST = [4, 4] as const;

/**
 * Indexed by kind: ordinary demons first, then bosses.
 */
const claims = dayPart("dailyDemon", () => ({ claimed: [0, 0] }));

/** Bosses count for themselves only. */
function killsOf(player: Player, kind: 0 | 1): number {
  const bosses = doneToday(player, "boss");
  // The count of kills includes the bosses, so they are taken off: 9 kills with 2 bosses make 7
  // before the cap.
  const kills = kind === BOSS ? bosses : doneToday(player, "kill") - bosses;
  return Math.min(capOf(kind, passedGates(player) + 1), kills);
}

function infoOf(player: Player): messages.DemonInfo {
  const [minor = 0, boss = 0] = claims(player).claimed;
  const kills = [killsOf(player, MINOR), killsOf(player, BOSS)] as const;
  return [...kills, minor, boss, ...MOST, growth(player).rebirth];
}

/**
 * Grades count from 1, so after two claims this is the row of grade 3; null if there is none.
 */
const nextOf = (player: Player, kind: 0 | 1) =>
  DailyDemonCfg.instance.rowOf(growth(player).rebirth, (claims(player).claimed[kind] ?? 0) + 1, kind);

const tell = (player: Player): void => player.send(messages.demons, infoOf(player));
answer(messages.askDemons, tell);
keepsTold(tell);

/** Only the kill that earns a reward is news. */
onDeed.push((player, name) => {
  const kind = name === "boss" ? BOSS : MINOR;
  if (name !== "kill" && name !== "boss") return;
  // Equality finds the moment: with a need of 4 and a higher cap, the fourth kill tells and the
  // fifth doesn't.
  if (isFunctionOpen(player, DEMONS) && killsOf(player, kind) === nextOf(player, kind)?.need) tell(player);
});

answer(messages.claimDemons, (player, [kind]) => {
  // The client may send any number; only the two known kinds get through to the claim.
  player.send(messages.demonsClaimed, [kind === MINOR || kind === BOSS ? claim(player, kind) : REFUSED]);
});

function claim(player: Player, kind: 0 | 1): number {
  const row = nextOf(player, kind);
  const claimed = claims(player).claimed;
  // Needs are compared with all kills of the day, as claiming doesn't use them up.
  const isEarned = row !== null && killsOf(player, kind) >= row.need && (claimed[kind] ?? 0) < MOST[kind];
  if (!isEarned || !isFunctionOpen(player, DEMONS)) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  claimed[kind] = (claimed[kind] ?? 0) + 1;
  give(player, row.rewards, TOLD);
  // Comes after the count has gone up, so that the client sees the new one.
  tell(player);
  return 0;
}
