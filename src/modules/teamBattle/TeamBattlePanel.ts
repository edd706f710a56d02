/*
 * Draws the entrance of the wave copy from TeamBattleModel and starts matching or opens the room
 * list from its buttons. It keeps no numbers of its own: opening draws everything once, and later
 * the events for attempts, record and renaming each redraw their part. Both ways into a fight pass
 * the same two checks, first whether the player may enter from where he is, then whether he has
 * attempts left.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCopyTeamCfg } from "../config/SceneCopyTeamCfg";
import { WindowManager } from "../core/WindowManager";
import { offerTicket } from "../dungeon/DungeonUtil";
import { showBoss } from "../lilian/showBoss";
import { showRewards } from "../lilian/showRewards";
import { noticeError } from "../notice/noticeError";
import { RenameModel } from "../rename/RenameModel";
import { vipFacts } from "../vip/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { WAVE_COPY, WAVE_RANK } from "./targets";
import { ROOMS } from "./teamWindows";
import { TeamBattleViewUI } from "./ui/TeamBattleViewUI";

const [SCENE_TYPE, FUNCTION, PRIVILEGE] = [9, 43, 65];
const [SHOWN_LORD, RULE, NOTHING_LEFT] = [64001, 20024, 11020];
const [MORE_TIMES, MORE, RANKING] = [59, 13300, 117];
/**
 * Positions of the match button: BESIDE when the create button is shown next to it, ALONE when
 * that one is hidden.
 */
const [BESIDE, ALONE] = [400, 265];

/** The entrance of the copy that a team fights wave by wave. */
export class TeamBattlePanel extends TeamBattleViewUI {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);

  protected override get merged(): readonly [sceneType: number, joins: number] {
    return [SCENE_TYPE, FUNCTION];
  }

  protected override get isOfRedTier(): boolean {
    return true;
  }

  protected override initialize(): void {
    super.initialize();
    this.avatarBox.addChild(this.boss);
    // The rewards shown are those of the first wave, whatever the player has reached. Without a
    // row for it the list stays empty.
    showRewards(this.spAward, SceneCopyTeamCfg.instance.getCfgByWare(1)?.shown ?? []);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const { instance: windows } = WindowManager;
    this.addAutoListener(dispatcher, "TEAM_BATTLE_TIMES_UPDATE", this, this.updateTimes);
    this.addAutoListener(dispatcher, "TEAM_BATTLE_MAX_RECORD", this, this.updateRecord);
    this.addAutoListener(dispatcher, "RENAME_NAME_UPDATE", this, this.updateName);
    this.addAutoListener(this.matchBtn, "click", this, this.match);
    this.addAutoListener(this.createRoomBtn, "click", this, this.createRoom);
    this.addAutoListener(this.buyImg, "click", this, this.addEntries);
    this.addAutoListener(this.tipsBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.moreBtn, "click", this, () => windows.openDialog(MORE));
  }

  override onOpened(): void {
    super.onOpened();
    this.moreBtn.visible = WindowManager.instance.canOpen(MORE);
    showBoss(this.boss, BlendCfg.instance.getIntParam(SHOWN_LORD)?.[0] ?? 0);
    // The model may have been filled before this window existed, so the listeners alone wouldn't
    // be enough to draw the first state.
    this.updateTimes();
    this.updateRecord();
  }

  private updateTimes(): void {
    const { remainTimes, totalTimes, myRecordLevel } = TeamBattleModel.Instance;
    const hasRecord = myRecordLevel > 0;
    this.maxRecordText.text = `历史最高：${hasRecord ? `${myRecordLevel}波` : "无"}`;
    // Whoever hasn't passed a wave yet can't create a room from here. Only matching is left to
    // him, so that button moves to x 265 and gets the light effect; with a record it goes to 400
    // and loses the effect.
    this.goMaxRecord.visible = this.createRoomBtn.visible = hasRecord;
    this.showAttempts(remainTimes, totalTimes);
    const [isHinted, hint] = vipFacts.checkCanBuyTime(PRIVILEGE, WAVE_COPY);
    this.goTipTime.visible = isHinted;
    this.txtTipTIme.text = hint;
    this.matchBtn.x = hasRecord ? BESIDE : ALONE;
    if (hasRecord) this.removeEffect("light");
    else this.addEffect("light", "btnLight", this.matchBtn);
  }

  private updateRecord(): void {
    const { maxRecordLevel, maxRecordName } = TeamBattleModel.Instance;
    // Without a record both parts are blank, and the box shows 无 in place of the waves.
    const [server, name] = maxRecordLevel > 0 ? splitName(maxRecordName) : ["", ""];
    const record = maxRecordLevel > 0 ? `${maxRecordLevel}波` : "无";
    this.rankBox.setData(RANKING, name, server, record, WAVE_RANK, 0);
  }

  private updateName(): void {
    const [id, renamed = ""] = RenameModel.instance.updateNameReply ?? [];
    // The first test is needed: with no reply and no record holder both ids would be undefined,
    // the comparison would find them equal, and a blank name would be written.
    if (id === undefined || id !== TeamBattleModel.Instance.maxRecord?.[0]) return;
    const [server, name] = splitName(renamed);
    this.rankBox.updateName(name, server);
  }

  private hasTimes(): boolean {
    const hasSome = TeamBattleModel.Instance.remainTimes > 0;
    // Tells the player why nothing happens, so this is more than a query. It belongs after
    // checkCanEnterTeam in a condition, where && keeps a refused player from getting two notices.
    if (!hasSome) noticeError(NOTHING_LEFT);
    return hasSome;
  }

  private match(): void {
    if (TeamBattleModel.Instance.checkCanEnterTeam() && this.hasTimes()) TeamBattleCtrl.instance.startMatch(WAVE_COPY);
  }

  private createRoom(): void {
    if (TeamBattleModel.Instance.checkCanEnterTeam() && this.hasTimes()) {
      WindowManager.instance.openPanel(ROOMS, [WAVE_COPY]);
    }
  }

  private addEntries(): void {
    // The dialog for more attempts is the second choice, opened when offerTicket returns false.
    if (!offerTicket(WAVE_COPY)) WindowManager.instance.openDialog(MORE_TIMES, PRIVILEGE);
  }
}

/** Of a server and a player with a point between; the player's own name may hold more of them. */
function splitName(full: string): readonly [server: string, name: string] {
  const point = full.indexOf(".");
  // Cuts at the first point: "S1.a.b" gives "S1" and "a.b". Without a point indexOf is -1;
  // Math.max then makes the server blank and the whole text the name, where slice(0, -1) would
  // have taken most of the name for a server.
  return [full.slice(0, Math.max(0, point)), full.slice(point + 1)];
}
