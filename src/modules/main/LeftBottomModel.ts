import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Image } from "../../engine/ui/Image";
import { ModulesUtil } from "../common/ModulesUtil";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { isOffered } from "./entries";

export type FunctionRow = RowOf<"action_open">;

const BEASTS = 91000;
export const PETS = 310;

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

  private get inDrawer(): readonly FunctionRow[] {
    return ActionOpenCfg.instance.getBottomMoreCfg().filter(({ id }) => id !== PETS && isOffered(id));
  }
}
