/*
 * Lays out one row of the replacement list: the piece at the left, its name and attributes in the
 * middle, and the action at the right. The data type pairs a bag record with the slot it is meant
 * for.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";
import { BeastEquipItem } from "../BeastEquipItem";
import { outlined } from "./parts";

export type Replacement = readonly [slotId: number, record: ItemRecord];

/**
 * battleBtn and battleTxt share the right end of the row, so showing both would put the text
 * across the button. The red dot lies on the button's upper right corner.
 */
export class BeastEquipReplaceItemUI extends layout(ItemRender<Replacement>, { width: 588, height: 136 }, [
  { type: "Image", skin: "common/img_zongzi_zhulibj.png", width: 588, height: 136 },
  { type: BeastEquipItem, var: "equipItem", x: 18, y: 18 },
  { type: "Image", var: "upgradeImg", skin: "common/icon_beibao_jiantou.png", x: 86, y: 20, width: 30, height: 30 },
  { ...outlined, var: "nameTxt", text: "朱雀羽", langCode: 188001, x: 136, y: 18, fontSize: 26 },
  { type: "Box", var: "attriBox", x: 136, y: 54, width: 270, height: 68 },
  { ...goldButton, var: "battleBtn", label: "装备", langCode: 188002, x: 420, y: 36, width: 148, height: 64 },
  {
    ...outlined,
    var: "battleTxt",
    text: "当前穿戴",
    langCode: 188003,
    x: 414,
    y: 56,
    width: 160,
    align: "center",
    fontSize: 24,
    color: "#2be45c",
  },
  { ...redDot, var: "redDot", x: 552, y: 26 },
]) {}
