interface Shown {
  visible: boolean;
}

/** What a collected thing shows of itself. */
export interface ItemParts {
  readonly levelText: Shown;
  /** The cover of what isn't owned. */
  readonly isExit: Shown;
  readonly activeTxt: Shown;
  readonly redDot: Shown;
}

export const ItemStatus = { missing: 0, activatable: 1, owned: 2, payable: 3 } as const;
export type ItemStatus = (typeof ItemStatus)[keyof typeof ItemStatus];

/** Shows by one number whether something is missing, can be activated, is owned, or can rise. */
export class Item {
  constructor(private readonly parts: ItemParts) {}

  set status(status: ItemStatus) {
    const { levelText, isExit, activeTxt, redDot } = this.parts;
    const isOwned = status === ItemStatus.owned || status === ItemStatus.payable;
    levelText.visible = isOwned;
    isExit.visible = !isOwned;
    activeTxt.visible = status === ItemStatus.activatable;
    redDot.visible = status === ItemStatus.activatable || status === ItemStatus.payable;
  }
}
