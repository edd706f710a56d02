/*
 * Lists two channel pages, three channel tasks that each jump to a function, and the limits of
 * wishing and of storing.
 */
import type { Content } from "../table";

const [VOUCHER, DATED_VOUCHER] = [94152101, 94252102];
/**
 * Opens blend row 902329; the two vouchers that may be stored follow it, so the order of its
 * numbers matters.
 */
const MOST_IN_STORE = 100;
/** A wish of the pool. */
const WISH = 2520;
const WISHES_A_DAY = 10;

/** The pages of the app's own channel. */
export default {
  action_open: [
    { id: 902330, name: "摇钱树", place: 27, uiName: "btn_yaoqianshu.png", group: [902330, 902330] },
    { id: 902331, name: "渠道福利" },
  ],
  channel_task: [
    { id: 2320, name: "购买1元礼包", jump: 902301 },
    { id: 2101, name: "开通月令", jump: 902105 },
    { id: 2304, name: "激活主角光环", jump: 431 },
  ],
  blend: [
    { id: 570301, note: "摇钱树祈福的充值商品", numbers: [WISH] },
    { id: 570303, note: "摇钱树每日祈福次数", numbers: [WISHES_A_DAY] },
    { id: 902329, note: "每日可存入的本金上限，及可作本金的道具", numbers: [MOST_IN_STORE, DATED_VOUCHER, VOUCHER] },
  ],
} satisfies Content;
