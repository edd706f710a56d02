/*
 * Lists the systems whose owned skins add to the challenge, with their summed bonus on top; both
 * are read afresh from the model each time the dialog opens.
 */
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { BuffSkinItem } from "./BuffSkinItem";
import { skinFuncIdList } from "./places";
import { percent } from "./showFirst";
import { ActivityBossCityBuffSkinUI } from "./ui/ActivityBossCityBuffSkinUI";

/** What the skins that the player owns add in the challenge. */
export class ActivityBossCityBuffSkin extends ActivityBossCityBuffSkinUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = BuffSkinItem;
  }

  override onOpened(): void {
    super.onOpened();
    this.list.datas = [...skinFuncIdList];
    this.txtBuffValue.text = percent(ActivityBossCityModel.instance.getBuffSkinValue());
  }
}
