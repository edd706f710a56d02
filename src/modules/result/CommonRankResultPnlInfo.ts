/**
 * Holds what a ranking dialog shows, filled in steps: the header and the player's own place
 * through setters, the rows directly. Until `setMyRank` is called, `own` is null, which the dialog
 * reads as not listed.
 */
type Items = readonly (readonly number[])[];
export type RankResultRow = readonly [rank: number, name: string, rewards: Items];

/** Describes the end of something that was fought for by places. */
export class CommonRankResultPnlInfo {
  columns: readonly string[] = [];
  title = "";
  subtitle = "";
  rankList: RankResultRow[] = [];
  own: readonly [rank: number, points: number, label: string] | null = null;

  setHeader(columns: readonly string[], title: string, subtitle: string): void {
    Object.assign(this, { columns, title, subtitle });
  }

  setMyRank(rank: number, points: number, label: string): void {
    this.own = [rank, points, label];
  }
}
