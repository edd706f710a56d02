/*
 * Sells packs, and bundles of packs, through the recharge hooks. Nothing is stored here: how often
 * a pack was bought is counted afresh from the player's payments, and both refusals and the
 * records sent to the client rest on that count. The records go out when asked for, after a
 * purchase and through keepsTold.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { askSvipGifts, svipGifts } from "../../src/modules/svip_gift/messages";
import { LOOKS, RINGS } from "../../src/modules/svip_gift/types";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { isFunctionOpen } from "./functions";
import { paymentsOf, sells } from "./recharge";
import { vipLevel } from "./vip";

/** The rings are sold by the gauntlet. */
const packBy = (index: number) =>
  DataCfg.rows("svip_gift").find(({ type, rechargeId }) => rechargeId === index && type !== RINGS);
/**
 * Several rows can share a packRecharge; the first of them supplies the function and the VIP level
 * asked for the whole bundle.
 */
const bundleBy = (index: number) => DataCfg.rows("svip_gift").find(({ packRecharge }) => packRecharge === index);

/** A bundle counts as one purchase of each pack of its type. */
function boughtOf(player: Player, index: number): readonly [times: number, last: number] {
  // 0 stands for a pack without a bundle, which is why the next line compares with the bundle only
  // when it is above 0.
  const bundle = packBy(index)?.packRecharge ?? 0;
  const own = paymentsOf(player).filter(([, paid]) => paid === index || (bundle > 0 && paid === bundle));
  // The last matching payment supplies the second number, so this relies on the payments being in
  // order of time. A pack never bought gives [0, 0].
  return [own.length, own.at(-1)?.[0] ?? 0];
}

/** Looks are sold once each before any of them is sold again. */
function limitOf(player: Player, { type, limitBuy }: RowOf<"svip_gift">): number {
  const looks = DataCfg.rows("svip_gift").filter((pack) => pack.type === LOOKS);
  // With looks A and B and a limitBuy of 3, A bought once is sold out while B has no purchase.
  // Once B is bought too, A may be bought twice more.
  const isFirstRound = type === LOOKS && looks.some(({ rechargeId }) => boughtOf(player, rechargeId)[0] === 0);
  return isFirstRound ? 1 : limitBuy;
}

function tell(player: Player): void {
  const records = DataCfg.rows("svip_gift").map(
    ({ rechargeId }) => [rechargeId, ...boughtOf(player, rechargeId)] as const,
  );
  player.send(svipGifts, [records]);
}
answer(askSvipGifts, tell);
keepsTold(tell);

sells((index) => packBy(index) !== undefined, {
  refusal(player, index) {
    const pack = packBy(index);
    if (!pack || !isFunctionOpen(player, pack.funcId) || vipLevel(player) < pack.svipLimit) return REFUSED;
    // The answer is a code, and 0 lets the sale go on.
    return boughtOf(player, index)[0] >= limitOf(player, pack) ? SOLD_OUT : 0;
  },
  bought: tell,
});

// An index of 0 has to be kept out, since a packRecharge of 0 means that a row belongs to no
// bundle.
sells((index) => index > 0 && bundleBy(index) !== undefined, {
  refusal(player, index) {
    const pack = bundleBy(index);
    if (!pack || !isFunctionOpen(player, pack.funcId) || vipLevel(player) < pack.packSvipLimit) return REFUSED;
    const packs = DataCfg.rows("svip_gift").filter(({ packRecharge }) => packRecharge === index);
    // One purchased pack is enough to close the bundle. As a bundle's payment also counts for its
    // packs, it closes itself in the same way.
    return packs.some(({ rechargeId }) => boughtOf(player, rechargeId)[0] > 0) ? SOLD_OUT : 0;
  },
  bought: tell,
});
