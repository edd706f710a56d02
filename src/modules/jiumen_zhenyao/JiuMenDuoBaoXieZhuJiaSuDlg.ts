/*
 * Lists the boxes for which clan members want help, one row for each entry of the model's
 * askedBoxes, and offers a button that helps with all of them in one request.
 */
import { WindowManager } from "../core/WindowManager";
import { HelpDialog } from "./HelpDialog";
import { HelpedBoxItem } from "./HelpedBoxItem";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";

const LOG = 901942;

/** Members of the clan whose boxes can be dug out faster. */
export class JiuMenDuoBaoXieZhuJiaSuDlg extends HelpDialog {
  protected override get entries() {
    return JiuMenZhenYaoModel.instance.askedBoxes;
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = HelpedBoxItem;
    this.JIASU_BTN.selected = true;
    // The log opens on top, and this dialog stays open beneath it.
    this.RIZHI_BTN.on("click", this, () => WindowManager.instance.openDialog(LOG));
    this.ALL_IN_ONE_BTN.on("click", this, () => JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxAssistReq(0, 0));
  }
}
