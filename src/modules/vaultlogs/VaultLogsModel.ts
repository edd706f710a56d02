/*
 * Holds the state of the tomb: levels passed, adventures, anecdotes, helpers and awards. A full
 * message replaces most of it through saveInfo, which then relights the red points; smaller ones
 * change a single adventure or award and send events that make the views read again. Getters join
 * this state with the config tables to tell which stories to show and which rewards wait. What the
 * player has already seen is kept apart, as a flag for adventures and a level for anecdotes, and
 * both are reset by notesRead.
 */
import type { RowOf } from "../../../content/table";
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { AdventureModel } from "../adventure/AdventureModel";
import { AdventureNoticeManager } from "../adventure/AdventureNoticeManager";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { SceneCopyLanyuanChuangguanCfg } from "../config/SceneCopyLanyuanChuangguanCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MissionModel } from "../mission/MissionModel";
import { passcheckFacts } from "../passcheck/facts";
import { PlayerModel } from "../player/PlayerModel";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { helpersChanged } from "./assists";
import * as messages from "./messages";

type Level = RowOf<"scene_copy_lanyuanchuangguan">;
type Story = RowOf<"adventure_strange_task">;

export const TIMED = 236;
const WAIT = 5;
const NOTES = 18200;
const FIRST_GROUP = 1001;
const MOST_LOCKED = 6;
const [TOMB_PASS, NEAR] = [422001, 5];

/** How far the player has come in the tomb, and what he has found on the way. */
export class VaultLogsModel {
  static get instance(): VaultLogsModel {
    return ModulesUtil.getInstance(VaultLogsModel);
  }

  /** The level to fight next. */
  currentLayer = 1;
  /** The highest level passed. */
  realLevel = 1;
  /** The same, but 0 before the first one. */
  passedLevel = 0;
  eventList: readonly messages.AdventureEvent[] = [];
  nextTriggerTime = 0;
  yunLi = 0;
  point = 0;
  yishiEventList: readonly messages.Anecdote[] = [];
  /**
   * Pairs of a chapter's last level and a state: 0 waits, 1 is taken.
   */
  chapterAwardList: readonly messages.Award[] = [];
  /**
   * Pairs of a final_mystic id and a state; here a claim is marked with 2, not 1.
   */
  finalAwardList: readonly messages.Award[] = [];
  /** Who has lent a hand today, and what is told of it. */
  helpersInfo: Replied<typeof helpersChanged> | null = null;
  /**
   * First and last level by chapter number. Empty until allChapter has been read once.
   */
  readonly chapterQujian = new Map<number, readonly [first: number, last: number]>();
  maxChapter = 0;
  /** The player has set out for an anecdote: the notes come back to it. */
  yishiWay = false;
  private _hasNewEvent = false;
  private _allChapter: readonly Level[] | null = null;
  /**
   * The level to fight when the player last looked at his notes; 0 until the first saveInfo.
   */
  private seenLayer = 0;

  saveInfo([events, next, stamina, points, anecdotes, passed, chapters, finals]: messages.TombInfo): void {
    const { maxLevel } = SceneCopyLanyuanChuangguanCfg.instance;
    // After 7 passed levels the next is 8; after the last one it stays at maxLevel. With none
    // passed it is 1.
    this.currentLayer = passed ? Math.min(passed + 1, maxLevel) : 1;
    this.realLevel = passed || 1;
    this.passedLevel = passed;
    this.yishiEventList = anecdotes;
    this.chapterAwardList = chapters;
    this.finalAwardList = finals;
    this.eventList = events;
    this.nextTriggerTime = next;
    this.yunLi = stamina;
    this.point = points;
    // Set by the first message alone. If later ones moved it too, hasNewYishi couldn't see which
    // levels were gained since the last look.
    this.seenLayer ||= this.currentLayer;
    // Comes last, as the checks read the fields set above.
    this.checkRedPoints();
  }

  // ---- chapters

  get currentChapter(): number {
    return SceneCopyLanyuanChuangguanCfg.instance.getCptByLv(this.currentLayer);
  }

  get currentChapLayerList(): readonly Level[] {
    return SceneCopyLanyuanChuangguanCfg.instance.getCfgsbyChapter(this.currentChapter);
  }

  /** The last level of every chapter. */
  get allChapter(): readonly Level[] {
    // Worked out once and kept. The ranges need the rows in rising order, since each chapter
    // begins one after the end of the last: ends of 10 and 25 give 1 to 10 and 11 to 25.
    if (this._allChapter) return this._allChapter;
    this._allChapter = SceneCopyLanyuanChuangguanCfg.instance.getChapterofLastGk();
    let first = 1;
    for (const { chapter, level } of this._allChapter) {
      this.chapterQujian.set(chapter, [first, level]);
      this.maxChapter = Math.max(this.maxChapter, chapter);
      first = level + 1;
    }
    return this._allChapter;
  }

