/*
 * Runs the tutorial as a chain of steps with one current step at a time. The list of completed
 * steps goes to GuideModel, whose "GUIDE_REST_INITED" event makes initedGuides listen for what the
 * remaining steps wait for. checkTrigger then picks a step, trigger opens its window and listens
 * for its completion, and completeGuide closes it, records it and moves on. _nextGuide and
 * _waitGuide narrow that choice to a single step, and completeGuide clears both.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { GuideCfg, type GuideRow } from "../config/GuideCfg";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { COUNTED_DOWN, completions, TARGET_THERE, triggers } from "./conditions";
import { GuideModel, targetIdOf } from "./GuideModel";
import { askGuides, completedGuides, finishGuides, guidesFinished } from "./messages";

export const GUIDE_WINDOW = 248;
/** What ends by itself stays long enough to be read. */
const LEAST_SHOWN_MS = 3000;
/** This step starts in two scenes only. */
const BOUND_STEP = 130300;
const BOUND_SCENES = [2031, 2032];

/** Decides when a step of the tutorial starts and when it is done. */
export class GuideCtrl extends BaseCtrl {
  static get instance(): GuideCtrl {
    return BaseCtrl.single(GuideCtrl);
  }

  /** Opens the main screen's drawer of functions; set by the main screen. */
  openMenu: () => void = () => {};
  /**
   * The step that has to follow the one just done; while it is set, checkTrigger considers no
   * other.
   */
  private _nextGuide: GuideRow | null = null;
  /**
   * The step whose target vanished. It stays the current guide as well, so checkTrigger must test
   * this field before it takes a current guide as a reason to stop.
   */
  private _waitGuide: GuideRow | null = null;

  override setup(): void {
    Channel.instance.subscribe(completedGuides, this, this.guidesArrived);
    Channel.instance.subscribe(guidesFinished, this, this.guidesSaved);
    GlobalData.dispatcher.on("GUIDE_REST_INITED", this, this.initedGuides);
    GlobalData.dispatcher.on("SCENE_ENTER", this, this.checkTrigger);
    // Asked last, so that the handlers for the answer are already in place.
    Channel.instance.publish(askGuides);
  }

  /** The next account has steps of its own. */
  override dispose(): void {
    timer.clear(this, this.countedDown);
    this._nextGuide = this._waitGuide = this.guide = null;
  }

  get guide(): GuideRow | null {
    return GuideModel.instance.curGuide;
  }

  set guide(row: GuideRow | null) {
    GuideModel.instance.curGuide = row;
  }

  finishGuide(ids: readonly number[]): void {
    Channel.instance.publish(finishGuides, [ids]);
  }

  initedGuides(): void {
    const { dispatcher } = GlobalData;
    // Listeners for the known trigger kinds are taken off before those of the remaining steps are
    // added, so a list that arrives again leaves none behind for steps already done.
    for (const { events } of Object.values(triggers)) {
      for (const event of events) dispatcher.off(event, this, this.checkTrigger);
    }
    this.listenForCompletion(false);
    dispatcher.off("GUIDE_REMOVE_UI", this, this.cancelTrigger);
    for (const [kind] of GuideModel.instance.restGuides.flatMap((row) => row.triggers)) {
      for (const event of triggers[kind]?.events ?? []) dispatcher.on(event, this, this.checkTrigger);
      if (kind === TARGET_THERE) dispatcher.on("GUIDE_REMOVE_UI", this, this.cancelTrigger);
    }
    this.checkTrigger();
  }

  checkTrigger(): void {
    // A running step blocks others, except when a following or a paused step is held.
    if (this.guide && !this._nextGuide && !this._waitGuide) return;
    if (this._nextGuide) {
      if (this.checkGuideTrigger(this._nextGuide)) this.trigger(this._nextGuide);
      return;
    }
    const candidates = this._waitGuide ? [this._waitGuide] : GuideModel.instance.restGuides;
    // The first step in the model's order whose triggers hold wins.
    const row = candidates.find((each) => this.checkGuideTrigger(each));
    if (row) this.trigger(row);
  }

  checkGuideTrigger(row: GuideRow): boolean {
    if (row.id === BOUND_STEP && !BOUND_SCENES.includes(GlobalData.currentMap())) return false;
    // The length is tested because `every` is true for an empty list: a step without triggers
    // would otherwise start at once.
    return (
      row.triggers.length > 0 &&
      row.triggers.every(([kind, parameter]) =>
        kind === TARGET_THERE
          ? GuideModel.instance.getTarget(row) !== null
          : (triggers[kind]?.holds(parameter) ?? false),
      )
    );
  }

  trigger(row: GuideRow): void {
    // Set first, because completeGuide and listenForCompletion both work on the current guide.
    this.guide = row;
    // The kind -1 stands for no event, so this asks whether the step is done already; if it is,
    // its window never opens.
    if (this.checkCanComplete(row, [-1], null)) {
      this.completeGuide();
      return;
    }
    this.listenForCompletion(true);
    WindowManager.instance.open(GUIDE_WINDOW, row.param);
  }

