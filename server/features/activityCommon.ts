/*
 * Runs the weekly fairs: tasks, draws, rebates, packs, exchanges, payment rewards and a
 * reservation, all behind one operate request. kindOf checks parent and opening and picks a
 * handler by client type; the handler trades goods and counts the use, then the new state is sent,
 * and last the answer code. Limits, luck and the reservation share one weekly record per player,
 * while prize pools are kept per server and activity. Packs for money and single payments are
 * counted from the payment history instead. Loading the module also wraps two entries of
 * runningActivities, so a reservation swaps one activity for another.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/activity_common/messages";
import { ActionOpenCfg } from "../../src/modules/config/ActionOpenCfg";
import { ActivityCommonCfg } from "../../src/modules/config/ActivityCommonCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { worldPart } from "../game/World";
import { countOf, give, hasRoom, spend } from "./bag";
import { DayTasks } from "./dayTasks";
import { deed } from "./deeds";
import type { DeedTask, DeedTaskRecord } from "./deedTasks";
import { EventTasks } from "./eventTasks";
import { taskInfo } from "./festivalTasks";
import { isFunctionOpen, runningActivities } from "./functions";
import { DRAWN, TOLD } from "./gains";
import { pickWith, winsOf, won } from "./lottery";
import { sendMail } from "./mail";
import { onPayment, paymentsOf, sells, timesBought } from "./recharge";
import { tellActivities, tellsWithActivities } from "./schedule";
import { sendsUnclaimed } from "./unclaimed";
import { vipLevel } from "./vip";

/**
 * Values of the type column in the task table: the first kind is handed to DayTasks, the second to
 * EventTasks.
 */
const [DAILY, LASTING] = [1, 2];
const CLAIMED = 2;
/** Rows of one activity are counted from 1. */
const ROWS = 1000;
const [TOKEN, BADGE] = [18242201, 18242206];
/** The client type of rebates for which all players draw together is another one. */
const OWN_REBATE = 4;

type Items = readonly (readonly [itemId: number, count: number])[];

/** How often a player has bought a pack or exchanged a row this week, by activity and row. */
const used = weekPart("activityCommon", () => ({ counts: {} as Record<string, number> }));
/**
 * A row that was not used this week has no entry and counts as 0.
 */
export const usedOf = (player: Player, funcId: number, row: number): number =>
  used(player).counts[`${funcId}_${row}`] ?? 0;
/**
 * Handlers call this only after trade has returned 0, so a refused purchase doesn't use up the
 * limit.
 */
export function use(player: Player, funcId: number, row: number): void {
  used(player).counts[`${funcId}_${row}`] = usedOf(player, funcId, row) + 1;
}

/**
 * The fifth field of the activity's entry; 0 when no such activity is registered.
 */
export const endOf = (player: Player, funcId: number): number => runningActivities.get(funcId)?.(player)[4] ?? 0;

/** Takes the price and gives the goods, or does neither. */
export function trade(player: Player, cost: Items, goods: Items): number {
  // Room comes first because nothing here gives the price back once it is spent. The bag is looked
  // at with the price still in it. An empty price skips spend altogether.
  if (!hasRoom(player, goods)) return NO_ROOM;
  if (cost.length > 0 && !spend(player, cost)) return REFUSED;
  give(player, goods, TOLD);
  return 0;
}

// ---- tasks, and tiers that count like them

type Task = DeedTask & { readonly funcId: number; readonly reward: Items };

/**
 * Gives a function instead of a list, so the table is read at each call and not while the module
 * loads. The activity becomes part of the id: row 5 of 902201 is task 902201005. A task without
 * nodes needs 1.
 */
const tasksOf = (kind: number) => (): readonly Task[] =>
  DataCfg.rows("activity_common_task").flatMap(({ funcId, id, type, nodes, deed, reward }) =>
    type === kind ? [{ id: funcId * ROWS + id, funcId, deed, need: nodes[0]?.[1]?.[0] ?? 1, reward }] : [],
  );
const lastingTasks = tasksOf(LASTING);
const daily = new DayTasks("activityCommonDaily", tasksOf(DAILY));

