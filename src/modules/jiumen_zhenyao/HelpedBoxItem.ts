/*
 * Shows one request for help with a box and sends the player's answer to it. setData fills the
 * cell from the request and the box's config row, while the button looks up the data at the moment
 * of the click, so a cell reused for another request answers the one it shows.
 */
import { layout } from "../../engine/layout/layout";
import { getColorByQuality } from "../common/colours";
import { goldButton } from "../common/ui/dialogParts";
import { ItemRender } from "../core/ItemRender";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import type { AskedBox } from "./messages";
import { line, outlined } from "./ui/clanParts";

/** Somebody who has asked for help with a box. */
export class HelpedBoxItem extends layout(ItemRender<AskedBox>, { width: 554, height: 110 }, [
  { type: "Image", skin: "common/img_paihang_hong.png", width: 554, height: 110 },
  { type: "Image", var: "icon", x: 20, y: 15, width: 80, height: 80 },
  { ...outlined, var: "boxTxt", x: 118, y: 12, width: 260 },
  { ...line, var: "ownerTxt", x: 118, y: 42, width: 260, fontSize: 20 },
  { ...line, var: "helpsTxt", x: 118, y: 70, width: 260, fontSize: 20 },
  { ...goldButton, var: "btn", label: "协助", x: 396, y: 25, width: 140, height: 60, labelSize: 26 },
]) {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, () => {
      if (this.data) JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxAssistReq(this.data[0], this.data[1]);
    });
  }

  override setData(box: AskedBox | null): void {
    super.setData(box);
    if (!box) return;
    // The first two fields aren't shown; the click handler sends them back to tell which request
    // is meant.
    const [, , owner, id, helps] = box;
    // An id without a config row still draws: no name, icon 0, quality 0 and a limit of 0, so 2
    // helps would read 2/0.
    const row = JiuMenZhenYaoModel.instance.GetNineDoorBoxCfg(id);
    this.icon.skin = `resources/icon/item/${row?.boxRes ?? 0}.png`;
    this.boxTxt.text = row?.name ?? "";
    this.boxTxt.color = getColorByQuality(row?.quality ?? 0);
    this.ownerTxt.text = `主人：${owner}`;
    this.helpsTxt.text = `协助次数：${helps}/${row?.assistLimit ?? 0}`;
  }
}
