/*
 * Fills the right edge with function entries, attack buttons, the seven-day button and activities
 * that run or are about to. Events on the dispatcher lead to updates that make, replace or hide
 * children and then call updateLayout, which sets the places. The layout also reads what
 * RightTopPanel leaves in mainFacts, whether the sprint entry is up and how many rankings are
 * shown, and runs again on RIGHT_TOP_RANK_SHOW. SideSlide moves the panel in and out, while the
 * corner follower can keep it hidden.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { ActivityPreModel } from "../activityPreview/ActivityPreModel";
import { ActivityPrePanel } from "../activityPreview/ActivityPrePanel";
import { ActivityAllCfg } from "../config/ActivityAllCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { SceneState } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { actionPreviewModel, specialAniPoin } from "../preview/actionPreviewModel";
import { sevenDayFacts } from "../seven_day/facts";
import { ActivityFuncItem } from "./ActivityFuncItem";
import { ActivityIconItem } from "./ActivityIconItem";
import { EnterItem } from "./EnterItem";
import { isOffered, setFlyTarget } from "./entries";
import { FollowLeftTop } from "./FollowLeftTop";
import { mainFacts } from "./facts";
import { isCovered } from "./leftTopPlaces";
import { leftTopState } from "./leftTopState";
import { SideSlide } from "./SideSlide";
import { RightBottomViewUI } from "./ui/RightBottomViewUI";

const ENTRIES = [60, 341, 61, 119];
/** Stands below them, or beside the third: further down is the place of what is there for a while only. */
const ADVENTURES = 148;
const LAST_PLACE = 2;
const STEP = 80;
const BESIDE = -90;
const BESIDE_RANKS = -164;
/** The first that is open stands in the row of attacks, unless another function has ended it. */
const ATTACKS: readonly { readonly id: number; readonly endedBy?: number; readonly shows?: number }[] = [
  { id: 455 },
  { id: 81000, endedBy: 81010 },
  { id: 81100, endedBy: 81110 },
  { id: 90090, shows: 90070 },
  { id: 90130 },
];
const SECOND_ATTACK = 82000;
const SEVEN_DAYS = 5;
const CLOSED = 2;
const [COMING, RUNNING] = [1, 2];
/** Two scenes of one event: while one of them is known, neither is announced. */
const COMBINED = [40, 41];
const LADDER = 16;
const PREVIEW = 2498;
/** So many have buttons with a countdown; what comes after them is only announced, below the second. */
const BUTTONS = 2;
const ANNOUNCED_Y = 118;
const [REST, AWAY] = [685, 1500];
const ABOVE_RANK = 60;
const TIME_Y = 70;

/** Makes room while the entries of the upper left corner are unfolded down to here. */
function place(button: ActivityIconItem | null, x: number, y: number): void {
  if (!button) return;
  button.pos(x, y);
  // At x 0 or -90 a button is clear of that corner and stays visible. From -164 leftwards it hides
  // when covered: for a view 1280 high and y -108, the height asked about is 1280 - 685 - 108 =
  // 487.
  button.visible = x > BESIDE_RANKS || !isCovered(leftTopState.lineNum, CommonConfig.viewHeight - REST + y);
}

const funcOf = (sceneType: number): number => ActivityAllCfg.instance.getFuncIdBySceneType(sceneType);

/** The entries at the right edge: families of functions, activities that are held now, and what matters today. */
export class RightBottomPanel extends RightBottomViewUI {
  private readonly entries = new Map<number, EnterItem>();
  private readonly activities: ActivityFuncItem[] = [];
  private announced: ActivityPrePanel | null = null;
  private attack: ActivityIconItem | null = null;
  private secondAttack: ActivityIconItem | null = null;
  private sevenDays: ActivityIconItem | null = null;
  private readonly slide = new SideSlide(this, -125, "right");
  private readonly corner = new FollowLeftTop(
    this,
    "bottom",
    () => REST,
    () => AWAY,
    () => this.onUpdateMainUIVisible(),
  );

