/*
 * Sells the mall rows of a new server's present day and the packs of the sprint that runs. Both
 * kinds of purchase find the row, check its function and its limit, and leave room, payment and
 * delivery to one shared helper. A purchase is counted by row id in the role part only when the
 * code is 0, and the same counts keep the midnight letter from paying a goal that was claimed. The
 * mall is told again after a purchase, when a goal's value changes, and together with the
 * activities.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/activity_newserver/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { BOUND_INGOT, INGOT } from "../../src/modules/player/currencies";
import { rankedLines } from "../../src/modules/sprint_rank/types";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { onAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { doneSince } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { daysPlayed, growth, openDay } from "./player";
import { pay } from "./purse";
import { tellsWithActivities } from "./schedule";
import { lineAt, turnOf } from "./serverTurns";
import { sendsUnclaimed } from "./unclaimed";

type MallRow = RowOf<"sprint_rank_mall">;
const [GOALS, SHOP, INGOT_GIFTS, GIFTS] = [902411, 902412, 902413, 902414];
/** Opens as early as the goals, and is still open when they are over. */
const SPRINTS = 125;
const PAGE_OF_GOALS = 1;
const BY_LEVEL = 1;
const FOR_INGOTS = 1;

/** Everything belongs to one day or to one sprint, so nothing has to begin anew. */
const own = rolePart("newServerMall", () => ({
  bought: {} as Record<number, number>,
  gifts: {} as Record<number, number>,
}));

/**
 * Takes the day from where the daily period began and not from the clock, so the goals gathered at
 * the close of a day are still those of that day.
 */
const rowsOf = (player: Player): readonly MallRow[] =>
  DataCfg.rows("sprint_rank_mall").filter(({ serverDay }) => serverDay === openDay(player, days().begin));

function goalOf(player: Player, { id, condition }: MallRow): messages.GoalNode {
  // The first condition holds the kind and the target, each in a list of its own: [[1], [30]] asks
  // for level 30. Without a condition the target is 0, which a value of 0 already meets.
  const [[kind = 0] = [], [target = 0] = []] = condition[0] ?? [];
  const line = rankedLines[lineAt(player, days().begin)]?.part;
  // The text has to match the name under which a feature marks the deed, such as "rank of" and the
  // system's name in the appearances.
  const value = kind === BY_LEVEL ? growth(player).level : doneSince(player, `rank of ${line}`);
  return [id, kind, value, target];
}

const mallOf = (player: Player): messages.NewServerMall => {
  const rows = rowsOf(player);
  const bought = rows.map(({ id }) => [id, own(player).bought[id] ?? 0] as const);
  return [openDay(player), rows.map((row) => goalOf(player, row)), bought];
};
const tellMall = (player: Player): void => player.send(messages.newServerMall, mallOf(player));
answer(messages.askNewServerMall, tellMall);

/**
 * The goal is checked before the limit, so a goal not reached gives REFUSED and one already
 * claimed gives SOLD_OUT.
 */
function buy(player: Player, id: number): number {
  const row = rowsOf(player).find((one) => one.id === id);
  if (!row || !isFunctionOpen(player, row.page === PAGE_OF_GOALS ? GOALS : SHOP)) return REFUSED;
  const [, , value, target] = goalOf(player, row);
  const bought = own(player).bought[id] ?? 0;
  if (value < target) return REFUSED;
  if (bought >= row.limit) return SOLD_OUT;
  const code = sell(player, BOUND_INGOT, row.price, row.items);
  // Counted only after the sale, so a full bag or an empty purse doesn't use up the limit.
  if (code === 0) own(player).bought[id] = bought + 1;
  return code;
}

function sell(player: Player, currency: number, price: number, items: MallRow["items"]): number {
  // Room comes first because paying takes the money at once; after that nothing may refuse any
  // more.
  if (!hasRoom(player, items)) return NO_ROOM;
  // A price of 0 skips the purse, which makes free packs possible.
  if (price > 0 && !pay(player, [[currency, price]])) return TOO_POOR;
  give(player, items, TOLD);
  return 0;
}

/** Stops at the first that can't be had. */
answer(messages.buyFromNewServerMall, (player, [ids]) => {
  // What was bought before the refusal stays bought. If the second of three ids is refused, the
  // first is kept, the third isn't tried, and the answer carries the second's code.
  const code = ids.reduce((refused, id) => refused || buy(player, id), 0);
  tellMall(player);
  // An empty list would come out of the reduce as 0, a success, so it is refused here.
  player.send(messages.newServerMallBought, [ids.length > 0 ? code : REFUSED]);
});

/** For who has played on that day. */
sendsUnclaimed(days(), "冲阶奖励", (player) => {
  if (daysPlayed(player).latest !== days().name || !isFunctionOpen(player, SPRINTS)) return [];
  const due = rowsOf(player).filter((row) => {
    const [, , value, target] = goalOf(player, row);
    // One purchase is enough to leave the goal out of the letter.
    return row.page === PAGE_OF_GOALS && value >= target && !own(player).bought[row.id];
  });
  return due.flatMap(({ items }) => items);
});

// ---- packs of the sprint that runs

const sprintOf = (player: Player): number => (turnOf(player).byPower ? turnOf(player).type : 0);

function tellGifts(player: Player): void {
  // While the turn isn't by power, sprintOf gives 0 and no sprint's own packs match.
  const rows = DataCfg.rows("sprint_rank_gift").filter(({ sprintRankType }) => sprintRankType === sprintOf(player));
  const bought = rows.map(({ id }) => [id, own(player).gifts[id] ?? 0] as const);
  // The first value is the time that is left, not the moment of the end.
  player.send(messages.sprintGifts, [turnOf(player).end - clock.now(), bought]);
}
answer(messages.askSprintGifts, tellGifts);

function buyGift(player: Player, id: number): number {
  const row = DataCfg.getCfgById("sprint_rank_gift", id);
  if (!row || row.sprintRankType !== sprintOf(player)) return REFUSED;
  // The type of the row decides two things together: which function must be open and which
  // currency is taken. The price is in param.
  const isForIngots = row.type === FOR_INGOTS;
  if (!isFunctionOpen(player, isForIngots ? INGOT_GIFTS : GIFTS)) return REFUSED;
  const bought = own(player).gifts[id] ?? 0;
  if (bought >= row.limit) return SOLD_OUT;
  const code = sell(player, isForIngots ? INGOT : BOUND_INGOT, row.param, row.items);
  if (code === 0) own(player).gifts[id] = bought + 1;
  return code;
}
answer(messages.buySprintGift, (player, [id]) => player.send(messages.sprintGiftBought, [buyGift(player, id)]));

/**
 * The goals as they were last seen, as text. Held weakly, so an entry doesn't keep its player in
 * memory.
 */
const known = new WeakMap<Player, string>();
/** Goals that are reached while their page is open light at once. */
onAttributes.push((player) => {
  if (!player.session || !isFunctionOpen(player, GOALS)) return;
  // Only the goals are compared, not the counts bought, since a purchase tells the mall by itself.
  const news = JSON.stringify(mallOf(player)[1]);
  const last = known.get(player);
  known.set(player, news);
  // The first look only remembers, as there is nothing to compare it with. Later a level that goes
  // from 29 to 30 changes the text, and the mall is sent.
  if (last && last !== news) tellMall(player);
});

tellsWithActivities(GOALS, (player) => {
  tellMall(player);
  tellGifts(player);
});
