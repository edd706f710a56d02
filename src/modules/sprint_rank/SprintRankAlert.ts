/*
 * Lists all places of one sprint, with the player's own rank and power below. The type comes in as
 * the open parameter and the dialog is drawn with it at once, from what the models hold. Opening
 * then asks for the task and the ranking anew, and either update event redraws everything through
 * `updateRank`.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { CustomList } from "../widgets/CustomList";
import { rankPlaces } from "./rankPlaces";
import { SprintRankCtrl } from "./SprintRankCtrl";
import { SprintRankModel } from "./SprintRankModel";
import { SprintRankTaskCtrl } from "./SprintRankTaskCtrl";
import { SprintRankTaskModel } from "./SprintRankTaskModel";
import { springRankItem } from "./springRankItem";
import { SprintRankAlertUI } from "./ui/SprintRankAlertUI";

/**
 * Indexed by type. The empty entry for 0, like any type past the end, falls back to the general
 * title in `updateRank`.
 */
const TITLES = ["", "仙器排行", "灵宠排行", "神兵排行", "仙翼排行", "仙法排行", "装备排行", "战力排行"];
const GAP = 4;

/** All places of a sprint. */
export class SprintRankAlert extends SprintRankAlertUI {
  private readonly list = CustomList.create("v", 0, 0, 644, 716, springRankItem, GAP);
  private type = 0;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
    this.awardTxt.text = "战力";
  }

  protected override setOpenParam(type: number): void {
    this.type = type;
    this.updateRank();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_UPDATE", this, this.updateRank);
    // Needed beside the ranking's event, because the power of a player without a place comes from
    // the task.
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_TASK_UPDATE", this, this.updateRank);
  }

  override onOpened(): void {
    super.onOpened();
    SprintRankTaskCtrl.instance.getSprintRankInfo();
    SprintRankCtrl.instance.getSprintRankAllInfo();
  }

  private updateRank(): void {
    const own = SprintRankModel.instance.getInfoById(this.type, PlayerModel.instance.actorId);
    // The ranking's figure goes first. A player who isn't in it but whose task says 5200 sees
    // 5200, and 0 appears only if neither is known.
    const power = own?.[2] ?? SprintRankTaskModel.instance.taskList.get(this.type)?.[5] ?? 0;
    this.titleTxt.text = TITLES[this.type] || "排行";
    this.list.datas = rankPlaces(this.type);
    this.myRankTxt.text = `我的排名：${own?.[0] ?? "未上榜"}`;
    this.myDamageTxt.text = `我的战力：${power}`;
  }
}
