/*
 * Lays out a row for one damage reward: the damage text above, a list of reward items below, and
 * at the right a button and two pictures for the three states of DamageRow. Button and pictures
 * overlap at one spot and start out visible, so the row's code has to show one by state.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { body, heading, rowGround } from "./parts";

/** A reward by its place, and how far the player is with it: 2 due, 1 not reached, 0 claimed. */
export type DamageRow = readonly [place: number, state: 0 | 1 | 2];

/**
 * Scaled by 0.86, the 520 wide list covers about 447 and ends near x 467, just short of the button
 * at 476.
 */
export class FactionTaskItemUI extends layout(ItemRender<DamageRow>, { width: 636, height: 156 }, [
  { ...rowGround, width: 636, height: 156 },
  { ...body, text: "累计伤害", x: 20, y: 12, width: 100 },
  { ...heading, var: "txt", x: 122, y: 12, width: 300 },
  {
    type: "List",
    var: "list",
    x: 20,
    y: 54,
    width: 520,
    height: 100,
    scaleX: 0.86,
    scaleY: 0.86,
    spaceX: 8,
    repeatY: 1,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...goldButton, var: "btn", label: "领取", x: 476, y: 50, width: 144, height: 62 },
  { type: "Image", var: "belowImg", skin: "common/txt_commmon_wdc.png", x: 484, y: 42, width: 130, height: 76 },
  { type: "Image", var: "claimedImg", skin: "common/txt_commmon_ylq.png", x: 484, y: 42, width: 130, height: 76 },
]) {}
