/*
 * Holds what the server last said about the governors' contest and the meeting, and derives from
 * it what the windows show. JiuMenTiduCtrl writes the fields; the contest is one tuple read by
 * index, and its getters fall back to neutral values while it is null. Opening hours and maps come
 * from configuration through hoursOf, rewards from tables by rank or number of wins. For the
 * meeting it chooses between own-server and cross-server lists and turns log rows into coloured
 * HTML lines. It announces contest changes only when told to, through tell.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { alert } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { pownerNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { MonsterCfg } from "../config/MonsterCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FactionModel } from "../faction/FactionModel";
import { PlayerModel } from "../player/PlayerModel";
import { ALL_SERVERS_FROM, CHALLENGE_MAP, DUEL_SCENE, P_BOSS, P_DUEL } from "./governors";
import * as messages from "./messages";
import { getSceneLimitTimeInfo } from "./sceneLimitTime";

/**
 * WITHOUT_POST is the sort key for members without an office and has to stay above the real post
 * numbers.
 */
const [WITHOUT_POST, COOL_DOWN] = [10, 10];
const GREEN = "#2be45e";
const [WON, LOST] = ["common/img_qlds_sheng.png", "common/img_qlds_bai.png"];

type Items = readonly (readonly [itemId: number, count: number])[];

/** What has come of a fight, with its sign. */
export interface RecordLine {
  readonly icon: string;
  readonly contentHtml: string;
}

/**
 * Names come from players and end up in HTML, so the text is escaped before the colour markup is
 * put around it; the other way round the markup itself would be escaped.
 */
const marked = (text: string): string => formatHtmlStrByColor(GREEN, escapeHtml(text));
/**
 * Points alone decide the sign: above 0 is a win, 0 or less a loss.
 */
const line = (points: number, ...parts: readonly string[]): RecordLine => ({
  icon: points > 0 ? WON : LOST,
  contentHtml: parts.join(""),
});

/** The contest of the governors and the meeting, as the server has told them last. */
export class JiuMenTiduModel {
  static get instance(): JiuMenTiduModel {
    return ModulesUtil.getInstance(JiuMenTiduModel);
  }

  contest: messages.Contest | null = null;

  // ---- the phases

  private get phase(): messages.Phase {
    // Before the first answer the contest counts as out of season.
    return this.contest?.[1] ?? messages.OFF_SEASON;
  }

  isGoing(): boolean {
    return this.phase !== messages.OFF_SEASON;
  }

  isPhaseBoss(): boolean {
    return this.phase === messages.BOSS;
  }

  isInterMission(): boolean {
    return this.phase === messages.BREAK;
  }

  isPhasePvP(): boolean {
    return this.phase === messages.DUEL;
  }

  /**
   * Start and end of the boss phase for true, of the duel for false.
   */
  getTimeInfo(isBoss: boolean): readonly [start: number, end: number] {
    return getSceneLimitTimeInfo(hoursOf(isBoss));
  }

  /**
   * Gives 0 when the hours have no row; callers that enter a scene have to reckon with that.
   */
  getMapId(isBoss: boolean): number {
    return DataCfg.getCfgById("scene_limittime", hoursOf(isBoss))?.mapId ?? 0;
  }

  // ---- who is in it

  getCaptainInfo(): messages.Contestant | null {
    return this.contest?.[3] ?? null;
  }

  getChallengerInfo(): messages.Contestant | null {
    return this.contest?.[4] ?? null;
  }

  /** Who holds the post; while nobody does, two rivals may fight for it. */
  get governor(): messages.Contestant | null {
    // The first contestant may be set while the post is vacant; only a value above 0 in field 9
    // makes him the governor.
    const first = this.getCaptainInfo();
    return first && first[9] > 0 ? first : null;
  }

  /** Also when the last governor has left. */
  isFirstSeason(): boolean {
    return !this.getCaptainInfo();
  }

  isTidu(): boolean {
    return this.getCaptainInfo()?.[0] === PlayerModel.instance.actorId;
  }

  getCaptainWinTimes(): number {
    return this.getCaptainInfo()?.[8] ?? 0;
  }

  getPeriod(): number {
    return this.contest?.[0] ?? 0;
  }

  get ranks(): readonly messages.Contestant[] {
    return this.contest?.[2] ?? [];
  }

  /** By office in the clan; before its members are known, by damage. -1 for who has no place. */
  getMyRank(): number {
    const { actorId } = PlayerModel.instance;
    // Undefined until the clan's members have been received, which switches to the order by damage
    // below.
    const [offices] = FactionModel.instance.ninedoorMemberInfo ?? [];
    // Post 0 means no office and becomes 10, so such a member sorts behind one with post 3 instead
    // of in front of him.
    const postOf = (post: number): number => post || WITHOUT_POST;
    const ids = offices
      ? [...offices].sort((a, b) => postOf(a[4]) - postOf(b[4])).map(([id]) => id)
      : this.ranks.map(([id]) => id);
    // indexOf gives -1 for a missing player; plus 1 that is 0, which is falsy and becomes -1. The
    // first in the list gets 1.
    return ids.indexOf(actorId) + 1 || -1;
  }

  getRankReward(rank: number): Items {
    const row = DataCfg.rows("ninedoor_rank_reward").find(
      ({ condition: [first = 0, last = first] }) => first <= rank && rank <= last,
    );
    return row?.reward ?? [];
  }

  /** What the player would win now; outside of a contest, what the governor has won. */
  get prize(): Items {
    return this.isGoing() ? this.nextPrize : (this.rewardOf(this.getCaptainWinTimes())?.reward ?? []);
  }

