/*
 * Draws one entry of the bottom bar and ties it to its red points and the tutorial. Call show
 * before the listeners are added, because they register both under the id that it stores. Lighting
 * and hopping do not depend on that id.
 */
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { BottomTabModel } from "../bottomTab/BottomTabModel";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { GuideModel } from "../guide/GuideModel";
import { MORE } from "./barEntries";
import { entryRule } from "./entryRules";
import { LeftBottomModel, PETS } from "./LeftBottomModel";
import { rankFacts } from "./rankFacts";
import { BarButtonUI } from "./ui/BarButtonUI";

const HOP = 14;
const HOP_MS = 140;

/** One function of the bar at the bottom of the main screen. */
export class BarButton extends BarButtonUI {
  private funcId = 0;
  private hop: Tween<Image> | null = null;

  show(funcId: number): void {
    const { icon = "", label, sprints = [] } = entryRule(funcId).bar ?? {};
    this.funcId = funcId;
    this.icon.skin = icon;
    // The rule's own label wins, then the name in the table; with neither the label stays empty.
    this.label.text = label ?? ActionOpenCfg.instance.getCfgById(funcId)?.name ?? "";
    this.sprintImg.visible = sprints.some((panelId) => rankFacts.isOpenFor(panelId));
    BottomTabModel.instance.checkShowFuncLockIcon(funcId, this.icon);
    if (funcId === PETS) LeftBottomModel.instance.petsShown(this.icon);
  }

  /** The middle of the screen belongs to the tomb. */
  set isLit(value: boolean) {
    this.lightImg.visible = value;
    this.label.color = value ? "#ffd592" : "#ffffff";
  }

  /** Hops for joy over something new. */
  greet(): void {
    // A hop under way is left to finish. A second one would take the lifted y for the resting
    // place and leave the icon too high.
    if (this.hop?.isPlaying) return;
    const { y } = this.icon;
    this.hop = new Tween<Image>(this.icon)
      .to({ y: y - HOP }, HOP_MS)
      .repeat(3)
      .yoyo()
      .start();
  }

  protected override addListeners(): void {
    super.addListeners();
    // The drawer's button gathers the red points of what lies inside; any other button watches its
    // own function and those of its group.
    if (this.funcId === MORE) this.addAutoRegisteRedPoint(this.dotImg, LeftBottomModel.instance.drawerRedPoints);
    else {
      this.addAutoRegisteRedPointByFuncIDs(this.dotImg, [
        this.funcId,
        ...(ActionOpenCfg.instance.getCfgById(this.funcId)?.group ?? []),
      ]);
    }
    GuideModel.instance.registeFuncIcon(this.funcId, this);
  }

  protected override removeListeners(): void {
    GuideModel.instance.unRegisteFuncIcon(this.funcId, this);
    super.removeListeners();
  }

  protected override onDestroy(): void {
    // Otherwise the tween would go on moving an icon that is being destroyed.
    this.hop?.stop();
    super.onDestroy();
  }
}
