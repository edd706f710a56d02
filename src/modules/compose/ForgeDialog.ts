/*
 * Fills a dialog with a fixed text and two sample items, and wires its two buttons. Cancel only
 * closes it; OK closes it first and then passes function 93 to openIfBuilt. The closing hook sends
 * DRAW_CLOSE_DIALOG.
 */
import { GlobalData } from "../../base/GlobalData";
import { openIfBuilt } from "../core/openIfBuilt";
import { ForgeDialogUI } from "./ui/ForgeDialogUI";

const TREASURE_HUNT = 93;
/** The first tool of each chain. */
const TOOLS = [50752092, 50752102] as const;

/** Tells a player without spirit tools where they come from. */
export class ForgeDialog extends ForgeDialogUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    Object.assign(style, { align: "center", fontSize: 24, color: "#ffffff", leading: 8, wordWrap: true });
    this.contentTxt.innerHTML =
      '穿戴<span style="color:#ffd592">7阶摸金符或霁川尺</span>开启灵器打造，龙脉寻宝可获得，是否前往？';
    for (const [i, slot] of [this.item1, this.item2].entries()) {
      slot.nameVisible = true;
      // Uid 0 marks a sample, not a record from the bag.
      slot.dataSource = [TOOLS[i] ?? 0, 1, 0, null];
    }
    this.cancelBtn.on("click", this, this.close);
    this.okBtn.on("click", this, this.goHunting);
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    GlobalData.dispatcher.event("DRAW_CLOSE_DIALOG");
  }

  private goHunting(): void {
    this.close();
    openIfBuilt(TREASURE_HUNT);
  }
}
