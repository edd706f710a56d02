import type { ItemRecord } from "../player/messages";

/** What the dialogs 2671, 2672 and 2673 take, as the first element of a list. */
export interface ActivityBigRewardShowDialogInfo {
  /** Stands above the reward. */
  readonly desc: string;
  readonly bigReward: ItemRecord;
  /** Seconds until it closes by itself; five without a word. */
  readonly closeCD?: number;
  readonly closeHandler?: () => void;
}

type Section = readonly [title: string, items: readonly ItemRecord[]];

export interface ActivityItemRewardPreviewDialogPanelVO {
  /** One or two. */
  readonly groupList: readonly (readonly [name: string, sections: readonly Section[]])[];
  readonly defaultGroupIndex?: number;
  readonly title?: string;
}

type Choosable = readonly [
  item: readonly [itemId: number, count: number],
  chosen: number,
  unused2: number,
  tag?: string | null,
];

export interface ItemRewardChoosePanelVO {
  readonly chooseArr: readonly Choosable[];
  readonly title?: string;
  readonly descTop?: string;
  readonly descBottom?: string;
  readonly descEmpty?: string;
  readonly filterFunc?: (entries: readonly Choosable[]) => readonly Choosable[];
  readonly chooseFunc?: (entry: Choosable) => void;
  /** Items that were chosen before. */
  readonly filerIdArr?: readonly number[];
}
