/*
 * Sells packs that can be had once a day, some for money and some free, and hands out their
 * rewards on request. Paying and claiming are separate steps: a payment only turns a pack's state
 * to ready, and the claim then gives the rewards and notes the id in the day's part. `stateOf`
 * derives the state from the purchases since the day began and the claimed ids, and the list for
 * the client, the claim and the delivery of unclaimed packs rely on it.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { askOnePacks, claimOnePack, onePackClaimed, onePacks } from "../../src/modules/one_buy/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { sells, timesBought } from "./recharge";
import { sendsUnclaimed } from "./unclaimed";
import { vipLevel } from "./vip";

const today = dayPart("one_buy", () => ({ claimed: [] as number[] }));
const isPaid = (player: Player, index: number): boolean => timesBought(player, index, days().begin) > 0;

function stateOf(player: Player, { id, rechargeId }: RowOf<"one_buy">): ClaimState {
  // Claimed is tested first, because a paid pack still counts as paid after its claim and would
  // look ready again.
  if (today(player).claimed.includes(id)) return ClaimState.claimed;
  return rechargeId > 0 && isPaid(player, rechargeId) ? ClaimState.ready : ClaimState.notYet;
}

/** Who has paid for a pack gets it. */
sendsUnclaimed(days(), "1元秒杀", (player) =>
  DataCfg.rows("one_buy")
    .filter((row) => stateOf(player, row) === ClaimState.ready)
    .flatMap(({ rewards }) => rewards),
);

function tell(player: Player): void {
  const packs = DataCfg.rows("one_buy").map((row) => [row.id, row.rechargeId, stateOf(player, row)] as const);
  player.send(onePacks, [packs]);
}
answer(askOnePacks, tell);
keepsTold(tell);

const rowBy = (index: number) => DataCfg.rows("one_buy").find(({ rechargeId }) => rechargeId === index);
// Free packs have `rechargeId` 0, so index 0 could find one of them; the test above zero keeps
// them out of the paid products.
sells((index) => index > 0 && rowBy(index) !== undefined, {
  refusal(player, index) {
    const row = rowBy(index);
    if (!row || !isFunctionOpen(player, row.funcId) || vipLevel(player) < row.svip) return REFUSED;
    return isPaid(player, index) ? SOLD_OUT : 0;
  },
  bought: tell,
});

function claim(player: Player, id: number): number {
  const row = DataCfg.getCfgById("one_buy", id);
  if (!row || !isFunctionOpen(player, row.funcId)) return REFUSED;
  const state = stateOf(player, row);
  // A free pack never becomes ready in `stateOf`, so for `rechargeId` 0 an unclaimed pack counts
  // as due.
  const isDue = state === ClaimState.ready || (row.rechargeId === 0 && state === ClaimState.notYet);
  if (!isDue) return REFUSED;
  // Room is checked before the claim is noted, so a player with a full bag can come back later.
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  today(player).claimed.push(id);
  give(player, row.rewards, TOLD);
  return 0;
}

answer(claimOnePack, (player, [id]) => {
  player.send(onePackClaimed, [claim(player, id)]);
  tell(player);
});
