import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { askTree, feedTree, tree, treeFed } from "./messages";
import { QingtongTreeModel } from "./QingtongTreeModel";

const FUNCTION = 901220;

export class QingtongTreeCtrl extends BaseCtrl {
  static get instance(): QingtongTreeCtrl {
    return BaseCtrl.single(QingtongTreeCtrl);
  }

  /** How many portions the player has given last. */
  portions = 1;

  override setup(): void {
    Channel.instance
      .subscribe(tree, this, ([state, way]) => QingtongTreeModel.instance.updateGodTreeInfoReply(state, way))
      .subscribe(treeFed, this, ([code]) => noticeError(code));
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => QingtongTreeModel.instance.checkRP());
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (ids: readonly number[]) => {
      if (ids.includes(FUNCTION)) this.requstData();
    });
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, QingtongTreeModel.instance.rpName);
  }

  override requstData(): void {
    Channel.instance.publish(askTree);
  }

  /** Ways count from 1. */
  feed(way: number, count: number): void {
    this.portions = count;
    Channel.instance.publish(feedTree, [way, count]);
  }
}
