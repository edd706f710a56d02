/*
 * Draws the amulet view from the tables and TalismanModel, on opening and again whenever the
 * amulets or the bag change. Each pass sets the list and the three texts anew, so no state is kept
 * between passes.
 */
import { GlobalData } from "../../base/GlobalData";
import { AttrUtil } from "../common/AttrUtil";
import { DataCfg } from "../config/DataCfg";
import { TalismanCfg } from "../config/TalismanCfg";
import { TalismanModel } from "./TalismanModel";
import { TalismanViewUI } from "./ui/TalismanViewUI";

/** All amulets there are, the finest last, and the cultivation that they add up to. */
export class TalismanPanel extends TalismanViewUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["UPDATE_AMULET_INFO_REPLAY", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const model = TalismanModel.instance;
    // The table has a row for each level of an amulet; taking the rows of level 0 gives each id
    // once.
    const ids = DataCfg.rows("amulet_refine").flatMap(({ id, level }) => (level === 0 ? [id] : []));
    // An amulet not yet activated adds 0, although getAmuletRefine would find its row of level 0.
    const value = ids.reduce(
      (sum, id) => sum + (model.GetAmuletById(id) ? (model.getAmuletRefine(id)?.value ?? 0) : 0),
      0,
    );
    const rise = model.getAmuletRise();
    // Without a row so far, level 1 is the next goal. When no further row is found, the text shows
    // the sum without a goal.
    const next = TalismanCfg.instance.getRiseCfgByLevel((rise?.level ?? 0) + 1);
    this.list.array = ids;
    this.riseTxt.text = `修为 ${rise?.level ?? 0}重`;
    this.valueTxt.text = next ? `修为值 ${value}/${next.need}` : `修为值 ${value}`;
    this.damageTxt.text = `绝学伤害 +${AttrUtil.formatFloatNum(rise?.damage ?? 0)}%`;
  }
}
