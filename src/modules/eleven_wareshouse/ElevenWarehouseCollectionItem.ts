/*
 * Shows one collectible of a set's level and lets the player light it by a tap. The cell holds
 * only the level's key and a place; the member's id, its state and its look are read anew from
 * config and model at each refresh. A tap only sends a request: the picture changes when the
 * answer has raised ELEVEN_WAREHOUSE_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconGradeByQuality } from "../common/qualityPictures";
import { ElevenWarehouseCfg } from "../config/ElevenWarehouseCfg";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { ElevenWarehouseCtrl } from "./ElevenWarehouseCtrl";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { SetKind } from "./ElevenWarehouseUtil";
import { memberStars } from "./memberStars";
import { membersOf } from "./setMembers";
import { ElevenWarehouseCollectionItemUI } from "./ui/ElevenWarehouseCollectionItemUI";

/** A member of a level by its place. */
export interface CollectionCell {
  readonly keyid: number;
  readonly index: number;
}

export class ElevenWarehouseCollectionItem extends ElevenWarehouseCollectionItemUI {
  static GetItemVO(keyid: number, index: number): CollectionCell {
    return { keyid, index };
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.refresh);
    this.addAutoListener(this.icon, "click", this, this.light);
  }

  override setData(cell: CollectionCell | null): void {
    super.setData(cell);
    this.refresh();
  }

  /**
   * The first value of the entry at this place, or 0 when the cell, the level or the entry is
   * missing.
   */
  private get memberId(): number {
    const { keyid = 0, index = 0 } = this.data ?? {};
    return ElevenWarehouseCfg.instance.getCfgByKeyId(keyid)?.conditionParam[index]?.[0] ?? 0;
  }

  private get isLit(): boolean {
    // The model's value is falsy for a lit member, hence the negation.
    return !ElevenWarehouseModel.instance.getActiveprogressById3(this.data?.keyid ?? 0, this.memberId);
  }

  private get canLight(): boolean {
    const { keyid = 0, index = 0 } = this.data ?? {};
    const row = ElevenWarehouseCfg.instance.getCfgByKeyId(keyid);
    // The same index is used here and in conditionParam, so membersOf has to keep the order of the
    // entries.
    const member = row && membersOf(row)[index];
    return !!member && ElevenWarehouseModel.instance.canLight(row, member);
  }

  private refresh(): void {
    const { memberId, isLit } = this;
    const look = ExteriorCfg.instance.getCfgById(memberId);
    // Without a look the item keeps what it showed before.
    if (!look) return;
    const owned = memberStars.get(SetKind.collectible)?.starOf(memberId) ?? 0;
    this.icon.skin = `resources/icon/collection/${look.icon}.png`;
    this.gradeImg.skin = getIconGradeByQuality(look.quality);
    this.icon.gray = !isLit;
    this.frameImg.visible = isLit;
    this.stateImg.visible = !isLit;
    this.dotImg.visible = this.canLight;
    for (const [i, star] of [this.star1, this.star2, this.star3, this.star4, this.star5].entries()) {
      star.visible = isLit;
      // With 3 stars owned, places 0 to 2 are coloured and 3 and 4 are gray.
      star.gray = i >= owned;
    }
  }

  private light(): void {
    if (this.data && !this.isLit)
      ElevenWarehouseCtrl.instance.ReqActiveElevenWarehouseParam(this.data.keyid, this.memberId);
  }
}