/** They begin anew with each week; what was reached and not taken comes by letter. */
function fairTasks(name: string, rows: () => readonly Task[]): EventTasks<Task> {
  // One open activity among the rows is enough to keep the whole set running.
  const isOpen = (player: Player): boolean => rows().some(({ funcId }) => isFunctionOpen(player, funcId));
  return new EventTasks(
    name,
    rows,
    (player) => (isOpen(player) ? weeks().name : ""),
    (player, due) => {
      // All rewards that are due go into one letter; without any, no letter is written.
      const items = due.flatMap(({ reward }) => reward);
      if (items.length === 0) return;
      sendMail(player, "盛会奖励补发", "盛会已结束，你有已达成但未领取的奖励，现随信奉上。", items);
    },
  );
}
const lasting = fairTasks("activityCommonTasks", lastingTasks);

/** Tiers that are reached by the player's own draws, and by paying. */
const tiersOf = (table: "activity_common_rebate" | "activity_common_pay"): readonly Task[] =>
  table === "activity_common_rebate"
    ? DataCfg.rows(table)
        .filter(({ funcId }) => ActionOpenCfg.instance.getCfgById(funcId)?.clientType === OWN_REBATE)
        .map(({ funcId, id, num, reward }) => tier(funcId, id, "fairDraw", num, reward))
    : DataCfg.rows(table).map(({ funcId, id, money, award }) => tier(funcId, id, "recharge", money, award));
/**
 * Gives a tier the shape of a task, so EventTasks can count and pay it. For pay tiers the sum of
 * money is the need.
 */
const tier = (funcId: number, id: number, deed: string, need: number, reward: Items): Task => ({
  id: funcId * ROWS + id,
  funcId,
  deed,
  need,
  reward,
});
const rebates = fairTasks("activityCommonRebates", () => tiersOf("activity_common_rebate"));
const payTiers = fairTasks("activityCommonPayTiers", () => tiersOf("activity_common_pay"));

/**
 * Dividing by ROWS brings back the activity: 902203004 becomes 902203.
 */
function tiersFor(player: Player, funcId: number, tiers: EventTasks<Task>): readonly DeedTaskRecord[] {
  return tiers.records(player).filter(([id]) => Math.floor(id / ROWS) === funcId);
}
/**
 * Tiers of one activity count the same deed, so the highest value is how far the player has come.
 * The leading 0 covers an activity without records, where Math.max would give -Infinity.
 */
const reachedOf = (records: readonly DeedTaskRecord[]): number => Math.max(0, ...records.map(([, , value]) => value));

function tellRebate(player: Player, funcId: number): void {
  const records = tiersFor(player, funcId, rebates);
  // The client counts rows within the activity, so 902203004 is sent as 4.
  const claimed = records.flatMap(([id, state]) => (state === CLAIMED ? [id % ROWS] : []));
  player.send(messages.rebate, [funcId, reachedOf(records), claimed, endOf(player, funcId)]);
}

/**
 * Unlike the rebate message, this one carries the state of each tier and not just the claimed
 * ones.
 */
function tellPayTiers(player: Player, funcId: number): void {
  const records = tiersFor(player, funcId, payTiers);
  const states = records.map(([id, state]) => [id % ROWS, state] as const);
  player.send(messages.cumulatePay, [funcId, reachedOf(records), states, endOf(player, funcId)]);
}

/**
 * Daily and lasting tasks share one message. Both kinds hold records of several activities, so
 * each record is matched to its row by id and dropped if it belongs elsewhere.
 */
function tellTasks(player: Player, funcId: number): void {
  const infos = [daily, lasting].flatMap((kind) =>
    kind.records(player).flatMap((record) => {
      const task = [...tasksOf(DAILY)(), ...lastingTasks()].find(({ id }) => id === record[0]);
      return task?.funcId === funcId ? [[task.id % ROWS, taskInfo(record, task.need)] as const] : [];
    }),
  );
  player.send(messages.tasks, [funcId, infos]);
}

const allTasks = [daily, lasting, rebates, payTiers];

/**
 * Serves tasks, rebates and pay tiers alike: the activity is part of the id, so asking each set in
 * turn finds the one that holds it.
 */
