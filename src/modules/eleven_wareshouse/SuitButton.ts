/*
 * Draws the button of a wardrobe set with its quality, icon, name, count and red point. Selection
 * is kept apart from `show` and changes just the background, so drawing a set again doesn't lose
 * it.
 */
import { getIconQualityBGRound } from "../common/qualityPictures";
import type { SetLevel } from "../config/ElevenWarehouseCfg";
import { PlayerModel } from "../player/PlayerModel";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { LIGHTING, READY } from "./messages";
import { SuitButtonUI } from "./ui/SuitButtonUI";

const MAN = 1;

export class SuitButton extends SuitButtonUI {
  private isSelected = false;

  get selected(): boolean {
    return this.isSelected;
  }

  set selected(value: boolean) {
    this.isSelected = value;
    this.bgImg.skin = `equip_suit/btn_syc_xingji${value ? "xz" : ""}.png`;
  }

  show({ Id, keyId, icon: [icon = 0], groupname, conditionParam }: SetLevel): void {
    const model = ElevenWarehouseModel.instance;
    const [isReady, quality] = model.getRedPointByID(Id);
    const state = model.getRewardState(keyId);
    // Counts members owned at their stars, lit or not: 2 of 3 gives a red (2/3).
    const [isComplete, reached, total] = model.getFashionCondition(conditionParam);
    this.qualityImg.skin = getIconQualityBGRound(quality);
    // The icons come in pairs with adjoining numbers: for 500, `MAN` gets 500.png and the others
    // 501.png.
    this.icon.skin = `resources/icon/item/${icon + (PlayerModel.instance.occ === MAN ? 0 : 1)}.png`;
    this.rpImg.visible = state === READY || (state === LIGHTING && isReady);
    this.nameTxt.text = groupname;
    this.countTxt.text = `(${reached}/${total})`;
    this.countTxt.color = isComplete ? "#ffffff" : "#ef432c";
  }
}
