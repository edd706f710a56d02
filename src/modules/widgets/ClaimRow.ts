/*
 * Shows one reward to claim: its text, the items, progress, and on the right a button, a lock text
 * or a stamp. setData derives all of this from the row's state and its optional parts, and
 * tapped() later reads the same row to decide what a tap does. The claim itself is left to the
 * claimed callback, which ClaimList sets and guards against a double tap.
 */
import { bigNumToString } from "../common/numbers";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { type Claimable, ClaimState } from "./Claimable";
import { claimLook } from "./claimLook";
import { ProgressBarCtrl } from "./ProgressBarCtrl";
import { BAR_WIDTH, CLAIM_ROW_HEIGHT, ClaimRowUI } from "./ui/ClaimRowUI";

const MARGIN = 20;
const [TEXT_SIZE, LEAST_TEXT_SIZE] = [24, 18];
/**
 * With a progress bar on show, the button, lock text or stamp is centred in the space below this
 * height.
 */
const BAR_BOTTOM = 44;
const [CLAIMED, NOT_REACHED] = ["common/img_common_yilingqu.png", "common/img_common_weidacheng.png"];

/** What a reward asks for, what it brings, and the button or stamp that says how far the player is. */
export class ClaimRow extends ClaimRowUI {
  /** The player claims the reward of the row. */
  claimed: ((row: Claimable) => void) | null = null;
  private bar!: ProgressBarCtrl;

  /**
   * The handlers read this.data when tapped, so they are bound once and serve whatever row is
   * shown by then.
   */
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.textHtml.style, { color: "#fff3d6", bold: true });
    this.bar = new ProgressBarCtrl(this.barImg, BAR_WIDTH);
    this.btn.on("click", this, this.tapped);
    this.textHtml.on("click", this, () => this.data?.more?.());
    this.linkTxt.on("click", this, () => this.data?.link?.[1]());
  }

  protected override onResize(): void {
    super.onResize();
    // The first size comes before the parts.
    if (this.rewardList) this.rewardList.width = this.room / this.rewardList.scaleX;
  }

  /**
   * Null leaves the row's parts as they were. Otherwise the state decides: ready gives a claim
   * button, claimed a stamp and faded items, and not yet reached a lock text, a button or a stamp.
   */
  override setData(row: Claimable | null): void {
    super.setData(row);
    if (!row) return;
    const { state, progress, lock, go, early, link } = row;
    const isReady = state === ClaimState.ready;
    const isClaimed = state === ClaimState.claimed;
    this.groundImg.skin = isReady ? "common/img_claim_ready.png" : "common/img_claim_row.png";
    this.textHtml.mouseEnabled = !!row.more;
    // Beside a progress bar the text gets only the left column; without one it may run across the
    // row, less a margin on both sides.
    this.showText(row.text, progress && !isClaimed ? this.room : this.width - 2 * MARGIN);
    this.rewardList.array = row.rewards.map(([id = 0, count = 0]): ItemRecord => [id, count, 0, null]);
    this.rewardList.alpha = isClaimed ? 0.6 : 1;
    this.linkTxt.visible = link !== undefined;
    this.linkTxt.text = link?.[0] ?? "";

    this.progressBox.visible = !!progress && !isClaimed;
    if (progress) this.showProgress(...progress);
    const isLocked = state === ClaimState.notYet && !!lock;
    // A lock outranks both the way to go and the early hint, so a locked row has no button.
    const canGo = state === ClaimState.notYet && !isLocked && !!go;
    this.lockTxt.visible = isLocked;
    this.lockTxt.text = lock ?? "";
    // An early row shows a gray claim button, which answers a tap with a notice instead of a
    // claim.
    const isEarly = state === ClaimState.notYet && !isLocked && early !== undefined;
    this.btn.visible = isReady || canGo || isEarly;
    this.btn.label = isReady || isEarly ? "领取" : (go?.[0] ?? "");
    this.btn.gray = isEarly;
    Object.assign(this.btn, claimLook(isReady || isEarly));
    this.dotImg.visible = isReady;
    // The stamp fills the place only when neither a button nor a lock text stands there.
    this.stampImg.visible = !this.btn.visible && !isLocked;
    this.stampImg.skin = isClaimed ? CLAIMED : NOT_REACHED;
    const top = this.progressBox.visible ? BAR_BOTTOM : 0;
    for (const part of [this.btn, this.lockTxt, this.stampImg]) {
      // A bar moves the part down by 22, half of BAR_BOTTOM; rounding keeps it on whole pixels.
      part.y = Math.round((top + CLAIM_ROW_HEIGHT - part.height) / 2);
    }
  }

  /** What the right column leaves to the text and the rewards. */
  private get room(): number {
    return this.width - BAR_WIDTH - 2 * MARGIN - 10;
  }

  /**
   * Writes the text on one line at full size, measures it, and shrinks the font if it is too wide.
   * Wrapping must be off before measuring, or the width wouldn't show the overflow.
   */
  private showText(html: string, room: number): void {
    const { textHtml } = this;
    textHtml.width = room;
    textHtml.style.wordWrap = false;
    textHtml.style.fontSize = TEXT_SIZE;
    textHtml.innerHTML = html;
    if (textHtml.contextWidth <= room) return;
    // With room for 400, a text 480 wide gets 24 * 400 / 480 = 20. One 600 wide would need 16 and
    // stops at 18.
    textHtml.style.fontSize = Math.max(LEAST_TEXT_SIZE, Math.floor((TEXT_SIZE * room) / textHtml.contextWidth));
  }

  private showProgress(reached: number, needed: number): void {
    this.bar.setProgress(reached, needed);
    // The text stops at the goal: 120 of 100 reads as 100/100, while the bar is given the real
    // number.
    this.progressTxt.text = `${bigNumToString(Math.min(reached, needed))}/${bigNumToString(needed)}`;
  }

  /**
   * Follows the order of setData: a ready row is claimed, an early one explains itself, and
   * otherwise the player is taken where the row leads, if anywhere.
   */
  private tapped(): void {
    const row = this.data;
    if (row?.state === ClaimState.ready) this.claimed?.(row);
    else if (row?.early) SystemNoticeManager.instance.addNotice(row.early, true);
    else row?.go?.[1]();
  }
}