  getLastchapterData(chapter: number): Level | undefined {
    return this.allChapter.find((row) => row.chapter === chapter);
  }

  checkChapterAwardState(level: number): messages.Award | undefined {
    return this.chapterAwardList.find(([last]) => last === level);
  }

  checkfinalAwardState(id: number): messages.Award | undefined {
    return this.finalAwardList.find(([final]) => final === id);
  }

  canClaimFinal({ id, day }: RowOf<"final_mystic">): boolean {
    // The day must have come, and a mystery without an entry counts as unclaimed.
    return day <= PlayerModel.instance.openDay && (this.checkfinalAwardState(id)?.[1] ?? 0) === 0;
  }

  updateAwardState([, id, kind]: Replied<typeof messages.awardClaimed>): void {
    const isChapter = kind === messages.CHAPTER_AWARD;
    // Builds a new list in which the entry with this id gets the new state and the others stay as
    // they are.
    const marked = (awards: readonly messages.Award[], state: number): readonly messages.Award[] =>
      awards.map((award) => (award[0] === id ? [id, state] : award));
    if (!(isChapter ? this.checkChapterAwardState(id) : this.checkfinalAwardState(id))) return;
    if (isChapter) this.chapterAwardList = marked(this.chapterAwardList, 1);
    else this.finalAwardList = marked(this.finalAwardList, 2);
    this.checkMapRP();
    this.checkFinalRP();
    GlobalData.dispatcher.event("VAULTLOGS_MOUDLEAWARD_UPDATE");
  }

  /** What the pass of the tomb tells on the main screen: a reward waits, or is near. */
  getDaoDouMainTipInfo(): readonly [isShown: boolean, text: string, isReward: boolean] {
    if (RedPointCtrl.instance.getRPProperty("passcheck_lanyuanRP")) return [true, "可领取", true];
    // Counts from the level to fight next. With a near level of 10 and currentLayer 8, away is 2,
    // and the text says 3, because levels 8, 9 and 10 are all still to be fought. The tip shows
    // for 1 to 4.
    const away = passcheckFacts.getNearLevel(TOMB_PASS, this.currentLayer - 1) - this.currentLayer;
    return away > 0 && away < NEAR ? [true, `再倒斗${away + 1}次领取`, false] : [false, "", false];
  }

  get canGiveThanks(): boolean {
    return this.helpersInfo?.[0].some(([, , isThanked]) => isThanked === 0) ?? false;
  }

  // ---- anecdotes

  getYishiDataById(taskId: number): messages.Anecdote | undefined {
    return this.yishiEventList.find(([id]) => id === taskId);
  }

  /** One for each story: what can be claimed before what is under way, and some that are still locked. */
  get getYishiEventList(): readonly messages.Anecdote[] {
    const shown: messages.Anecdote[] = [];
    for (const told of this.yishiEventList) {
      const row = storyOf(told[0]);
      // An anecdote opens once its unlockLevel has been passed: level 8 needs a currentLayer of 9.
      if (!row || this.currentLayer <= row.unlockLevel) continue;
      const place = row.group - FIRST_GROUP;
      const [id = 0, , state = messages.CLAIMED] = shown[place] ?? [];
      // Each group has one place. An empty place counts as claimed, so the first anecdote takes
      // it; a claimed one gives way to whatever follows, and an open one to an open or other entry
      // with a lower id. One that is ready keeps its place.
      if (state === messages.CLAIMED || (state === messages.OPEN && told[0] < id)) shown[place] = told;
    }
    let locked = 0;
    // Fills the groups still empty with their first row in the table.
    for (const { id, group, unlockLevel } of DataCfg.rows("adventure_strange_task")) {
      if (shown[group - FIRST_GROUP]) continue;
      shown[group - FIRST_GROUP] = [id, 0, messages.OPEN, 0];
      // Checked after the row is placed, so the sixth locked one is still shown before the loop
      // ends.
      if (unlockLevel > this.currentLayer && ++locked === MOST_LOCKED) break;
    }
    // Groups that got nothing leave holes in the array, which are dropped here; the rest stay in
    // the order of their groups.
    return shown.filter((told) => told !== undefined);
  }

  /** Each story once, by its first step. */
  getAllYishiListByChapter(first: number, last: number): readonly Story[] {
    const known = new Set<number>();
    return DataCfg.rows("adventure_strange_task").filter(({ story, unlockLevel }) => {
      // Both ends count. A step outside the range doesn't mark its story as known: for levels 11
      // to 25, a story with steps at 9, 12 and 14 is listed by the one at 12.
      const isNew = unlockLevel >= first && unlockLevel <= last && !known.has(story);
      if (isNew) known.add(story);
      return isNew;
    });
  }

