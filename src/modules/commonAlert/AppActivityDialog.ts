/*
 * Shows one of three tiers at a time and lets the player claim its rewards. Opening stores the
 * parameters and chooses the first tier; a tap on a picture chooses another, and everything that
 * depends on the tier is then drawn anew. The button hands the chosen index to the claim callback.
 */
import { styleText } from "../itemTip/comp/TipPart";
import type { AlertParams } from "./openAlert";
import { AppActivityDialogUI } from "./ui/AppActivityDialogUI";

const CHOSEN = "zhuanduanhuodong/btn_zdhd_tianshu1.png";
const OTHER = "zhuanduanhuodong/btn_zdhd_tianshu2.png";

/** Three grades of rewards for who plays in the game's app. */
export class AppActivityDialog extends AppActivityDialogUI {
  private param: AlertParams[900811] | null = null;
  private chosen = 0;

  /**
   * The order gives each picture its tier: img1 is tier 0, img3 is tier 2.
   */
  private get buttons(): readonly (typeof this.img1)[] {
    return [this.img1, this.img2, this.img3];
  }

  protected override initialize(): void {
    super.initialize();
    for (const text of [this.timeTex, this.curTex]) {
      styleText(text, "#b8bfc9", 24);
      text.style.align = "center";
    }
    for (const [tier, button] of this.buttons.entries()) button.on("click", this, this.choose, [tier]);
    for (const way of [this.bgClick, this.closeBtn]) way.on("click", this, this.close);
    // Reads param and chosen at the tap, so the handler set once here follows later choices.
    this.goBtn.on("click", this, () => this.param?.claim?.(this.chosen));
  }

  protected override setOpenParam(param: AlertParams[900811] | null): void {
    if (!param) return;
    this.param = param;
    this.timeTex.innerHTML = param.time;
    // Has to come after param is stored, since choose reads the tiers from it.
    this.choose(0);
  }

  private choose(tier: number): void {
    const shown = this.param?.tiers[tier];
    // A tier without data leaves the former choice as it was.
    if (!shown) return;
    this.chosen = tier;
    for (const [i, button] of this.buttons.entries()) button.skin = i === tier ? CHOSEN : OTHER;
    this.m_spAward.repeatX = shown.items.length;
    this.m_spAward.array = shown.items;
    this.curTex.innerHTML = shown.progress;
    this.goBtn.visible = !shown.isClaimed;
    // An unreached tier keeps its button but disables it; a claimed one hides it.
    this.goBtn.disabled = !shown.isReached;
    this.redImg.visible = shown.isReached;
    this.ylqImg.visible = shown.isClaimed;
  }
}
