/*
 * Holds a state for the ordinary edition and one for the activity, and answers all questions from
 * whichever isGMActivity selects. A new state replaces the old one whole, then the red point is
 * refreshed and "TEN_DEMON_UPDATE" is sent for the views.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { type DemonStage, SceneCopyTenDemonCfg } from "../config/SceneCopyTenDemonCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { DemonState } from "./messages";

const FUNCTION = 901152;

/** How far the player is among the ten demons, and in the edition of an activity. */
export class TenDemonModule {
  static get instance(): TenDemonModule {
    return ModulesUtil.getInstance(TenDemonModule);
  }

  isGMActivity = false;
  /**
   * [the number of the last finished stage, the stages whose award is claimed]
   */
  private ordinary: DemonState = [0, []];
  private activity: DemonState = [0, []];

  /** The function whose stages the player climbs. */
  get curFuncId(): number {
    return FUNCTION;
  }

  get finished(): number {
    return this.current[0];
  }

  updateTenDemonData(state: DemonState): void {
    this.ordinary = state;
    this.changed();
  }

  UpdateTenDemonDataActivity(state: DemonState): void {
    this.activity = state;
    this.changed();
  }

  /** Whether the award of a stage waits for the player. */
  isReady(stage: number): boolean {
    // With 3 finished and [1, 2] claimed, only stage 3 is ready.
    const [finished, claimed] = this.current;
    return stage <= finished && !claimed.includes(stage);
  }

  refreshRp(): void {
    // Null when the config has no stage after the last finished one; then only unclaimed awards
    // can light the red point.
    const next = SceneCopyTenDemonCfg.instance.getCfgByLv(this.finished + 1, this.isGMActivity);
    const isStrongEnough = next !== null && PlayerModel.instance.fight >= next.recommended;
    // On if the player is strong enough for the next stage or any award waits.
    const isOn = isStrongEnough || this.stages.some(({ level }) => this.isReady(level));
    RedPointCtrl.instance.setRPProperty("tenDemonRP", isOn);
  }

  get stages(): readonly DemonStage[] {
    return SceneCopyTenDemonCfg.instance.getStages(this.isGMActivity);
  }

  private get current(): DemonState {
    return this.isGMActivity ? this.activity : this.ordinary;
  }

  private changed(): void {
    // Also runs when the state that came isn't the current edition's; the result is then simply
    // the same as before.
    this.refreshRp();
    GlobalData.dispatcher.event("TEN_DEMON_UPDATE");
  }
}
