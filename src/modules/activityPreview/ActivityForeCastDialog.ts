/*
 * Shows the activities from forecast as tabs, with picture, time, rewards and state of the chosen
 * one. The index is the one piece of state: choose sets it and redraws, and the activity getter
 * looks it up in the forecast. The check box is kept by ActivityPreviewCtrl, which asks for it
 * before it opens the dialog by itself.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ActivityAllModel, Near } from "../activity_all/ActivityAllModel";
import { goToActivity } from "../activity_all/goToActivity";
import { ActivityPreviewCtrl } from "./ActivityPreviewCtrl";
import { forecast } from "./forecast";
import { ActivityForeCastUI, ForeCastTabUI } from "./ui/ActivityForeCastUI";

const SHOWN = 3;
const [CHOSEN, OTHER] = ["#ffd592", "#ffffff"];

class Tab extends ForeCastTabUI {
  override setData(activity: RowOf<"activity_all"> | null): void {
    super.setData(activity);
    // A cell without an activity gets an empty name.
    this.nameTxt.text = activity?.name ?? "";
  }
}

/** What is held today, and when. */
export class ActivityForeCastDialog extends ActivityForeCastUI {
  private index = 0;

  protected override initialize(): void {
    super.initialize();
    this.btnClose.on("click", this, this.close);
    this.listTab.cell = Tab;
    // Colours depend on index, which is why choose refreshes the list after setting it.
    this.listTab.renderHandler = (cell, i) => {
      (cell as Tab).nameTxt.color = i === this.index ? CHOSEN : OTHER;
    };
    this.listTab.selectHandler = (i) => this.choose(i);
    this.btnGo.on("click", this, this.go);
    this.noticeBtn.on("change", this, () => {
      // The box means "not again today", the opposite of what is stored, hence the negation here
      // and in onOpened.
      ActivityPreviewCtrl.instance.setActivityForCastShowToday(!this.noticeBtn.selected);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    // Choosing the same tab again redraws whether the activity is on.
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, () => this.choose(this.index));
  }

  override onOpened(): void {
    super.onOpened();
    // The tabs need their data before the first one is chosen.
    this.listTab.array = forecast();
    this.noticeBtn.selected = !ActivityPreviewCtrl.instance.checkIsShowToday();
    this.choose(0);
  }

  private get activity(): RowOf<"activity_all"> | undefined {
    return forecast()[this.index];
  }

  private choose(index: number): void {
    this.index = index;
    this.listTab.refresh();
    const { activity } = this;
    // With an empty forecast nothing is drawn.
    if (!activity) return;
    // Near.always and the states above it count as on.
    const isOn = ActivityAllModel.instance.getState(activity) >= Near.always;
    this.imgBg.skin = `resources/icon/activity/${activity.picture}.png`;
    this.imgStatus.skin = `huodongtixing/${isOn ? "img_xshd_yikaiqi" : "img_xshd_weikaiqi"}.png`;
    this.txtLabel.text = `活动时间：${activity.time}`;
    // At most three rewards, as many as listReward has columns.
    this.listReward.array = activity.awards.slice(0, SHOWN).map(([id, count]) => [id, count, 0, null]);
  }

  private go(): void {
    const { activity } = this;
    this.close();
    if (activity) goToActivity(activity.reminds, activity.remindsOf, activity.sceneType);
  }
}
