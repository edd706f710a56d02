/*
 * Connects the week's messages with ActivityWeekModel. State replies go into the model, which sets
 * the red points and tells the open windows, while the claim methods only send a request. A claim
 * therefore changes nothing locally: its own reply carries just a code, and the new state has to
 * arrive as another loginPay, weekTasks or fund message.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityWeekModel } from "./ActivityWeekModel";
import * as messages from "./messages";

/**
 * These are function ids. FUND differs from the FUND in messages.ts, which is the product to buy.
 */
const [OFFERS, TASKS, FUND] = [5600, 479, 902310];

/** Claims what the week has brought. */
export class ActivityWeekCtrl extends BaseCtrl {
  static get instance(): ActivityWeekCtrl {
    return BaseCtrl.single(ActivityWeekCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const refused = ([code]: readonly [code: number]): void => noticeError(code);
    channel.subscribe(messages.loginPay, this, (state) => ActivityWeekModel.instance.initData(state));
    channel.subscribe(messages.weekTasks, this, (state) => ActivityWeekModel.instance.initWeek(state));
    channel.subscribe(messages.fund, this, (fund) => {
      // This assignment runs the model's setter, which also updates the red point and sends
      // WEEK_FUND_UPDATE.
      ActivityWeekModel.instance.fund = fund;
    });
    channel.subscribe(messages.loginPayClaimed, this, refused);
    channel.subscribe(messages.weekPointsClaimed, this, refused);
    channel.subscribe(messages.weekItemClaimed, this, refused);
    channel.subscribe(messages.fundClaimed, this, refused);
    // The fund has a request of its own, tied here to its function; messages.ts has none for the
    // other two states.
    FuncOpenCtrl.instance.registeFuncReq(FUND, messages.askFund);
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    points.registerFuncIDProperty(OFFERS, "activityPay");
    points.registerFuncIDProperty(TASKS, "activityWeek");
    points.registerFuncIDProperty(FUND, "weekFundRP");
  }

  LoginPayReward(id: number): void {
    Channel.instance.publish(messages.claimLoginPay, [id]);
  }

  WeekTaskPointReward(id: number): void {
    Channel.instance.publish(messages.claimWeekPoints, [id]);
  }

  /**
   * There is one such reward a week, so the request carries no id.
   */
  WeekTaskItemReward(): void {
    Channel.instance.publish(messages.claimWeekItem, []);
  }

  claimFund(day: number): void {
    Channel.instance.publish(messages.claimFund, [day]);
  }
}
