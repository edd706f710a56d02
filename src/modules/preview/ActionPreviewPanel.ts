/*
 * Keeps a small entry on the main screen that shows the next function's picture and opening
 * condition and leads to the full list on a click. Content, visibility and position are updated
 * separately, each by its own events, and all three are worked out when the entry opens. Updating
 * the content also closes the entry once there is nothing left to announce. FollowLeftTop gets the
 * resting place as a callback, so it reads the current value each time.
 */
import { GlobalData } from "../../base/GlobalData";
import type { PreviewRow } from "../config/AcitonPreviewCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { FollowLeftTop } from "../main/FollowLeftTop";
import { mainFacts } from "../main/facts";
import { MissionModel } from "../mission/MissionModel";
import { LAST_GATE, PREVIEW_LIST, previewPicture } from "./actionPreviewCtrl";
import { actionPreviewModel } from "./actionPreviewModel";
import { ActionPreviewViewUI } from "./ui/ActionPreviewViewUI";

const MAIN_UI = 3;
const BOTTOM = 675;
const BOTTOM_ABOVE_RANK = 735;
/** Off the top of the screen. */
const AWAY = 1695;
const SIDE = 20;

/** The main screen's small entry that announces the next function. */
export class ActionPreviewPanel extends ActionPreviewViewUI {
  /** Comes and goes with the buttons of the upper left corner. */
  private readonly corner = new FollowLeftTop(
    this,
    "bottom",
    () => this.restPlace,
    () => AWAY,
    () => this.updateVisible(),
  );

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.right = 5;
    this.on("click", this, this.openList);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["ACTION_PREVIEW_UPDATE", "MISSION_UPDATE_LV", "PLAYER_UPDATE_LEVEL"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateState);
    }
    this.addAutoListener(dispatcher, "TASK_HIDEMAINUI", this, this.updateVisible);
    this.addAutoListener(dispatcher, "ACTION_LEFTTOP_SHOW_ALL_BTN", this, this.corner.follow);
    this.addAutoListener(dispatcher, "RIGHT_TOP_RANK_SHOW", this, this.updatePlace);
    this.addAutoRegisteRedPoint(this.RpImg, ["actionPreviewEnterRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    // Changes from before the entry was listening are caught up here.
    this.updatePlace();
    this.updateState();
    this.updateVisible();
    GlobalData.dispatcher.event("ActionPreviewPanelSHOW");
  }

  protected override onDestroy(): void {
    // Stopped before the base class takes the view down, so that the follower does not act on a
    // destroyed entry.
    this.corner.stop();
    super.onDestroy();
    // The same event as on opening and without an argument, so a listener has to find out for
    // itself whether the entry is there.
    GlobalData.dispatcher.event("ActionPreviewPanelSHOW");
  }

  private get restPlace(): number {
    return mainFacts.isShowOpenRank ? BOTTOM_ABOVE_RANK : BOTTOM;
  }

  private openList(): void {
    WindowManager.instance.open(PREVIEW_LIST);
  }

  private updateState(): void {
    const model = actionPreviewModel.instance;
    // The controller uses the same test before opening the entry. If the two differed, the entry
    // could open and close again at once.
    if (model.isNotAward() || MissionModel.instance.curLv >= LAST_GATE) {
      this.close();
      return;
    }
    model.showRp();
    const next = model.getNotActionDate();
    // Without a next function, or with an empty tip, the text says that rewards can be claimed.
    this.timeTxt.text = (next && FuncOpenModel.instance.getFuncPreviewTipById(next.funcId)) || "可领取";
    // Measured after the text is set: a text 80 wide gives a ground of 100.
    this.bgImg.width = this.timeTxt.textWidth + SIDE;
    const row = next ?? this.lastRow();
    // No row here means that the picture already shown stays.
    if (row) this.iconImg.skin = previewPicture(row.entryIcon);
  }

  /** Nothing opens any more: the entry keeps its picture for the rewards that wait, also after a new login. */
  private lastRow(): PreviewRow | null {
    return this.iconImg.skin ? null : (actionPreviewModel.instance.rows.at(-1) ?? null);
  }

  private updateVisible(): void {
    // Either side can hide the entry, and it returns only when both allow it.
    this.visible = this.corner.isWanted && !mainFacts.isTaskHideMainUI;
  }

  private updatePlace(): void {
    this.bottom = this.restPlace;
  }
}
