import { GlobalData } from "../../base/GlobalData";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { rankFacts, SOARING_RANKS } from "../main/rankFacts";
import { CompActivityAlertUI } from "./ui/CompActivityAlertUI";

/** Tells on a page where something grows how far the player is from the next place, while just this is ranked. */
export class CompActivityAlert extends CompActivityAlertUI {
  private rankedWindow = 0;

  protected override initialize(): void {
    super.initialize();
    this.visible = false;
    for (const line of [this.StatementHTML, this.StatementHTML1]) {
      Object.assign(line.style, { color: "#ffffff", fontSize: 24, align: "left" });
    }
    this.colseTiprTextBtn.on("click", this, () => {
      this.visible = false;
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_HUODONG_ALERT", this, this.offer);
  }

  /** The window by which the rankings know the page; without one it never shows. */
  setWindowID(windowId: number): void {
    this.rankedWindow = windowId;
  }

  private offer(isOffered: boolean): void {
    if (!isOffered || !this.rankedWindow || !rankFacts.isOpenFor(this.rankedWindow)) return;
    const isSoaring = FuncOpenModel.instance.getFuncIsOpen(SOARING_RANKS);
    const gap = (isSoaring ? rankFacts.soaring() : rankFacts.sprint()).gap();
    this.visible = gap !== null;
    [this.StatementHTML.innerHTML, this.StatementHTML1.innerHTML] = gap ?? ["", ""];
  }
}
