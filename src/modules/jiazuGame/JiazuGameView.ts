/*
 * Shows the league a page at a time: pages 0 to 3 list the pairings of a score match, page 4 draws
 * the finals as a bracket. The model holds the data; opening sends the requests, and the
 * JIAZU_GAME_ATKED event runs draw again, which reads the model, picks a page if none is chosen
 * and fills it anew. The _curNum of this view is the page, while the _curNum of the model is the
 * match the league has reached, so the two part when the player turns pages.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { pairsIn } from "../../utils/collections/pairs";
import { ruleHelp } from "../common/alerts";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { BaseItem } from "../item/BaseItem";
import { JiazuModel } from "../jiazu/JiazuModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import { type Pairing, Result, type Team } from "./messages";
import { FINAL, FIRST_FINAL, LEAGUE_MAP, NO_LEAGUE, P } from "./params";
import { GUESS_TIMES, MATCH_TIMES } from "./times";
import { JiazuGameViewUI } from "./ui/JiazuGameViewUI";

const RULES = 20922;
/**
 * These must agree with the window ids 2717 to 2721 in feature.ts.
 */
const [REWARDS, OWN_MATCHES, GUESSES, RANKING, STAGES] = [2717, 2718, 2719, 2720, 2721];
const NOT_HELD = 50182;
/** Somebody wanted to fight outside of every match. */
const CAME_AT_ANOTHER_TIME = 30061;
/**
 * CLOSED means that no page is chosen yet. FINALS is a page number; the matches 4 to 6 all share
 * that page.
 */
const [CLOSED, FINALS] = [-1, 4];
const BANNER_MS = 3000;
const GAP = 30;
const SLOT = 99;
/** How far a guild has come, by what is left to play and how it went: won, lost, still open. */
const WORDS: Readonly<Record<number, readonly [string, string, string]>> = {
  [FIRST_FINAL]: ["四强", "八强", "八强"],
  [FIRST_FINAL + 1]: ["四强", "四强", "八强"],
  [FINAL]: ["冠军", "亚军", "八强"],
};

/** The week of the league: four matches for points, then the way to the champion. */
export class JiazuGameView extends JiazuGameViewUI {
  private _curNum = CLOSED;
  /** The match that the league had come to when the page was drawn last. */
  private lastMatch = CLOSED;
  /**
   * Guild names by their place in the quarter-finals, 0 to 7; drawBracket fills it and fall looks
   * places up in it.
   */
  private _nameIdx: string[] = [];
  private rewards: BaseItem[] = [];

  protected override initialize(): void {
    super.initialize();
    // Returns a handler, so that the dialog opens on the click and not while the buttons are being
    // set up.
    const open = (windowId: number) => () => WindowManager.instance.openDialog(windowId);
    this.helpBtn.on("click", this, () => ruleHelp(RULES));
    this.guessBtn.on("click", this, open(GUESSES));
    this.rankBtn.on("click", this, open(RANKING));
    this.dataBtn.on("click", this, open(OWN_MATCHES));
    this.awardBtn.on("click", this, open(REWARDS));
    this.allTex.on("click", this, open(STAGES));
    this.leftBtn.on("click", this, this.turn, [-1]);
    this.rightBtn.on("click", this, this.turn, [1]);
    this.goBtn.on("click", this, this.enter);
    this.rankTex.style.fontSize = 24;
    this.rankTex.style.color = "#ffffff";
    this.team9.isChampion = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_GAME_ATKED", this, this.draw);
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_GAME_SCORE_RANK", this, this.showScoreRank);
    this.addAutoRegisteRedPoint(this.rp1, ["jiazuGameRp"]);
    this.addAutoRegisteRedPoint(this.rp2, ["jiazuGameGuessRp"]);
  }

  protected override removeListeners(): void {
    // A banner still waiting to be hidden must not call back into a closed view.
    this.clearTimer(this, this.hideBanner);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Lets the next draw choose the page afresh. If the model has no match number yet, the choice
    // waits for a draw that finds one.
    this._curNum = CLOSED;
    this.model.askedLogs.clear();
    JiazuGameCtrl.instance.GetFamilyMatchInfoReq();
    JiazuGameCtrl.instance.askLogOnce(FINAL);
    this.showBanner();
    this.draw();
  }

  protected override onCloseed(): void {
    this._curNum = CLOSED;
    super.onCloseed();
  }

  private get model(): JiazuGameModel {
    return JiazuGameModel.instance;
  }

  private showBanner(): void {
    const [isOpen, index] = this.model.getGuess() ?? [false, 0];
    this.showImg.visible = isOpen;
    this.guessTex.text = `本场竞猜时间:${GUESS_TIMES[index] ?? ""}`;
    // Without this, a timer left from an earlier showing could hide the new banner before its 3000
    // ms are over.
    this.clearTimer(this, this.hideBanner);
    if (isOpen) this.timerOnce(BANNER_MS, this, this.hideBanner);
  }

