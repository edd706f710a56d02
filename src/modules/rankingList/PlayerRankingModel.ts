import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import type { RankRow, rank } from "./messages";

/** The rankings as they were last asked for. Server type 0 is the player's own server. */
export class PlayerRankingModel {
  static get instance(): PlayerRankingModel {
    return ModulesUtil.getInstance(PlayerRankingModel);
  }

  private readonly rankings = new Map<string, readonly RankRow[]>();

  updateRank([rankType, serverType, rows]: Replied<typeof rank>): void {
    this.rankings.set(`${serverType}_${rankType}`, rows);
    GlobalData.dispatcher.event("RANK_UPDATE");
  }

  getRanksByType(rankType: number, serverType: number): readonly RankRow[] | undefined {
    return this.rankings.get(`${serverType}_${rankType}`);
  }

  getRankFirstByType(rankType: number, serverType: number): RankRow | undefined {
    return this.getRanksByType(rankType, serverType)?.[0];
  }

  getRanksByTypeAndMingCi(rankType: number, place: number, serverType: number): RankRow | undefined {
    return this.getRanksByType(rankType, serverType)?.find((row) => row[4] === place);
  }
}
