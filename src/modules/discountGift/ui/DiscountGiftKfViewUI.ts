/*
 * Lays out the page of the advancement gifts: a framed banner with the big prize, two tabs and a
 * list of gift rows. The picture for a finished shop lies over the area of the list. Names given
 * as var are the handles through which a subclass fills and switches the parts.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { plateText } from "../../ride/ui/pageParts";
import { DiscountGiftKFItem } from "../DiscountGiftKFItem";

/**
 * A left edge of 30 and a width of 660 leave 30 free on the right of the 720 wide page. The frame
 * starts 4 further out and is 8 larger, so it overlaps the banner by 4 on its four sides.
 */
const [LEFT, WIDTH, BANNER] = [30, 660, 150];

/**
 * Later entries lie above earlier ones. Rows of 158 with a gap of 6 fit four times into the 772 of
 * the list (650), while a fifth would need 814 and has to be scrolled to.
 */
export class DiscountGiftKfViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "进阶好礼", bold: true },
  {
    type: "Image",
    var: "imgAd",
    skin: "discountGift/banner_jinjiehaoli.jpg",
    x: LEFT,
    y: 112,
    width: WIDTH,
    height: BANNER,
  },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: LEFT - 4,
    y: 108,
    width: WIDTH + 8,
    height: BANNER + 8,
  },
  {
    type: "Image",
    var: "btnBigPrize",
    skin: "discountGift/img_dajiang.png",
    x: 330,
    y: 126,
    width: 200,
    height: 122,
    mouseEnabled: true,
  },
  { type: BaseItem, var: "itemBigPrize", x: 556, y: 137 },
  { ...pageTab, var: "tab12", label: "座驾", x: 196, y: 278 },
  { ...pageTab, var: "tab177", label: "天眼", x: 371, y: 278 },
  {
    type: "List",
    var: "list",
    x: 20,
    y: 350,
    width: 680,
    height: 772,
    repeatX: 1,
    spaceY: 6,
    vScrollBarSkin: "",
    cell: DiscountGiftKFItem,
  },
  {
    type: "Image",
    var: "goFinish",
    skin: "discountGift/img_quanbugoumai.png",
    x: 160,
    y: 520,
    width: 400,
    height: 260,
    child: [
      {
        ...plateText,
        text: "恭喜您已经购买所有礼包\n更多优惠尽请期待..",
        x: -40,
        y: 280,
        width: 480,
        height: 90,
        leading: 10,
      },
    ],
  },
]) {}