  get nextPrize(): Items {
    // A governor with 2 wins is shown row 3, the reward for winning once more; everyone else sees
    // row 0, that of a first win.
    return this.rewardOf(this.isTidu() ? this.getCaptainWinTimes() + 1 : 0)?.reward ?? [];
  }

  /** Behind the last term all are alike. */
  rewardOf(wins: number) {
    const rows = DataCfg.rows("ninedoor_captain_reward");
    // With 5 rows, 7 wins still read row 4. An empty table gives undefined, hence the optional
    // access in the callers.
    return rows[Math.min(wins, rows.length - 1)];
  }

  get bossId(): number {
    return DataCfg.getCfgById("scene_copy_ninedoor_monster", this.getMapId(true))?.occ ?? 0;
  }

  showPvPConfirm(): void {
    // The server may announce the duel to someone already on the stage; he isn't asked again.
    if (DungeonCtrl.instance.sceneType === DUEL_SCENE) return;
    const question = "九龙总督争夺战已开始，是否要前往擂台?";
    alert("温馨提示", question, [() => this.enterPvP()], [], false, null, 0, COOL_DOWN);
  }

  enterPvP(): void {
    void DungeonCtrl.instance.reqEnterScene(this.getMapId(false));
  }

  // ---- the meeting

  xiangmoRanks: readonly messages.MeetingRank[] = [];
  xiangmoCrossRanks: readonly messages.MeetingRank[] = [];
  xiangmoPvpCD = 0;
  xiangmoPveCD = 0;
  xiangmoGetBattleLogs: readonly messages.Report[] = [];
  xiangmoGetLogs: readonly messages.OwnLog[] = [];
  /**
   * The two sides of the latest robbery, set just before the dialog that shows them is opened.
   */
  faces: readonly [own: messages.Contestant[7], other: messages.Contestant[7]] | null = null;

  get xiangmoCrossType(): number {
    return this.contest?.[5] ?? 0;
  }

  /** From its third day on the player's server meets all others. */
  get isAcross(): boolean {
    return PlayerModel.instance.openDay >= ALL_SERVERS_FROM;
  }

  ranksOf(isAcross: boolean): readonly messages.MeetingRank[] {
    // The two lists are filled by separate answers, so one can be empty while the other is known.
    return isAcross ? this.xiangmoCrossRanks : this.xiangmoRanks;
  }

  ownRank(isAcross: boolean): messages.MeetingRank | undefined {
    return this.ranksOf(isAcross).find(([id]) => id === PlayerModel.instance.actorId);
  }

  /** Which rewards count: type 3 stands for both where the server says so. */
  rewardType(isAcross: boolean): number {
    // Type 3 wins over the list asked for: with a cross type of 1 both lists give 3, otherwise the
    // world list gives 2 and the own server's 1.
    return this.xiangmoCrossType === 1 ? 3 : isAcross ? 2 : 1;
  }

  get meetingBossId(): number {
    return DataCfg.getCfgById("scene_copy_xiangmo_pve", CHALLENGE_MAP)?.occ ?? 0;
  }

  get bossName(): string {
    return MonsterCfg.instance.getCfgById(this.meetingBossId)?.name ?? "";
  }

  /**
   * An empty name marks a fight against the boss. Otherwise isAttacked of 0 means the player
   * struck first, and any other value that he was the one attacked.
   */
  getRecordVO([name, points, isAttacked]: messages.OwnLog, bossName = this.bossName): RecordLine {
    const score = marked(pownerNumToString(points));
    const hasWon = points > 0;
    if (name === "") {
      const boss = ["您挑战BOSS", marked(bossName)];
      return hasWon ? line(points, ...boss, "成功，获得", score, "积分。") : line(points, ...boss, "失败，一无所获。");
    }
    const fight = isAttacked === 0 ? ["您攻击了玩家", marked(name)] : ["玩家", marked(name), "攻击了您"];
    return hasWon
      ? line(points, ...fight, "，成功夺走", score, "积分。")
      : line(points, ...fight, "，可惜技不如人，一无所获。");
  }

  /**
   * The same for a report on two named fighters: whichever name equals the player's own is
   * replaced by "您". An empty defender again stands for the boss.
   */
  getBattleRecordVO([attacker, defender, points]: messages.Report, bossName = this.bossName): RecordLine {
    const own = PlayerModel.instance.roleName;
    const who = (name: string): string => marked(name === own ? "您" : name);
    const score = marked(pownerNumToString(points));
    if (defender === "") {
      const boss = [who(attacker), "挑战", marked(bossName)];
      return points > 0
        ? line(points, ...boss, "成功，获得", score, "积分。")
        : line(points, ...boss, "失败，一无所获。");
    }
    const fight = [who(attacker), "攻击了", who(defender)];
    return points > 0
      ? line(points, ...fight, "，成功夺走", score, "积分。")
      : line(points, ...fight, "，可惜技不如人，一无所获。");
  }

  tell(event: "JIUMEN_TIDU_PNL_UPDATE" | "JIUMEN_TIDU_WarShip_UPDATE"): void {
    GlobalData.dispatcher.event(event);
  }
}

/** The row of a phase's hours. */
function hoursOf(isBoss: boolean): number {
  const id = isBoss ? P_BOSS : P_DUEL;
  // A missing parameter is logged and passed on as id 0, so a configuration gap shows in the
  // console instead of throwing here.
  const [row = 0] = BlendCfg.instance.getIntParam(id) ?? [];
  if (row === 0) console.error(`there are no hours in parameter ${id}`);
  return row;
}
