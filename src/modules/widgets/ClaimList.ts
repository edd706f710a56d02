import { timer } from "../../engine/time/Timer";
import { type Claimable, inClaimOrder } from "./Claimable";
import { ClaimRow } from "./ClaimRow";
import { ClaimListUI } from "./ui/ClaimListUI";

/** Until the answer has come, a second tap on the same row is part of the first. */
const ANSWER_MS = 1000;

/** Rewards to claim, one below the other, as wide as the list is. */
export class ClaimList extends ClaimListUI {
  private asked = { id: 0, until: 0 };

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = () => {
      const row = ClaimRow.create();
      row.width = this.width;
      row.claimed = (data) => this.claim(data);
      return row;
    };
  }

  /** Shown in the order in which they concern the player; a list that is set anew stays where it was. */
  set rows(rows: readonly Claimable[]) {
    this.list.array = inClaimOrder(rows);
    this.emptyBox.visible = rows.length === 0;
  }

  scrollToTop(): void {
    this.list.scrollTo(0);
  }

  private claim(row: Claimable): void {
    const { now } = timer;
    if (this.asked.id === row.id && now < this.asked.until) return;
    this.asked = { id: row.id, until: now + ANSWER_MS };
    row.claim();
  }
}
