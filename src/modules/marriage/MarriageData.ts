import type { CoupleData, ShowRow } from "./messages";

/** What the server has told of the player's marriage last; null until it has. */
export abstract class MarriageData {
  protected data: CoupleData | null = null;

  get partner(): ShowRow | null {
    const row = this.data?.[1];
    return row && row[0] > 0 ? row : null;
  }

  checkHasPartner(): boolean {
    return this.partner !== null;
  }

  /** "" without a partner. */
  getLoveName(): string {
    return this.partner?.[5] ?? "";
  }
}
