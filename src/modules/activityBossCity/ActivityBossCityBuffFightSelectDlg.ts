/*
 * Lists the skins that one system can send on duty, as grouped and ordered by the model. The entry
 * given on opening says which system is meant; it is kept so that later info can redraw the same
 * list.
 */
import { GlobalData } from "../../base/GlobalData";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { BuffSkinChoice } from "./BuffSkinChoice";
import type { SkinFunc } from "./places";
import { ActivityBossCityBuffFightSelectDlgUI } from "./ui/ActivityBossCityBuffFightSelectDlgUI";

/** All skins of a system that add something on duty, the best first. */
export class ActivityBossCityBuffFightSelectDlg extends ActivityBossCityBuffFightSelectDlgUI {
  private entry: SkinFunc | null = null;

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = BuffSkinChoice;
  }

  protected override setOpenParam(entry: SkinFunc | null): void {
    this.entry = entry;
    this.titleTxt.text = `选择上阵${entry?.name ?? "外观"}`;
    this.update();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PomoGetInfoRes", this, this.update);
  }

  private update(): void {
    // Without an entry funcId is 0 and the name falls back to the model's empty default.
    const { funcId = 0, name } = this.entry ?? {};
    const [groups] = ActivityBossCityModel.instance.getFightActivedSkinListByFuncId(funcId, name);
    // Flattens the groups into rows, each carrying its group's description, since the list knows
    // no groups.
    const choices = groups.flatMap(([, description, skins]) => skins.map((skin) => ({ funcId, skin, description })));
    this.list.datas = choices;
    this.emptyTxt.visible = choices.length === 0;
  }
}
