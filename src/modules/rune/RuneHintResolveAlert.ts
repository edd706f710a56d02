/*
 * Asks for confirmation before a batch that contains core runes is resolved. The open parameter
 * brings the whole batch and the ids of its cores: the cores only shape the text, while the batch
 * is what gets sent on OK.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import { RuneCtrl } from "./RuneCtrl";
import { CommonTxtAlertUI } from "./ui/CommonTxtAlertUI";

type Units = readonly (readonly [uid: number, count: number])[];
type Param = readonly [units: Units, cores: readonly number[]];

/** Core runes are rare: asks before they are broken down. */
export class RuneHintResolveAlert extends CommonTxtAlertUI {
  private units: Units = [];

  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "温馨提示";
    const { style } = this.contentTxt;
    style.fontSize = 24;
    style.leading = 4;
    style.align = "center";
    style.valign = "middle";
    this.contentTxt.color = "#ffffff";
    this.okBtn.on("click", this, () => {
      // Reads the batch at the click, so handlers bound once serve each later opening.
      RuneCtrl.instance.resolveRune(this.units);
      this.close();
    });
    this.cancelBtn.on("click", this, () => this.close());
  }

  protected override setOpenParam(param: Param | null): void {
    const [units, cores] = param ?? [[], []];
    this.units = units;
    // Each core becomes a piece like `[name Lv.12],`, with the level from the last four digits of
    // its id.
    const names = cores.map((id) => `[${getNameById(id)}Lv.${id % 10_000}],`).join("");
    // All names stand in one coloured piece, so the last core sets the colour for them all.
    const colour = getColorById(cores.at(-1) ?? 0);
    this.contentTxt.innerHTML = `分解的灵宝中包含${formatHtmlStrByColor(colour, `核心灵宝${names}`)}是否确认进行一键分解。`;
  }
}