  private hideBanner(): void {
    this.showImg.visible = false;
  }

  private turn(by: number): void {
    this._curNum = Math.min(FINALS, Math.max(0, this._curNum + by));
    this.draw();
  }

  // ---- a page

  private draw(): void {
    const { _curNum: now } = this.model;
    // A new week begins with its own page and standing.
    if (now < this.lastMatch) this._curNum = CLOSED;
    this.lastMatch = now;
    // Only an unchosen page is replaced, so data that arrives later redraws the page the player
    // has turned to instead of moving him away.
    if (this._curNum === CLOSED && now >= 0) this.choosePage(now);
    const page = Math.max(0, this._curNum);
    const isFinals = page === FINALS;
    this.box1.visible = !isFinals;
    this.box2.visible = isFinals;
    this.leftBtn.visible = page > 0;
    this.rightBtn.visible = page < FINALS;
    this.topTex.visible = this.topTexValue.visible = !isFinals;
    this.topTexValue.text = `${page + 1}场`;
    this.topImg.visible = isFinals;
    this.awardTex.text = isFinals ? "决赛圈奖励" : "积分赛奖励";
    // The finals page takes the time of the running final, held within 4 to 6: match 2 gives 4,
    // and NO_LEAGUE, 8, gives 6. A list page is its own index.
    const shown = isFinals ? Math.min(FINAL, Math.max(FIRST_FINAL, now)) : page;
    this.timeTex.text = `活动时间：${MATCH_TIMES[shown] ?? ""}`;
    if (isFinals) this.drawBracket();
    else this.drawList(page);
    this.showRewards(isFinals);
  }

  /**
   * Before the finals the standing waits for the score ranking, which showScoreRank turns into
   * words. From match 4 on a first word is set here, and drawBracket, later in the same draw,
   * replaces it through showOwn if the guild is found.
   */
  private choosePage(now: number): void {
    if (now < FIRST_FINAL) {
      JiazuGameCtrl.instance.GetFamilyMatchScoreRankReq();
      this._curNum = now;
    } else {
      this._curNum = now === NO_LEAGUE ? 0 : FINALS;
      this.showStanding(now === NO_LEAGUE || JiazuModel.instance.myJiazuId === "" ? "" : "十二强");
    }
  }

  /** "" for who isn't in the league. */
  private showStanding(word: string): void {
    const [text, colour] = word ? [word, "#2be45a"] : ["未进入海选", "#ef432c"];
    this.rankTex.innerHTML = `我的帮会当前排名:<span style="color:${colour}">${text}</span>`;
  }

  private showScoreRank(): void {
    const own = JiazuModel.instance.myJiazuId;
    this.showStanding(this.model._scoreRank.some(([id]) => id === own) ? "十二强" : "");
  }

  private showRewards(isFinals: boolean): void {
    // Emptying the array while walking over the removed items keeps destroyed ones out of it; draw
    // runs repeatedly, and the old icons would otherwise pile up.
    for (const item of this.rewards.splice(0)) item.destroy();
    const list = isFinals
      ? (DataCfg.rows("family_battle_rank")[0]?.reward ?? [])
      : pairsIn(BlendCfg.instance.getIntParam(P.scoreRewards) ?? []);
    // Centres the row. Two rewards take 2 * 99 + 30 = 228, so in a width of 500 they stand at 136
    // and 265.
    const left = (this.m_spAward.width - list.length * SLOT - (list.length - 1) * GAP) / 2;
    this.rewards = list.map(([id, count], i) => {
      const item = BaseItem.create();
      item.dataSource = [id, count, 0, null];
      item.nameVisible = true;
      item.pos(left + i * (SLOT + GAP), 0);
      return this.m_spAward.addChild(item);
    });
  }

  private drawList(page: number): void {
    const { _curNum: now, _curData, _historyData } = this.model;
    // The running match is in _curData, earlier ones are in _historyData by number. Only an
    // earlier match is asked for; a later page stays empty and shows noImg.
    const known = page === now || now === NO_LEAGUE ? _curData : _historyData.get(page);
    if (!known && page < now) JiazuGameCtrl.instance.askLogOnce(page);
    const pairings = known ?? [];
    this.list.array = pairings;
    this.noImg.visible = pairings.length === 0;
  }

  // ---- the way to the champion

  private get slots() {
    return [this.team1, this.team2, this.team3, this.team4, this.team5, this.team6, this.team7, this.team8] as const;
  }

