/*
 * Lays out the panel of limited packs from shared parts and the module's own price button. The
 * tabs and both lists have no x here, because the panel centres them whenever it fills them, and
 * it sets the lists' widths as well.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageClose, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, plateText, wholeScreen } from "../../ride/ui/pageParts";
import { CompPageTabList } from "../../widgets/CompPageTabList";
import { XianShiLiBaoBtnItem } from "../XianShiLiBaoBtnItem";

const outlined = { stroke: 3, strokeColor: "#14100c" } as const;

/**
 * A repeatY of 1 keeps each list to a single row, and the panel's step widths must allow for
 * spaceX. buyBtn is centred, with (720 - 250) / 2 = 235, and its red dot is placed from the
 * button's own corner.
 */
export class LimitPackPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { ...panelGround, skin: "shangyehua/bg_syh_xianshilibao.jpg" },
  { type: "Text", var: "titleTxt", text: "限时礼包", bold: true },
  pageClose,
  { type: "Text", var: "timeTxt", y: 120, width: 720, align: "center", fontSize: 26, color: "#2be45c", ...outlined },
  { type: CompPageTabList, var: "typeTabs", y: 566 },
  { ...actionFrame, y: 640, height: 440 },
  { ...namePlate, x: 195, y: 664, child: [{ ...plateText, var: "nameTxt", width: 330 }] },
  { type: "List", var: "rewardList", y: 740, width: 540, height: 104, repeatY: 1, spaceX: 10, cell: BaseItem },
  { type: "List", var: "priceList", y: 878, width: 600, height: 70, repeatY: 1, spaceX: 14, cell: XianShiLiBaoBtnItem },
  {
    ...goldButton,
    var: "buyBtn",
    x: 235,
    y: 976,
    width: 250,
    child: [{ ...redDot, var: "rpImg", x: 232, y: -8 }],
  },
]) {}
