/*
 * Puts packs on sale for two hours when the function they belong to opens, and watches over the
 * gift for one yuan. For the packs, look compares the functions open now with those of the last
 * time and adds offers. Buying with ingots and paying by recharge both check with refusalOf and
 * end in take, which removes the offer. The gift keeps nothing here: its state is worked out from
 * the payments of the day.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/limit_pack/messages";
import { INGOT } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { NO_INGOTS, NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { onAttributes } from "./attributes";
import { give, hasRoom, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onGate } from "./gates";
import { onPayment, paidSince, sells, timesBought } from "./recharge";

const ON_SALE_MS = 2 * 3_600_000;

type Offer = [packId: number, end: number];
const part = rolePart("limit_pack", () => ({
  /** The functions that were open when they were looked at last; null before the first time. */
  open: null as number[] | null,
  offers: [] as Offer[],
}));
const rows = () => DataCfg.rows("limit_pack");

function offersOf(player: Player): readonly Offer[] {
  const own = part(player);
  // Offers that have run out are dropped from the role whenever the list is read; one that ends at
  // this very moment is gone already.
  return (own.offers = own.offers.filter(([, end]) => end > clock.now()));
}

const tell = (player: Player): void =>
  player.send(messages.limitPacks, [offersOf(player).map(([id, end]) => [id, 0, end] as const)]);
answer(messages.askLimitPacks, tell);

/** A function that has just opened brings its packs. Who has come far before gets none for all that was open by then. */
function look(player: Player): void {
  const own = part(player);
  // Several packs can share a function, so each funcId is looked at once.
  const open = [...new Set(rows().map(({ funcId }) => funcId))].filter((funcId) => isFunctionOpen(player, funcId));
  // With [1, 2] open last time and [1, 2, 3] now, only 3 is fresh. On the first look the
  // remembered list is null and nothing is.
  const fresh = open.filter((funcId) => own.open && !own.open.includes(funcId));
  // Stored before the early return, otherwise the first look would never be remembered. A function
  // that closes drops out and counts as fresh when it opens again.
  own.open = open;
  if (fresh.length === 0) return;
  const packs = rows().filter(({ funcId }) => fresh.includes(funcId));
  own.offers.push(...packs.map(({ id }): Offer => [id, clock.now() + ON_SALE_MS]));
  tell(player);
}
onGate.push(look);
onAttributes.push(look);
// After look this tells once more, because look stays silent when nothing new has opened.
keepsTold((player) => {
  look(player);
  tell(player);
});

function refusalOf(player: Player, id: number): number {
  const pack = DataCfg.getCfgById("limit_pack", id);
  // A pack never offered, one already bought and one whose time is up all get the same answer.
  if (!pack || !offersOf(player).some(([offered]) => offered === id)) return SOLD_OUT;
  return hasRoom(player, pack.rewards) ? 0 : NO_ROOM;
}

function take(player: Player, id: number): void {
  const own = part(player);
  // The offer goes before the items are given, so one offer yields one pack.
  own.offers = own.offers.filter(([offered]) => offered !== id);
  give(player, DataCfg.getCfgById("limit_pack", id)?.rewards ?? [], TOLD);
  tell(player);
}

function buy(player: Player, id: number): number {
  const pack = DataCfg.getCfgById("limit_pack", id);
  if (!pack || pack.rechargeId > 0) return REFUSED;
  const code = refusalOf(player, id);
  if (code !== 0) return code;
  // Spending is the last step that can fail, so nobody loses ingots to a refusal.
  if (pack.cost > 0 && !spend(player, [[INGOT, pack.cost]])) return NO_INGOTS;
  take(player, id);
  return 0;
}
answer(messages.buyLimitPack, (player, [id]) => player.send(messages.limitPackBought, [buy(player, id)]));

/**
 * Returns the id of the pack behind a recharge, with 0 for none. Index 0 is kept out because it
 * would match packs without a recharge.
 */
const soldAs = (index: number): number =>
  index > 0 ? (rows().find(({ rechargeId }) => rechargeId === index)?.id ?? 0) : 0;
sells((index) => soldAs(index) > 0, {
  refusal: (player, index) => refusalOf(player, soldAs(index)),
  bought: (player, index) => take(player, soldAs(index)),
});

// ---- the gift for one yuan

const [BOUGHT, NONE] = [0, -1];
const PAID_TODAY = 10;

/**
 * Having bought the gift today outweighs everything. Otherwise a payment total of exactly 10 is
 * already enough, and the result is the moment the sale ends.
 */
function oneYuanOf(player: Player): number {
  if (timesBought(player, messages.ONE_YUAN, days().begin) > 0) return BOUGHT;
  return paidSince(player, days().begin) >= PAID_TODAY ? days().end : NONE;
}
const tellOneYuan = (player: Player): void => player.send(messages.oneYuan, [oneYuanOf(player)]);
answer(messages.askOneYuan, tellOneYuan);
keepsTold(tellOneYuan);
// A payment may reach the sum that opens the gift or may be the gift itself, so the state is told
// again either way.
onPayment.push(tellOneYuan);
sells((index) => index === messages.ONE_YUAN, {
  refusal: (player) => (oneYuanOf(player) > 0 ? 0 : SOLD_OUT),
});

/** One occasion is on sale for a while yet. */
veteran((player) => {
  const [first] = rows();
  const packs = rows().filter(({ type, cost }) => type === first?.type && cost > 0);
  // The sale is already part of the way through: 40 minutes are left, not two hours.
  part(player).offers = packs.map(({ id }): Offer => [id, clock.now() + 40 * 60_000]);
});
