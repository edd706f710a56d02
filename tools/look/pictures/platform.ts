/*
 * Paints community backgrounds and the signs that lead to them. banner lays a place under a veil
 * and takes an optional icon, so the same builder serves plain backgrounds and those with a
 * subject in the middle.
 */
import { type Draw, type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, box, fade, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

const banner =
  (place: PlaceName, thing?: IconName): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    // Lies between scene and icon, so the place recedes and the icon keeps its full colour.
    paint(pen, box(0, 0, w, h), fade(ink, 0.5));
    // Without a thing only the dimmed place remains. The icon is 0.7h in size and centred both
    // ways, as 0.15h + 0.35h is half the height.
    if (thing) at(pen, w / 2 - h * 0.35, h * 0.15, () => icon(pen, h * 0.7, h * 0.7, thing));
  };

export default {
  "resources/icon/wxquan/bg_quanzi": banner("nightMarket"),
  "resources/icon/wxquan/bg_huati1": banner("scrollLibrary"),
  "resources/icon/wxquan/bg_huati2": banner("gorge"),
  "resources/icon/wxquan/head_gonglue": iconOf("book"),
  "resources/icon/wxquan/head_zudui": iconOf("friends"),
  "shequ/img_sq_beijing01": banner("tomb", "finger"),
  "shequ/img_sq_beijing02": banner("skyPalace", "gift"),
  "viruz/img_yaoqianshu": banner("skyPalace", "ingots"),
  "left_top/btn_yaoqianshu": functionOf("ingots"),
  "resources/icon/tab/btn_yaoqianshu*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
  "resources/icon/tab/btn_qudaofuli*": (pen, w, h) => tabIcon(pen, w, h, "gift"),
  "left_top/btn_youxiquan": functionOf("friends"),
  "left_top/btn_tianjiazhuomian": functionOf("house"),
} satisfies Drawings;
