/*
 * Shows one request to join the team, with the player's head, name and power, and sends the
 * answer. Both buttons share one handler and differ only in the bound flag, true to accept and
 * false to refuse.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { pownerNumToString } from "../common/numbers";
import type { Request } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamJoinItemUI } from "./ui/TeamJoinItemUI";

/** Somebody asks to join the player's team. */
export class TeamJoinItem extends TeamJoinItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlContent.style, { color: "#b8bfc9", fontSize: 24, leading: 10 });
    this.compHead.showVip(false);
    this.btn1.on("click", this, this.reply, [true]);
    this.btn2.on("click", this, this.reply, [false]);
  }

  override setData(request: Request | null): void {
    super.setData(request);
    if (!request) return;
    const [, occ, name, power, icon, frame] = request;
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    // The name is escaped before the colour tags go round it, as the whole text is set as HTML.
    const who = formatHtmlStrByColor("#ffd592", escapeHtml(name));
    this.htmlContent.innerHTML = `${who}<br>战力:${pownerNumToString(power)} 申请加入`;
  }

  private reply(isWelcome: boolean): void {
    // A row without a request sends nothing.
    if (this.data) TeamBattleCtrl.instance.ReqJionOper(isWelcome, this.data[0]);
  }
}
