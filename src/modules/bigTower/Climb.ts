import type { ItemRecord } from "../player/messages";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { ClimbUI } from "./ui/ClimbUI";

/** A floor as the climber sees it: behind him, under his feet, or still to come. */
export interface Step {
  readonly floor: number;
  readonly place: "done" | "next" | "above";
  readonly prize: ItemRecord | null;
  /** Who has come exactly as far. */
  readonly climbers: readonly string[];
}

const SHOWN = 6;
const BELOW = 1;

/** The stairs of a tower around the player: what waits above him, and who else stands there. */
export class Climb extends ClimbUI {
  show(finished: number, top: number, rankType: number, prizeOf: (floor: number) => ItemRecord | null): void {
    const lowest = Math.max(1, Math.min(finished + 1 - BELOW, top - SHOWN + 1));
    const rows = PlayerRankingModel.instance.getRanksByType(rankType, 0) ?? [];
    const floors = Array.from({ length: Math.min(SHOWN, top) }, (_, i) => lowest + SHOWN - 1 - i);
    this.list.array = floors.map(
      (floor): Step => ({
        floor,
        place: floor <= finished ? "done" : floor === finished + 1 ? "next" : "above",
        prize: prizeOf(floor),
        climbers: rows.filter(([, , , , , value]) => value === floor).map(([, , name]) => name),
      }),
    );
  }
}
