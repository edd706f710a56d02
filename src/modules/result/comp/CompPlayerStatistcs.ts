/*
 * Turns the member arrays into the entries that `show` draws. Missing values become icon 0, `occ`
 * 1 and frame 0, and `isTopPlayer` marks all entries alike.
 */
import type { CompPlayerStatistcsVO } from "../resultData";
import { StatisticsRow } from "./StatisticsRow";

/** Who has fought, or only the best of them. */
export class CompPlayerStatistcs extends StatisticsRow {
  setData({ title, units, isTopPlayer }: CompPlayerStatistcsVO): void {
    this.show(
      title,
      units.map(([[, , , headIcon = 0, occ = 1, headFrame = 0], html]) => ({
        headIcon,
        occ,
        headFrame,
        html,
        isBest: isTopPlayer,
      })),
    );
  }
}
