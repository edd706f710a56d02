import { CommonResultDlgVO } from "../result/CommonResultDlgVO";
import "./ReviveComp";

const TITLE = "胜败乃兵家常事";

export const CommonReviveUtil = {
  /** The question after a death with nothing but its countdown. */
  getReviveBase: (reviveTime: number): CommonResultDlgVO =>
    new CommonResultDlgVO(TITLE).addComponent("ReviveCompTime", reviveTime),
};
