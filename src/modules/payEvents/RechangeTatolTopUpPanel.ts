/*
 * Shows the tiers of the cumulated payments, one of them large and all in a strip to choose from.
 * Opening asks the server for the standing and draws at once from what the model has; the answer
 * then comes back as an update and draws again. showUI picks the tier and fills the strip, choose
 * changes the tier, and both end in updateView, which reads total and state afresh. A timer renews
 * only the remaining time.
 */
import { GlobalData } from "../../base/GlobalData";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { updateCdTxt } from "../common/timeFormats";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { getPrizeStr } from "../recharge/prices";
import { ClaimState } from "../widgets/Claimable";
import { ListWithArrowCtrl } from "../widgets/ListWithArrowCtrl";
import { cumulated, stateOfSum } from "./cumulated";
import { PayEventCtrl } from "./PayEventCtrl";
import { PayEventModel, type PayTier, payTiersOf } from "./PayEventModel";
import { RechangeTatolTopUpItem } from "./RechangeTatolTopUpItem";
import { RechangeTatolTopUpUI } from "./ui/RechangeTatolTopUpUI";

const [RECHARGE, SECOND] = [111, 1000];
const [STEP, GAP] = [544, 10];
const SHRUNK = 0.8;
/** The direction of a list. */
const ACROSS = 2;

/** What a week's payments bring: one tier large, with the look that it gives, and all others in a strip. */
export class RechangeTatolTopUpPanel extends RechangeTatolTopUpUI {
  /**
   * The tier shown large; null only if there are no tiers or nothing has been drawn yet.
   */
  private tier: PayTier | null = null;
  private arrows!: ListWithArrowCtrl;

  protected override initialize(): void {
    super.initialize();
    const { itemPanel } = this;
    itemPanel.scrollDir = ACROSS;
    itemPanel.itemRender = RechangeTatolTopUpItem;
    itemPanel.spaceX = GAP;
    itemPanel.selectEnable = true;
    itemPanel.fadeInTween = false;
    this.jiageTxt.setShowBtnAtt(false);
    // Needs the list and both buttons, which exist only after the base class has initialized.
    this.arrows = new ListWithArrowCtrl(itemPanel, this.lastBtn, this.nextBtn);
    this.arrows.scrollDis = STEP;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of [
      "CUMULATE_PAY_UPDATE",
      "ZHIZUN_UPDATE",
      "FIGHT_TALISMAN_UPDATE",
      "GLOVES_INFO_UPDATE",
    ] as const) {
      // Each of these goes back to the first unclaimed tier, even if the player had chosen
      // another.
      this.addAutoListener(GlobalData.dispatcher, event, this, this.showUI);
    }
    this.addAutoListener(this.itemPanel, "select", this, this.choose);
    this.addAutoListener(this.qwcz_btn, "click", this, () => WindowManager.instance.open(RECHARGE));
    this.addAutoListener(this.lqjl_btn, "click", this, this.lqBtnHandler);
    this.arrows.addListeners();
    this.timerLoop(SECOND, this, this.showEnd);
  }

  /**
   * Stops the timer and the arrows that addListeners started, before the base class does its part.
   */
  protected override removeListeners(): void {
    this.clearTimer(this, this.showEnd);
    this.arrows.removeListeners();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(this.panelId);
    PayEventCtrl.instance.ask(cumulated());
    this.showUI();
  }

  /** Begins with the first tier that isn't claimed yet. */
  private showUI(): void {
    const tiers = payTiersOf(cumulated());
    const next = tiers.findIndex((tier) => stateOfSum(tier) !== ClaimState.claimed);
    // If all are claimed, the last tier is shown. Without tiers this is -1, and the tier below
    // becomes null.
    const index = next >= 0 ? next : tiers.length - 1;
    this.itemPanel.datas = tiers;
    this.itemPanel.selectedIndex = index;
    this.itemPanel.scrollToIndex(index);
    // Set here directly, so the large view doesn't wait for the list to report a selection.
    this.tier = tiers[index] ?? null;
    this.updateView();
  }

  private choose(): void {
    // Keeps the former tier if the list has no selection.
    this.tier = this.itemPanel.selectedData ?? this.tier;
    this.updateView();
  }

  private updateView(): void {
    const { tier } = this;
    const total = PayEventModel.instance.standingOf(cumulated())?.total ?? 0;
    this.totalTxt.text = `本周已累计充值${getPrizeStr(total)}`;
    // Called here too, so the time is right at once and not only at the next tick.
    this.showEnd();
    // The total and the end don't depend on a tier and are already drawn by now.
    if (!tier) return;
    const state = stateOfSum(tier);
    // Exactly one of these three is visible for any state.
    this.qwcz_btn.visible = state === ClaimState.notYet;
    this.lqjl_btn.visible = state === ClaimState.ready;
    this.receivedImg.visible = state === ClaimState.claimed;
    fillSlots([this.reward1, this.reward2, this.reward3, this.reward4, this.reward5, this.reward6], tier.rewards);
    this.setAvatar(tier);
  }

  /** The look that the tier brings or, without one, its first thing. */
  private setAvatar({ show, power, rewards: [first] }: PayTier): void {
    const look = ExteriorCfg.instance.getCfgById(show);
    this.figure.visible = look !== null;
    this.effectImg.visible = !look && first !== undefined;
    this.jiageTxt.visible = power > 0;
    this.jiageTxt.setValue(power);
    this.nameTxt.text = look?.name ?? "";
    if (look) {
      // A look with scale 1.5 is shown at 1.5 * 0.8 = 1.2; one without a scale gets 1, not 0.8.
      this.figure.avatarScale = look.scale ? look.scale * SHRUNK : 1;
      this.figure.reset(show);
    } else if (first) this.effectImg.data = [first[0], first[1], 0, null];
  }

  private lqBtnHandler(): void {
    const { tier } = this;
    // Checks the state again at the click, since the button tells only how it stood at the last
    // drawing.
    if (!tier || stateOfSum(tier) !== ClaimState.ready) return;
    const items = tier.rewards.map(([id, count]) => [id, count, 0, null] as const);
    // Nothing is sent if the bag can't take all the rewards.
    if (canAddItemsByBagIdCount(items)) PayEventCtrl.instance.claim(cumulated(), tier.id);
  }

  private showEnd(): void {
    // Before the server has told a standing, end is 0 and the text stays hidden.
    const { end = 0 } = PayEventModel.instance.standingOf(cumulated()) ?? {};
    this.endTxt.visible = end > 0;
    if (end > 0) updateCdTxt(this.endTxt, end);
  }
}
