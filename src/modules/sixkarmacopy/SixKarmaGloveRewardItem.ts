/*
 * Shows a sect's icon and name with a horizontal row of its cheer rewards. The row is created once
 * with the cell and refilled by setData, which ignores a null or 0 area id.
 */
import { formatItemData } from "../common/items";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaGloveRewardItemUI } from "./ui/SixKarmaGloveCellsUI";

const [SCALE, WIDTH] = [0.86, 350];

export class SixKarmaGloveRewardItem extends SixKarmaGloveRewardItemUI {
  /**
   * The width is divided by SCALE because initialize shrinks the list by it: about 407 scaled by
   * 0.86 covers the intended 350.
   */
  private readonly items = CustomList.create<CustomList<ItemRecord>>("h", 0, 0, WIDTH / SCALE, 100, BaseItem, 10);

  protected override initialize(): void {
    super.initialize();
    this.items.scale(SCALE, SCALE);
    this.list.addChild(this.items);
  }

  override setData(areaId: number | null): void {
    super.setData(areaId);
    if (!areaId) return;
    const model = SixKarmaCopyModel.instance;
    model.setGlolveSkin(this.imgIcon, areaId);
    this.txtName.text = model.getGloveName(areaId);
    this.imgMax.visible = model.isMaxGlove(areaId);
    this.items.datas = formatItemData(model.getCheerRewards(areaId));
  }
}
