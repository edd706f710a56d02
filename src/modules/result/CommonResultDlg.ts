/*
 * Builds a result dialog from a description: the manager turns its entries into components, which
 * are stacked in the layout, while custom sprites go to a root of their own. Loading this module
 * registers the views by kind, so it has to happen before a dialog is described on screen. Each
 * opening, and the closing, first clears away what the last one has built.
 */
import type { Node } from "../../engine/display/Node";
import { TipCompDesc } from "../itemTip/comp/TipCompDesc";
import type { CommonResultDlgVO } from "./CommonResultDlgVO";
import { ComponentManager, type ResultComp } from "./ComponentManager";
import { CompArtFont } from "./comp/CompArtFont";
import { CompBtnLeave } from "./comp/CompBtnLeave";
import { CompFuncForcast } from "./comp/CompFuncForcast";
import { CompItemList } from "./comp/CompItemList";
import { CompNextBigReward } from "./comp/CompNextBigReward";
import { CompPlayerStatistcs } from "./comp/CompPlayerStatistcs";
import { CompPlayerStatistcs2 } from "./comp/CompPlayerStatistcs2";
import { CompSpace } from "./comp/CompSpace";
import { CompStrong } from "./comp/CompStrong";
import { CompStrongerNew } from "./comp/CompStrongerNew";
import { CompTitleItem } from "./comp/CompTitleItem";
import { CompUnitStatistcs } from "./comp/CompUnitStatistcs";
import { CommonResultDlgUI } from "./ui/CommonResultDlgUI";

// The keys are the kinds that descriptions name; two of them differ from the class that shows
// them.
ComponentManager.instance.register({
  CompTitleItem,
  CompArtFont,
  CompItemList,
  CompUnitStatistcs,
  CompPlayerStatistcs,
  CompPlayerStatistcs2,
  CompDesc: TipCompDesc,
  CompSpace,
  CompFuncForcast,
  CompStrong,
  CompStrongNew: CompStrongerNew,
  CompNextBigReward,
  CompBtnLeave,
});

/** The result of most copies, put together from components. */
export class CommonResultDlg extends CommonResultDlgUI {
  private comps: ResultComp<never>[] = [];

  protected override setOpenParam(param: readonly [CommonResultDlgVO] | null): void {
    if (!param) return;
    const [description] = param;
    // The new description's sprites are spared, as they may already hang in the root when the same
    // description is opened again.
    this.clear(description.customSpriteList);
    this.txtTitle.text = description.titleStr;
    this.comps = ComponentManager.instance.createAll(description);
    this.goLayout.addChildren(...this.comps);
    this.goRoot.addChildren(...description.customSpriteList);
    // The leave button is left out of the entrance, so it can be used from the beginning.
    this.enter([...this.comps.filter((comp) => !(comp instanceof CompBtnLeave)), this.goRoot]);
  }

  override onClosed(type?: string): void {
    // Nothing is kept here, so the custom sprites are destroyed along with the components.
    this.clear();
    super.onClosed(type);
  }

  private clear(kept: readonly Node[] = []): void {
    // Running tweens must end before their nodes are destroyed.
    this.entrance.finish();
    for (const comp of this.comps.splice(0)) comp.destroy();
    // Counts down, so that a node which drops out of the root doesn't shift those still to be
    // visited.
    for (let i = this.goRoot.numChildren - 1; i >= 0; i--) {
      const node = this.goRoot.getChildAt(i);
      if (node && !kept.includes(node)) node.destroy();
    }
  }
}