function claimTask(player: Player, funcId: number, row: number): number {
  for (const kind of allTasks) {
    const task = kind.dueOf(player, funcId * ROWS + row);
    if (!task) continue;
    // The claim is marked only after the reward is in the bag, so with a full bag the task stays
    // due and can be tried again.
    const code = trade(player, [], task.reward);
    if (code === 0) kind.claim(player, task);
    return code;
  }
  return REFUSED;
}

// Progress is told through tellState, so an activity that is closed for the player stays silent.
for (const kind of allTasks) kind.onProgress((player, [id]) => tellState(player, Math.floor(id / ROWS)));

// ---- payments of one sum

const singlePayOf = (player: Player, { funcId, id, money, count }: RowOf<"activity_common_single_pay">) => {
  const paid = paymentsOf(player, weeks().begin, weeks().end).filter(([, , yuan]) => yuan === money).length;
  const claimed = usedOf(player, funcId, id);
  return [id, claimed, Math.max(0, Math.min(paid, count) - claimed)] as const;
};

function tellSinglePays(player: Player, funcId: number): void {
  const rows = ActivityCommonCfg.instance.getCfgsSinglePay(funcId).map((row) => singlePayOf(player, row));
  player.send(messages.singlePay, [funcId, rows, endOf(player, funcId)]);
}

/**
 * Each request claims one payment; the third field at 0 means none is left, or none was made.
 */
function claimSinglePay(player: Player, funcId: number, id: number): number {
  const row = ActivityCommonCfg.instance.getCfgsSinglePay(funcId).find((one) => one.id === id);
  if (!row || singlePayOf(player, row)[2] === 0) return REFUSED;
  const code = trade(player, [], row.award);
  if (code === 0) use(player, funcId, id);
  return code;
}

// Several rows can belong to one activity; the Set makes sure it is told once per payment.
onPayment.push((player) => {
  for (const funcId of new Set(DataCfg.rows("activity_common_single_pay").map((row) => row.funcId))) {
    tellState(player, funcId);
  }
});

// ---- what can be reserved

const [PAY_FAIR, RESERVATION] = [902210, 902213];
/**
 * The reservation is kept as row 1 in the weekly counts, so it lapses with the week.
 */
const isReserved = (player: Player): boolean => usedOf(player, RESERVATION, 1) > 0;
// The award is repeated for each payment still open: two unclaimed payments of one sum bring it
// twice. Players without a reservation get nothing.
sendsUnclaimed(weeks(), "单笔充值", (player) => {
  const rows = isReserved(player) ? DataCfg.rows("activity_common_single_pay") : [];
  return rows.flatMap((row) => Array.from({ length: singlePayOf(player, row)[2] }, () => row.award).flat());
});

/**
 * The entries are taken out before they are overwritten below; the new ones would otherwise call
 * themselves without end.
 */
const byPlan = [PAY_FAIR, RESERVATION].map((id) => runningActivities.get(id));
// Until the player has reserved, the fair reports state 0 and end 0, which reads as not running.
runningActivities.set(PAY_FAIR, (player) => (isReserved(player) && byPlan[0]?.(player)) || [PAY_FAIR, 0, 0, 0, 0, []]);
// The opposite condition, so the two are never both running for one player.
runningActivities.set(RESERVATION, (player) => {
  return (!isReserved(player) && byPlan[1]?.(player)) || [RESERVATION, 0, 0, 0, 0, []];
});

/** It opens for this player alone, before he hears that it has worked. */
function reserve(player: Player, funcId: number): number {
  // A strategy row that is missing counts as no reward, and the reservation still goes through.
  const code = trade(player, [], DataCfg.getCfgById("activity_common_strategy", funcId)?.reward ?? []);
  if (code !== 0) return code;
  // Has to come before tellActivities, because the entries above decide by this count what is
  // open.
  use(player, funcId, 1);
  tellActivities(player);
  player.send(messages.reserved, [funcId]);
  return 0;
}

// ---- packs

const packsBy = (rechargeId: number) =>
  DataCfg.rows("activity_common_pack").find((pack) => pack.rechargeId > 0 && pack.rechargeId === rechargeId);

/**
 * Money packs are counted from the week's payments, others from the weekly record, so a payment
 * needs no call of use.
 */
