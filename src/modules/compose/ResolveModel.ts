import { BagModel } from "../bag/BagModel";
import { getPartById, getStageById } from "../common/itemIds";
import { getBagIdById } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { ComposeCfg, type ResolveRow } from "../config/ComposeCfg";
import { DataCfg } from "../config/DataCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

export const EQUIPMENT_CLASS = 2;
export const BEAST_CLASS = 3;

/** What the player can dissolve. */
export class ResolveModel {
  static get instance(): ResolveModel {
    return ModulesUtil.getInstance(ResolveModel);
  }

  /** By top class, then by sub class; classes without anything to dissolve have no entry. */
  redData: Readonly<Record<number, Readonly<Record<number, true>>>> = {};

  /** Equipment is offered once something of its stage or a higher one is worn in its place. */
  isOffered({ id, topClass }: ResolveRow): boolean {
    if (Number(topClass[0]) !== EQUIPMENT_CLASS) return true;
    const worn = PlayerModel.instance.getEquipByPart(getPartById(id));
    return worn !== null && getStageById(id) <= getStageById(worn[0]);
  }

  checkRP(): void {
    const redData: Record<number, Record<number, true>> = {};
    const bags = new Set(DataCfg.rows("resolve").map(({ id }) => getBagIdById(id)));
    for (const [id] of [...bags].flatMap((bagId) => BagModel.instance.getItemsByBagId(bagId) ?? [])) {
      const row = ComposeCfg.instance.getResolveCfgById(id);
      if (row && this.isOffered(row)) (redData[Number(row.topClass[0])] ??= {})[Number(row.subClass[0])] = true;
    }
    this.redData = redData;
    // Equipment is dissolved when the player wants its pieces; only beasts leave things that nobody needs.
    RedPointCtrl.instance.setRPProperty("resolveRP", BEAST_CLASS in redData);
  }
}
