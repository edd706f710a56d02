/*
 * Shows the missed things of one kind at a time, with two buttons to switch between kinds. Clicks,
 * opening and updates all go through `showKind`, which reads the model afresh and sets the
 * buttons, the list and the empty picture together.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { ResBackModel } from "./ResBackModel";
import { ResBackViewUI } from "./ui/ResBackViewUI";

const [ACTIVITIES, EXERCISES] = [1, 2];
const RULES = 23117;

/** What was missed on the day before. */
export class ResBackPanel extends ResBackViewUI {
  /**
   * Remembered so that an update redraws the kind in view; opening goes back to the first.
   */
  private kind = ACTIVITIES;

  protected override initialize(): void {
    super.initialize();
    this.btnGroup_1.on("click", this, this.showKind, [ACTIVITIES]);
    this.btnGroup_2.on("click", this, this.showKind, [EXERCISES]);
    this.ruleBtn.on("click", this, () => ruleHelp(RULES));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RES_BACK_UPDATE", this, () => this.showKind(this.kind));
  }

  override onOpened(): void {
    super.onOpened();
    this.showKind(ACTIVITIES);
  }

  private showKind(kind: number): void {
    this.kind = kind;
    const missed = ResBackModel.instance.listOf(kind);
    this.btnGroup_1.selected = kind === ACTIVITIES;
    this.btnGroup_2.selected = kind === EXERCISES;
    this.list.array = missed;
    this.noImg.visible = missed.length === 0;
  }
}