const boughtOf = (
  player: Player,
  { funcId, id, rechargeId }: { funcId: number; id: number; rechargeId: number },
): number => (rechargeId > 0 ? timesBought(player, rechargeId, weeks().begin) : usedOf(player, funcId, id));

function tellPacks(player: Player, funcId: number): void {
  const bought = ActivityCommonCfg.instance
    .getCfgsPack(funcId)
    .map((pack) => [pack.id, boughtOf(player, pack)] as const);
  player.send(messages.packs, [funcId, [0, endOf(player, funcId)], bought]);
}

function buyPack(player: Player, funcId: number, row: number): number {
  const pack = ActivityCommonCfg.instance.getCfgsPack(funcId).find(({ id }) => id === row);
  // A pack with a recharge id can't be bought with items; it goes through the sells hooks below.
  if (!pack || pack.rechargeId > 0 || vipLevel(player) < pack.vip) return REFUSED;
  // A pack whose buyLimit has no second value has a limit of 0 and is sold out at once.
  if (boughtOf(player, pack) >= (pack.buyLimit[1] ?? 0)) return SOLD_OUT;
  // Entries with a count of 0 are dropped, so a free pack has an empty price and trade doesn't
  // call spend.
  const code = trade(
    player,
    pack.costItem.filter(([, count]) => count > 0),
    pack.award,
  );
  if (code === 0) use(player, funcId, row);
  return code;
}

// Offers the packs for money to the recharge module. The refusal repeats the checks for opening,
// VIP level and limit, since this path doesn't pass through kindOf.
sells((index) => packsBy(index) !== undefined, {
  refusal(player, index) {
    const pack = packsBy(index);
    if (!pack || !isFunctionOpen(player, pack.funcId) || vipLevel(player) < pack.vip) return REFUSED;
    return boughtOf(player, pack) < (pack.buyLimit[1] ?? 0) ? 0 : SOLD_OUT;
  },
  // Only sends the new counts; the payment itself already raises what boughtOf finds.
  bought(player, index) {
    const pack = packsBy(index);
    if (pack) tellPacks(player, pack.funcId);
  },
});

// ---- exchange

function tellExchange(player: Player, funcId: number): void {
  const rows = ActivityCommonCfg.instance.getCfgsCarnival(funcId);
  const counts = rows.map(({ id }) => [id, usedOf(player, funcId, id)] as const);
  player.send(messages.exchanges, [funcId, counts, endOf(player, funcId)]);
}

function exchange(player: Player, funcId: number, row: number): number {
  const wanted = ActivityCommonCfg.instance.getCfgsCarnival(funcId).find(({ id }) => id === row);
  // The condition names another row of the same activity that must have been exchanged at least
  // once this week.
  if (!wanted || (wanted.condition > 0 && usedOf(player, funcId, wanted.condition) === 0)) return REFUSED;
  if (usedOf(player, funcId, row) >= wanted.num) return SOLD_OUT;
  const code = trade(player, wanted.cost, wanted.award);
  if (code === 0) use(player, funcId, row);
  return code;
}

// ---- draws

const [POOL_START, POOL_GROWS] = [2000, 5];
/**
 * The rebate tiers count this deed, so reporting draws here is what moves them on.
 */
const explored = deed("fairDraw");
/** Hears of draws: what is counted for more than the player himself. */
export const onFairDraw: ((player: Player, times: number) => void)[] = [];

/** What has gathered for the big prizes, by server and activity. */
const pools = worldPart("activityCommonPools", () => ({ week: "", ingots: {} as Record<string, number> }));
const poolKey = (player: Player, funcId: number): string => `${player.role.serverId}_${funcId}`;
/**
 * The first look in a new week empties all pools at once, whichever server or activity is asked
 * for; a missing entry then reads as the starting amount.
 */
function poolOf(player: Player, funcId: number): number {
  const all = pools();
  if (all.week !== weeks().name) Object.assign(all, { week: weeks().name, ingots: {} });
  return all.ingots[poolKey(player, funcId)] ?? POOL_START;
}
/**
 * Call poolOf earlier in the same request, as draw does: the left side takes hold of the ingots
 * object before poolOf on the right could replace it for a new week. The pool never falls below
 * its start.
 */
function changePool(player: Player, funcId: number, by: number): void {
  pools().ingots[poolKey(player, funcId)] = Math.max(POOL_START, poolOf(player, funcId) + by);
}

