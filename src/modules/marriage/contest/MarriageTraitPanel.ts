/*
 * Fills the list with the ids of the trial table on opening, and again whenever
 * MARRIAGE_QIECUO_RES is dispatched. The array carries bare ids and no progress, so what a row
 * shows of the couple's record has to come from elsewhere.
 */
import { GlobalData } from "../../../base/GlobalData";
import { ruleHelp } from "../../common/alerts";
import { SceneMarriageTraitCfg } from "../../config/SceneMarriageTraitCfg";
import { MarriageTraitViewUI } from "./ui/MarriageTraitViewUI";

const RULES = 901753;

/** The bosses that try a couple's bond. */
export class MarriageTraitPanel extends MarriageTraitViewUI {
  protected override initialize(): void {
    super.initialize();
    this.helpBtn.on("click", this, () => ruleHelp(RULES));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_QIECUO_RES", this, this.updateView);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private updateView(): void {
    this.list.array = SceneMarriageTraitCfg.instance.getIds();
  }
}
