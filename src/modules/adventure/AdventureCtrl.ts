/*
 * Sends the requests of the adventures and collects what drops in the treasure cave. The drops
 * arrive through a guest registered with SceneCtrl, which hands them to AdventureModel. Of the
 * requests, only challenge has conditions to pass before it is sent.
 */
import { SceneCtrl, type SceneGuest } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import { checkNeedSmeltTip } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { teamBattleFacts } from "../teamBattle/facts";
import * as messages from "../vaultlogs/messages";
import { AdventureModel } from "./AdventureModel";

/** The adventure's copy where treasure drops all the time. */
export const TREASURE_CAVE = 20;
/** Adventures that are fights in copies of their own. */
const FIGHTS = [2, 3, 4];

const collector: SceneGuest = {
  dropped(items) {
    if (SceneUtil.currScene !== TREASURE_CAVE) return;
    const model = AdventureModel.instance;
    for (const [id, count] of items) if (count > 0) model.addDropItem([id, count, 0, null]);
    // Setting this fires the update event. It stands after the loop so that listeners hear once of
    // the whole batch and find it complete.
    model.dropItemsUpdated = true;
  },
};

/** What the player asks of his adventures. The tomb's controller hears the answers: they tell of its levels too. */
export class AdventureCtrl extends BaseCtrl {
  static get instance(): AdventureCtrl {
    return BaseCtrl.single(AdventureCtrl);
  }

  override setup(): void {
    // A second setup must not add the collector again, or each drop would be counted twice.
    if (!SceneCtrl.guests.includes(collector)) SceneCtrl.guests.push(collector);
  }

  getAdventureInfo(): void {
    Channel.instance.publish(messages.askInfo);
  }

  buyYunLi(): void {
    Channel.instance.publish(messages.buyStamina);
  }

  async challenge([key, type]: messages.AdventureEvent): Promise<void> {
    if (FIGHTS.includes(type)) {
      // A player waiting for a team battle has to leave it first; if leave resolves to false, the
      // challenge is dropped.
      if (teamBattleFacts.isWaiting() && !(await teamBattleFacts.leave())) return;
      // Checked after the await, because the scene can change while leave is pending.
      if (!SceneUtil.isCommonScene || SceneModel.instance.isInMission) {
        SystemNoticeManager.instance.addNotice("副本中不可切换到其它副本", true);
        return;
      }
      if (checkNeedSmeltTip()) return;
    }
    // Types outside FIGHTS come straight here, without any of the checks.
    Channel.instance.publish(messages.challenge, [key]);
  }

  getAdventureAward(key: number): void {
    Channel.instance.publish(messages.claimEvent, [key, 0]);
  }

  setAdventureHint(ids: readonly number[]): void {
    Channel.instance.publish(messages.setHints, [ids]);
  }

  getAdventureHint(): void {
    Channel.instance.publish(messages.askHints);
  }

  adventureExchange(id: number): void {
    Channel.instance.publish(messages.exchange, [id]);
  }
}
