import { WindowManager } from "../core/WindowManager";
import { HelpDialog } from "./HelpDialog";
import { JiuMenDuoBaoXieZhuRiZhiItem } from "./JiuMenDuoBaoXieZhuRiZhiItem";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";

const SPEED_UP = 2413;

/** Who has helped whom. It lies above the other dialog of the pair and closes with it. */
export class JiuMenDuoBaoXieZhuRiZhiDlg extends HelpDialog {
  protected override get entries() {
    return JiuMenZhenYaoModel.instance.helpLog;
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = JiuMenDuoBaoXieZhuRiZhiItem;
    this.ALL_IN_ONE_BTN.visible = false;
    this.RIZHI_BTN.selected = true;
    this.JIASU_BTN.on("click", this, this.turn);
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
}
