import { GlobalData } from "../../base/GlobalData";
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { sayShared } from "../chat/sayShared";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import { FlowerBarUI } from "./ui/FlowerBarUI";

const [SHOP, CALL, SEARCH, RECORDS, HELPERS, REWARDS, RULE] = [88040, 2696, 902252, 902253, 2697, 26991, 20913];
/** The rankings of the two halves of a week. */
const HALVES = [8611007, 8611008];
const [LEFT, TOP, LIST_HEIGHT] = [30, 136, 328];

/** Who has received most flowers, with the two who have helped him most. */
export class ActivityCizhouFlowerReceiveRankPanel extends CrossRankPage {
  protected readonly title = "收花榜";
  protected readonly valueName = "收花";
  private readonly halves = new BtnGroup();
  private bar!: FlowerBarUI;

  private get model(): ActivityCizhouFlowerGameModel {
    return ActivityCizhouFlowerGameModel.instance;
  }

  protected get rankType(): number {
    return this.model.SendRankId;
  }

  protected get end(): number {
    return this.model.endTime;
  }

  protected override get rule(): number {
    return RULE;
  }

  protected override jump(): void {
    WindowManager.instance.openByActionId(SHOP);
  }

  protected override initialize(): void {
    super.initialize();
    this.btnJump.label = "玫瑰商店";
    this.list.height = LIST_HEIGHT;
    this.bar = this.addChild(FlowerBarUI.create().pos(LEFT, TOP));
    this.halves.setBtns(this.bar.firstHalfBtn, this.bar.secondHalfBtn);
    this.halves.canSelectHandler = (half) => this.isRunning(half);
    const windows = WindowManager.instance;
    this.bar.sendBtn.on("click", this, () => windows.openDialog(SEARCH));
    this.bar.callBtn.on("click", this, () => windows.openDialog(CALL));
    this.bar.recordsBtn.on("click", this, () => windows.openDialog(RECORDS));
    this.bar.rewardsBtn.on("click", this, () => windows.openDialog(REWARDS));
    this.bar.helpersBtn.on("click", this, () => windows.openDialog(HELPERS, [this.leader || null]));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ActivityCizhouFlowerReceiveRankInfo", this, () => {
      this.halves.selectedIndex = this.half;
      this.ask();
      this.askHelpers();
    });
    this.addAutoListener(dispatcher, "ActivityCizhouFlowerRankDetailInfo", this, this.showHelpers);
    this.addAutoListener(dispatcher, "SEND_RESULT", this, sayShared);
  }

  override onOpened(): void {
    super.onOpened();
    ActivityCizhouFlowerGameCtrl.instance.getReceiverRankInfo();
    this.showHelpers();
  }

  private get half(): number {
    return HALVES.indexOf(this.rankType);
  }

  /** No other half can be looked at; the player hears why. */
  private isRunning(half: number): boolean {
    if (half !== this.half) {
      SystemNoticeManager.instance.addNotice(half > this.half ? "活动于周四开启" : "活动已结束", true);
    }
    return half === this.half;
  }

  private get leader(): number {
    return this.model.receiveRankListInfo.find(([, , , , place]) => place === 1)?.[0] ?? 0;
  }

  /** The leader's are all that the page shows. */
  private askHelpers(): void {
    this.model.receiveRankDetailInfo = null;
    if (this.leader > 0) ActivityCizhouFlowerGameCtrl.instance.getRankDetialInfo([this.leader]);
  }

  private showHelpers(): void {
    const [, first, second, count = 0] = this.model.detailsOf(this.leader) ?? [];
    const lines = [first, second].map((helper, i) => {
      const place = i + 1;
      if (helper) return `助力第${place}：${helper[0][1]}　${helper[1]}朵`;
      return `助力第${place}：赠送${this.model.getHelperRankInfo(place)}朵上榜`;
    });
    this.bar.helpersTxt.text = [`共${count}人助力`, ...lines].join("\n");
  }
}
