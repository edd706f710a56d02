/*
 * Compares the states of all functions in action_open with the last snapshot and raises
 * FUNC_OPEN_UPDATE for those that differ. That same event, whoever raises it, brings control back
 * to publishOpened, which renews the snapshot and sends the requests registered for functions that
 * have just opened. Lists of activities from the server take their own path through
 * activitiesChanged, which also closes the windows of functions that ended.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { MessageId } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { ActivityOpenModel } from "./ActivityOpenModel";
import { FuncOpenModel } from "./FuncOpenModel";
import { type ActivityRow, activities, askActivities } from "./messages";

/** What may open or close functions. */
const CAUSES = [
  "PLAYER_UPDATE_LEVEL",
  "PLAYER_BORN_LEV",
  "MISSION_UPDATE_LV",
  "TASK_UPDATED",
  "SERVER_DAY_CHANGE",
  "VIP_UPDATE",
  "VIPF_UPDATE",
] as const;

/** Watches all that opens functions and tells once which have changed. */
export class FuncOpenCtrl extends BaseCtrl {
  static get instance(): FuncOpenCtrl {
    return BaseCtrl.single(FuncOpenCtrl);
  }

  private states = new Map<number, number>();
  private readonly requests = new Map<number, MessageId<null>[]>();

  override setup(): void {
    Channel.instance.subscribe(activities, this, this.activitiesChanged);
    for (const cause of CAUSES) GlobalData.dispatcher.on(cause, this, this.check);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.publishOpened);
    // The snapshot is taken before the list is asked for, so activities that the answer opens
    // count as newly opened.
    this.states = currentStates();
    Channel.instance.publish(askActivities);
  }

  /** Has a request sent when the function opens, so that a closed feature asks for nothing. */
  registeFuncReq(funcId: number, requestId: MessageId<null>): void {
    // Registering the same request twice sends it once. Nothing is sent here, even if the function
    // is open already.
    const list = this.requests.get(funcId) ?? [];
    if (!list.includes(requestId)) list.push(requestId);
    this.requests.set(funcId, list);
  }

  private activitiesChanged(body: readonly [rows: readonly ActivityRow[]]): void {
    const model = ActivityOpenModel.instance;
    const states = new Map(body[0].map(([id, , , state]) => [id, state]));
    // Joins old and new ids, since a dropped activity stands only in the old table; an id in both
    // appears twice, which does no harm below.
    const known = [...model.getAllActivityInfo(), ...body[0]].map(([id]) => id);
    // An activity that is no longer listed is closed.
    const changed = known.filter((id) => (states.get(id) ?? 0) !== (model.getActivityInfo(id)?.[3] ?? 0));
    // Must be read before the decided states are forgotten and the table is replaced, or nothing
    // would seem to have been running.
    const running = changed.filter((id) => FuncOpenModel.instance.getFuncIsOpen(id));
    // Comes before the update, because listeners of its event must already see the server's state,
    // not the feature's earlier decision.
    FuncOpenModel.instance.forgetDecided(changed);
    model.updateActivityOpen(body);
    const ended = running.filter((id) => !FuncOpenModel.instance.getFuncIsOpen(id));
    if (ended.length > 0) WindowManager.instance.closeEnded(ended);
  }

  private check(): void {
    const now = currentStates();
    const changed = [...now].filter(([id, state]) => this.states.get(id) !== state).map(([id]) => id);
    // The snapshot is left alone here; publishOpened renews it on this event, so the next check
    // doesn't tell the same change again.
    if (changed.length > 0) GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [changed]);
  }

  private publishOpened(): void {
    const before = this.states;
    this.states = currentStates();
    for (const [funcId, requests] of this.requests) {
      // Only a step from not open to open counts: 0 to 1 sends, 1 to 3 doesn't.
      if (isOpen(before.get(funcId)) || !isOpen(this.states.get(funcId))) continue;
      for (const request of requests) Channel.instance.publish(request);
    }
  }
}

const isOpen = (state: number | undefined): boolean => state === 1 || state === 3;

const currentStates = (): Map<number, number> =>
  new Map(DataCfg.rows("action_open").map(({ id }) => [id, FuncOpenModel.instance.getFuncStateById(id)]));
