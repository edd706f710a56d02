/*
 * Draws the card of one crest from a ready-made `FortuneCard`. `GetItemVO` builds that value,
 * `setData` paints all of it, and `setSelected` handles only the frame and the glow. The card
 * computes nothing about star-signs itself, so a change shows only when new data is set.
 */
import type { RowOf } from "../../../content/table";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { PartnerFortuneCardItemUI } from "./ui/PartnerFortuneCardItemUI";

/** What the card of a crest shows. */
export interface FortuneCard {
  readonly id: number;
  readonly quality: number;
  /** What all of its sub-signs have reached. */
  readonly lvl: number;
  /** How far the next common level is. */
  readonly progressTxt: string;
  readonly data: RowOf<"partner_crest"> | null;
  readonly showGray: boolean;
  readonly showMask: boolean;
  readonly showDot: boolean;
}

const LAST_PICTURE = 11;

export class PartnerFortuneCardItem extends PartnerFortuneCardItemUI {
  private glow: CustomClip | null = null;

  /**
   * Optional parts default to off, so the four required values are enough for a plain card.
   */
  static GetItemVO(
    id: number,
    quality: number,
    lvl: number,
    progressTxt: string,
    data: FortuneCard["data"] = null,
    showGray = false,
    showMask = false,
    showDot = false,
  ): FortuneCard {
    return { id, quality, lvl, progressTxt, data, showGray, showMask, showDot };
  }

  override setData(card: FortuneCard | null): void {
    super.setData(card);
    // An empty card keeps its last pictures and texts.
    if (!card) return;
    const { id, quality, lvl, showGray } = card;
    this.icon.skin = `resources/ui/head/img_xingwen_touxiang_${id}.png`;
    // The digit 1 is a fixed suffix: quality 5 loads `common/quality51.png`.
    this.qualityFrame.skin = `common/quality${quality}1.png`;
    this.icon.gray = this.qualityFrame.gray = showGray;
    // Quality 0, used when a crest has no config row, gets no corner picture.
    this.gradeImg.skin = quality > 0 ? `common/quality_common_corner${quality}.png` : "";
    this.maskImg.visible = card.showMask;
    // Progress text and level take turns: at 0 or below the card shows the progress, from 1 on the
    // level.
    this.starBG.visible = lvl <= 0;
    this.nameTxt.text = lvl > 0 ? "" : card.progressTxt;
    this.lvlObj.visible = lvl > 0;
    this.lvlBg.skin = `partner_fortune/img_xingming_dengjibg0${quality}.png`;
    this.lvlTxt.text = `${lvl}`;
    this.dotImg.visible = card.showDot;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.frameImg.visible = value;
    if (value) {
      // The glow is made on first selection and then reused, so cards that are never selected
      // don't create one.
      this.glow ??= this.makeGlow();
      this.glow.play();
    } else this.glow?.stop();
    if (this.glow) this.glow.visible = value;
  }

  private makeGlow(): CustomClip {
    const glow = creatEff(this, "selectRect1", LAST_PICTURE);
    glow.pos(-20, -18);
    // The glow lies over the card and must not catch clicks meant for it.
    glow.mouseEnabled = false;
    return glow;
  }
}
