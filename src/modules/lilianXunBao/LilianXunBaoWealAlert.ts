/*
 * Shows what the trial hunt can yield, its two draw buttons and their costs. A click goes to the
 * model, which checks the payment, and the outcome comes back through the dispatcher: changes to
 * the bag or the free draw repaint the costs, while the reply to a draw opens the window of
 * rewards. A repaint reads everything afresh from the models and takes nothing from the event.
 */
import { GlobalData } from "../../base/GlobalData";
import { TreasureCfg } from "../config/TreasureCfg";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { costOf } from "../treasure/drawing";
import { EQUIPMENT_HUNT } from "../treasure/hunts";
import { TreasureModel } from "../treasure/TreasureModel";
import { LilianXunBaoModel } from "./LilianXunBaoModel";
import { LilianXunBaoWealAlertUI } from "./ui/LilianXunBaoWealAlertUI";

const REWARDS = 444;
/** Tells the window of rewards to draw again here. */
const TRIALS = 2;
const SHOWN = 10;
const GRADES = [0, 1] as const;
const [ENOUGH, SHORT] = ["#68da8a", "#ec7171"];

/** Who has passed a copy hunts for treasure here, once a day for nothing. */
export class LilianXunBaoWealAlert extends LilianXunBaoWealAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.oneBtn.on("click", this, () => LilianXunBaoModel.instance.xunbao(0));
    this.tenBtn.on("click", this, () => LilianXunBaoModel.instance.xunbao(1));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "LILIAN_XUNBAO_UPDATE", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "RUN_XUNBAO_REPLY", this, this.showFinds);
  }

  override onOpened(): void {
    super.onOpened();
    // The groups are flattened in their order and cut to the first 10 ids, which makes two rows of
    // five.
    const shown = TreasureCfg.instance.getItemShow(EQUIPMENT_HUNT).flat().slice(0, SHOWN);
    this.list.array = shown.map((id) => [id, 0, 0, null]);
    this.refresh();
  }

  private refresh(): void {
    const { isFree } = LilianXunBaoModel.instance;
    this.stateTxt.text = isFree ? "今日的免费寻宝已备好" : "通关副本即可获得今日的免费寻宝";
    this.oneBtn.label = isFree ? "免费" : "寻宝1次";
    this.freeImg.visible = isFree;
    for (const grade of GRADES) {
      const { icon, text, isEnough } = costOf(EQUIPMENT_HUNT, grade, "results");
      const [image, label] = [this[`costImg${grade}`], this[`costTxt${grade}`]];
      image.skin = icon;
      label.text = text;
      label.color = isEnough ? ENOUGH : SHORT;
      // The cost of grade 0 hides while its draw is free; that of grade 1 stays, as the free draw
      // doesn't cover it.
      image.visible = label.visible = grade > 0 || !isFree;
    }
  }

  private showFinds(): void {
    const [, code, items] = TreasureModel.instance.runXunbaoReply ?? [0, 0, []];
    // Any code but 0 is reported, and the window of rewards stays shut.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const records = items.map((id) => [id, 1, 0, null] as const);
    // The last value tells several finds from one: ten items give 1, a single item gives 0.
    WindowManager.instance.openDialog(REWARDS, [records, TRIALS, items.length > 1 ? 1 : 0]);
  }
}
