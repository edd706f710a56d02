/*
 * Draws fighters side by side under a heading, for subclasses that turn their own data into
 * `Fought` entries and pass them to `show`. Up to five share the width by moving closer together;
 * a longer row keeps full cells inside a fixed width. The drawing of a cell knows nothing of where
 * an entry came from.
 */
import type { Sprite } from "../../../engine/display/Sprite";
import type { HTMLDivElement } from "../../../engine/html/HTMLDivElement";
import type { AtlasImage } from "../../widgets/AtlasImage";
import type { CompHead } from "../../widgets/CompHead";
import { CompPlayerStatistcsUI } from "../ui/CompPlayerStatistcsUI";

const CELL = 200;
const MOST_WIDTH = 720;
/** The role, three partners and a pet stand side by side; more than these can be pushed. */
const MOST_AT_ONCE = 5;

export interface Fought {
  readonly headIcon: number;
  readonly occ: number;
  readonly headFrame: number;
  /** The head of who is no player. */
  readonly skin?: string;
  readonly html: string;
  readonly isBest: boolean;
}

/** Heads side by side, what each has done below. */
export class StatisticsRow extends CompPlayerStatistcsUI {
  protected override initialize(): void {
    super.initialize();
    // Reads the list's array at drawing time, so one handler set at the start serves every later
    // `show`.
    this.list.renderHandler = (cell: Sprite, index) => showFighter(cell, this.list.array[index] as Fought);
  }

  protected show(title: string, fighters: readonly Fought[]): void {
    this.visible = fighters.length > 0;
    this.compTitle.setData(title);
    const count = fighters.length;
    // 3 fighters keep the full 200, since 720 / 3 = 240 is more. For 5 the step is 720 / 5 = 144,
    // which makes the spacing 144 - 200 = -56, and the cells overlap.
    const step = count > MOST_AT_ONCE ? CELL : Math.min(CELL, MOST_WIDTH / count);
    this.list.spaceX = step - CELL;
    this.list.width = count > MOST_AT_ONCE ? MOST_WIDTH : (count - 1) * step + CELL;
    this.list.x = (MOST_WIDTH - this.list.width) / 2;
    this.list.array = fighters;
  }
}

function showFighter(cell: Sprite, { headIcon, occ, headFrame, skin, html, isBest }: Fought): void {
  const head = cell.getChildByName("compHead") as CompHead;
  const text = cell.getChildByName("txtDesc") as HTMLDivElement;
  head.showVip(false);
  head.clearData();
  // A ready picture wins over the icon and `occ`, which are used only without one.
  if (skin) head.headIcon = skin;
  else head.setHeadIcon(headIcon, occ);
  head.setHeadBg(headFrame);
  const badge = cell.getChildByName("imgMvp") as AtlasImage;
  badge.atlas = isBest ? "res/atlas/zongzi.atlas" : "";
  badge.skin = isBest ? "zongzi/img_zongzi_MVP.png" : "";
  text.style.fontSize = 20;
  text.style.align = "center";
  text.innerHTML = html;
}
