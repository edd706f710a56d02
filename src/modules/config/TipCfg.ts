/*
 * Finds tips by type and picks the next offer for the player. The order of the table decides:
 * `isOffered` checks row after row against the player's current state until one passes. No result
 * is kept, so the answer can change between calls.
 */
import type { RowOf } from "../../../content/table";
import { fightTalismanFacts } from "../fight_talisman/facts";
import { firstPayFacts } from "../firstPay/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { glovesFacts } from "../gloves/facts";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { FightTalismanCfg } from "./FightTalismanCfg";

type Tip = RowOf<"tips">;

const FIRST_PAY = 51;
const GAUNTLET = 241;
const FIGHT_TALISMANS = [240, 24010, 24020, 24030];

/** How the player can grow stronger. */
export class TipCfg {
  static get instance(): TipCfg {
    return accessor(TipCfg);
  }

  getCfgByType(type: number): Tip | null {
    return DataCfg.getCfgById("tips", type);
  }

  /** The first offer that the player has not taken yet. */
  getStrongCfg(): Tip | undefined {
    return DataCfg.rows("tips").find(({ funcId }) => isOffered(funcId));
  }
}

function isOffered(funcId: number): boolean {
  // Decided before the check for open functions, so this offer doesn't depend on it.
  if (funcId === FIRST_PAY) return firstPayFacts.giveState() === 0;
  if (funcId !== GAUNTLET && !FIGHT_TALISMANS.includes(funcId)) return false;
  if (!FuncOpenModel.instance.getFuncIsOpen(funcId)) return false;
  if (funcId === GAUNTLET) return !glovesFacts.isOwned();
  // Only the first entry counts; without one there is no offer.
  const [offer] = FightTalismanCfg.instance.getopen(funcId);
  return !!offer && !fightTalismanFacts.isOwned(offer.rechargeId);
}