  protected override initialize(): void {
    super.initialize();
    this.zOrder = 1;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.showBtnHandler);
    this.addAutoListener(dispatcher, "SEVEN_DAY_INFO_UPDATA", this, this.updateSevenDayBtn);
    this.addAutoListener(dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, this.updateSceneState);
    this.addAutoListener(dispatcher, "ACTION_LEFTTOP_SHOW_ALL_BTN", this, (areShown: boolean) => {
      this.corner.follow(areShown);
      this.updateLayout();
    });
    for (const event of ["RIGHT_TOP_RANK_SHOW", "ActionPreviewPanelSHOW"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateLayout);
    }
  }

  protected override setOpenParam(): void {
    this.slide.back();
  }

  override onOpened(): void {
    super.onOpened();
    // The event waits until the panel stands still; RightTopPanel answers it by setting its fly
    // targets again.
    this.slide.in(() => GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI"));
    this.updateSevenDayBtn();
    this.updateSceneState();
    this.showBtnHandler();
  }

  override close(): void {
    // The real close waits for the end of the slide. If the panel is opened again before that,
    // back starts another tween without this callback, so the close falls away.
    this.slide.out(() => super.close());
  }

  protected override onDestroy(): void {
    this.slide.stop();
    this.corner.stop();
    super.onDestroy();
  }

  protected override onUpdateMainUIVisible(): void {
    super.onUpdateMainUIVisible();
    // The base class decides first, and the corner can then only take visibility away, not give
    // it.
    this.visible &&= this.corner.isWanted;
  }

  // ---- what is offered

  private showBtnHandler(): void {
    for (const id of [...ENTRIES, ADVENTURES]) {
      // An entry is made when its function is first offered. One that was not made yet needs no
      // hiding, hence the check of the map before entryOf, which would create it.
      if (isOffered(id)) this.entryOf(id).visible = true;
      else if (this.entries.has(id)) this.entryOf(id).visible = false;
    }
    this.updateAtk();
    this.updateLayout();
    GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI");
  }

  private entryOf(id: number): EnterItem {
    const known = this.entries.get(id);
    if (known) return known;
    const made = EnterItem.create();
    made.data = id;
    this.entries.set(id, made);
    return this.addChild(made);
  }

  private updateAtk(): void {
    const functions = FuncOpenModel.instance;
    const isEnded = (id = 0): boolean => id > 0 && functions.getFuncStateById(id) === CLOSED;
    // find takes the first match, so the order of ATTACKS is the priority. If 455 is not open, and
    // 81000 is open but 81010 is in state 2, the search goes on to 81100.
    const chosen = ATTACKS.find(({ id, endedBy }) => functions.getFuncIsOpen(id) && !isEnded(endedBy));
    this.attack = this.keep(this.attack, chosen ? (chosen.shows ?? chosen.id) : 0);
    this.secondAttack = this.keep(this.secondAttack, functions.getFuncIsOpen(SECOND_ATTACK) ? SECOND_ATTACK : 0);
  }

  /** The button of a function, which replaces that of another; 0 for none. */
  private keep(button: ActivityIconItem | null, funcId: number): ActivityIconItem | null {
    // The same function keeps its button. Otherwise the old one is destroyed, so the caller has to
    // store the answer in place of it.
    if (button?.funcId === funcId) return button;
    button?.destroy();
    if (funcId === 0) return null;
    const made = ActivityIconItem.create();
    made.name = `${funcId}`;
    made.funcId = funcId;
    return this.addChild(made);
  }

  private updateSevenDayBtn(): void {
    const state = sevenDayFacts.state();
    this.sevenDays = this.keep(this.sevenDays, state === "over" ? 0 : SEVEN_DAYS);
    if (this.sevenDays) {
      const { txtTime } = this.sevenDays;
      this.sevenDays.updateView();
      txtTime.y = TIME_Y;
      txtTime.text = state === "today" ? "今日可领取" : "明日可领取";
      txtTime.color = state === "today" ? "#2be45e" : "#ef432c";
    }
    this.updateLayout();
  }

  private updateSceneState(): void {
    const { sceneStates } = DungeonModel.instance;
    // A coming scene of type 40 or 41 makes this true by being in the list itself, so the two get
    // a place once they run, not before.
    const isCombinedKnown = sceneStates.some(([type]) => COMBINED.includes(type));
    const isHeld = (funcId: number): boolean => funcId > 0 && FuncOpenModel.instance.getFuncIsOpen(funcId);
    const held = sceneStates.filter(([type]) => isHeld(funcOf(type)));
    const running = held.filter(([, , state]) => state === RUNNING);
    const coming = held.filter(([type, , state]) => state === COMING && !(isCombinedKnown && COMBINED.includes(type)));
    // Running scenes come first, and within both groups the smaller fourth value leads: running at
    // 50 and 20 and coming at 10 give 20, 50, 10.
    const soonest = [running, coming].flatMap((list) => list.toSorted(([, , , a], [, , , b]) => a - b));
    // The ladder is open nearly all the time.
    const isLadder = ([type]: SceneState): boolean => type === LADDER;
    const inOrder = [...soonest.filter((state) => !isLadder(state)), ...soonest.filter(isLadder)];
    this.updateActivityBtn(inOrder.slice(0, BUTTONS));
    // With two buttons taken, the third scene goes to the preview, or null when there is none.
    // Scenes after the third are dropped.
    ActivityPreModel.instance.sceneState = inOrder[BUTTONS] ?? null;
    if (inOrder[BUTTONS]) this.announced ??= this.addChild(ActivityPrePanel.create());
    this.updateLayout();
  }

  private updateActivityBtn(states: readonly SceneState[]): void {
    for (const [slot, state] of states.entries()) {
      // Buttons belong to a slot, not to a scene: a slot is filled again with whatever scene now
      // holds it, and surplus buttons are hidden below rather than destroyed.
      const button = (this.activities[slot] ??= this.addChild(ActivityFuncItem.create()));
      button.funcId = funcOf(state[0]);
      button.txtTime.y = TIME_Y;
      button.setState(state);
    }
    for (const [slot, button] of this.activities.entries()) button.visible = slot < states.length;
  }

  // ---- places, from the corner to the left and downwards

  private updateLayout(): void {
    const raised = mainFacts.isShowOpenRank ? ABOVE_RANK : 0;
    const shown = ENTRIES.flatMap((id) => this.entries.get(id) ?? []).filter(({ visible }) => visible);
    for (const [i, entry] of shown.entries()) entry.pos(0, i * STEP);
    const below = Math.min(shown.length, LAST_PLACE);
    // Two entries above put it at (0, 160); with three or four that place is taken, and it moves
    // to (-90, 160).
    this.entries.get(ADVENTURES)?.pos(shown.length > below ? BESIDE : 0, below * STEP);
    for (const [i, button] of this.activities.entries()) button.pos((i + 1) * BESIDE, 0);
    this.announced?.pos(BUTTONS * BESIDE, ANNOUNCED_Y);
    // Reminders of what begins fly there.
    const next = this.announced?.visible ? this.announced : this.activities[0];
    if (next?.visible) setFlyTarget(next, [specialAniPoin.yugao]);
    // The activity buttons start at x -90 on the same height as the first entry, so its room is
    // gone while one of them shows.
    if (shown[0]) shown[0].hasRoomBeside = !this.activities.some(({ visible }) => visible);
    const isPreviewShown = WindowManager.instance.isOpened(PREVIEW) && !actionPreviewModel.instance.isNotAward();
    // The second ranking reaches down to here.
    const free = mainFacts.ranksShown > 1 ? BESIDE_RANKS : 0;
    // With two rankings and the preview both there, x is -164 - 90 = -254.
    const x = free + (isPreviewShown ? BESIDE : 0);
    // Two lines of time have room below.
    const y = -108 - raised;
    place(this.attack, x, y);
    // The second attack moves into the first one's place when there is no first.
    place(this.secondAttack, this.attack ? x + BESIDE : x, y);
    // Even a single one reaches so far.
    place(this.sevenDays, mainFacts.ranksShown > 0 ? BESIDE_RANKS : 0, -220 - raised);
  }
}
