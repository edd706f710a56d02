/*
 * Lists the escorts of others and says how many times the player can still help today. While the
 * listeners are on, it asks the server every five seconds; the answer replaces the model's list
 * and raises FAIRY_UPDATE, on which the window redraws.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { FairyCtrl } from "./FairyCtrl";
import { FairyModel } from "./FairyModel";
import { FairyRobListUI } from "./ui/FairyRobListUI";

const ASK_MS = 5000;

/** The escorts of others that the player can help with. */
export class FairyRobList extends FairyRobListUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txtTime.style, { fontSize: 24, color: "#b8bfc9", align: "center" });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FAIRY_UPDATE", this, this.showEscorts);
    this.timerLoop(ASK_MS, this, this.ask);
  }

  protected override removeListeners(): void {
    // Without this the requests would go on after the window is closed.
    this.clearTimer(this, this.ask);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Asks right away instead of leaving the first request to the loop.
    this.ask();
    this.showEscorts();
  }

  private ask(): void {
    FairyCtrl.instance.getFairyEscortList();
  }

  private showEscorts(): void {
    const { escortListFull, assistsLeft } = FairyModel.instance;
    this.list.array = escortListFull;
    // The hint and the rows exclude each other.
    this.emptyBox.visible = escortListFull.length === 0;
    // The number turns red once no help is left.
    const left = formatHtmlStrByColor(assistsLeft > 0 ? COLOR_GREEN : COLOR_RED, assistsLeft);
    this.txtTime.innerHTML = `今日还可以协助${left}次`;
  }
}
