/*
 * Gives rewards for days of coming, in two gifts that share one count: the second begins when the
 * days of the first are used up. With seven days in the first gift, the ninth counted day is day 2
 * of the second. The count goes up when it is read, at most once a day, so every reply built from
 * `dayOf` also keeps it current. Claims are remembered by gift and day, and what is claimed
 * decides how long the second gift runs.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { type DayGift, dayGifts } from "../../src/modules/seven_day/dayGifts";
import * as messages from "../../src/modules/seven_day/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";

const { sevenDay, halfMonth } = dayGifts;
const [ENDED, RUNS] = [0, 1];

/** Days on which the player came, from the opening of the first gift on: the second follows it. */
const part = rolePart("seven_day", () => ({
  count: 0,
  latest: "",
  claimed: { [sevenDay.kind]: [] as number[], [halfMonth.kind]: [] as number[] },
}));

/**
 * Counts today if it isn't counted yet and the first gift is open. Missed days don't matter:
 * coming on Monday and Thursday makes two. Before the opening the count stays as it is.
 */
function daysOf(player: Player): number {
  const own = part(player);
  if (own.latest !== days().name && isFunctionOpen(player, sevenDay.funcId)) {
    own.count++;
    own.latest = days().name;
  }
  return own.count;
}

/** On which day of a gift the player is; 0 before its first one. */
const dayOf = (player: Player, gift: DayGift): number =>
  gift === sevenDay ? daysOf(player) : Math.max(0, daysOf(player) - sevenDay.lastDay);

/**
 * A missing list is stored as it is made, so that what `claim` pushes into it is kept.
 */
const claimedOf = (player: Player, { kind }: DayGift): number[] => (part(player).claimed[kind] ??= []);
/**
 * Days count from 1, each with 1 if claimed and 0 if not, those still to come included.
 */
const statesOf = (player: Player, gift: DayGift): messages.DayState[] =>
  Array.from({ length: gift.lastDay }, (_, i) => [i + 1, claimedOf(player, gift).includes(i + 1) ? 1 : 0]);

/** It runs from its first day on until everything is claimed. */
const runs = (player: Player): boolean =>
  dayOf(player, halfMonth) > 0 && claimedOf(player, halfMonth).length < halfMonth.lastDay;
// The second gift is also listed among the running activities, under the id of its function.
runningActivities.set(halfMonth.funcId, (player) => [halfMonth.funcId, 0, 0, runs(player) ? RUNS : ENDED, 0, []]);

const sevenDayInfo = (player: Player): messages.SevenDayInfo => [dayOf(player, sevenDay), statesOf(player, sevenDay)];
const halfMonthInfo = (player: Player): messages.HalfMonthInfo => [
  runs(player) ? 1 : 0,
  dayOf(player, halfMonth),
  statesOf(player, halfMonth),
];
answer(messages.askSevenDay, (player) => player.send(messages.sevenDay, sevenDayInfo(player)));
answer(messages.askHalfMonth, (player) => player.send(messages.halfMonth, halfMonthInfo(player)));

function tell(player: Player): void {
  player.send(messages.sevenDayChanged, sevenDayInfo(player));
  player.send(messages.halfMonthChanged, halfMonthInfo(player));
}
keepsTold(tell);

/**
 * A day that has been reached can be claimed later too, as long as its function is open.
 */
function claim(player: Player, gift: DayGift, day: number): number {
  const claimed = claimedOf(player, gift);
  const row = DataCfg.rows("day_gift").find((one) => one.kind === gift.kind && one.day === day);
  // A day without a row, one still to come and one already claimed are refused alike.
  if (!row || day > dayOf(player, gift) || claimed.includes(day) || !isFunctionOpen(player, gift.funcId))
    return REFUSED;
  if (!hasRoom(player, row.reward)) return NO_ROOM;
  // Marked before the items are given and before `tell`, which sends the states anew.
  claimed.push(day);
  give(player, row.reward, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimSevenDay, (player, [day]) =>
  player.send(messages.sevenDayClaimed, [claim(player, sevenDay, day)]),
);
answer(messages.claimHalfMonth, (player, [day]) =>
  player.send(messages.halfMonthClaimed, [claim(player, halfMonth, day)]),
);

/** He is on the fifth day of the first gift; the other one on the fourth of the second. */
veteran((player) => {
  const isLater = player.role.account === BACHELOR;
  // Today counts as already seen, or the first request would add a day to the count set below.
  part(player).latest = days().name;
  // Past the first gift by four, which `dayOf` turns into day 4 of the second.
  part(player).count = isLater ? sevenDay.lastDay + 4 : 5;
  part(player).claimed[sevenDay.kind] = isLater ? [1, 2, 3, 4, 5, 6, 7] : [1];
});
