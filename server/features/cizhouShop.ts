/*
 * Trades items for festival goods, as the operation_exchange rows for a function and its running
 * template allow. Asking for the shop sends the goods with this week's counts. An exchange runs
 * its checks, spends the cost, records the count, gives the goods and sends the shop again, so the
 * client has the new counts before the result code arrives. The counts are kept per player and
 * week under the row id.
 */
import * as messages from "../../src/modules/cizhouShop/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { weekPart } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom, spend } from "./bag";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";

/** How often a player has had each of the goods this week. */
const had = weekPart("festivalShops", () => ({ times: {} as Record<number, number> }));

const stateOf = (player: Player, funcId: number) => runningActivities.get(funcId)?.(player);

/**
 * Without a running activity the template counts as 0, so only rows with templateId 0 match then.
 */
const goodsFor = (player: Player, funcId: number) =>
  DataCfg.rows("operation_exchange").filter(
    ({ func, templateId }) => func === funcId && templateId === (stateOf(player, funcId)?.[1] ?? 0),
  );

function tell(player: Player, funcId: number): void {
  // A closed function gets no answer at all, not even an empty shop.
  if (!isFunctionOpen(player, funcId)) return;
  const [, templateId = 0, , , end = 0] = stateOf(player, funcId) ?? [];
  const bought = goodsFor(player, funcId).map(({ id }) => [id, had(player).times[id] ?? 0] as const);
  player.send(messages.exchangeInfo, [funcId, templateId, end, bought]);
}
answer(messages.askExchange, (player, [funcId]) => tell(player, funcId));

function exchange(player: Player, funcId: number, id: number, count: number): number {
  const goods = goodsFor(player, funcId).find((row) => row.id === id);
  if (!goods || count < 1 || !isFunctionOpen(player, funcId)) return REFUSED;
  const { times } = had(player);
  const before = times[id] ?? 0;
  // A limit of 0 or less means no limit. With a limit of 5 and 3 already had, a count of 3 makes 6
  // and is refused whole, not cut down to 2.
  if (goods.limit > 0 && before + count > goods.limit) return SOLD_OUT;
  // Goods and cost are scaled alike: a cost of 2 apiece becomes 6 for a count of 3.
  const [items, cost] = [goods.item, goods.cost].map((all) => all.map(([item, each]) => [item, each * count] as const));
  if (!items || !cost || !hasRoom(player, items)) return NO_ROOM;
  // Spending comes last of the checks because it takes the cost; a refusal further up must leave
  // the bag untouched.
  if (!spend(player, cost)) return TOO_FEW;
  times[id] = before + count;
  give(player, items, TOLD);
  tell(player, funcId);
  return 0;
}
answer(messages.exchange, (player, [funcId, id, count]) => {
  player.send(messages.exchanged, [exchange(player, funcId, id, count)]);
});

veteran((player) => {
  // Goods that can be had once start as already had, so one more makes 2 against a limit of 1 and
  // is sold out.
  for (const { id, limit } of DataCfg.rows("operation_exchange")) if (limit === 1) had(player).times[id] = 1;
});
