/*
 * Lists the rows of weapons and groups and counts down to an end time. Opening only asks for the
 * skills; the skill event then fills the list and starts a loop of one second, which ends when the
 * time is up or the window closes. One class serves both editions, and panelId decides whose end
 * is counted.
 */
import { GlobalData } from "../../base/GlobalData";
import { TimeUtil } from "../common/TimeUtil";
import { msToDayHourMin } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { GutongjingSkillItem } from "./GutongjingSkillItem";
import { ACTIVITY_END, edition } from "./mirror";
import { skillRows } from "./skillRows";
import { GutongjingSkillUI } from "./ui/GutongjingSkillUI";

const [LAST_DAY, USUAL_LAST_DAY, SECOND, WITH_SECONDS] = [120002, 10, 1000, 2];

/** The weapons that help in the mirror, and how long there is time for them. */
export class GutongjingSkill extends GutongjingSkillUI {
  protected override initialize(): void {
    super.initialize();
    this.listSkill.itemRender = GutongjingSkillItem;
    this.listSkill.spaceY = 8;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GUTONGJING_SKILL_INFO", this, this.updata);
  }

  override onOpened(): void {
    super.onOpened();
    GuTongJingCtrl.instance.ReqSkillInfo();
  }

  override close(): void {
    this.clearTimer(this, this.countDown);
    super.close();
  }

  get isActivity(): boolean {
    return this.panelId === edition.activity.skills;
  }

  private updata(): void {
    if (GuTongJingModel.instance.gutongjingSkillInfo) this.listSkill.datas = skillRows(GuTongJingModel.instance);
    // Every skill update passes here, so the old loop is cleared first and only one runs.
    this.clearTimer(this, this.countDown);
    this.timerLoop(SECOND, this, this.countDown);
    // Comes after the loop is set, so that an end already past clears it again at once.
    this.countDown();
  }

  private get end(): number {
    if (this.isActivity) return ActivityOpenModel.instance.getEndTime(ACTIVITY_END);
    // A missing parameter becomes -1, and a negative day falls back to 10, while a configured 0 is
    // kept.
    const day = BlendCfg.instance.getIntParam(LAST_DAY)?.[0] ?? -1;
    return TimeUtil.getServerZeroimeWithOpenDay(day < 0 ? USUAL_LAST_DAY : day);
  }

  private countDown(): void {
    const rest = this.end - GlobalData.serverTime;
    this.textTime.text = rest > 0 ? msToDayHourMin(rest, WITH_SECONDS) : "";
    if (rest <= 0) this.clearTimer(this, this.countDown);
  }
}
