/*
 * Lays out one row of the replacement list: the piece with an upgrade arrow, its name, a box for
 * its attributes and the button to wear it or take it off. The row's data is a sect, a position
 * and a bag record.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";
import { outlined } from "./parts";

/** A piece for a position; the worn one has no number in the bag. */
export type Replacement = readonly [type: number, position: number, record: ItemRecord];

/**
 * Both buttons take this same place and cover each other, so a row has to show just one of them at
 * a time.
 */
const button = { x: 408, y: 34, width: 136, height: 60 } as const;

export class SixSectsEquipReplaceItemUI extends layout(ItemRender<Replacement>, { width: 554, height: 126 }, [
  { type: "Image", skin: "common/img_zongzi_zhulibj.png", width: 554, height: 126 },
  { type: BaseItem, var: "equipItem", x: 14, y: 13 },
  { type: "Image", var: "upgradeImg", skin: "common/icon_beibao_jiantou.png", x: 82, y: 15, width: 30, height: 30 },
  { ...outlined, var: "nameTxt", text: "朱雀羽", langCode: 188001, x: 130, y: 14, fontSize: 24 },
  { type: "Box", var: "attriList", x: 130, y: 46, width: 270, height: 72 },
  { ...goldButton, ...button, var: "battleBtn", label: "装备", langCode: 188002 },
  { ...cinnabarButton, ...button, var: "unBattleBtn", label: "卸下", langCode: 188002 },
  { ...redDot, var: "redDot", x: 528, y: 24 },
]) {}
