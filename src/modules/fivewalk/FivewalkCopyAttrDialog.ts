/*
 * Draws the dialog for the boss id it is opened with: the boss's element places the marker on the
 * circle and words the hint about two tokens, while AREA_NODES fills the four columns. A
 * FIVEWALK_GATHER_INIT event runs setOpenParam again with the first entry of the model's copyData.
 * Taps on an altar leave as a FIVEWALK_CHANGE event, after which the dialog closes.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { DataCfg } from "../config/DataCfg";
import { MonsterCfg } from "../config/MonsterCfg";
import { FivewalkModel } from "./FivewalkModel";
import { AREA_NODES, colourOf, masteredBy, nameOf } from "./realm";
import { circle, FivewalkCopyAttrDialogUI } from "./ui/FivewalkCopyAttrDialogUI";

/** Which element the lord is of, and where tokens lie. An altar that is tapped is where the player goes. */
export class FivewalkCopyAttrDialog extends FivewalkCopyAttrDialogUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.hintTex.style, { font: "SimHei", fontSize: 22, color: "#b8bfc9", align: "center", leading: 8 });
    for (const [i, altar] of [this.pos0, this.pos1, this.pos2, this.pos3].entries()) {
      altar.on("click", this, () => {
        // The index runs from 0 to 3, in the order of the array above.
        GlobalData.dispatcher.event("FIVEWALK_CHANGE", i);
        this.close();
      });
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    // With a new floor comes a new lord.
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_GATHER_INIT", this, () =>
      this.setOpenParam(FivewalkModel.instance.copyData[0]),
    );
  }

  protected override setOpenParam(bossId: number): void {
    const element = DataCfg.getCfgById("five_elements_boss", bossId)?.bossElements ?? 0;
    // Without a configured boss the element is 0 and circle[-1] is undefined; circle[0] then keeps
    // the destructuring from throwing, and the marker is hidden below.
    const [x, y] = circle[element - 1] ?? circle[0];
    const coloured = (of: number): string => formatHtmlStrByColor(colourOf(of), `${nameOf(of)}行令`);
    this.curImg.visible = element > 0;
    this.curImg.pos(x - 56, y - 56);
    this.lordTex.text = MonsterCfg.instance.getCfgById(bossId)?.name ?? "";
    this.hintTex.innerHTML = `拾取${coloured(element)}，灵境之主陷入虚弱<br>拾取${coloured(masteredBy(element))}，灵境之主陷入狂暴`;
    for (const [i, column] of [this.com1, this.com2, this.com3, this.com4].entries()) {
      column.refresh(AREA_NODES[i] ?? 0);
    }
  }
}
