/*
 * Carries what the two task pages share: the tabs, the shop button, the count of the KNOT item and
 * the list. A subclass supplies funcId, which marks its own tab, and tasks(), which fills the pane
 * on opening and with each MARRIAGE_TASK_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getIconById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { KNOT } from "./items";
import { MarriageTaskViewUI } from "./ui/MarriageTaskViewUI";

const SHOP = 75;
const [DAILY, LIFETIME] = [901751, 485];

/** What both pages of couple tasks have in common: the way to the other one, and what the tasks bring. */
export abstract class MarriageTaskPage extends MarriageTaskViewUI {
  protected abstract readonly funcId: number;

  protected override initialize(): void {
    super.initialize();
    const open = (funcId: number) => () => {
      // The tab of the page already shown does nothing. funcId is read at the click, so it needn't
      // be set yet when initialize runs.
      if (funcId !== this.funcId) WindowManager.instance.openByActionId(funcId);
    };
    this.btnDailyTask.on("click", this, open(DAILY));
    this.btnForeverTask.on("click", this, open(LIFETIME));
    this.shopBtn.on("click", this, open(SHOP));
    // Without a panel for the shop's function the button would lead nowhere, so it is hidden.
    this.shopBtn.visible = GlobalData.getPanelIDByFuncID(SHOP) > 0;
    this.iconCost.skin = getIconById(KNOT);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_TASK_UPDATE", this, this.updateView);
    this.addAutoRegisteRedPoint(this.rpDaily, ["marriageTask"]);
    this.addAutoRegisteRedPoint(this.rpForever, ["marriageForeverTask"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.btnDailyTask.selected = this.funcId === DAILY;
    this.btnForeverTask.selected = this.funcId === LIFETIME;
    this.updateView();
  }

  protected abstract tasks(): readonly unknown[];

  private updateView(): void {
    this.taskPane.array = this.tasks();
    this.moneyTxt.text = `${BagModel.instance.getItemCountById(KNOT)}`;
  }
}
