/*
 * Serves three festival offers side by side: rewards for days of visiting, packs to buy and
 * rewards for draws. The first and the last are `FestivalTasks`, which count deeds and pay what is
 * due; the packs keep their own weekly count in `bought`. Each offer has a function that sends its
 * whole state, called with the activities and again after a successful claim or purchase. Rows are
 * picked by the player's edition, and the end of the week is sent as the end of each offer.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/cizhouGift/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { dayPart, weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";
import { DRAWS } from "./festivalDraws";
import { FestivalTasks } from "./festivalTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onPayment } from "./recharge";
import { editionOf, tellsWithActivities } from "./schedule";
import { vipLevel } from "./vip";

const [LOGIN, GIFTS, REBATE] = [86240, 86120, 86130];
const CLAIMED = 2;

// ---- what the days bring

const came = deed("festivalDay");
/**
 * Keeps a second telling on the same day from counting as another day.
 */
const visited = dayPart("festivalDay", () => ({ isCounted: false }));

const days = new FestivalTasks({
  name: "festivalDays",
  funcId: LOGIN,
  title: "登录有礼",
  // Each reward becomes a task that asks for as many counted days as its `day` says.
  rows: () => DataCfg.rows("operation_login_reward").map((row) => ({ ...row, deed: "festivalDay", need: row.day })),
  // A `vip` of 0 or 1 is open to everybody; a row with 3 needs level 3.
  isFor: (player, { vip }) => vip <= 1 || vipLevel(player) >= vip,
});

/**
 * Telling also counts the day, so it has to happen before the records are read: a reward reached
 * today is then shown as due at once. The flag is set ahead of the deed, so telling again from
 * within it wouldn't count twice.
 */
function tellDays(player: Player): void {
  if (!visited(player).isCounted) {
    visited(player).isCounted = true;
    came(player);
  }
  const records = days.records(player);
  // The rows share one deed, so the furthest progress among them is the number of days. Without
  // records it is 0.
  const day = Math.max(0, ...records.map(([, , reached]) => reached));
  const rewards = records.map(([id, state]) => {
    // The client gets 2 for claimed, 1 for ready to claim and 0 for the rest.
    return [id, state === CLAIMED ? CLAIMED : Number(days.dueOf(player, id) !== null)] as const;
  });
  player.send(messages.loginRewards, [editionOf(player), 0, weeks().end, day, 0, rewards]);
}
tellsWithActivities(LOGIN, tellDays);
// Some rewards are for who has paid enough.
onPayment.push((player) => isFunctionOpen(player, LOGIN) && tellDays(player));

answer(messages.claimLoginRewards, (player) => {
  // One claim takes everything that is due, not a single day.
  const code = days.pay(player, days.allDue(player));
  if (code === 0) tellDays(player);
  player.send(messages.loginRewardsClaimed, [code]);
});

// ---- packs

const bought = weekPart("festivalGifts", () => ({ times: {} as Record<number, number> }));

/**
 * `buy` searches this list too, so a pack of another edition is refused.
 */
const giftsFor = (player: Player): readonly RowOf<"operation_gift">[] =>
  DataCfg.rows("operation_gift").filter(({ templateId }) => templateId === editionOf(player));

function tellGifts(player: Player): void {
  const times = giftsFor(player).map(({ id }) => [id, bought(player).times[id] ?? 0] as const);
  player.send(messages.gifts, [editionOf(player), 0, weeks().end, times]);
}
tellsWithActivities(GIFTS, tellGifts);
answer(messages.askGifts, (player) => isFunctionOpen(player, GIFTS) && tellGifts(player));

function buy(player: Player, id: number, count: number): number {
  const gift = giftsFor(player).find((one) => one.id === id);
  if (!gift || count < 1 || !isFunctionOpen(player, GIFTS) || vipLevel(player) < gift.svipLimit) return REFUSED;
  const { times } = bought(player);
  const before = times[id] ?? 0;
  // A limit of 0 means none. With a limit of 5 and 3 bought, asking for 3 more is turned down as a
  // whole; the 2 still left aren't sold instead.
  if (gift.limitBuy > 0 && before + count > gift.limitBuy) return SOLD_OUT;
  const many = (items: typeof gift.award) => items.map(([item, each]) => [item, each * count] as const);
  // Room is checked before payment, so a full bag costs nothing.
  if (!hasRoom(player, many(gift.award))) return NO_ROOM;
  // Free packs have no cost, and `spend` is skipped for them.
  if (gift.cost.length > 0 && !spend(player, many(gift.cost))) return TOO_FEW;
  // `times` is the player's own record and not a copy, so this line is what makes the limit hold.
  times[id] = before + count;
  give(player, many(gift.award), TOLD);
  tellGifts(player);
  return 0;
}
answer(messages.buyGift, (player, [id, count]) => player.send(messages.giftBought, [buy(player, id, count)]));

// ---- rewards for draws

const rebates = new FestivalTasks({
  name: "festivalRebates",
  funcId: REBATE,
  title: "盛典返利",
  // Types count from 1 and `DRAWS` from 0, so type 1 means its first deed. A type without a deed
  // gets an empty name.
  rows: () =>
    DataCfg.rows("operation_rebate").map((row) => ({
      ...row,
      deed: DRAWS[row.type - 1] ?? "",
      need: row.condition,
    })),
});

function tellRebate(player: Player): void {
  const scores = DRAWS.map((name) => rebates.doneOf(player, name));
  const claimed = rebates.records(player).flatMap(([id, state]) => (state === CLAIMED ? [id] : []));
  const [first = 0, second = 0, third = 0] = scores;
  // The third score stands behind the claimed ids, apart from the first two.
  player.send(messages.rebate, [editionOf(player), 0, weeks().end, first, second, claimed, third]);
}
tellsWithActivities(REBATE, tellRebate);
rebates.onProgress(tellRebate);
answer(messages.askRebate, (player) => isFunctionOpen(player, REBATE) && tellRebate(player));
answer(messages.claimRebate, (player, [id]) => {
  const code = rebates.pay(player, [rebates.dueOf(player, id)]);
  if (code === 0) tellRebate(player);
  player.send(messages.rebateClaimed, [code]);
});

veteran((player) => {
  if (player.role.account === BACHELOR) return;
  // Paid packs that may be bought once count as bought already; free ones stay open.
  for (const { id, cost, limitBuy } of giftsFor(player)) {
    if (cost.length > 0 && limitBuy === 1) bought(player).times[id] = 1;
  }
});
