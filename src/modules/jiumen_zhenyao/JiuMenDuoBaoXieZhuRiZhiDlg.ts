import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { JiuMenDuoBaoXieZhuRiZhiItem } from "./JiuMenDuoBaoXieZhuRiZhiItem";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import { HelpDialogUI } from "./ui/HelpDialogUI";

const SPEED_UP = 2413;

/** Who has helped whom. It lies above the other dialog of the pair and closes with it. */
export class JiuMenDuoBaoXieZhuRiZhiDlg extends HelpDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = JiuMenDuoBaoXieZhuRiZhiItem;
    this.list.spaceY = 8;
    this.ALL_IN_ONE_BTN.visible = false;
    this.RIZHI_BTN.selected = true;
    this.JIASU_BTN.on("click", this, this.turn);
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

  override onClosed(type?: string): void {
    super.onClosed(type);
    WindowManager.instance.close(SPEED_UP);
  }

  /** Closing takes the other one along: it opens again. */
  private turn(): void {
    this.close();
    WindowManager.instance.openDialog(SPEED_UP);
  }

  private update(): void {
    const { helpLog } = JiuMenZhenYaoModel.instance;
    this.list.datas = helpLog;
    this.emptyTxt.visible = helpLog.length === 0;
  }
}
