/*
 * Builds the revive dialog from a description: each component in it becomes a part, and the part's
 * layer picks the row it goes into. The dialog stays invisible until the rows have their sizes and
 * arrange has centred them. Folding closes it and hands the waiting time to the small widget.
 */
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import type { CommonResultDlgVO } from "../result/CommonResultDlgVO";
import { ComponentManager } from "../result/ComponentManager";
import { ReviveCompDes } from "./comp/ReviveCompDes";
import { ReviveCompHelp } from "./comp/ReviveCompHelp";
import { ReviveCompRevive } from "./comp/ReviveCompRevive";
import { ReviveCompTarget } from "./comp/ReviveCompTarget";
import { ReviveCompTime } from "./comp/ReviveCompTime";
import type { ReviveComp } from "./ReviveComp";
import { ReviveAlertUI } from "./ui/ReviveAlertUI";

const WIDGET = 706;
const WIDTH = 720;
const EDGE = 22;

// Runs when this module loads, so the names are known before createAll looks for them. They must
// match the keys in CompData.
ComponentManager.instance.register({
  ReviveCompTime,
  ReviveCompTarget,
  ReviveCompHelp,
  ReviveCompRevive,
  ReviveCompDes,
});

/** Asks the player who has died whether he waits, pays or calls for help. */
export class ReviveAlert extends ReviveAlertUI {
  private description: CommonResultDlgVO | null = null;
  private comps: ReviveComp<never>[] = [];

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.foldBtn.on("click", this, this.fold);
  }

  protected override setOpenParam(description: CommonResultDlgVO): void {
    // The dialog can get a new question while the parts of the last one are still there.
    this.clear();
    this.description = description;
    this.tipTex.text = description.titleStr;
    this.visible = false;
    // The index is the layer: 1 is topBox, 2 is hBox1 and 4 is bottomBox. No layer is 0, hence the
    // null.
    const rows = [null, this.topBox, this.hBox1, this.hBox2, this.bottomBox];
    this.comps = ComponentManager.instance.createAll(description) as ReviveComp<never>[];
    for (const comp of this.comps) rows[comp.getLayer()]?.addChild(comp);
    // The rows take their sizes from what they hold in the next frame.
    timer.afterFrames(2, this, this.arrange);
  }

  override onClosed(type?: string): void {
    this.clear();
    super.onClosed(type);
  }

  private arrange(): void {
    const { vBox, bgImg } = this;
    // Rows are centred by hand: a row 300 wide goes to x 210.
    for (const row of [this.hBox1, this.hBox2]) row.x = Math.floor((WIDTH - row.width) / 2);
    bgImg.size(WIDTH, vBox.height + EDGE);
    this.visible = true;
  }

  private clear(): void {
    // An arrange still waiting for its frame would otherwise show the dialog after it was closed.
    timer.clear(this, this.arrange);
    // splice empties the array as well, so a second clear destroys nothing twice.
    for (const comp of this.comps.splice(0)) comp.destroy();
  }

  private fold(): void {
    // This is the whole waiting time, not what is left; the widget subtracts what has passed since
    // the death.
    const time = this.description?.getComponent("ReviveCompTime");
    this.close();
    WindowManager.instance.open(WIDGET, time);
  }
}
