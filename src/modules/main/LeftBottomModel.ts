import type { RowOf } from "../../../content/table";
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Image } from "../../engine/ui/Image";
import { ModulesUtil } from "../common/ModulesUtil";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { isOffered } from "./entries";

export type FunctionRow = RowOf<"action_open">;

const BEASTS = 91000;
export const PETS = 310;
export const COMPANION = 314;
const RED_POINTS: Readonly<Record<number, readonly RedPoint[]>> = {
  104: ["intensiveRP", "stoneRP", "forgeEquipRP", "redEquipComposeRP", "xiLianMaster"],
  91000: ["greatBeastEquipRP", "greatBeastRefineRP", "forgeGreatBeastRP", "resolveRP"],
};

/** What shares the last places of the bar: beasts, pets, and the drawer for what the bar has no room for. */
export class LeftBottomModel {
  static get instance(): LeftBottomModel {
    return ModulesUtil.getInstance(LeftBottomModel);
  }

  private btnFuncPet: Image | null = null;

  /** The picture of the entry to the pets, wherever it shows now. */
  getbtnFuncPet(): Image | null {
    return this.btnFuncPet?.destroyed ? null : this.btnFuncPet;
  }

  /** It has just been drawn, in the bar or in the drawer. */
  petsShown(picture: Image): void {
    this.btnFuncPet = picture;
    GlobalData.dispatcher.event("pet_func_show", [picture]);
  }

  showBtnHalvic(): boolean {
    return isOffered(BEASTS);
  }

  showBtnMore(): boolean {
    return this.inDrawer.length > 0;
  }

  showBtnPet(): boolean {
    return !this.showBtnHalvic() || !this.showBtnMore();
  }

  /** What the drawer shows; pets come first when the bar has no place for them. */
  get drawerRows(): readonly FunctionRow[] {
    const pets = this.showBtnPet() ? null : ActionOpenCfg.instance.getCfgById(PETS);
    return pets && isOffered(PETS) ? [pets, ...this.inDrawer] : this.inDrawer;
  }

  /** What lights a function in the drawer. */
  redPointsOf(funcId: number): readonly RedPoint[] {
    const sources = funcId === COMPANION ? [COMPANION, COMPANION + 1] : [funcId];
    return RED_POINTS[funcId] ?? sources.flatMap((id) => RedPointCtrl.instance.getPropertysByFuncID(id));
  }

  /** What lights the way into the drawer, also once its functions have opened. */
  get drawerRedPoints(): readonly RedPoint[] {
    const rows = ActionOpenCfg.instance.getBottomMoreCfg().filter(({ id }) => id !== PETS || !this.showBtnPet());
    return rows.flatMap(({ id }) => this.redPointsOf(id));
  }

  private get inDrawer(): readonly FunctionRow[] {
    return ActionOpenCfg.instance.getBottomMoreCfg().filter(({ id }) => id !== PETS && isOffered(id));
  }
}
