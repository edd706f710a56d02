/*
 * Lets the player pick a set number of prizes and hands them to the caller. Opening resets the
 * picks and the filter; each tap changes the set of picks and has the list, the counter and the
 * button drawn again from it. Nothing reaches the caller before the button is tapped.
 */
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { AlertParams, Prize } from "./openAlert";
import { CommonRewardChooseAlertUI } from "./ui/CommonRewardChooseAlertUI";
import type { Choice } from "./ui/RewardChoiceUI";

/** The player picks the prizes that he wants to play for. */
export class CommonRewardChooseAlert extends CommonRewardChooseAlertUI {
  private choice: AlertParams[553] = { chooseArr: [] };
  /**
   * Compares prizes by identity, so the filters have to return the same objects they were given,
   * not copies.
   */
  private readonly picked = new Set<Prize>();

  protected override initialize(): void {
    super.initialize();
    this.list.selectHandler = () => this.pick((this.list.selectedItem as Choice).prize);
    this.btnFilerUnActive.on("change", this, this.showPrizes);
    this.goBtn.on("click", this, this.choose);
  }

  protected override setOpenParam(choice: AlertParams[553] | null): void {
    if (!choice) return;
    this.choice = choice;
    this.picked.clear();
    if (choice.title) this.txtTitle.text = choice.title;
    if (choice.descTop) this.txtDesc.text = choice.descTop;
    this.txtBottom.text = choice.descBottom ?? "";
    this.btnFilerUnActive.visible = choice.filterActiveFunc !== undefined;
    this.btnFilerUnActive.selected = false;
    this.showPrizes();
    this.list.scrollTo(0);
  }

  private get limit(): number {
    // A caller that names no limit gets a single choice.
    return this.choice.chooseLimitCount ?? 1;
  }

  private showPrizes(): void {
    const { chooseArr, filterTurnGetFunc, filterActiveFunc, gettedCountFunc, descEmpty } = this.choice;
    // The first filter applies always, the second only on its result and while the box is ticked.
    // A missing filter lets everything through.
    const open = filterTurnGetFunc?.(chooseArr) ?? chooseArr;
    const shown = this.btnFilerUnActive.selected ? (filterActiveFunc?.(open) ?? open) : open;
    this.list.array = shown.map(
      (prize): Choice => ({ prize, got: gettedCountFunc?.(prize) ?? 0, isPicked: this.picked.has(prize) }),
    );
    this.txtEmpty.text = shown.length > 0 ? "" : (descEmpty ?? "");
    // Counts picks that the filter hides too, as ticking the box does not drop them.
    this.txtSelectCount.text = `（${this.picked.size}/${this.limit}）`;
    this.goBtn.disabled = this.picked.size < this.limit;
  }

  /** A single choice moves to the next tap; of several, one must be given up first. */
  private pick(prize: Prize): void {
    // delete tells whether the prize was picked, so a second tap on it takes it back.
    if (this.picked.delete(prize)) {
      this.showPrizes();
      return;
    }
    if (this.limit === 1) this.picked.clear();
    // With a limit of 3 and 3 picked, a fourth tap changes nothing but brings the notice.
    if (this.picked.size < this.limit) this.picked.add(prize);
    else SystemNoticeManager.instance.addNotice(`最多选择${this.limit}项`, true);
    this.showPrizes();
  }

  private choose(): void {
    // Copied into an array first, so that the caller never holds the set itself, which the next
    // opening clears.
    const chosen = [...this.picked];
    this.close();
    this.choice.chooseFunc?.(chosen);
  }
}
