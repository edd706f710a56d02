/*
 * Shows the groups of the league in a scrolling list, one JiuMenWarGroupItem for each group.
 * Opening asks the controller for the groups; when the reply has reached the model, the event
 * fills the list.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../common/ui/dialogParts";
import { BaseDialog } from "../core/BaseDialog";
import { CustomList } from "../widgets/CustomList";
import { JiuMenWarCtrl } from "./JiuMenWarCtrl";
import { JiuMenWarGroupItem } from "./JiuMenWarGroupItem";
import { JiuMenWarModel } from "./JiuMenWarModel";
import { GROUPS } from "./messages";

/** Who is in which group of the league. */
export class JiuMenWarGroupAlert extends layout(BaseDialog, { width: 640, height: 860 }, [
  { ...dialogFrame, width: 640, height: 860 },
  { ...dialogTitle, text: "联赛分组", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: CustomList, var: "itemPanel", x: 43, y: 92, width: 554, height: 730 },
  { ...dialogHint, x: 120, y: 876, width: 400 },
]) {
  protected override initialize(): void {
    super.initialize();
    // Set before any data arrives, since the list needs to know what draws a row.
    this.itemPanel.itemRender = JiuMenWarGroupItem;
    this.itemPanel.spaceY = 5;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_GROUP_LIST_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    JiuMenWarCtrl.instance.GetLeagueBattleGroupList([GROUPS]);
  }

  private update(): void {
    const data = JiuMenWarModel.instance.groupData;
    // The event also comes for the rankings of players and guilds, whose rows have another shape.
    // Those are passed over, and the list keeps what it showed.
    if (data?.type === GROUPS) this.itemPanel.datas = data.rank;
  }
}
