import { getColorByQuality, getColorNameByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { FiveElementsPositionCountCfg } from "../config/fiveElementsTables";
import { FivewalkModel } from "./FivewalkModel";
import { colourOf, nameOf } from "./realm";
import { FivewalkElementDialogUI } from "./ui/growthDialogs";
import { elementSign } from "./ui/realmParts";

const RULES = 2;
const [REACHED, FAR] = ["#2be45c", "#8795a3"];

/** What an array takes, and which places its seal opens. */
export class FivewalkElementDialog extends FivewalkElementDialogUI {
  protected override initialize(): void {
    super.initialize();
    for (const text of [this.ruleTex, this.listTex]) {
      Object.assign(text.style, { font: "SimHei", fontSize: 22, color: "#b8bfc9", align: "left", leading: 12 });
    }
    // A line for each place, and one for what it adds.
    Object.assign(this.listTex.style, { fontSize: 20, leading: 10 });
  }

  protected override setOpenParam(element: number): void {
    const table = FiveElementsPositionCountCfg.instance;
    const rules = table.getCfg(element, RULES);
    const piece = (kind: number): string => formatHtmlStrByColor(colourOf(kind), `${nameOf(kind)}行灵珠`);
    const [quality = 0] = rules?.eyeQuality ?? [];
    const least = formatHtmlStrByColor(getColorByQuality(quality), `${getColorNameByQuality(quality)}色`);
    this.nameTex.text = rules?.skillName ?? "";
    this.signImg.skin = elementSign(element);
    this.ruleTex.innerHTML = `阵眼：${least}及以上的${piece(element)}<br>阵枢：${piece(rules?.need[0] ?? 0)}`;
    const open = FivewalkModel.instance.slotsOf(element).length;
    const rows = Array.from({ length: table.most }, (_, i) => table.getCfg(element, i + 1));
    this.listTex.innerHTML = rows
      .map((row, i) => {
        const state = i < open ? "已解锁" : `灵印升到${i + 1}重解锁`;
        return `${row?.positionName}　${formatHtmlStrByColor(i < open ? REACHED : FAR, state)}<br>${row?.skillText}`;
      })
      .join("<br>");
  }
}
