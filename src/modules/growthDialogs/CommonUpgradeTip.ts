/*
 * Fills a tip for one slot from a single record: head, attributes, progress and the step that can
 * be taken. The parts are created once with the tip and filled again for each record, so every
 * optional value has to be set back when a record lacks it. The base class then arranges those
 * parts.
 */
import { Image } from "../../engine/ui/Image";
import { getColorByQuality } from "../common/colours";
import { fitLine } from "../common/fitLine";
import { pownerNumToString } from "../common/numbers";
import { getIconQualityBG, getTipHeadByQuality } from "../common/qualityPictures";
import { TipCompAttTypeList } from "../itemTip/comp/TipCompAttTypeList";
import { TipCompStep } from "../itemTip/comp/TipCompStep";
import { ItemTip } from "../itemTip/ItemTip";
import { NAME_ROOM, NAME_SIZE } from "../itemTip/ui/tipNodes";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import type { Upgrade } from "./liveTips";
import { BAR, UpgradeBarUI } from "./ui/UpgradeBarUI";
import { UpgradeTopUI } from "./ui/UpgradeTopUI";

const STAR = 30;

/** A slot that is fed with items until it rises: what it gives, how far it is and what it takes. */
export class CommonUpgradeTip extends ItemTip {
  private readonly head = UpgradeTopUI.create();
  private readonly stars: Image[] = [];
  private readonly attrs = TipCompAttTypeList.create();
  private readonly bar = UpgradeBarUI.create();
  /**
   * Drives the image and text of the bar above, with BAR as the full length; the bar field must
   * therefore be initialised before this one.
   */
  private readonly progress = ProgressBarCtrl.createProgressBar(this.bar.barImg, BAR, this.bar.barTxt);
  private readonly step = TipCompStep.create();

  /**
   * Runs for the first record and again whenever the open tip is refreshed; null leaves the tip as
   * it is.
   */
  protected override setOpenParam(tip: Upgrade | null): void {
    if (!tip) return;
    this.showHead(tip);
    this.attrs.setData(tip.attrs);
    this.attrs.visible = tip.attrs.length > 0;
    // A slot that is full hides its bar even if the record still brings progress.
    this.bar.visible = !!tip.progress && !tip.step.isFull;
    if (tip.progress) this.progress.setProgress(...tip.progress);
    this.step.setStep(tip.step);
    // Comes last, because the visibility of the attributes and the bar must be settled before the
    // parts are arranged.
    this.show(this.head, [this.attrs, this.bar], [this.step]);
  }

  /**
   * A record without stars counts as 0, which hides those left by an earlier slot.
   */
  private showHead({ icon, title, quality, power, star = 0 }: Upgrade): void {
    const { head } = this;
    head.qualityBG.skin = getTipHeadByQuality(quality);
    head.frameImg.skin = getIconQualityBG(quality);
    head.iconImg.skin = icon;
    fitLine(head.nameTxt, title, NAME_ROOM, NAME_SIZE);
    head.nameTxt.color = getColorByQuality(quality);
    head.powerTxt.value = pownerNumToString(power);
    this.showStars(star);
  }

  /** Stars are never lost, but another slot may have fewer. */
  private showStars(count: number): void {
    // Images are added but not removed here: after 3 stars, a slot with 1 keeps three images and
    // shows the first. The array's length before the push is the index of the new star, so the
    // third stands at x 60.
    while (this.stars.length < count) {
      const star = new Image();
      star.skin = "common/img_common_xingxing.png";
      star.size(STAR, STAR).x = this.stars.length * STAR;
      this.stars.push(this.head.starBox.addChild(star));
    }
    for (const [i, star] of this.stars.entries()) star.visible = i < count;
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const part of [this.head, this.attrs, this.bar, this.step]) part.destroy();
    super.onDestroy();
  }
}
