/*
 * Draws a partner or pet as a cell of a list and passes taps to the function that came with its
 * data. A long press looks up the id in the partner and pet tables and opens a tip for the item
 * found there.
 */
import { openBagItemTip } from "../bag/BagUtil";
import { centerChainArr } from "../common/arrange";
import { getIconPartnerType } from "../common/partnerTypes";
import { getPartnerBGByQuality } from "../common/qualityPictures";
import { PartnerCfg } from "../config/PartnerCfg";
import { PetCfg } from "../config/PetCfg";
import { showStars } from "./stars";
import { PartnerItemUI } from "./ui/PartnerItemUI";

/** A partner or a pet in a list of heads; id 0 is an empty place. */
export interface PartnerItemVO {
  readonly id: number;
  readonly type: number;
  readonly quality: number;
  readonly head: string;
  readonly isBattle: boolean;
  readonly imgBattle?: string;
  readonly star: number;
  readonly clickFunc?: (vo: PartnerItemVO, cell: PartnerItem) => void;
}

export class PartnerItem extends PartnerItemUI {
  override setData(vo: PartnerItemVO | null): void {
    // Null returns before the base class hears of it, so the cell keeps its last data and
    // pictures.
    if (!vo) return;
    super.setData(vo);
    const isEmpty = vo.id === 0;
    this.imgType.skin = getIconPartnerType(vo.type);
    this.imgBG.skin = isEmpty ? "" : getPartnerBGByQuality(vo.quality, true);
    this.imgHead.skin = isEmpty ? "" : vo.head;
    this.imgAdd.visible = isEmpty;
    this.imgBattle.visible = vo.isBattle;
    // Without a picture of its own the cell keeps the one it has.
    if (vo.imgBattle) this.imgBattle.skin = vo.imgBattle;
    this.starBG.visible = vo.star > 0;
    const places = [this.star1, this.star2, this.star3, this.star4, this.star5];
    centerChainArr(this.starGroup.width, showStars(places, vo.star));
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.imgSelect.visible = value;
  }

  override clickHandler(): void {
    super.clickHandler();
    // The handler gets the cell as well as its data, so a list can act on the very cell that was
    // tapped.
    if (this.data) this.data.clickFunc?.(this.data, this);
  }

  /** The item that activates somebody tells the most. */
  override longPressHandler(): void {
    const { id = 0 } = this.data ?? {};
    for (const { instance } of [PartnerCfg, PetCfg]) {
      // The item stands in the row of star 1. An actItem of [15130001, 2] opens the tip with 2; a
      // missing count becomes 1, and without a row nothing opens.
      const [itemId, count = 1] = instance.getStarCfg(id, 1)?.actItem ?? [];
      if (itemId) openBagItemTip([itemId, count, 0, null]);
    }
  }
}
