/*
 * Draws one position of a sect as locked, free or wearing a piece, with its icon, quality, level,
 * stars and an optional animation. setData does the full drawing from the type and position;
 * RED_POINT events renew only the dot. The animation is made anew for each piece, so the cell owns
 * it and must destroy it when the data changes or the cell goes.
 */
import { GlobalData } from "../../base/GlobalData";
import { CustomClip } from "../common/CustomClip";
import { getStarById } from "../common/itemIds";
import { getIconById, getItemQualityById } from "../common/items";
import { getIconQualityBG } from "../common/qualityPictures";
import { ItemMaterialCfg } from "../config/itemTables";
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { sectPicture } from "./sectPicture";
import { type PositionCell, SixSectsJueBingEquipItemUI } from "./ui/SixSectsJueBingEquipItemUI";

const EFFECT_LEFT_TOP = -40;

/** What a position of a sect wears. */
export class SixSectsJueBingEquipItem extends SixSectsJueBingEquipItemUI {
  /**
   * The one animation this cell owns, or null; showEffect expects clearEffect to have run before
   * it.
   */
  private effect: CustomClip | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.showDot);
  }

  override setData(cell: PositionCell | null): void {
    super.setData(cell);
    // Comes before the null check, so that an emptied cell doesn't keep the animation of its
    // former piece.
    this.clearEffect();
    if (!cell) return;
    const [type, position] = cell;
    const cfg = SixKarmaCfg.instance;
    // A position without a record reads as level 0 and item 0, which means that nothing is worn.
    const [, level = 0, itemId = 0] = SixSectsModel.instance.getEquipByTypeAndPos(type, position) ?? [];
    const isOpen = SixSectsModel.instance.isUnlockKarma(type);
    // Locked hides the gear even if an item id is there. Of the worn parts, the plus sign and the
    // lock, just one group shows at a time.
    const isWorn = isOpen && itemId > 0;
    for (const part of [this.imgMark, this.txtLv, this.imgIcon, this.imgQuality, this.starList]) part.visible = isWorn;
    this.imgAdd.visible = isOpen && !isWorn;
    this.imgLock.visible = !isOpen;
    this.txtName.text = cfg.getEquipTabMinName(type) + cfg.getEquipPosName(position);
    if (isWorn) {
      this.imgMark.skin = sectPicture(cfg.getEquipTabTitle(type));
      this.imgIcon.skin = getIconById(itemId);
      this.imgQuality.skin = getIconQualityBG(getItemQualityById(itemId));
      this.txtLv.text = `+${level}`;
      const stars = [this.star1, this.star2, this.star3, this.star4, this.star5, this.star6];
      // With three stars, indices 0 to 2 show and the other three hide, which also clears what a
      // former piece left.
      for (const [i, star] of stars.entries()) star.visible = i < getStarById(itemId);
      this.showEffect(ItemMaterialCfg.instance.getItemCfgById(itemId)?.clipId ?? 0);
    }
    this.showDot();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.imgSelect.visible = value;
  }

  protected override onDestroy(): void {
    this.clearEffect();
    super.onDestroy();
  }

  private showDot(): void {
    const [type = 0, position = 0] = this.data ?? [];
    const model = SixSectsModel.instance;
    // The dot has two grounds: a better piece for this position, or a type that the model names as
    // a first choice.
    this.imgRp.visible =
      SixSectsCtrl.instance.checkOneBetterEquip(type, model.getEquipByTypeAndPos(type, position)) ||
      model.isFirstChoice(type);
  }

  /** Above the icon, and below all that is written. */
  private showEffect(clipId: number): void {
    // Zero stands for a piece without an animation.
    if (clipId === 0) return;
    const clip = new CustomClip();
    clip.setAtlas(`res/atlas/item/ef${clipId}.atlas`);
    clip.durationFrame = 5;
    clip.loop = true;
    // Taps pass through the animation to what lies below it.
    clip.mouseEnabled = false;
    clip.pos(EFFECT_LEFT_TOP, EFFECT_LEFT_TOP);
    // With the icon at index 3 the clip goes in at 4, and the parts that were above the icon move
    // up by one.
    this.addChildAt(clip, this.getChildIndex(this.imgIcon) + 1);
    clip.play();
    this.effect = clip;
  }

  private clearEffect(): void {
    this.effect?.destroy();
    this.effect = null;
  }
}
