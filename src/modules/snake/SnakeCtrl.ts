/*
 * Links the mine's server messages with SnakeModel and carries the player's requests the other
 * way. Once setup has run, the miners, the player's own standing and the plunder log flow into the
 * model, while replies to a claim or an inspiration carry a code that becomes a notice unless it
 * is 0. setup also fills snakeFacts and registers how a target picked by hand is handled in this
 * scene, so rows that can be tapped rely on it having run first.
 */
import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { selectTarget } from "../bossDungeon/selectTarget";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCopySnakeCfg } from "../config/SceneCopySnakeCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { jiazuFacts } from "../jiazu/facts";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { snakeFacts } from "./facts";
import * as messages from "./messages";
import { SnakeModel } from "./SnakeModel";

export const [MINE, MINE_SCENE, MINE_MAP] = [11901, 48, 2433] as const;
const OPEN = 2;

const told = ([code]: readonly [code: number]): void => {
  if (code !== 0) noticeError(code);
};

/** Speaks with the server of the contest for the snakes' mine. */
export class SnakeCtrl extends BaseCtrl {
  static get instance(): SnakeCtrl {
    return BaseCtrl.single(SnakeCtrl);
  }

  override setup(): void {
    // Fetched at each use, so no handler holds on to an instance from the time of setup.
    const model = (): SnakeModel => SnakeModel.instance;
    Channel.instance
      .subscribe(messages.miners, this, (state: Replied<typeof messages.miners>) => model().takeMiners(state))
      .subscribe(messages.ownMine, this, (state: Replied<typeof messages.ownMine>) => model().takeOwn(state))
      .subscribe(messages.plunders, this, ([log]: Replied<typeof messages.plunders>) => {
        // Stored before the event goes out, so a listener that reads atkLog finds the new log.
        model().atkLog = log;
        GlobalData.dispatcher.event("SNAKE_ATKLOG_UPDATE");
      })
      .subscribe(messages.awardClaimed, this, told)
      .subscribe(messages.guildInspired, this, told);
    Object.assign(snakeFacts, {
      // With no leader known the comparison is against undefined, so no role id passes.
      // SnakeZdView sets firstDate.
      isLeader: (roleId) => model().bossEnd && model().firstDate?.[0] === roleId,
      huntingArea: (monsterId) => SceneCopySnakeCfg.instance.getArea(monsterId)[0] ?? 0,
    } satisfies typeof snakeFacts);
    // Whom the player chooses himself, the role keeps: it no longer looks for others.
    targetChoosers.set(MINE_SCENE, (id, isMonster) => {
      if (isMonster) GlobalData.dispatcher.event("SNAKE_ATK_BOSS_CHANGE", [id]);
      else {
        // The target is set first; the event without an argument then switches the search off and
        // leaves this target alone.
        selectTarget(id, false);
        GlobalData.dispatcher.event("SNAKE_ATK_ROLE_CHANGE");
      }
    });
    RedPointCtrl.instance.registerFuncIDPropertys(MINE, ["snakeRp", "snakeAwardRp"]);
    GlobalData.dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, this.checkRP);
    GlobalData.dispatcher.on("JIAZU_SELF_RES", this, this.checkRP);
  }

  GetSheKuangBattleLogReq(actorId: number): void {
    Channel.instance.publish(messages.askPlunders, [actorId]);
  }

  claimAward(id: number): void {
    Channel.instance.publish(messages.claimAward, [id]);
  }

  inspire(): void {
    Channel.instance.publish(messages.inspireGuild, [1, 1]);
  }

  private checkRP(): void {
    // The dot needs both an open contest and a guild, hence the same check after either event.
    const state = DungeonModel.instance.getCopySceneStateByType(MINE_SCENE)?.[2];
    RedPointCtrl.instance.setRPProperty("snakeRp", state === OPEN && jiazuFacts.guildId() !== "");
  }
}
