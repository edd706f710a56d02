import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { HelpedBoxItem } from "./HelpedBoxItem";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import { HelpDialogUI } from "./ui/HelpDialogUI";

const LOG = 901942;

/** Members of the clan whose boxes can be dug out faster. */
export class JiuMenDuoBaoXieZhuJiaSuDlg extends HelpDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = HelpedBoxItem;
    this.list.spaceY = 8;
    this.JIASU_BTN.selected = true;
    this.RIZHI_BTN.on("click", this, () => WindowManager.instance.openDialog(LOG));
    this.ALL_IN_ONE_BTN.on("click", this, () => JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxAssistReq(0, 0));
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
    const { askedBoxes } = JiuMenZhenYaoModel.instance;
    this.list.datas = askedBoxes;
    this.emptyTxt.visible = askedBoxes.length === 0;
    this.ALL_IN_ONE_BTN.gray = askedBoxes.length === 0;
  }
}
