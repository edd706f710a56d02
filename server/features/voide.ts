/*
 * Counts the videos a player has watched by day and by week and gives rewards for both. The count
 * rises through a local HTTP route, not by a message of the player; his messages only read the
 * state or claim. Each video of the day has its own reward, while the milestones of the week are
 * claimed one after the other. What is left when a day or week ends is worked out from the same
 * counts and goes out by letter.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/voide/messages";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart, days, weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { featureRoutes, readBody, sendJson } from "../http";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { sendsUnclaimed } from "./unclaimed";

const FUNCTION = 7710;
const [A_DAY, REWARD] = [390004, 902332];
/**
 * Both the stored week and the letters at its end use this hour; if they differed, the letters
 * would be worked out from a week that is already empty or not yet over.
 */
const NEW_WEEK_AT = 5;

const today = dayPart("videos", () => ({ watched: 0, claimed: [] as number[] }));
const ofWeek = weekPart("videosOfWeek", () => ({ watched: 0, milestone: 0 }), NEW_WEEK_AT);

function tell(player: Player): void {
  const { watched, claimed } = today(player);
  // Videos are numbered from 1 in the order watched. With 2 watched and the first claimed this
  // gives [1, 1] and [2, 0].
  const entries = Array.from({ length: watched }, (_, i) => [i + 1, claimed.includes(i + 1) ? 1 : 0] as const);
  const week = ofWeek(player);
  player.send(messages.videos, [watched, entries, [], week.milestone, week.watched]);
}
answer(messages.askVideos, tell);
keepsTold(tell);

/** The host tells who has watched a video to its end. The web has no videos: there it is so at once. */
featureRoutes.push(async (request, response, url) => {
  if (url.pathname !== "/local/video" || request.method !== "POST") return false;
  const { account } = await readBody(request);
  // Only players who are online are searched, so a video counts for nobody who has left.
  const player = World.instance.online.find(({ role }) => role.account === account);
  const most = BlendCfg.instance.getIntParam(A_DAY)?.[0] ?? 0;
  // At the daily limit the request is refused before either count rises, so the week can't gain
  // from further videos.
  if (!player || !isFunctionOpen(player, FUNCTION) || today(player).watched >= most) {
    return sendJson(response, { code: REFUSED }, 400);
  }
  today(player).watched++;
  ofWeek(player).watched++;
  World.instance.store.changed();
  return sendJson(response, { code: 0 });
});

/** What each video brings. */
function rewardOfOne(): (readonly [itemId: number, count: number])[] {
  const reward = BlendCfg.instance.getIntParam(REWARD) ?? [];
  // The parameter is a flat list of items and counts in turn: [7, 2, 8, 5] becomes [7, 2] and [8,
  // 5]. An item at the end without a count gets 0.
  return reward.flatMap((item, i) => (i % 2 === 0 ? [[item, reward[i + 1] ?? 0] as const] : []));
}

function claimVideo(player: Player, id: number): number {
  const { watched, claimed } = today(player);
  const gains = rewardOfOne();
  // Only numbers from 1 up to the count of today exist, and each can be claimed once.
  if (id < 1 || id > watched || claimed.includes(id)) return REFUSED;
  if (!hasRoom(player, gains)) return NO_ROOM;
  claimed.push(id);
  give(player, gains, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimVideo, (player, [id]) => player.send(messages.videoClaimed, [claimVideo(player, id)]));

sendsUnclaimed(days(), "观影有礼", (player) => {
  const { watched, claimed } = today(player);
  // Each claimed number is a watched one and is listed once, so the difference is what was left
  // untaken.
  const left = watched - claimed.length;
  // One letter carries all of them: with 3 watched and 1 claimed, each count is doubled.
  return left > 0 ? rewardOfOne().map(([item, count]) => [item, count * left] as const) : [];
});
sendsUnclaimed(weeks(NEW_WEEK_AT), "观影有礼", (player) => {
  const { watched, milestone } = ofWeek(player);
  // The milestones after the last one claimed whose number of videos was reached; their awards are
  // joined into a single letter.
  const due = DataCfg.rows("advertisement_week").filter(({ id, times }) => id > milestone && times <= watched);
  return due.flatMap(({ award }) => award);
});

/** The next one that hasn't been claimed. */
function claimMilestone(player: Player): number {
  const week = ofWeek(player);
  // The player names no milestone. The first row above the stored id is taken, so the rows have to
  // be in rising order of id for none to be skipped.
  const next = DataCfg.rows("advertisement_week").find(({ id }) => id > week.milestone);
  if (!next || next.times > week.watched) return REFUSED;
  if (!hasRoom(player, next.award)) return NO_ROOM;
  // Storing the id closes this milestone and all those before it, which the letter at the end of
  // the week relies on too.
  week.milestone = next.id;
  give(player, next.award, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimMilestone, (player) => player.send(messages.milestoneClaimed, [claimMilestone(player)]));

/** One video's reward waits, and a milestone. */
veteran((player) => {
  // Two watched and only the first claimed leaves the second one open.
  Object.assign(today(player), { watched: 2, claimed: [1] });
  Object.assign(ofWeek(player), { watched: 11, milestone: 1 });
});
