/*
 * Lists the treasure boxes of others and the number of helps left. Opening asks for fresh data and
 * at once draws what the model already holds; the events redraw each part when its answer comes.
 * As long as a part is null in the model, its display is left as it is.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { BaozangHelpListViewUI } from "./ui/BaozangHelpListViewUI";
import type { BoxRow } from "./ui/BaozangItemUI";

/** The boxes of others that wait for help; one that the player was asked for stands first. */
export class BaozangHelpListPanel extends BaozangHelpListViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "BAOZANG_INFO_UPDATE", this, this.showCount);
    this.addAutoListener(dispatcher, "BAOZANG_HELP_LIST_UPDATE", this, this.showBoxes);
    this.addAutoListener(dispatcher, "BAOZANG_LIST_UPDATE", this, this.showBoxes);
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(this.panelId);
    const { instance: ctrl } = FactionCtrl;
    ctrl.getBoxInfo();
    ctrl.getBoxList();
    ctrl.getAssistBoxList();
    this.showCount();
    this.showBoxes();
  }

  private showCount(): void {
    const { helpLeft } = FactionModel.instance;
    if (helpLeft !== null) this.countTxt.text = `${helpLeft}`;
  }

  private showBoxes(): void {
    // sortByState is handed on without its instance, so it has to work unbound.
    const { boxHelpList, tempBox, sortByState } = FactionModel.instance;
    if (!boxHelpList) return;
    // The copy keeps the order in the model untouched. With a tempBox that box gets kind 2 and the
    // others 3; without one they all get 2.
    const others = [...boxHelpList].sort(sortByState).map((box): BoxRow => [box, tempBox ? 3 : 2]);
    // The filter runs over the joined rows, so a tempBox of the player's own is dropped as well.
    const rows = (tempBox ? [[tempBox, 2] as const, ...others] : others).filter(
      ([[, ownerId]]) => ownerId !== PlayerModel.instance.actorId,
    );
    this.list.array = rows;
    this.noBox.visible = rows.length === 0;
  }
}
