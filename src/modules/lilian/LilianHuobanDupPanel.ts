/*
 * Shows the partner trial: a list of companions, the chosen one's boss and rewards, and the
 * buttons to fight or claim. Opening it picks the group that holds the next level and passes it to
 * `select`, which redraws everything from the config tables and `LilianModel`. Server news repeats
 * that for the current choice, while a change of the player's fight only updates the red dot.
 * Fights go out through `DungeonCtrl`, claims through `LilianCtrl`.
 */
import { GlobalData } from "../../base/GlobalData";
import { markChallengeTabs } from "../bigTower/markChallengeTabs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getRandomInt, pownerNumToString } from "../common/numbers";
import { setFunBtnShow } from "../common/windowButtons";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneCopyPartnerBossCfg } from "../config/SceneCopyPartnerBossCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";
import { showBoss } from "./showBoss";
import { showRewards } from "./showRewards";
import { HuobanDupViewUI } from "./ui/HuobanDupViewUI";

const SECOND = 1000;
const GAP = 8;

/** The partner trial: one companion after the other tests the player in ten duels. */
export class LilianHuobanDupPanel extends HuobanDupViewUI {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);
  /**
   * Stays 0 until a companion is selected; `checkStrength` takes 0 as "nothing to compare" and
   * keeps the red dot off.
   */
  private m_curLvSuggestFight = 0;
  /**
   * 0 stands for no group yet, so the first selection differs from it and loads the boss.
   */
  private group = 0;

  protected override initialize(): void {
    super.initialize();
    this.m_spMode.addChild(this.boss);
    Object.assign(this.desTex.style, { color: "#000000", font: "SimHei", fontSize: 26, align: "left" });
    markChallengeTabs([this.m_btnR1, this.m_btnRP2, this.m_btnRP3]);
    this.m_btn1.selected = true;
    this.m_list.selectEnable = true;
    this.m_list.selectHandler = (index) => this.select(index);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "GET_COPY_HUOBAN", this, this.refresh);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_FIGHT", this, this.checkStrength);
    this.addAutoListener(this.m_btnStart, "click", this, this.start);
    this.addAutoListener(this.m_btnClaim, "click", this, () => this.startGetBigAward(this.group));
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: model } = LilianModel;
    setFunBtnShow([this.m_btn1, this.m_btn2, this.m_btn3], model.tiaozhanWindowIdList, this.btnFuncCon);
    const groups = this.groups();
    this.m_list.array = groups;
    // Looks for the group whose range holds the next level. With groups of ten and 12 finished,
    // next is 13, which lies in 11 to 20, so index 1 is chosen.
    const next = model.getCurHuoBanDupFinishLevel() + 1;
    const current = groups.findIndex((group) => {
      const [first, last] = model.getHuobanDupProgressByGroup(group);
      return first <= next && next <= last;
    });
    // No group holds the next level once all are cleared; the last one is shown then. With no
    // groups at all the index is -1, and `select` returns without drawing.
    const index = current < 0 ? groups.length - 1 : current;
    this.m_list.selectedIndex = index;
    this.m_list.scrollTo(index);
    this.select(index);
  }

  protected override removeListeners(): void {
    // The timer set by `selectBossModel` may still be pending when the listeners go, and would
    // otherwise touch the speech box later.
    this.clearTimer(this, this.fallSilent);
    super.removeListeners();
  }

  private groups(): number[] {
    // Sorted as numbers, since the default sort compares text and would put 10 before 2. List
    // positions are turned back into groups through this same order in `select`.
    return [...SceneCopyPartnerBossCfg.instance.getHuoBanTableDatas().keys()].sort((a, b) => a - b);
  }

  private refresh(): void {
    // Until the server's first answer there is no progress to redraw; opening the panel draws with
    // 0 finished levels.
    if (!LilianModel.instance.huobanData) return;
    this.m_list.refresh();
    this.select(this.m_list.selectedIndex);
  }

  /** Shows the next level of a companion, or his last one when all are passed. */
  private select(index: number): void {
    const group = this.groups()[index];
    const rows = SceneCopyPartnerBossCfg.instance.getGroupCfgs(group ?? 0);
    if (!group || !rows) return;
    const { instance: model } = LilianModel;
    const finished = model.getCurHuoBanDupFinishLevel();
    const row = rows.find(({ level }) => level > finished) ?? rows.at(-1);
    if (!row) return;
    // A refresh selects the same group again; the comparison keeps it from reloading the model and
    // picking a new line each time.
    if (group !== this.group) this.selectBossModel(row.monsterId);
    this.group = group;
    this.m_curLvSuggestFight = row.recommendFighting;
    const name = MonsterResCfg.instance.getCfgById(row.monsterId)?.name ?? "";
    const isStrong = PlayerModel.instance.fight >= row.recommendFighting;
    const power = formatHtmlStrByColor(isStrong ? "#1d7a34" : "#b3261e", pownerNumToString(row.recommendFighting));
    // For levels 11 to 20, 13 finished gives 13 - 11 + 1 = 3. The bounds catch the other groups: 5
    // finished would give -5 and becomes 0, 25 would give 15 and becomes 10.
    const passed = Math.min(rows.length, Math.max(0, finished - (rows[0]?.level ?? 0) + 1));
    this.desTex.innerHTML = `${name}　已通过${passed}/${rows.length}关<br/>推荐战力 ${power}，我的战力 ${pownerNumToString(PlayerModel.instance.fight)}`;
    showRewards(this.levelAwards, row.rewards, GAP);
    // The award may sit on any row of the group, so the first row that has one is taken.
    const big = rows.find(({ bigAward }) => bigAward.length > 0);
    showRewards(this.bigAwards, big?.bigAward ?? [], GAP);
    const toGo = rows.length - passed;
    this.bigAwardTxt.text = toGo > 0 ? `再通过${toGo}关，得此大奖` : "通关大奖";
    const isReady = model.canGetLvBigAward(group);
    this.m_btnClaim.visible = isReady;
    // A waiting award takes the place of the start button. Otherwise the button needs the shown
    // row to be the very next level: with 13 finished, a group starting at 21 shows 21, not 14,
    // and gets no button. A group passed to the end gets none either.
    this.m_btnStart.visible = !isReady && row.level === finished + 1;
    this.checkStrength();
  }

  private selectBossModel(monsterId: number): void {
    const lines = showBoss(this.boss, monsterId);
    this.sayBox.visible = lines.length > 0;
    // A monster without lines finds nothing in the empty array at whatever index, and the text
    // becomes empty in a box already hidden.
    this.sayTex.text = lines[getRandomInt(0, lines.length - 1)] ?? "";
    const { speaks = 0 } = MonsterResCfg.instance.getCfgById(monsterId) ?? {};
    // `speaks` is in seconds, while the timer gets milliseconds; a missing config row counts as 0.
    this.timerOnce(speaks * SECOND, this, this.fallSilent);
  }

  private fallSilent(): void {
    this.sayBox.visible = false;
  }

  private checkStrength(): void {
    const { m_curLvSuggestFight: needed } = this;
    this.m_redDotImg.visible = needed > 0 && PlayerModel.instance.fight >= needed;
  }

  private start(): void {
    // Takes the next level from the progress and not from the selection; the two agree because the
    // button shows only when the selected row is that level. After the last level there is no row
    // and nothing happens.
    const next = SceneCopyPartnerBossCfg.instance.getCfgByLevel(LilianModel.instance.getCurHuoBanDupFinishLevel() + 1);
    if (!next) return;
    const enter = (): void => void DungeonCtrl.instance.reqEnterScene(next.mapId, next.level);
    // A player who is too weak is asked first, so `enter` runs only after he confirms.
    LilianModel.instance.checkFight(next.recommendFighting, enter);
  }

  private startGetBigAward(groupId: number): void {
    // A claim names a level and not a group, so the group's last level is sent.
    const last = SceneCopyPartnerBossCfg.instance.getGroupCfgs(groupId)?.at(-1);
    if (last) LilianCtrl.instance.startGetPartnerBigAward(last.level);
  }
}
