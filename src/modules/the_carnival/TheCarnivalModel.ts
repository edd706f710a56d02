/*
 * Holds the carnival's state as last told by the server and answers lookups by task id or grade.
 * Every message ends in tell, which sets the red point and then raises THE_CARNIVAL_UPDATE for the
 * view.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { HappyGrade, HappyInfo, HappyTask } from "./messages";

const FUNCTION = 244;
const [OPEN, CLOSED] = [1, 2];

/** Tasks bring happy points, and these bring more. */
export class TheCarnivalModel {
  static get instance(): TheCarnivalModel {
    return ModulesUtil.getInstance(TheCarnivalModel);
  }

  openState = 0;
  taskList: readonly HappyTask[] = [];
  gradeList: readonly HappyGrade[] = [];
  exp = 0;
  restTm = 0;

  getdateInfo(told: HappyInfo | null): void {
    if (told) {
      const [openState, taskList, gradeList, , exp, left] = told;
      // The message brings the time left, but restTm keeps the moment of the end: 60000 ms left at
      // server time 1000000 is stored as 1060000.
      Object.assign(this, { openState, taskList, gradeList, exp, restTm: left + GlobalData.serverTime });
    } else console.error("the happy points have no data");
    // Any state other than 1 is passed on as closed. Without data the earlier state stays and is
    // reported again.
    FuncOpenModel.instance.setActionOpen(FUNCTION, this.openState === OPEN ? OPEN : CLOSED);
    this.tell();
  }

  singleTaskUpdate([task]: readonly [task: HappyTask]): void {
    // A task that is not in the list yet is ignored, not added.
    this.taskList = this.taskList.map((known) => (known[0] === task[0] ? task : known));
    this.tell();
  }

  getNodeInfoById = (id: number): HappyTask | null => this.taskList.find(([taskId]) => taskId === id) ?? null;

  getRisrNodeInfoByGrade = (grade: number): HappyGrade | null => this.gradeList.find(([of]) => of === grade) ?? null;

  private tell(): void {
    // Tasks and grades can be checked together because both hold their state at index 1.
    const isReady = [...this.taskList, ...this.gradeList].some(([, state]) => state === ClaimState.ready);
    const isShown = FuncOpenModel.instance.getFuncNeedShow(FUNCTION);
    RedPointCtrl.instance.setRPProperty("theCarnivalRP", isReady && isShown);
    GlobalData.dispatcher.event("THE_CARNIVAL_UPDATE");
  }
}
