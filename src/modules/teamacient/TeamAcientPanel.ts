/*
 * Runs the entrance page of the tower: the boss, sample rewards, attempts left, two ranking lists
 * and the ways into a run. Opening it draws from what the models already hold, then sends requests
 * for both rankings and the tomb info. The events registered in addListeners call the same update
 * methods again, so late answers replace the first drawing. Matching and the room list both pass
 * through one check of the remaining attempts.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { AcientTombCfg } from "../config/AcientTombCfg";
import { BlendCfg } from "../config/BlendCfg";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { showBoss } from "../lilian/showBoss";
import { showRewards } from "../lilian/showRewards";
import { noticeError } from "../notice/noticeError";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { TeamBattleCtrl } from "../teamBattle/TeamBattleCtrl";
import { TeamBattleModel } from "../teamBattle/TeamBattleModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { TeamAcientCtrl } from "./TeamAcientCtrl";
import { TeamAcientModel } from "./TeamAcientModel";
import type { TombRank } from "./TombRankRow";
import { TEAM_TOMB } from "./teamTomb";
import { TeamAcientViewUI } from "./ui/TeamAcientViewUI";

const [SCENE_TYPE, FUNCTION] = [33, 222];
const [PRIVILEGE, SHOWN_REWARDS, RULE, NOTHING_LEFT] = [97, 20203, 901219, 11020];
const [MORE_TIMES, ROOMS] = [59, 2650];
const [RANKING, GOALS] = [2861, 2862];
const [PLAYERS, GUILDS, THIS_SERVER, PLACES] = [53, 54, 0, 8];

/** The entrance of the tower that a team climbs. */
export class TeamAcientPanel extends TeamAcientViewUI {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);

  protected override get merged(): readonly [sceneType: number, joins: number] {
    return [SCENE_TYPE, FUNCTION];
  }

  protected override initialize(): void {
    super.initialize();
    this.avatarBox.addChild(this.boss);
    const rewards = BlendCfg.instance.getIntParam(SHOWN_REWARDS) ?? [];
    // The parameter is a flat list in which ids and counts alternate, so each even position starts
    // a pair. [5, 2, 7] becomes [5, 2] and [7, 1], because a missing last count falls back to 1.
    const pairs = rewards.flatMap((id, i) => (i % 2 === 0 ? [[id, rewards[i + 1] ?? 1] as const] : []));
    showRewards(this.spAward, pairs);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_ACIENT_INFO", this, this.updateTimes);
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateRanks);
    this.addAutoListener(dispatcher, "CROSS_FAMILY_RANK_CHANGE", this, this.updateRanks);
    this.addAutoListener(this.matchBtn, "click", this, this.match);
    this.addAutoListener(this.createRoomBtn, "click", this, this.openRooms);
    this.addAutoListener(this.buyImg, "click", this, () => WindowManager.instance.openDialog(MORE_TIMES, PRIVILEGE));
    this.addAutoListener(this.tipsBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.btnRank, "click", this, () => WindowManager.instance.openDialog(RANKING));
    this.addAutoListener(this.btnAchievent, "click", this, () => WindowManager.instance.openDialog(GOALS));
    this.addAutoRegisteRedPoint(this.rpAchievemt, ["teamAcientRewardRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    showBoss(this.boss, AcientTombCfg.instance.getMonsterShow(1));
    this.updateTimes();
    this.createRoomBtn.visible = WindowManager.instance.canOpen(ROOMS);
    // With the room button hidden, the match button moves to 260, halfway between the two buttons'
    // places at 130 and 390.
    this.matchBtn.x = this.createRoomBtn.visible ? 390 : 260;
    this.updateRanks();
    // The rows drawn just above may be old or absent; the two rank events draw them again.
    for (const rankType of [PLAYERS, GUILDS]) PlayerRankingCtrl.instance.getRank(rankType, THIS_SERVER);
    TeamAcientCtrl.instance.acientTombInfoReq();
    TeamAcientModel.Instance.clearSceneData();
  }

  private updateTimes(): void {
    const { levelCumulateWeek, levelRecordWeek, remainTimes, totalTimes } = TeamAcientModel.Instance;
    this.txtMyRankLayer.text = `本周累计通关：${levelCumulateWeek}层`;
    this.txtMyRankJiazu1.text = `本周最高记录：${levelRecordWeek}层`;
    this.showAttempts(remainTimes, totalTimes);
  }

  private updateRanks(): void {
    const rows = PlayerRankingModel.instance.getRanksByType(PLAYERS, THIS_SERVER) ?? [];
    const table = RankEmailCfg.instance;
    // A place that nobody holds has no row, and `row &&` passes that on so that TombRankRow can
    // show the condition for being listed. A player's name and floors are columns 2 and 5, a
    // guild's are columns 1 and 2.
    this.listRankLayer.array = table.getRankListData(PLAYERS, rows, 1, PLACES).map(([rank, row, reward]): TombRank => {
      return { place: [rank, row && [row[2], row[5]], reward], by: "累计通过" };
    });
    const guilds = PlayerRankingModel.instance.getFamilyRankByType(GUILDS, THIS_SERVER);
    this.listRankJiazu.array = table
      .getFamilyRankListData(GUILDS, guilds, 1, PLACES)
      .map(([rank, row, reward]): TombRank => ({ place: [rank, row && [row[1], row[2]], reward], by: "单轮通过" }));
    // The player's own guild is looked up by id in column 0. A guild that is not in the list shows
    // 0 floors.
    const [, , floors = 0] = guilds.find(([id]) => id === jiazuFacts.guildId()) ?? [];
    this.txtMyRankJiazu2.text = `帮会模式：${floors}层`;
  }

  // ---- the ways in

  private match(): void {
    // The team check comes first, so the notice about attempts can appear only after that check
    // has passed.
    if (TeamBattleModel.Instance.checkCanEnterTeam() && this.hasTimes()) TeamBattleCtrl.instance.startMatch(TEAM_TOMB);
  }

  private openRooms(): void {
    if (this.hasTimes()) WindowManager.instance.open(ROOMS, [TEAM_TOMB]);
  }

  /**
   * Besides answering, it shows the notice when no attempts are left, so callers just stop and
   * need no message of their own.
   */
  private hasTimes(): boolean {
    const hasSome = TeamAcientModel.Instance.remainTimes > 0;
    if (!hasSome) noticeError(NOTHING_LEFT);
    return hasSome;
  }
}
