import { BaseItem } from "../item/BaseItem";

/** A treasure, in previews and at the end of the event. */
export class DayDropTreasureItem extends BaseItem {}
