/*
 * Shows the sky-eye trial: a list of difficulties, each a row of boss stages, with the attempts
 * left, the first killer, and entry alone or with a team. `refresh` redraws from `LilianModel`
 * whenever its event comes and goes through `select`, which stores the chosen difficulty that both
 * ways in read later. Before either way in goes ahead, the bosses to search for are written into
 * the shared `bossDungeonFacts`.
 */
import { GlobalData } from "../../base/GlobalData";
import { SKY_EYE } from "../bigTower/ladderMaps";
import { bossDungeonFacts } from "../bossDungeon/facts";
import { ruleHelp } from "../common/alerts";
import { pownerNumToString } from "../common/numbers";
import { SceneSkyEyeBossCfg, type SkyEyeBoss } from "../config/SceneSkyEyeBossCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { canHaveMoreAttempts } from "../dungeon/moreAttempts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";
import { isVisible } from "./SkyEyeCell";
import { showBoss } from "./showBoss";
import { showRewards } from "./showRewards";
import { SkyEyeViewUI } from "./ui/SkyEyeViewUI";

const SCENE_TYPE = 64;
const [PRIVILEGE, RULE] = [97, 20068];
const [MORE_ATTEMPTS, TEAMS] = [59, 2650];

const say = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);

/** The sky-eye trial: who waits at each difficulty, and the ways in, alone or as a team. */
export class LilianSkyEyePanel extends SkyEyeViewUI {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);
  /**
   * Holds the last index that `select` accepted, so a refused choice can fall back to it.
   */
  private _selectIndex = 0;
  /**
   * Null until a difficulty has been accepted; both ways in then find no first stage and stop.
   */
  private m_curSelectDupCfg: readonly SkyEyeBoss[] | null = null;

  protected override get merged(): readonly [sceneType: number, joins: number] {
    // The same number serves as the scene type and as the key for the halo's check of joins.
    return [SCENE_TYPE, SCENE_TYPE];
  }

  protected override initialize(): void {
    super.initialize();
    this.m_spMode.addChild(this.boss);
    this.m_list.selectEnable = true;
    this.m_list.selectHandler = (index) => this.select(index);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "GET_COPY_SKYEYE", this, this.refresh);
    this.addAutoListener(this.m_btnSingle, "click", this, this.fightAlone);
    this.addAutoListener(this.m_btnTeam, "click", this, this.fightAsTeam);
    this.addAutoListener(this.buyImg, "click", this, () => WindowManager.instance.openDialog(MORE_ATTEMPTS, PRIVILEGE));
    this.addAutoListener(this.m_btnHelp, "click", this, () => ruleHelp(RULE));
  }

  override onOpened(): void {
    super.onOpened();
    const difficulties = [...SceneSkyEyeBossCfg.instance.getSkyEyeTableDatas().values()];
    this.m_list.array = difficulties;
    const [cleared] = LilianModel.instance.skyEyeData ?? [0];
    // The count of cleared difficulties is also the index of the next one: with 2 cleared, index 2
    // is the third entry. Past the end, the fallback to an empty array leaves `next` undefined.
    const [next] = difficulties[cleared] ?? [];
    // Falls back to the first difficulty when all are cleared or the next one isn't unlocked yet.
    this._selectIndex = next && isVisible(next) ? cleared : 0;
    this.m_list.selectedIndex = this._selectIndex;
    // Draws at once if the server's data is already stored; otherwise it returns early and the
    // event draws later.
    this.refresh();
    LilianCtrl.instance.getSkyEyeCopyInfo();
    this.m_btnTeam.visible = WindowManager.instance.canOpen(TEAMS);
    // Moves the single button aside when the team button stands beside it, and back when it is
    // alone.
    this.m_btnSingle.x = this.m_btnTeam.visible ? 390 : 260;
  }

  private refresh(): void {
    if (!LilianModel.instance.skyEyeData) return;
    this.m_list.refresh();
    // Selecting the same index again brings the stage count, the fight colours and the first kill
    // up to date with the new data.
    this.select(this._selectIndex);
    this.showAttempts(...LilianModel.instance.getTimeInfo());
    const [isHinted, hint] = vipFacts.checkCanBuyTime(PRIVILEGE, SKY_EYE);
    this.goTipTime.visible = isHinted;
    this.txtTipTIme.text = hint;
    this.buyImg.visible = canHaveMoreAttempts(SKY_EYE);
  }

  /** Who isn't reborn enough stays with what he had chosen. */
  private select(index: number): void {
    const difficulty = this.m_list.array[index] as readonly SkyEyeBoss[] | undefined;
    const [first] = difficulty ?? [];
    // An empty or missing difficulty hides the whole box, so the texts of the one before don't
    // stay on show.
    this.fightBox.visible = first !== undefined;
    if (!difficulty || !first) return;
    if (!isVisible(first)) {
      say(`${first.eraTips}解锁`);
      // The list has already moved its mark to the refused entry; this puts it back, while the
      // details still show the accepted one.
      this.m_list.selectedIndex = this._selectIndex;
      return;
    }
    const { fight } = PlayerModel.instance;
    this.fightTxt.text = pownerNumToString(first.fighting);
    this.fightTxt.color = first.fighting > fight ? "#f5424f" : "#2be45e";
    this.myFightText.text = pownerNumToString(fight);
    // Stored only after the unlock check, so the index and the stages below belong to the same
    // accepted difficulty.
    this._selectIndex = index;
    this.m_curSelectDupCfg = difficulty;
    showBoss(this.boss, first.monsterId);
    const stages = stagesCleared(difficulty, first.level);
    this.goMaxRecord.visible = stages > 0;
    this.m_maxRecordLv.text = `${stages}/${difficulty.length}`;
    showRewards(this.m_spAward, first.tipsAward);
    this.showFirstKill(difficulty);
  }

  private showFirstKill(difficulty: readonly SkyEyeBoss[]): void {
    const records = LilianModel.instance.bossinfo?.[1] ?? [];
    // Records are compared by position: record 0 with stage 0, record 1 with stage 1. The first
    // one whose map and level both match its stage is shown.
    const first = records.find(([mapId, level], i) => difficulty[i]?.mapId === mapId && difficulty[i]?.level === level);
    this.compHead.visible = first !== undefined;
    // Set before the early return, so a name from another difficulty doesn't remain when nobody
    // has won here.
    this.m_playerName.text = "虚位已待";
    if (!first) return;
    const [, , , name, icon, frame, occ] = first;
    this.m_playerName.text = name;
    // An occupation of 0 is replaced by 1 before the head icon is chosen.
    this.compHead.setHeadIcon(icon, occ || 1);
    this.compHead.setHeadBg(frame);
    this.compHead.showVip(false);
  }

  // ---- the ways in

  private fightAlone(): void {
    const [first] = this.m_curSelectDupCfg ?? [];
    const [cleared] = LilianModel.instance.skyEyeData ?? [0];
    if (!this.hasAttempts() || !first) return;
    // With 3 cleared, levels up to 4 may be entered, cleared ones included, and 5 is refused.
    if (first.level > cleared + 1) {
      say("只有通关前置关卡才能挑战");
      return;
    }
    // Written before entering, because the count of living bosses in the copy relies on it.
    searchBosses(first);
    void DungeonCtrl.instance.reqEnterScene(first.mapId, first.level);
  }

  private fightAsTeam(): void {
    const [first] = this.m_curSelectDupCfg ?? [];
    if (!this.hasAttempts() || !first) return;
    searchBosses(first);
    // Passes the map type and the level on to the team window; the scene isn't entered from here.
    WindowManager.instance.open(TEAMS, [SKY_EYE, first.level]);
  }

  /**
   * Gives the notice itself, so a caller only has to stop on false.
   */
  private hasAttempts(): boolean {
    const [left] = LilianModel.instance.getTimeInfo();
    if (left <= 0) say("挑战次数不足");
    return left > 0;
  }
}

/** The copy counts how many of these are alive. */
function searchBosses({ mapId, level }: SkyEyeBoss): void {
  // Both fields are shared and replaced together on each way in, so a list from an earlier copy
  // doesn't linger under the new type.
  bossDungeonFacts.searchBossIds = SceneSkyEyeBossCfg.instance.getSkyEyeOccArr(mapId, level);
  bossDungeonFacts.searchBossType = SKY_EYE;
}

/**
 * With 3 cleared, level 3 counts all its stages, level 4 as many as the server lists for the one
 * in progress, and level 5 none.
 */
function stagesCleared({ length }: readonly SkyEyeBoss[], level: number): number {
  // Before the first answer nothing counts as cleared, and the empty list gives 0 stages for level
  // 1.
  const [cleared, , , , stages] = LilianModel.instance.skyEyeData ?? [0, 0, 0, 0, []];
  if (level <= cleared) return length;
  return level === cleared + 1 ? stages.length : 0;
}
