/*
 * Offers talent packs in a sequence for each kind, where only the first pack not yet bought can be
 * had. Packs with a type above 0 are sold by recharge and the others for items, and isBought joins
 * both so that they can stand in one sequence. Each purchase tells the client the new offers.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { talentGiftPackCfg } from "../../src/modules/config/TalentGiftPackCfg";
import * as messages from "../../src/modules/talent/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { sells, timesBought } from "./recharge";

const FUNCTION = 78000;
/** Packs that were paid with an item. */
const part = rolePart("talent", () => ({ bought: [] as number[] }));

const rows = () => DataCfg.rows("talent_gift_pack");
/**
 * Recharge packs are looked up in the payments by their type; only item packs are remembered in
 * the role's own part.
 */
const isBought = (player: Player, { id, type }: ReturnType<typeof rows>[number]): boolean =>
  type > 0 ? timesBought(player, type) > 0 : part(player).bought.includes(id);

/** One after the other. */
const offerOf = (player: Player, kind: number) =>
  talentGiftPackCfg.getIds(kind).find((pack) => !isBought(player, pack));

function tell(player: Player): void {
  // While the function is closed the client gets an empty list. Kinds repeat over the rows, so the
  // set leaves one of each.
  const kinds = isFunctionOpen(player, FUNCTION) ? [...new Set(rows().map(({ kind }) => kind))] : [];
  const offers = kinds.flatMap((kind) => {
    const pack = offerOf(player, kind);
    return pack ? [[kind, pack.id] as const] : [];
  });
  player.send(messages.talentPacks, [offers]);
}
answer(messages.askTalentPacks, tell);
keepsTold(tell);

function buy(player: Player, id: number): number {
  const pack = talentGiftPackCfg.getCfg(id);
  if (!pack || pack.type > 0 || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  // With packs 1, 2 and 3 and only 1 bought, just 2 passes. Both 1, already owned, and 3, not yet
  // its turn, get the same code.
  if (offerOf(player, pack.kind)?.id !== id) return SOLD_OUT;
  // Room is checked before the price is taken, so a full bag costs the player nothing.
  if (!hasRoom(player, pack.reward)) return NO_ROOM;
  if (!spend(player, pack.costItem)) return TOO_POOR;
  // Recorded before tell, which then finds the next pack of the kind as the offer.
  part(player).bought.push(id);
  give(player, pack.reward, TOLD);
  tell(player);
  return 0;
}
answer(messages.buyTalentPack, (player, [id]) => player.send(messages.talentPackBought, [buy(player, id)]));

/**
 * Packs paid with items have no positive type, so an index of 0 must not find one of them.
 */
const soldAs = (index: number) => (index > 0 ? rows().find(({ type }) => type === index) : undefined);
sells((index) => soldAs(index) !== undefined, {
  refusal(player, index) {
    const pack = soldAs(index);
    // Money can't jump the sequence either: a pack is sold only while it is the current offer of
    // its kind.
    return pack && offerOf(player, pack.kind)?.id === pack.id ? 0 : SOLD_OUT;
  },
  bought: tell,
});