/** Where a prize lies on the board: three shares of the pool at its corners, the others between them. */
const SHARES = [8, 4, 12];
/**
 * Leaves 13 of the 16 slots: 0 to 3, 5 to 7, 9 to 11 and 13 to 15.
 */
const SLOTS = Array.from({ length: 16 }, (_, slot) => slot).filter((slot) => !SHARES.includes(slot));
const LUCK = "luck";
/**
 * Luck lies in the same weekly counts under a word instead of a row number, so it can't clash with
 * a row and is lost with the week.
 */
const luckOf = (player: Player, funcId: number): number => used(player).counts[`${funcId}_${LUCK}`] ?? 0;

/**
 * Two big prizes may be the same item in different amounts; each id is wanted once.
 */
function bestOf(row: RowOf<"activity_common_card">): readonly number[] {
  return [...new Set(row.bigaward.map(([id = 0]) => id))];
}

function tellDraw(player: Player, funcId: number): void {
  const row = ActivityCommonCfg.instance.getCfgCrad(funcId);
  if (!row) return;
  // Past wins are shown with at least the amount of the first big prize.
  const recent = winsOf(player, `fair ${funcId}`, bestOf(row)).map(
    ([, id, count]) => [id, Math.max(count, row.bigaward[0]?.[1] ?? 0)] as const,
  );
  player.send(messages.draw, [funcId, [0, endOf(player, funcId), luckOf(player, funcId), recent]]);
  player.send(messages.pool, [funcId, poolOf(player, funcId)]);
}

function draw(player: Player, funcId: number, times: number): number {
  const row = ActivityCommonCfg.instance.getCfgCrad(funcId);
  const [token = 0, price = 0] = row?.cost[0] ?? [];
  // The size of a batch follows from the tokens held, so the client may ask for 1 or exactly this
  // number.
  const most = row ? ActivityCommonCfg.instance.getTenCostNum(row, countOf(player, token)) : 0;
  if (!row || (times !== 1 && times !== most)) return REFUSED;
  // A prize beyond the places in SHARES or SLOTS falls to slot 0 and so doesn't count as a big
  // one.
  const prizeAt = ([id = 0, count = 0, weight = 0]: readonly number[], slot = 0) => ({ id, count, weight, slot });
  const prizes = [
    ...row.bigaward.map((prize, i) => prizeAt(prize, SHARES[i])),
    ...row.pool.map((prize, i) => prizeAt(prize, SLOTS[i])),
  ];
  // Decided by slot and not by item, since an ordinary prize can be the same item as a big one.
  const isBest = ({ slot }: (typeof prizes)[number]): boolean => SHARES.includes(slot);
  const [drawn, luck] = pickWith(prizes, times, luckOf(player, funcId), { full: row.luckyPool, isBest });
  const gains = new Map<number, number>();
  const best: [number, number][] = [];
  const before = poolOf(player, funcId);
  // The draws pay into the pool before prizes are taken out. From 2000, 50 draws make 2250; a
  // share of 10 percent takes 225 and leaves 2025, so a second big prize is reckoned from 2025.
  let left = before + times * POOL_GROWS;
  for (const prize of drawn) {
    const share = row.diamondPercent[SHARES.indexOf(prize.slot)]?.[1] ?? 0;
    const count = isBest(prize) ? Math.max(prize.count, Math.floor((left * share) / 100)) : prize.count;
    if (isBest(prize)) {
      left -= count;
      best.push([prize.id, count]);
    }
    // The same item drawn several times becomes one entry with the sum.
    gains.set(prize.id, (gains.get(prize.id) ?? 0) + count);
  }
  const rewards = [...gains, [BADGE, times] as const];
  // Prizes, luck and what is left of the pool are only local values so far, so either refusal
  // leaves them unsaved.
  if (!hasRoom(player, rewards)) return NO_ROOM;
  if (!spend(player, [[token, price * times]])) return REFUSED;
  // Only the difference is passed on: 2025 left of 2000 before adds 25.
  changePool(player, funcId, left - before);
  used(player).counts[`${funcId}_${LUCK}`] = luck;
  give(player, rewards, DRAWN);
  won(player, `fair ${funcId}`, bestOf(row), best);
  explored(player, times);
  for (const hear of onFairDraw) hear(player, times);
  // The light stops on the best of them.
  const last = drawn.find(isBest) ?? drawn.at(-1);
  // Without a big prize the light stops on the last one drawn.
  player.send(messages.drawShown, [funcId, last?.slot ?? 0, rewards]);
  return 0;
}