  /**
   * Clears the whole bracket, then lays the rounds over each other: quarter-finals fill the eight
   * places, semi-finals and final grey out losers and cut their lines. The order matters, because
   * fall needs the places that the quarter-finals have set, and a later showOwn replaces the
   * standing of an earlier round.
   */
  private drawBracket(): void {
    const { _curNum: now, _curData, _historyData } = this.model;
    const paths = [this.line1, this.line2, this.line3, this.line4, this.line5, this.line6, this.line7, this.line8];
    const pairs = [this.line12, this.line34, this.line56, this.line78];
    const halves = [this.line1234, this.line5678];
    for (const slot of [...this.slots, this.team9]) slot.setData(null);
    for (const line of [...paths, ...pairs, ...halves]) line.visible = false;
    if (now < FIRST_FINAL || now === NO_LEAGUE) return;
    const roundOf = (number: number): readonly Pairing[] | undefined =>
      number === now ? _curData : _historyData.get(number);
    const [quarters, semis, final] = [FIRST_FINAL, FIRST_FINAL + 1, FINAL].map(roundOf);
    // No later round can be placed without the quarter-finals, so drawing stops here until they
    // have come.
    if (!quarters) {
      JiazuGameCtrl.instance.askLogOnce(FINAL);
      return;
    }
    // Sorted by match id on a copy, since sort works in place and the array belongs to the model.
    const ordered = [...quarters].sort(([a], [b]) => a - b);
    this._nameIdx = [];
    for (const [k, [, teams]] of ordered.entries()) {
      for (const [j, team] of teams.entries()) {
        // Two places for each pairing: the second team of the third pairing gets 2 * 2 + 1 = 5,
        // which is team6 and line6.
        const at = 2 * k + j;
        this._nameIdx[at] = team?.[1] ?? "";
        this.slots[at]?.setData(team);
        const path = paths[at];
        if (path) path.visible = !!team && team[7] !== Result.lost;
        this.showOwn(team, FIRST_FINAL);
      }
    }
    for (const line of pairs) line.visible = now > FIRST_FINAL;
    if (!semis || now <= FIRST_FINAL) return;
    for (const team of teamsOf(semis)) {
      // Two neighbours share a line: places 4 and 5 both give 2, which is line56.
      this.fall(team, (at) => pairs[at >> 1]);
      this.showOwn(team, FIRST_FINAL + 1);
    }
    for (const line of halves) line.visible = now > FIRST_FINAL + 1;
    if (!final || now <= FIRST_FINAL + 1) return;
    for (const team of teamsOf(final)) {
      // Four places share a half: place 5 gives 1, which is line5678.
      this.fall(team, (at) => halves[at >> 2]);
      if (team[7] === Result.won) this.team9.setData(team);
      this.showOwn(team, FINAL);
    }
  }

  /** Who loses turns grey where he stands, and his way ends. */
  private fall(team: Team, lineOf: (at: number) => { visible: boolean } | undefined): void {
    // The place is found by name; a name that was not in the quarter-finals gives -1 and changes
    // nothing.
    const at = this._nameIdx.indexOf(team[1]);
    if (at < 0 || team[7] !== Result.lost) return;
    this.slots[at]?.setData(team);
    const line = lineOf(at);
    if (line) line.visible = false;
  }

  private showOwn(team: Team | null, round: number): void {
    if (team && team[0] === JiazuModel.instance.myJiazuId) this.showStanding(WORDS[round]?.[team[7]] ?? "十二强");
  }

  // ---- into the match

  private enter(): void {
    const { model } = this;
    if (!model.getState()) {
      const state = model.getGameState();
      const entry = model.allTime[model._curNum];
      // Without a schedule entry the start counts as 0, so the time check below lets the player
      // pass.
      const opens = entry ? model.getThisWeekTime(entry[0], ...entry[1]) : 0;
      if (!state[0]) {
        noticeError(NOT_HELD);
        PlatParams.recordStep(CAME_AT_ANOTHER_TIME, JSON.stringify(state));
        return;
      }
      if (opens > GlobalData.serverTime) {
        SystemNoticeManager.instance.addNotice("本场已结束，请等待下一场开始。", true);
        return;
      }
    }
    const own = JiazuModel.instance.myJiazuId;
    // The pairing that holds the player's guild gives the match id for the scene. Vacant teams are
    // null and match nobody, and an empty guild id is turned away below.
    const match = model._curData.find(([, teams]) => teams.some((team) => team?.[0] === own));
    if (match && own) void DungeonCtrl.instance.reqEnterScene(LEAGUE_MAP, match[0]);
    else SystemNoticeManager.instance.addNotice("当前赛季无法参加", true);
  }
}

const teamsOf = (pairings: readonly Pairing[]): Team[] =>
  pairings.flatMap(([, teams]) => teams.filter((team): team is Team => !!team));
