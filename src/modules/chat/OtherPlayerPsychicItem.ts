/*
 * Draws one companion from its appearance id: the config row gives the name, the pictures of its
 * quality and the model.
 */
import { getColorByQuality } from "../common/colours";
import { getIconBGByQuality, getIconGradeByQuality } from "../common/qualityPictures";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { AvatarClip } from "../widgets/AvatarClip";
import { OtherPlayerPsychicItemUI } from "./ui/OtherPlayerPsychicItemUI";

const FOOT = 400;

/** A spirit companion of another player. */
export class OtherPlayerPsychicItem extends OtherPlayerPsychicItemUI {
  private readonly model = AvatarClip.create();

  protected override initialize(): void {
    super.initialize();
    // `addChild` hands back the model itself, so the height is set on the model and not on the
    // box.
    this.modelBox.addChild(this.model).y = FOOT;
  }

  /** How high the model stands. */
  override setExternalData(y: unknown): void {
    this.model.y = typeof y === "number" ? y : FOOT;
  }

  override setData(showId: number | null): void {
    super.setData(showId);
    // Null, 0 and an id without a row all end in an empty item.
    const row = showId ? ExteriorCfg.instance.getCfgById(showId) : null;
    this.imgBG.skin = row ? getIconBGByQuality(row.quality) : "";
    this.gradeImg.skin = row ? getIconGradeByQuality(row.quality) : "";
    this.txtName.text = row?.name ?? "";
    this.txtName.color = getColorByQuality(row?.quality ?? 0);
    // An empty item only hides the model; `reset` runs for a real row alone.
    this.model.visible = row !== null;
    if (row) this.model.reset(row.id);
  }
}
