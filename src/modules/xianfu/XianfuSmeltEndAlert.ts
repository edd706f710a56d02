import { GlobalData } from "../../base/GlobalData";
import { getNameById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { runOf, yieldOf } from "./furnaces";
import { SMELTED } from "./messages";
import { XianfuSmeltEndAlertUI } from "./ui/XianfuSmeltEndAlertUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const DETAILS = 901624;

/** What has come of a run. */
export class XianfuSmeltEndAlert extends XianfuSmeltEndAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.updateView);
    this.addAutoListener(this.btn, "click", this, this.collect);
    this.addAutoListener(this.lineTxt, "click", this, () => WindowManager.instance.openDialog(DETAILS));
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  /** Once it is collected there is nothing left to show. */
  private updateView(): void {
    const record = XianfuModel.instance.getBuildInfo(XianfuModel.instance.buildType);
    if (record?.[3] !== SMELTED) {
      this.close();
      return;
    }
    const { recipe, count } = runOf(record);
    const made = yieldOf(record);
    this.item.dataSource = recipe ? [recipe.item, made, 0, null] : null;
    this.nameTxt.text = `${getNameById(recipe?.item ?? 0)}×${made}`;
    this.countTxt.text = `炼制${count}次，成功${made}次`;
  }

  private collect(): void {
    XianfuCtrl.instance.getBuildProduceAward([XianfuModel.instance.buildType]);
  }
}
