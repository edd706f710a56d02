/*
 * Asks for a league ranking and passes the reply on to the windows by way of JiuMenWarModel and an
 * event.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { JiuMenWarModel } from "./JiuMenWarModel";
import * as messages from "./messages";

/** Asks who leads in duels and robberies of the week. */
export class JiuMenWarCtrl extends BaseCtrl {
  static get instance(): JiuMenWarCtrl {
    return BaseCtrl.single(JiuMenWarCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.league, this, (reply) => {
      // The model must take the reply before the event goes out, because the listeners read their
      // data from it.
      JiuMenWarModel.instance.take(reply);
      GlobalData.dispatcher.event("JIUMEN_GROUP_LIST_UPDATE");
    });
  }

  GetLeagueBattleGroupList(kind: readonly [kind: number]): void {
    PlayerRankingCtrl.instance.ask(messages.askLeague, kind);
  }
}