  /** `params` begins with the kind of the event that asks. */
  checkCanComplete(row: GuideRow, [event = -1]: readonly number[], value: unknown): boolean {
    // One fulfilled completion is enough, while the triggers of a step must hold together.
    return row.completions.some(([kind, parameter]) => completions[kind]?.holds(parameter, event, value));
  }

  completeGuide(): void {
    // A chain of next steps may lead back to one of its own: each is followed once.
    const seen = new Set<number>();
    let row = this.guide;
    while (row) {
      seen.add(row.id);
      // Sent while the step is still the current one, so listeners can read it from the model.
      GlobalData.dispatcher.event("GUIDE_COMPLETE", row.id);
      this.listenForCompletion(false);
      this._waitGuide = this._nextGuide = null;
      // A step with saves completes those ids, which also go to the server; one without completes
      // only its own id, and only locally.
      const done = row.saves.length > 0 ? row.saves : [row.id];
      WindowManager.instance.close(GUIDE_WINDOW);
      GuideModel.instance.completeGuides(done);
      this.guide = null;
      if (row.saves.length > 0) this.finishGuide(row.saves);
      const next: GuideRow | null = row.next ? GuideCfg.instance.getCfgById(row.next) : null;
      const isLeft = next !== null && !GuideModel.instance.isGuideComplete(next.id);
      if (next && row.saves.length === 0 && !isLeft) return;
      // A following step that is already fulfilled is completed in the same loop without being
      // shown. If 1 leads to 2 and 2 back to 1, the loop ends after 2.
      if (next && !seen.has(next.id) && this.checkCanComplete(next, [-1], null)) {
        this.guide = next;
        row = next;
        continue;
      }
      // Only a step that saved nothing binds its successor. After a save, checkTrigger may choose
      // among the remaining steps again.
      if (next && row.saves.length === 0) this._nextGuide = next;
      row = null;
    }
    this.checkTrigger();
  }

  /** The target of the current step is gone: the step waits until it comes back. */
  cancelTrigger(id: string): void {
    const row = this.guide;
    if (!row || targetIdOf(row) !== id || !row.triggers.some(([kind]) => kind === TARGET_THERE)) return;
    this._waitGuide = row;
    // The countdown stops, so a step can't run out while its window is closed; trigger starts it
    // afresh when the target returns.
    timer.clear(this, this.countedDown);
    WindowManager.instance.close(GUIDE_WINDOW);
  }

  /** Starts a step whatever its triggers say, and brings back all that follow it. */
  forceTriggerrGuide(guideId: number): void {
    const row = GuideCfg.instance.getCfgById(guideId);
    if (!row) return;
    if (row.opensMenu === 1) this.openMenu();
    const seen = new Set<number>();
    // Follows the chain through `next` and stops at its end or at the first step met before, so a
    // loop can't run forever.
    for (let at: GuideRow | null = row; at && !seen.has(at.id); at = GuideCfg.instance.getCfgById(at.next)) {
      seen.add(at.id);
      GuideModel.instance.forceTriggerrGuide(at);
    }
    // Dropped before the start, so a step held from an earlier chain can't claim the next check.
    this._nextGuide = this._waitGuide = null;
    this.trigger(row);
  }

  private guidesArrived([ids]: readonly [ids: readonly number[]]): void {
    GuideModel.instance.initGuides(ids);
  }

  private guidesSaved([code]: readonly [code: number, ids: readonly number[]]): void {
    noticeError(code);
  }

  private countedDown(): void {
    GlobalData.dispatcher.event("GUIDE_CD_COMPLETE");
  }

  private listenForCompletion(on: boolean): void {
    timer.clear(this, this.countedDown);
    const countdown = on && this.guide?.completions.find(([kind]) => kind === COUNTED_DOWN);
    if (this.guide && countdown) {
      // A configured 1000 is raised to 3000 while 5000 stays; with a delay of 500 the first ends
      // after 3500 ms.
      const shown = Math.max(LEAST_SHOWN_MS, Number(countdown[1]));
      timer.after(this.guide.delay + shown, this, this.countedDown);
    }
    // Switching off covers the known kinds rather than those of the current step, because
    // initedGuides may call this when no step is current.
    const kinds = on ? (this.guide?.completions.map(([kind]) => kind) ?? []) : Object.keys(completions).map(Number);
    for (const kind of kinds) {
      const event = completions[kind]?.event;
      if (!event) continue;
      // The kind is bound as the first argument and the event's own value follows it, which is how
      // testCompletion tells the kinds apart.
      if (on) GlobalData.dispatcher.on(event, this, this.testCompletion, [kind]);
      else GlobalData.dispatcher.off(event, this, this.testCompletion);
    }
  }

  private testCompletion(kind: number, ...[value]: readonly unknown[]): void {
    if (this.guide && this.checkCanComplete(this.guide, [kind], value)) this.completeGuide();
  }
}
