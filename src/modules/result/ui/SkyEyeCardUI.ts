/*
 * Lays out a card of two faces stacked in one box: the back, and a front that holds the item and
 * starts hidden. Turning it means working on the shared box and swapping which face is visible.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";

/**
 * Both faces have the card's full size, so either one covers the other.
 */
const side = { type: "Image", width: 150, height: 204 } as const;

/** A card that turns around its middle. */
export class SkyEyeCardUI extends layout(ItemRender<ItemRecord>, { width: 150, height: 204 }, [
  {
    type: "Box",
    var: "cardBox",
    x: 75,
    width: 150,
    height: 204,
    anchorX: 0.5,
    child: [
      { ...side, var: "backImg", skin: "jiesuan/img_jiesuan_kapai1.png" },
      {
        type: "Box",
        var: "frontBox",
        width: 150,
        height: 204,
        visible: false,
        child: [
          { ...side, skin: "jiesuan/img_jiesuan_kapai2.png" },
          { type: BaseItem, var: "item", x: 25, y: 36 },
        ],
      },
    ],
  },
]) {}
