/*
 * Renders one boss in the horizontal strip of ThreeWorldsPanel, with its icon, its level and a
 * frame that marks the selected one.
 */
import { layout } from "../../engine/layout/layout";
import { getMonsterIconByID } from "../common/heads";
import type { CrossBoss } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { ItemRender } from "../core/ItemRender";

/** A boss of other servers, by the eras that it fights. */
export class ThreeWorldsItem extends layout(ItemRender<CrossBoss>, { width: 126, height: 126 }, [
  { type: "Image", skin: "zongzi/frame_zongzi_touxiang.png", x: 7, width: 112, height: 112 },
  { type: "Image", var: "iconImg", x: 13, y: 6, width: 100, height: 100 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "zongzi/frame_zongzi_xuanzhong.png",
    x: 1,
    y: -6,
    width: 124,
    height: 124,
    visible: false,
  },
  { type: "Text", var: "lvTxt", y: 100, width: 126, align: "center", fontSize: 20, bold: true, color: "#ffffff" },
]) {
  override setData(row: CrossBoss | null): void {
    super.setData(row);
    // The row's occ is the key into the monster table; an empty row looks up id 0 instead.
    const look = MonsterResCfg.instance.getCfgById(row?.occ ?? 0);
    // With no table entry, the icon and level set earlier are left in place by this method.
    if (!look) return;
    this.iconImg.skin = getMonsterIconByID(look.icon);
    this.lvTxt.text = `${look.level}级`;
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    // The frame starts hidden in the layout, so it appears only once the item is told that it is
    // selected.
    this.selectedImg.visible = on;
  }
}
