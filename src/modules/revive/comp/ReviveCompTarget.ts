/*
 * Tells who has killed the player, with an optional second line from the kind of scene below.
 */
import { escapeHtml } from "../../../engine/html/escapeHtml";
import type { CompData } from "../../result/CommonResultDlgVO";
import { type ReviveComp, TOP } from "../ReviveComp";
import { ReviveCompTargetUI } from "../ui/ReviveCompTargetUI";

const PLAYER = 1;

export class ReviveCompTarget extends ReviveCompTargetUI implements ReviveComp<CompData["ReviveCompTarget"]> {
  getLayer(): number {
    return TOP;
  }

  setData([kind, name, line = "", gap = 0]: CompData["ReviveCompTarget"]): void {
    for (const { style } of [this.killerTxt, this.lineTxt]) {
      style.fontSize = 24;
      style.color = "#f3ead2";
      style.align = "center";
    }
    const who = kind === PLAYER ? "玩家" : "";
    // The name is escaped so that a name with markup, such as <b>, shows as plain text.
    this.killerTxt.innerHTML = `你被${who}<span style='color:#ff7a5c'>${escapeHtml(name)}</span>击败了`;
    this.lineTxt.innerHTML = line;
    this.lineTxt.y += gap;
    // The row grows only for a second line; without one it keeps the height of its layout.
    if (line) this.height = this.lineTxt.y + 38;
  }
}
