/*
 * Shows an appearance with its name, grade and worth, and a hint when the player already has it.
 * Data comes in as an item record or as a ready description; setData turns the first into the
 * second, and setModelInfo does all the drawing. Null hides the whole part.
 */
import { formatHtmlStrByColor } from "../../common/htmlTexts";
import { getItemQualityById, getNameById } from "../../common/items";
import { getIconGradeByQuality } from "../../common/qualityPictures";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { getItemTipModelInfo } from "../../item/ItemUtil";
import type { TipModel } from "../../item/tipModels";
import type { ItemRecord } from "../../player/messages";
import { AvatarClip } from "../../widgets/AvatarClip";
import { TipCompModelShowUI } from "../ui/TipCompModelShowUI";

const NAME_TOP = 44;
const NAME_BOTTOM = 20;

/** The appearance that an item unlocks, with its name, its grade and its worth. */
export class TipCompModelShow extends TipCompModelShowUI {
  private readonly model = AvatarClip.create();

  protected override initialize(): void {
    super.initialize();
    this.modelShowBox.addChild(this.model);
  }

  /** Takes the record of an item as well; hidden for what unlocks nothing. */
  override setData(value: ItemRecord | TipModel | null): void {
    this.setModelInfo(isRecord(value) ? getItemTipModelInfo(value) : value);
  }

  /**
   * Callers that already hold a description can come here directly.
   */
  setModelInfo(info: TipModel | null): void {
    super.setData(info);
    this.visible = info !== null;
    if (!info) return;
    this.model.reset(info.showId);
    const row = ExteriorCfg.instance.getCfgById(info.showId);
    // An empty name in the row also falls back to the item's name, which ?? would not do.
    this.txtModelName.text = row?.name || getNameById(info.itemId);
    // Read after the name is set, since a name of more lines needs a taller plate: a text height
    // of 30 gives 44 + 30 + 20 = 94.
    this.imgLvBgModel.height = NAME_TOP + this.txtModelName.textHeight + NAME_BOTTOM;
    // The item's quality comes first; the appearance's own counts only when no item id is given,
    // and 0 when there is no row either.
    this.imgLvModel.skin = getIconGradeByQuality(info.itemId ? getItemQualityById(info.itemId) : (row?.quality ?? 0));
    this.compSHenjia.visible = info.shenjia > 0;
    this.compSHenjia.setValue(info.shenjia);
    this.goTip.visible = info.isActive;
    this.txtTip.style.fontSize = 20;
    this.txtTip.color = "#382b25";
    this.txtTip.innerHTML = `已拥有${formatHtmlStrByColor("#1c8a4b", `${info.starLv}星`)}，可用于升星`;
  }

  setAvatarScale(scale: number): void {
    this.model.avatarScale = scale;
  }

  setBgVisible(shown: boolean): void {
    this.bg.visible = shown;
  }
}

/**
 * Records are arrays and descriptions are plain objects, so this check is enough to tell them
 * apart.
 */
const isRecord = (value: ItemRecord | TipModel | null): value is ItemRecord => Array.isArray(value);
