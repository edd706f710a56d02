/*
 * Shows all titles in a sorted list, with the combined power of those that have a level. The order
 * is worked out when the panel opens; a later PLAYER_TITLE_UPDATE refreshes the power but leaves
 * the rows where they are, and the rows update themselves. The rows also send events when they
 * unfold, and the panel answers by laying out or scrolling the list.
 */
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { worthOf } from "../common/worth";
import { DesignationCfg } from "../config/DesignationCfg";
import { WindowManager } from "../core/WindowManager";
import { State } from "./messages";
import { PlayerTitleItem } from "./PlayerTitleItem";
import { PlayerTitleModel } from "./PlayerTitleModel";
import { titleAttrs } from "./titleAttrs";
import { PlayerTitleViewUI } from "./ui/PlayerTitleViewUI";

const ATTRIBUTES = 510;

/** All titles: those that can be had first, then those that the player has. */
export class PlayerTitlePanel extends PlayerTitleViewUI {
  protected override initialize(): void {
    super.initialize();
    this.titleList.itemRender = PlayerTitleItem;
    // The totals are computed inside the callback, so the dialog shows the levels at the time of
    // the tap.
    this.compPower.setAttCallBack(() =>
      WindowManager.instance.openDialog(ATTRIBUTES, ["称号属性", this.totals(), null]),
    );
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PLAYER_TITLE_OPENUPDATE", this, () => this.titleList.relayout());
    this.addAutoListener(dispatcher, "MoveList", this, (offset) => this.titleList.scroll(offset));
    this.addAutoListener(dispatcher, "PLAYER_TITLE_UPDATE", this, this.showPower);
  }

  override onOpened(): void {
    super.onOpened();
    const model = PlayerTitleModel.instance;
    // Titles that can be got or raised now come first, even a worn one, then the worn one, then
    // the rest that aren't locked, then the locked ones. Equal ranks go by id.
    const rank = (id: number): number => {
      const [, state] = model.getRecord(id);
      return state === State.locked ? 3 : model.canActivate(id) ? 0 : state === State.worn ? 1 : 2;
    };
    // sort works in place, so a copy keeps the config's own array in its order.
    this.titleList.datas = [...DesignationCfg.instance.get_arr()].sort(
      (a, b) => rank(a.id) - rank(b.id) || a.id - b.id,
    );
    this.titleList.scrollTo(0);
    this.showPower();
  }

  private totals(): AttrPair[] {
    // Adds up all titles without a filter, because titleAttrs gives nothing at level 0.
    return DesignationCfg.instance
      .get_arr()
      .reduce(
        (sum: AttrPair[], { id }) => calcAttr(sum, titleAttrs(id, PlayerTitleModel.instance.getLevelByID(id))),
        [],
      );
  }

  private showPower(): void {
    this.compPower.setValue(worthOf(this.totals()));
  }
}
