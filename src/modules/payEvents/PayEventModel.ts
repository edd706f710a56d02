/*
 * Keeps the latest standing of each payment event and derives claim states and red points from it.
 * The controller hands in raw messages, the event's form turns them into a standing, and pages
 * read that back once the event's update is dispatched.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Body } from "../../net/codec";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { Standing } from "./forms";
import type { PayEvent } from "./payEvents";

export type PayTier = RowOf<"pay_tier">;

/**
 * Keeps the order of the table, on which callers rely when they look for the first or last tier.
 */
export const payTiersOf = ({ name }: PayEvent): readonly PayTier[] =>
  DataCfg.rows("pay_tier").filter((tier) => tier.event === name);

/** How the events stand that reward payments and spending. */
export class PayEventModel {
  static get instance(): PayEventModel {
    return ModulesUtil.getInstance(PayEventModel);
  }

  private readonly standings = new Map<string, Standing>();

  /**
   * Replaces the whole standing, then sets the red points, and dispatches last so that listeners
   * find both up to date.
   */
  take(event: PayEvent, told: Body): void {
    const standing = event.form.read(told, GlobalData.serverTime);
    this.standings.set(event.name, standing);
    const ready = standing.tiers.flatMap(([id, waiting]) => (waiting > 0 ? [id] : []));
    const points = RedPointCtrl.instance;
    points.setRPProperty(event.redPoint, standing.isRunning && ready.length > 0);
    // The position in gradePoints is the grade: a waiting tier 203, named [2, 3], lights the third
    // entry.
    for (const [grade, name] of (event.gradePoints ?? []).entries()) {
      points.setRPProperty(
        name,
        ready.some((id) => event.form.nameOf(id)[0] === grade),
      );
    }
    GlobalData.dispatcher.event(event.event);
  }

  /** Null until the server has told it. */
  standingOf({ name }: PayEvent): Standing | null {
    return this.standings.get(name) ?? null;
  }

  /**
   * Waiting claims outweigh past ones. With a limit of 3 and one claim made, the tier is notYet
   * until another waits; a limit of 0 counts as 1.
   */
  stateOf(event: PayEvent, { id, limit }: PayTier): ClaimState {
    const [, waiting = 0, claimed = 0] = this.standingOf(event)?.tiers.find((tier) => tier[0] === id) ?? [];
    if (waiting > 0) return ClaimState.ready;
    return claimed >= Math.max(1, limit) ? ClaimState.claimed : ClaimState.notYet;
  }
}
