/*
 * Raises a halo star by star: attempts cost items and add blessing, and enough blessing turns into
 * the next star. The star's row gives the attributes, which count for the role only while the
 * function is open.
 */
import { GuangHuanRankCfg } from "../../src/modules/config/StarRankCfg";
import type { HaloRank } from "../../src/modules/shangyehua/messages";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { countOf, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const FUNCTION = 434;
const halo = rolePart("guanghuan", () => ({ star: 0, blessing: 0 }));

const attrsOf = (player: Player) => GuangHuanRankCfg.instance.getRideRankCfgBySt(halo(player).star)?.attrs ?? [];
strengthens((player) => (isFunctionOpen(player, FUNCTION) ? attrsOf(player) : []));

export const haloStar = (player: Player): number => halo(player).star;

export function haloRank(player: Player): HaloRank {
  const { star, blessing } = halo(player);
  return [0, star, blessing, fightOf(attrsOf(player), growth(player).level)];
}

/** A single attempt, or as many as lead to the next star and can be paid. Answers with the code that the client gets. */
export function raiseHalo(player: Player, isOneKey: boolean): number {
  const own = halo(player);
  const table = GuangHuanRankCfg.instance;
  const row = table.getRideRankCfgBySt(own.star);
  if (!row || own.star >= table.maxStar || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  const [itemId = 0, each = 1, gain = 1] = row.items;
  const payable = Math.floor(countOf(player, itemId) / each);
  // Say a star needs 100, 40 is there, and an attempt costs 2 items and gives 7: 60 / 7 rounds up
  // to 9 attempts. With 13 items 6 can be paid, which makes 82.
  const wanted = isOneKey ? Math.ceil((row.expValue - own.blessing) / gain) : 1;
  const attempts = Math.min(wanted, payable);
  if (attempts === 0 || !spend(player, [[itemId, attempts * each]])) return TOO_FEW;
  own.blessing += attempts * gain;
  if (own.blessing >= row.expValue) {
    // The surplus is kept: 9 attempts make 103, so the new star starts with 3.
    own.blessing -= row.expValue;
    own.star++;
  }
  tellAttributes(player);
  return 0;
}

veteran((player) => Object.assign(halo(player), { star: 23, blessing: 40 }));
