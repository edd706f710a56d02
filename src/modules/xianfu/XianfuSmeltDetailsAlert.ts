import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import { runOf } from "./furnaces";
import { XianfuSmeltDetailsAlertUI } from "./ui/XianfuSmeltDetailsAlertUI";
import { XianfuModel } from "./XianfuModel";

/** What came of each smelt of a run. */
export class XianfuSmeltDetailsAlert extends XianfuSmeltDetailsAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.txt.color = "#b8bfc9";
    Object.assign(this.txt.style, { fontSize: 22, leading: 6, align: "center" });
  }

  override onOpened(): void {
    super.onOpened();
    const record = XianfuModel.instance.getBuildInfo(XianfuModel.instance.buildType);
    const item = record ? (runOf(record).recipe?.item ?? 0) : 0;
    const thing = formatHtmlStrByColor(getColorById(item), getNameById(item));
    const lines = (record?.[7] ?? []).map(([, made], i) => {
      const outcome =
        made > 0 ? `炼制成功，获得${thing}×${made}` : formatHtmlStrByColor("#ff7462", "炼制失败，药材尽毁");
      return `第${i + 1}次：${outcome}`;
    });
    this.txt.innerHTML = lines.join("<br/>");
  }
}
