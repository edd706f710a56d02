/*
 * Maps the keys of payment events to icons from the shared set; tab fixes the icon name and
 * returns a painter that passes the size on to tabIcon.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";

const tab =
  (name: IconName): Drawings[string] =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

export default {
  "left_top/btn_chongzhihuodong": functionOf("gift"),
  "resources/icon/tab/btn_chongzhi*": tab("ingots"),
  "resources/icon/tab/btn_leichong*": tab("openChest"),
  "resources/icon/tab/btn_chongbang*": tab("trophy"),
  "resources/icon/tab/btn_danbi*": tab("redPacket"),
} satisfies Drawings;
