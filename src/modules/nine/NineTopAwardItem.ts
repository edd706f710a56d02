/*
 * Shows one tier of rank rewards: a picture or a text for its places, and up to four reward slots.
 */
import { fillSlots } from "../item/fillSlots";
import { NineTopAwardItemUI } from "./ui/NineTopAwardItemUI";

type Tier = readonly [firstRank: number, rewards: readonly (readonly [itemId: number, count: number])[]];
const RANKS: Readonly<Record<number, string>> = { 4: "4-10名", 5: "11名后" };

/** What some places on the top floor bring; the rewards stand at the right. */
export class NineTopAwardItem extends NineTopAwardItemUI {
  show(key: number, [, rewards]: Tier): void {
    const text = RANKS[key];
    this.rankImg.visible = !text;
    // Keys 1 to 3 have no text, so key 1 takes picture 7 and key 3 picture 9.
    this.rankImg.skin = text ? "" : `common/zs_tongyong_${6 + key}.png`;
    this.rankTxt.text = text ?? "";
    const slots = [this.item0, this.item1, this.item2, this.item3];
    for (const slot of slots) {
      slot.nameVisible = false;
      slot.visible = false;
    }
    // Two rewards take item2 and item3. Without the lower bound of 0, five rewards would start the
    // slice at -1 and leave just the last slot.
    fillSlots(slots.slice(Math.max(0, slots.length - rewards.length)), rewards);
  }
}
