/*
 * Gives dialogs with claimable rows a common frame. A subclass supplies title, text, rows and
 * perhaps an extra button; opening fills them in, and news of the own record or the guild
 * refreshes text and rows.
 */
import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Claimable } from "../widgets/Claimable";
import { JiazuClaimAlertUI } from "./ui/JiazuClaimAlertUI";

const CHANGES: readonly GameSignal[] = ["JIAZU_SELF_RES", "JIAZU_HURT_RES"];

/** How high the list is. */
const [ALONE, BESIDE_BUTTON] = [724, 640];

/** What members can claim for one thing. */
export abstract class JiazuClaimAlert extends JiazuClaimAlertUI {
  /**
   * Read once per opening, while the two getters below run again on every refresh and so have to
   * answer from current data.
   */
  protected abstract readonly title: string;
  protected abstract get about(): string;
  protected abstract get rows(): readonly Claimable[];
  /** A way to what belongs to it. */
  protected readonly more: readonly [label: string, open: () => void] | null = null;

  protected override initialize(): void {
    super.initialize();
    // Looks the action up at the moment of the click, and does nothing where there is none.
    this.moreBtn.on("click", this, () => this.more?.[1]());
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of CHANGES) this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = this.title;
    this.moreBtn.visible = this.more !== null;
    this.moreBtn.label = this.more?.[0] ?? "";
    this.list.height = this.more ? BESIDE_BUTTON : ALONE;
    this.refresh();
  }

  private refresh(): void {
    this.aboutTxt.text = this.about;
    this.list.rows = this.rows;
  }
}