  /** An anecdote has something for the player, or a new one has begun since he last looked. */
  get hasNewYishi(): boolean {
    // Matches the rule that a level must be passed to unlock. If he last looked at 8 and now
    // stands at 10, unlock levels 8 and 9 are new; right after a look the range is empty.
    const isUnlocked = ({ unlockLevel }: Story) => unlockLevel >= this.seenLayer && unlockLevel < this.currentLayer;
    return (
      this.yishiEventList.some(([, , state]) => state === messages.READY) ||
      DataCfg.rows("adventure_strange_task").some(isUnlocked)
    );
  }

  /** The player has looked at his notes. */
  notesRead(): void {
    this.hasNewEvent = false;
    // Set before the event goes out, so that listeners asking hasNewYishi already get the new
    // answer.
    this.seenLayer = this.currentLayer;
    GlobalData.dispatcher.event("VAULTLOGS_EVENT_UPDATE", false);
  }

  // ---- adventures

  /** Something has come that the player hasn't looked at. */
  get hasNewEvent(): boolean {
    return this._hasNewEvent;
  }

  set hasNewEvent(value: boolean) {
    // The event goes out on a real change only, so setting the same value again wakes no listener.
    if (value === this._hasNewEvent) return;
    this._hasNewEvent = value;
    GlobalData.dispatcher.event("ADVENTURE_HAS_NEW_EVENT_UPDATE");
  }

  updateAdventureEvent(change: messages.EventChange): void {
    const [event, operation, isNew] = change;
    if (this.eventList.some(([key]) => key === event[0])) {
      // Both branches put a new array in place of the old one, so a list read earlier isn't
      // changed under its holder.
      if (operation === messages.REMOVED) {
        this.eventList = this.eventList.filter(([key]) => key !== event[0]);
        GlobalData.dispatcher.event("ADVENTURE_EVENT_LIST_UPDATE");
      } else this.eventList = this.eventList.map((other) => (other[0] === event[0] ? event : other));
      if (isNew === 1) {
        this.hasNewEvent = true;
        if (AdventureModel.instance.flyTarget) AdventureNoticeManager.instance.addNotice();
        else this.playNewQiwenFlyAnim();
      }
      GlobalData.dispatcher.event("ADVENTURE_EVENT_UPDATE", [change]);
    }
    this.checkQiyuRP();
  }

  /** While adventures have no entry of their own, news of them fly to the tomb's button. */
  playNewQiwenFlyAnim(): void {
    actionPreviewCtrl.instance.playFlyAnim("resources/icon/lanyuan/img_zjm_huodexinqiwen.png", NOTES);
  }

  // ---- red points

  checkRedPoints(): void {
    // Leaves out vaultlogsAwardRP, which has its own check and depends on MissionModel, not on
    // this state.
    this.checkYishiRP();
    this.checkMapRP();
    this.checkFinalRP();
    this.checkQiyuRP();
  }

  /** The big reward of a level waits. */
  checkAwardRP(): void {
    light("vaultlogsAwardRP", MissionModel.instance.awardLvs.length > 0);
  }

  checkYishiRP(): void {
    const waits = this.getYishiEventList.some(([id, , state, time]) => {
      const row = storyOf(id);
      // The list also holds stories that are still locked, and these look open with a time of 0.
      // That is why the level is compared below before a timed one lights the point.
      const canStart = state === messages.OPEN && time === 0 && row?.kind === TIMED;
      return state === messages.READY || (canStart && this.currentLayer > row.unlockLevel);
    });
    light("vaultlogsYsRP", waits && FuncOpenModel.instance.getFuncIsOpen(NOTES));
  }

  checkMapRP(): void {
    const isReady = this.chapterAwardList.some(([, state]) => state === 0);
    // Chapters behind the current one may have no entry yet. In chapter 4 three lie behind, so a
    // list of two lights the point even if both are taken.
    light("vaultlogsMapRP", isReady || this.chapterAwardList.length < this.currentChapter - 1);
  }

  checkFinalRP(): void {
    light(
      "vaultlogsFinalRP",
      DataCfg.rows("final_mystic").some((mystery) => this.canClaimFinal(mystery)),
    );
  }

  checkQiyuRP(): void {
    // An adventure waits if it is ready, or if it is a WAIT not yet started and there is stamina
    // left to start it.
    const waits = this.eventList.some(
      ([, type, , time, ready]) => ready === 1 || (type === WAIT && time === 0 && this.yunLi > 0),
    );
    light("adventureRP", waits && FuncOpenModel.instance.getFuncIsOpen(NOTES));
  }
}

/**
 * Constants below the class work here because its methods use them when called, after the module
 * has loaded; a static initialiser would come too early.
 */
const storyOf = (id: number): Story | null => DataCfg.getCfgById("adventure_strange_task", id);
const light = (name: RedPoint, isOn: boolean): void => RedPointCtrl.instance.setRPProperty(name, isOn);
