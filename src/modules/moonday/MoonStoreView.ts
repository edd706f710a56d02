/*
 * Builds the exchange page for the festival's currency and adds a button that opens the task
 * dialog. The button is made by hand in initialize, and its red dot is kept in a field so that
 * addListeners can tie it to moonAward.
 */
import { Button } from "../../engine/ui/Button";
import { Image } from "../../engine/ui/Image";
import { ExchangePage } from "../cizhouShop/ExchangePage";
import { jadeButton } from "../common/ui/dialogParts";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";

const [CURRENCY, TASKS] = [310003, 2854];

/** What the festival's currency brings, and the way to the tasks that earn it. */
export class MoonStoreView extends ExchangePage {
  protected readonly about = "佳节良辰，以信物换珍宝";

  /**
   * If the currency has no string parameter, the title is the suffix alone.
   */
  protected get title(): string {
    return `${BlendCfg.instance.getStringParam(CURRENCY)?.[0] ?? ""}兑换`;
  }

  protected override initialize(): void {
    super.initialize();
    const { skin, labelColors, labelStroke, labelStrokeColor } = jadeButton;
    const button = new Button();
    Object.assign(button, {
      skin,
      labelColors,
      labelStroke,
      labelStrokeColor,
      label: "佳节任务",
      labelSize: 24,
      labelBold: true,
    });
    button.size(150, 56);
    const dot = new Image();
    dot.skin = "common/icon_common_hongdian.png";
    dot.size(28, 28);
    // The dot hangs over the corner: 132 + 28 = 160, ten past the button's width of 150.
    dot.pos(132, -8);
    button.addChild(dot);
    button.on("click", this, () => WindowManager.instance.openDialog(TASKS));
    this.addChild(button.pos(300, 186));
    this.dot = dot;
  }

  /**
   * Set in initialize, which therefore has to run before addListeners.
   */
  private dot!: Image;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoRegisteRedPoint(this.dot, ["moonAward"]);
  }
}
