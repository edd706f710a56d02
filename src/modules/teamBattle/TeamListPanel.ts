/*
 * Lists the teams that wait for the chosen target and leads to the player's own team. The target
 * lives in the model: opening the panel may set it, the target dialog changes it, and each change
 * sends a new request. Answers come back as an event that redraws the list.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { WAVE_COPY } from "./targets";
import { MY_TEAM, ROOMS, TARGETS } from "./teamWindows";
import { TeamListViewUI } from "./ui/TeamListViewUI";

const NOTHING_LEFT = 11020;

/** The teams that wait for others, and the way to a team of one's own. */
export class TeamListPanel extends TeamListViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_COPY_WAIT_TEAMLIST", this, this.update);
    this.addAutoListener(dispatcher, "TEAM_TARGET_CHANGE_CLIENT", this, this.ask);
    this.addAutoListener(dispatcher, "TEAM_BATTLE_MATCH_UPDATE", this, this.ask);
    this.addAutoListener(this.btnChange, "click", this, () => WindowManager.instance.openDialog(TARGETS));
    this.addAutoListener(this.btnRefresh, "click", this, this.ask);
    this.addAutoListener(this.btnCreate, "click", this, this.create);
  }

  /** A team keeps its target, whatever its players look at. */
  protected override setOpenParam(param: readonly [mapId: number, level?: number] | null): void {
    // With no map given, the model's current scene is used, and WAVE_COPY if that is 0. A given
    // level wins; otherwise the current scene keeps its chosen level, and a different map starts
    // at the level of its target row, or 1 if it has none. So opening with another map whose row
    // says level 40 sets 40.
    const { Instance: model } = TeamBattleModel;
    const [mapId = model.currSceneId || WAVE_COPY, level] = param ?? [];
    if (model.isHaveRoom) return;
    const first = model.getTeamTargetCfgBySceneID(mapId)?.level ?? 1;
    model.changeTarget(mapId, level ?? (mapId === model.currSceneId ? model.clientTargetLevel : first));
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(ROOMS);
    this.ask();
  }

  private ask(): void {
    const { currSceneId, clientTargetLevel } = TeamBattleModel.Instance;
    TeamBattleCtrl.instance.reqWaitTeamListInfo(currSceneId, clientTargetLevel);
    // Puts the target's name up at once, without waiting for the answer.
    this.update();
  }

  private update(): void {
    const { Instance: model } = TeamBattleModel;
    this.txtTarget.text = model.clientTargetName;
    this.list.array = model.waitingTeams;
    this.imgNone.visible = model.waitingTeams.length === 0;
    this.btnCreate.label = model.isHaveRoom ? "我的队伍" : "创建队伍";
  }

  private create(): void {
    const { Instance: model } = TeamBattleModel;
    // The checks stand in order: a player with a team goes to it even with no attempts left, and
    // only one without a team meets the error or the entry check.
    if (model.isHaveRoom) WindowManager.instance.openPanel(MY_TEAM);
    else if (!model.hasTime) noticeError(NOTHING_LEFT);
    else if (model.checkCanEnterTeam()) {
      TeamBattleCtrl.instance.createTeam(model.currSceneId, model.clientTargetLevel);
    }
  }
}
