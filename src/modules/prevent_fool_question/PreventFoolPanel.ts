/*
 * Shows the reward of the current question, with either the button to the question window or the
 * note that all is done. The content is worked out on opening and again on each progress update,
 * so it stays right while the window is open.
 */
import { GlobalData } from "../../base/GlobalData";
import { setCurrencyIconSmall } from "../common/items";
import { PreventFoolCfg } from "../config/PreventFoolCfg";
import { WindowManager } from "../core/WindowManager";
import { PreventFoolModel } from "./PreventFoolModel";
import { PreventFoolViewUI } from "./ui/PreventFoolViewUI";

const QUESTION = 901725;

/** Says what the quiz is about and what each question brings. */
export class PreventFoolPanel extends PreventFoolViewUI {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, () => WindowManager.instance.open(QUESTION));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PREVENTFOOL_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const { question, completeQuestion } = PreventFoolModel.instance;
    // After the last question the reward of question 1 is shown instead. Without a row or an award
    // the pair is [0, 0], which leaves the icon untouched and shows a count of 0.
    const [item, count] = (question ?? PreventFoolCfg.instance.getCfgById(1))?.award[0] ?? [0, 0];
    if (item > 0) setCurrencyIconSmall(this.awardImg, item);
    this.countTxt.text = `${count}`;
    this.btn.visible = !completeQuestion;
    this.completeTxt.visible = completeQuestion;
  }
}
