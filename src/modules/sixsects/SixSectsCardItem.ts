/*
 * Fills the card of a sect with its picture, names, lock, family mark and number of pieces, and
 * slides it to a new place on demand. The card reads the models once in `setData`, so it has to be
 * given its data again when they change.
 */
import { Tween } from "../../engine/time/Tween";
import { BagModel } from "../bag/BagModel";
import { getSixItemTypeById } from "../common/itemIds";
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { jiazuFacts } from "../jiazu/facts";
import { SixSectsModel } from "./SixSectsModel";
import { sectPicture } from "./sectPicture";
import { SECT_BAG } from "./sectRules";
import { SixSectsCardItemUI } from "./ui/SixSectsCardItemUI";

const MOVE_MS = 500;

/** The card of a sect. */
export class SixSectsCardItem extends SixSectsCardItemUI {
  private move: Tween | null = null;

  override setData(type: number | null): void {
    super.setData(type);
    // Null and 0 leave the last contents standing.
    if (!type) return;
    const cfg = SixKarmaCfg.instance;
    const model = SixSectsModel.instance;
    this.imgIcon.skin = sectPicture(cfg.getEquipTabRectBg(type));
    this.txtName.text = cfg.getEquipTabName(type);
    this.txtMajor.text = cfg.getEquipTabMajor(type);
    this.imgLock.visible = !model.isUnlockKarma(type);
    this.imgJiazu.visible = jiazuFacts.sixKarma() === type;
    // Counts entries in the bag, not the size of their stacks, and adds the model's count for the
    // type: 3 held and 2 from the model show 5.
    const held = (BagModel.instance.getItemsByBagId(SECT_BAG) ?? []).filter(([id]) => getSixItemTypeById(id) === type);
    this.equipTxt.text = `${held.length + model.getEquipCountByType(type)}`;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectBox.visible = value;
  }

  /** Slides the card to its new place. */
  set tweenX(x: number) {
    // Two moves at once would both write `x`, so the old one stops and the new one starts from
    // where the card is.
    this.move?.stop();
    this.move = new Tween<SixSectsCardItem>(this).to({ x }, MOVE_MS);
    this.move.start();
  }

  protected override onDestroy(): void {
    // A running move would go on writing to a destroyed card.
    this.move?.stop();
    super.onDestroy();
  }
}
