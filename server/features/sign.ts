/*
 * Runs the monthly sign-in on two tracks, daily and app, along with a weekly reward and a rebate
 * on payments. Each track counts its signings and claimed milestones. Whatever reads or changes a
 * track goes through own, which first turns the month if a new one has begun and sends unclaimed
 * milestones by letter. Requests check everything before they change state, then give the goods
 * and tell the client the new state.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/sign/messages";
import { app, daily, type SignTrack, trackOf, tracks } from "../../src/modules/sign/tracks";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, weeks } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { hasMonthCard } from "./monthCard";
import { takeRebate, tellRecharged, toRebate } from "./recharge";
import { sendUnclaimed } from "./unclaimed";

const SIGN = 7;
/** The client shows itself what a day brings. */
const SILENT = 0;
const MORNING = 5;
const HOUR = 3_600_000;
const SCORE = 96350001;
const [SCORE_SHARE, INGOT_SHARE] = [360005, 360006];
const ALREADY = 12702;

interface Signed {
  count: number;
  claimed: number[];
  /** The day that was signed last. */
  last: number;
}
/**
 * A function and not a constant, so that each track gets a claimed list of its own.
 */
const fresh = (): Signed => ({ count: 0, claimed: [], last: 0 });
const parts = rolePart("sign", () => ({ month: 0, tracks: {} as Record<number, Signed>, activity: 0 }));

/** Days and months begin at five in the morning. */
const now = (): Date => new Date(clock.now() - MORNING * HOUR);

/**
 * A milestone is known by its place in the table, and claimed stores those places; reordering the
 * rows within a month would mix up what was taken. A track that was never touched counts as 0
 * days.
 */
const milestonesDue = (track: SignTrack, { count, claimed } = fresh()) =>
  DataCfg.rows("sign_milestone").flatMap((row, i) =>
    count >= row.days && !claimed.includes(i) ? track.ofMilestone(row) : [],
  );

/** What was reached in a month and not taken comes by letter. */
function own(player: Player, track: SignTrack): Signed {
  const part = parts(player);
  // Grows by one each month, also over the new year: June 2027 is 2027 * 12 + 5 = 24329, July is
  // 24330.
  const month = now().getFullYear() * 12 + now().getMonth();
  if (part.month !== month) {
    const last = part.tracks;
    // The month is turned before the letters go out, so a later call finds it done and sends none.
    // The old tracks live on in last just long enough to work out what is due.
    Object.assign(part, { month, tracks: {} });
    for (const one of tracks) sendUnclaimed(player, one.title, milestonesDue(one, last[one.id]));
  }
  return (part.tracks[track.id] ??= fresh());
}

/**
 * The start of the day stands for the day itself. A track never signed has 0 there, which no
 * current day equals.
 */
const isOpen = (player: Player, track: SignTrack): boolean => own(player, track).last !== days(MORNING).begin;

function tell(player: Player): void {
  const [here, there] = [daily, app].map(
    (track) => [own(player, track).count, own(player, track).claimed, isOpen(player, track)] as const,
  );
  if (!here || !there) return;
  // Day 0 of the next month is the last day of this one: for June that gives 30.
  const length = new Date(now().getFullYear(), now().getMonth() + 1, 0).getDate();
  player.send(messages.signState, [...here, length, 0, ...there]);
}
answer(messages.askSign, tell);

function sign(player: Player, track: SignTrack | null): number {
  if (!track || !isFunctionOpen(player, SIGN)) return REFUSED;
  const part = own(player, track);
  if (!isOpen(player, track)) return ALREADY;
  // The reward follows from the number of signings, not from the date: after three, the row at
  // index 3 is next, even if days were missed.
  const row = DataCfg.rows("sign_day")[part.count];
  if (!row) return REFUSED;
  const rewards = track.ofDay(row);
  // A month card doubles the daily track by listing its rewards twice; the app's track stays
  // single. The check for room covers the doubled list.
  const gains = track === daily && hasMonthCard(player) ? [...rewards, ...rewards] : rewards;
  if (!hasRoom(player, gains)) return NO_ROOM;
  Object.assign(part, { count: part.count + 1, last: days(MORNING).begin });
  give(player, gains, SILENT);
  tell(player);
  return 0;
}
answer(messages.sign, (player, [id]) => player.send(messages.signed, [sign(player, trackOf(id))]));

answer(messages.claimMilestone, (player, [index, id]) => {
  const [track, row] = [trackOf(id), DataCfg.rows("sign_milestone")[index]];
  if (!track || !row || !isFunctionOpen(player, SIGN)) return;
  const part = own(player, track);
  const rewards = track.ofMilestone(row);
  // A claim that is not due, was already made or finds no room ends without an answer, and nothing
  // is marked.
  if (part.count < row.days || part.claimed.includes(index) || !hasRoom(player, rewards)) return;
  part.claimed.push(index);
  give(player, rewards, TOLD);
  tell(player);
});

// ---- what the app adds

/** Once a week, from Friday on. */
const FRIDAY = 4;
const ACTIVITY_REWARD = [[SCORE, 50]] as const;

/** Who has taken the reward waits for the next week's. */
const opensFor = (player: Player): number =>
  (parts(player).activity === weeks().begin ? weeks().end : weeks().begin) + FRIDAY * 24 * HOUR;
const tellActivity = (player: Player): void =>
  player.send(messages.appActivity, [0, weeks().end, opensFor(player), "每日签到/积累积分/兑换好礼", "周末签到礼"]);

answer(messages.claimAppActivity, (player) => {
  const isDue = clock.now() >= opensFor(player);
  if (isDue) {
    // Marked before the client is told, so the opening time sent is already that of the next week,
    // and a second claim this week comes too early.
    parts(player).activity = weeks().begin;
    give(player, ACTIVITY_REWARD, TOLD);
    tellActivity(player);
  }
  player.send(messages.appActivityClaimed, [isDue ? 0 : REFUSED]);
});

answer(messages.claimRebate, (player) => {
  const amount = toRebate(player);
  const shareOf = (param: number): number =>
    Math.ceil((amount * (BlendCfg.instance.getIntParam(param)?.[0] ?? 0)) / 100);
  // Shares are rounded up, so 7 at 20 percent give 2 and not 1.4. They are worked out before the
  // rebate is taken.
  const gains = [
    [BOUND_INGOT, shareOf(INGOT_SHARE)],
    [SCORE, shareOf(SCORE_SHARE)],
  ] as const;
  if (amount > 0) {
    takeRebate(player);
    give(player, gains, TOLD);
  }
  player.send(messages.rebateClaimed, [amount > 0 ? 0 : REFUSED]);
  // Sent after a refusal as well, so the client has the current state in either case.
  tellRecharged(player);
});

keepsTold((player) => {
  if (!isFunctionOpen(player, SIGN)) return;
  tell(player);
  tellActivity(player);
});

/** He has come on twelve days, and today is still to be signed. */
veteran((player) => {
  // Since own turns the month first, these values land in the tracks of the current month and are
  // not swept away by the next call.
  for (const track of tracks) Object.assign(own(player, track), { count: 12, claimed: [0], last: 0 });
});