// ---- one request for all kinds

export interface Kind {
  /**
   * Sends the whole state of the activity; it also follows each operate that answered 0.
   */
  readonly tell: (player: Player, funcId: number) => void;
  /** Answers the code for the client. */
  readonly operate: (player: Player, funcId: number, row: number) => number;
}

/** By the client type of the activity. */
export const kinds: Record<number, Kind> = {
  2: { tell: () => {}, operate: reserve },
  3: { tell: tellTasks, operate: claimTask },
  4: { tell: tellRebate, operate: claimTask },
  5: { tell: tellPacks, operate: buyPack },
  6: { tell: tellDraw, operate: draw },
  7: { tell: tellSinglePays, operate: claimSinglePay },
  8: { tell: tellPayTiers, operate: claimTask },
  10: { tell: tellExchange, operate: exchange },
};

/**
 * Gives nothing for a wrong parent, a closed activity or a client type without a handler, so
 * handlers needn't check these themselves.
 */
const kindOf = (player: Player, main: number, sub: number): Kind | undefined => {
  const isThere = ActionOpenCfg.instance.getParentFuncID(sub) === main && isFunctionOpen(player, sub);
  return isThere ? kinds[ActionOpenCfg.instance.getCfgById(sub)?.clientType ?? 0] : undefined;
};

/**
 * For news the server starts itself: the parent is looked up here, as no client has named one.
 */
export function tellState(player: Player, funcId: number): void {
  kindOf(player, ActionOpenCfg.instance.getParentFuncID(funcId), funcId)?.tell(player, funcId);
}

answer(messages.askPool, (player, [main, sub]) => {
  if (kindOf(player, main, sub)) player.send(messages.pool, [sub, poolOf(player, sub)]);
});
answer(messages.askBase, (player, [main, sub]) => kindOf(player, main, sub)?.tell(player, sub));

answer(messages.operate, (player, [main, sub, args]) => {
  // Looked up once, before operate runs, because a reservation changes which activities are open.
  const kind = kindOf(player, main, sub);
  const code = kind?.operate(player, sub, args?.[0] ?? 0) ?? REFUSED;
  // The new state goes out before the code, so the client already has it when the answer arrives.
  if (code === 0) kind?.tell(player, sub);
  player.send(messages.operated, [code, sub]);
});

// The list holds the activities of both fairs; kindOf leaves out those of the other parent.
for (const main of [902200, PAY_FAIR]) {
  tellsWithActivities(main, (player) => {
    for (const { id } of ActionOpenCfg.instance.getActivityCommonCfg()) kindOf(player, main, id)?.tell(player, id);
  });
}

// Sets a veteran up in the middle of the fairs by writing counts directly, without trades or
// payments.
veteran((player) => {
  give(
    player,
    [
      [BADGE, 60],
      [TOKEN, 120],
    ],
    0,
  );
  if (player.role.account !== BACHELOR) use(player, RESERVATION, 1);
  for (const { funcId, luckyPool } of DataCfg.rows("activity_common_card")) {
    // Four fifths of full luck: with a luckyPool of 100 it stands at 80.
    used(player).counts[`${funcId}_${LUCK}`] = Math.floor(luckyPool * 0.8);
    // Moves the player's own tiers by 35 draws, but neither the pool nor the listeners in
    // onFairDraw.
    explored(player, 35);
  }
  for (const { funcId, id } of DataCfg.rows("activity_common_carnival").slice(0, 1)) use(player, funcId, id);
  for (const { funcId, id, costItem, rechargeId } of DataCfg.rows("activity_common_pack")) {
    // Packs with an even id that cost items count as bought once, so bought and open ones stand
    // side by side.
    if (rechargeId === 0 && (costItem[0]?.[1] ?? 0) > 0 && id % 2 === 0) use(player, funcId, id);
  }
});
