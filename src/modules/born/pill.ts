import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BornCtrl } from "./BornCtrl";
import { BornModel } from "./BornModel";
import { UNDER_WAY } from "./messages";

/** Takes the pill that does all tasks, if there is one left to do. The server counts the pills. */
export function usePill(): void {
  const model = BornModel.instance;
  if (model.ids.some((id) => model.getEraNode(id)?.[1] === UNDER_WAY)) BornCtrl.instance.fastEra();
  else SystemNoticeManager.instance.addNotice("任务已全部完成，无需使用转生丹", true);
}
