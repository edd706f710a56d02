/*
 * Lists the members one below the other, each with a head and a text, and grows with their number
 * so that whatever stands below can be placed by its height.
 */
import type { Sprite } from "../../../engine/display/Sprite";
import type { HTMLDivElement } from "../../../engine/html/HTMLDivElement";
import type { CompHead } from "../../widgets/CompHead";
import type { CompPlayerStatistcsVO } from "../resultData";
import { CompPlayerStatistcs2UI } from "../ui/CompPlayerStatistcs2UI";

const LINE = 105;
const ABOVE_LINES = 62;

/** What each has given to a fight, in words. */
export class CompPlayerStatistcs2 extends CompPlayerStatistcs2UI {
  setData({ title, units, like }: CompPlayerStatistcsVO): void {
    this.compTitle.setData(title);
    this.list.renderHandler = (cell: Sprite, index) => {
      // Only the fourth to sixth values of a member are used; the defaults also cover an index
      // without a unit.
      const [[, , , headIcon = 0, occ = 1, headFrame = 0] = [], html = ""] = units[index] ?? [];
      const head = cell.getChildByName("compHead") as CompHead;
      const text = cell.getChildByName("txtDesc") as HTMLDivElement;
      head.showVip(false);
      head.setHeadIcon(headIcon, occ);
      head.setHeadBg(headFrame);
      text.style.fontSize = 24;
      text.style.leading = 8;
      text.innerHTML = html;
      (cell.getChildByName("likeBtn") as Sprite).visible = like;
    };
    this.list.height = units.length * LINE;
    this.list.array = units;
    this.height = ABOVE_LINES + this.list.height;
  }
}
