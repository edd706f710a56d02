import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { ruleHelp } from "../common/alerts";
import type { BaseView } from "../core/BaseView";
import type { Face, GrowthLine } from "./lines";

/** What the layouts of all three faces have. */
interface FaceView extends BaseView {
  readonly bgImg: Image;
  readonly titleTxt: Text;
  readonly upGradeTab: Button;
  readonly huanhuaTab: Button;
  readonly fuhunTab: Button;
  readonly dotImg_1: Image;
  readonly dotImg_2: Image;
  readonly dotImg_3: Image;
  readonly aboutBtn: Button;
}

/** Makes a screen one of the three of a line: its ground, its title and the tabs that lead to the two others. */
export class LineFace {
  private readonly faces: readonly Face[];
  private readonly tabs: readonly Button[];

  constructor(
    private readonly view: FaceView,
    private readonly line: GrowthLine,
    private readonly face: Face,
  ) {
    this.faces = [line.levels, line.looks, line.souls];
    this.tabs = [view.upGradeTab, view.huanhuaTab, view.fuhunTab];
    view.titleTxt.text = line.title;
    view.bgImg.skin = face.ground;
    for (const [i, tab] of this.tabs.entries()) tab.selected = this.faces[i] === face;
  }

  /** To be called with the view's own listeners; `redraw` runs whenever the line or the bag changes. */
  addListeners(redraw: () => void): void {
    const { view } = this;
    for (const [i, { windowId, redPoints }] of this.faces.entries()) {
      const dot = [view.dotImg_1, view.dotImg_2, view.dotImg_3][i];
      const tab = this.tabs[i];
      if (dot) view.addAutoRegisteRedPoint(dot, redPoints);
      if (tab && this.faces[i] !== this.face) view.addAutoListener(tab, "click", this, this.open, [windowId]);
    }
    view.addAutoListener(view.aboutBtn, "click", this, this.explain);
    const changes: readonly GameEvent[] = [
      this.line.events.changed,
      "BAG_UPDATE",
      "BAG_DATA_GOT",
      "PLAYER_UPDATE_LEVEL",
    ];
    for (const change of changes) view.addAutoListener(GlobalData.dispatcher, change, view, redraw);
  }

  private open(windowId: number): void {
    BottomTabCtrl.instance.openTabByPanel(windowId);
  }

  private explain(): void {
    ruleHelp(this.face.ruleId);
  }
}
