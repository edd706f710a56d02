import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { askRank, rank } from "./messages";
import { PlayerRankingModel } from "./PlayerRankingModel";

export class PlayerRankingCtrl extends BaseCtrl {
  static get instance(): PlayerRankingCtrl {
    return BaseCtrl.single(PlayerRankingCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(rank, this, (ranking) => PlayerRankingModel.instance.updateRank(ranking));
  }

  getRank(rankType: number, serverType: number): void {
    Channel.instance.publish(askRank, [rankType, serverType]);
  }
}
