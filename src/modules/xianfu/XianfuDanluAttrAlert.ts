/*
 * Shows the level, the experience bar and the attributes of the APOTHECARY building in a dialog,
 * with the figures of this level and of the next. One method fills it all from the building record
 * in XianfuModel and the rows of XianfuBuildCfg. It runs on opening and again on
 * XIANFU_BUILD_UPDATE, so the dialog follows what the server tells.
 */
import { GlobalData } from "../../base/GlobalData";
import { AttrUtil } from "../common/AttrUtil";
import { XianfuBuildCfg } from "../config/estateTables";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { APOTHECARY } from "./buildings";
import { XianfuDanluAttrAlertUI } from "./ui/XianfuDanluAttrAlertUI";
import { XianfuModel } from "./XianfuModel";

const ATTRS = 4;

/** How far the pill furnace has come, and what it gives. */
export class XianfuDanluAttrAlert extends XianfuDanluAttrAlertUI {
  private bar!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.bar = ProgressBarCtrl.createProgressBar(this.barImg, this.batBg.width, this.barTxt);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.updateView);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private updateView(): void {
    const record = XianfuModel.instance.getBuildInfo(APOTHECARY);
    if (!record) return;
    const [, level] = record;
    const experience = record[11];
    const rows = XianfuBuildCfg.instance;
    const [row, next] = [rows.getCfgByIdAndLv(APOTHECARY, level), rows.getCfgByIdAndLv(APOTHECARY, level + 1)];
    this.lvMsz.text = `${level}级`;
    // A row that is missing or has an exp of 0 gives no maximum, so the experience itself serves
    // as one: 300 is then shown against 300.
    this.bar.setProgress(experience, row?.exp || experience);
    const { attrNameTxt_0, attrNameTxt_1, attTxt_0, attTxt_1 } = this;
    AttrUtil.setAttrTxts(row, null, [attrNameTxt_0, attrNameTxt_1], [attTxt_0, attTxt_1], [], [], ATTRS);
    const { attrNameTxtNext_0, attrNameTxtNext_1, attrTxtnext_0, attrTxtnext_1 } = this;
    const nextNames = [attrNameTxtNext_0, attrNameTxtNext_1];
    AttrUtil.setAttrTxts(next, null, nextNames, [attrTxtnext_0, attrTxtnext_1], [], [], ATTRS);
    // No row for level + 1 means that the top level is reached.
    this.highestTxt.visible = !next;
  }
}
