/*
 * Keeps a list in step with the entries that a subclass picks. Opening it draws what is already
 * held and then asks the server for the list; JIUMENDUOBAO_XIEZHU_LIST draws it again.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { HelpDialogUI } from "./ui/HelpDialogUI";

/** What both tabs of the clan's help have in common: a list that the server tells. */
export abstract class HelpDialog extends HelpDialogUI {
  /**
   * Read anew at each update, so it has to give the current entries.
   */
  protected abstract get entries(): readonly unknown[];

  protected override initialize(): void {
    super.initialize();
    this.list.spaceY = 8;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMENDUOBAO_XIEZHU_LIST", this, this.update);
    this.addAutoRegisteRedPoint(this.redXIezhu, ["jiumenDuobaoAssistRp"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxListReq();
  }

  private update(): void {
    this.list.datas = this.entries;
    // With no entries the notice shows and the button turns grey; a single entry undoes both.
    this.emptyTxt.visible = this.ALL_IN_ONE_BTN.gray = this.entries.length === 0;
  }
}
