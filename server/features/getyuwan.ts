/*
 * Counts the seconds that a player spends online and gives him one gift when there are enough of
 * them. A clock adds to the count of everyone online, `tell` reports it on entry and at intervals,
 * and a claim checks it again on the server before giving anything. Count and claim are kept in
 * the role.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { claimOnlineGift, onlineGiftClaimed, onlineGiftState } from "../../src/modules/getyuwan/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";

const FUNCTION = 409;
const [NEEDED_SECONDS, GIFT] = [81001, 81002];
const SECOND = 1000;
const PUT_RIGHT_EVERY = 30;

/** Counts on from session to session. */
const kept = rolePart("onlineTime", () => ({ seconds: 0, isClaimed: false }));

/**
 * Without a configured value this is 0, and the gift is ready at once.
 */
const needed = (): number => BlendCfg.instance.getIntParam(NEEDED_SECONDS)?.[0] ?? 0;

function tell(player: Player): void {
  const { seconds, isClaimed } = kept(player);
  player.send(onlineGiftState, [seconds, isClaimed ? 1 : 0]);
}

onEntry(tell);

clock.every(SECOND, () => {
  for (const player of World.instance.online) {
    const part = kept(player);
    // The count stops at the goal, so reaching it is told once. If 100 seconds are needed, word
    // goes out at 30, 60, 90 and 100.
    if (part.isClaimed || part.seconds >= needed()) continue;
    part.seconds++;
    // Clients count by themselves; now and then they are put right.
    if (part.seconds === needed() || part.seconds % PUT_RIGHT_EVERY === 0) tell(player);
  }
});

function claim(player: Player): number {
  const part = kept(player);
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(GIFT) ?? [];
  if (part.isClaimed || part.seconds < needed() || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  // A full bag leaves the gift unclaimed, so he can try again.
  if (!hasRoom(player, [[itemId, count]])) return NO_ROOM;
  part.isClaimed = true;
  give(player, [[itemId, count]], TOLD);
  tell(player);
  return 0;
}

answer(claimOnlineGift, (player) => player.send(onlineGiftClaimed, [claim(player)]));

/** It waits for him. */
veteran((player) => {
  kept(player).seconds = needed();
});
