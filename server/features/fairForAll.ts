/*
 * Counts fair draws by week, for each player and for everybody together, and hangs two activities
 * on the counts: a ranking of players and rebate tiers that open as the common total grows. Each
 * reported fair draw raises both counts, and a check every second sends a changed total to online
 * players who have the rebate open. A tier is paid once a player, by claim or, for those who drew
 * at least once, through sendsUnclaimed.
 */
import type { RowOf } from "../../content/table";
import { rankTime, rebate, rebateGrown } from "../../src/modules/activity_common/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { clock } from "../game/clock";
import { eachSecond } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { eachPerson } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { REFUSED } from "../game/refusals";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { endOf, kinds, onFairDraw, trade, use, usedOf } from "./activityCommon";
import { isFunctionOpen } from "./functions";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { ALL_SERVERS } from "./standings";
import { sendsUnclaimed } from "./unclaimed";

// What players of all servers do at the fair against each other, and together.

const [RANKING, REBATE] = [902205, 902207];
const [RANKED, SHARED] = [9, 11];

const draws = weekPart("fairRank", () => ({ times: 0 }));
rankings.set(RANKING, (player) => draws(player).times);
paysPlaces({ rankType: RANKING, period: weeks(), together: [ALL_SERVERS] });

/** Sample people draw along, all week long. */
const HOURLY = 40;
const HOUR = 3_600_000;
const all = worldPart("fairDraws", () => ({ week: "", times: 0 }));

function drawnByAll(): number {
  const part = all();
  if (part.week !== weeks().name) Object.assign(part, { week: weeks().name, times: 0 });
  const { begin, end } = weeks();
  // Whole hours since the week began, capped at its end, so the sample part stops growing there.
  // With 15 real draws, 2.5 hours into the week give 15 + 2 * 40 = 95.
  return part.times + Math.floor((Math.min(clock.now(), end) - begin) / HOUR) * HOURLY;
}

onFairDraw.push((player, times) => {
  draws(player).times += times;
  // Called for its side effect: in a new week it resets the shared part first. Otherwise the next
  // reading would wipe out the draws added below.
  drawnByAll();
  all().times += times;
});

/** Everybody hears of it when all together have drawn more. */
let told = 0;
eachSecond.push(() => {
  const drawn = drawnByAll();
  // Any difference counts, so the drop at the start of a new week is sent as well.
  if (drawn === told) return;
  told = drawn;
  for (const player of World.instance.online) {
    if (isFunctionOpen(player, REBATE)) player.send(rebateGrown, [REBATE, drawn]);
  }
});

kinds[RANKED] = {
  tell: (player, funcId) => player.send(rankTime, [funcId, endOf(player, funcId)]),
  operate: () => REFUSED,
};

const tiersOf = (funcId: number) => DataCfg.rows("activity_common_rebate").filter((row) => row.funcId === funcId);

const isDue = (player: Player, { funcId, id, num }: RowOf<"activity_common_rebate">): boolean =>
  drawnByAll() >= num && usedOf(player, funcId, id) === 0;

/** For all who have drawn along. */
sendsUnclaimed(weeks(), "全服返利", (player) => {
  const due = draws(player).times > 0 ? tiersOf(REBATE).filter((row) => isDue(player, row)) : [];
  return due.flatMap(({ reward }) => reward);
});

function claim(player: Player, funcId: number, id: number): number {
  const tier = tiersOf(funcId).find((row) => row.id === id);
  if (!tier || !isDue(player, tier)) return REFUSED;
  const code = trade(player, [], tier.reward);
  // Marked as used only after the trade has succeeded, so a failed one leaves the tier open for
  // another try.
  if (code === 0) use(player, funcId, id);
  return code;
}
kinds[SHARED] = {
  tell(player, funcId) {
    const claimed = tiersOf(funcId).flatMap(({ id }) => (usedOf(player, funcId, id) > 0 ? [id] : []));
    player.send(rebate, [funcId, drawnByAll(), claimed, endOf(player, funcId)]);
  },
  operate: claim,
};

veteran((player) => {
  draws(player).times = 85;
});
eachPerson((person, place) => {
  // Falls by 12 a place: 150 for place 0, 6 for place 12, and 0 from place 13 on.
  draws(person).times = Math.max(0, 150 - 12 * place);
});
