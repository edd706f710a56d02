/*
 * Draws one row of the help log as a line of HTML, worded by whether the player owned the box or
 * lent a hand. Player names are escaped before they enter the markup; the box name comes from the
 * config row.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { layout } from "../../engine/layout/layout";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ItemRender } from "../core/ItemRender";
import { PlayerModel } from "../player/PlayerModel";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import type { HelpLog } from "./messages";

export class JiuMenDuoBaoXieZhuRiZhiItem extends layout(ItemRender<HelpLog>, { width: 554, height: 64 }, [
  { type: "Image", skin: "common/img_common_heidi.png", width: 554, height: 64 },
  { type: "HTMLDivElement", var: "content", x: 10, y: 18, width: 534, height: 32, mouseEnabled: false },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.content.style, { font: "SimHei", fontSize: 24, color: "#ffffff", align: "center" });
  }

  override setData(log: HelpLog | null): void {
    super.setData(log);
    if (!log) return;
    const [owner, helper, id] = log;
    const row = JiuMenZhenYaoModel.instance.GetNineDoorBoxCfg(id);
    // A box id without a row falls back to quality 0 and an empty name, so the sentence is still
    // drawn.
    const box = formatHtmlStrByColor(getColorByQuality(row?.quality ?? 0), row?.name ?? "");
    // The entry carries names and no ids, so ownership is a comparison of role names.
    const isOwn = owner === PlayerModel.instance.roleName;
    this.content.innerHTML = isOwn
      ? `${escapeHtml(helper)}协助你开启${box}`
      : `你受邀帮助${escapeHtml(owner)}开启${box}`;
  }
}
