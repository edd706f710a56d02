/*
 * Turns the hunt records in JiazuModel into coloured lines at each opening, or shows the empty
 * notice when there are none or no hunt info has arrived.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { bigNumToString } from "../common/numbers";
import { JiazuModel } from "../jiazu/JiazuModel";
import { JiazuHuntLogDlgUI } from "./ui/JiazuHuntLogDlgUI";

const gold = (text: string): string => `<span style="color:#ffd592">${text}</span>`;
const white = (text: string): string => `<span style="color:#ffffff">${text}</span>`;

/** What members have earned today. */
export class JiazuHuntLog extends JiazuHuntLogDlgUI {
  override onOpened(): void {
    super.onOpened();
    const rows = JiazuModel.instance.hunInfo?.[2] ?? [];
    this.goEmpty.visible = rows.length === 0;
    // Names are escaped before the spans go round them; the other way round, the tags themselves
    // would be escaped.
    this.listLog.texts = rows.map(
      ([name, points]) =>
        gold(escapeHtml(name)) + white("挑战粽子成功，获得") + gold(bigNumToString(points)) + white("围猎值"),
    );
  }
}
