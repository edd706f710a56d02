/*
 * Registers the payment events with the game: one controller, a window for each entry of payEvents
 * and the tabs that group them. The windows come straight from payEvents, whereas tabs and strips
 * name window numbers by hand, so a new event gets its window by itself but must be added to a tab
 * here.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { PayEventCtrl } from "./PayEventCtrl";
import { payEvents } from "./payEvents";

const atlas = (name: string): string => `res/atlas/${name}.atlas`;
const ATLASES = ["common", "item", "shangyehua", "vip"].map(atlas);
const [PAYING, SOARING] = [902110, 164];

/**
 * Functions, not promises: the code of a page is loaded only when its window calls for it.
 */
const page = () => import("./PayEventPage");
const showcase = () => import("./RechangeTatolTopUpPanel");

export default {
  controllers: [() => PayEventCtrl.instance],
  windows: payEvents.map(({ name, panelId, funcId, banner = "" }) => {
    // A banner kept under store/ needs that atlas as well; the other windows do without it.
    const atlases = banner.startsWith("store/") ? [...ATLASES, atlas("store")] : ATLASES;
    // The cumulated payments alone have a panel of their own; all others share the common page.
    return [panelId, PANEL, name === "cumulate" ? showcase : page, atlases, 1, funcId] as const;
  }),
  tabs: [
    {
      enterFuncId: PAYING,
      label: "充值狂欢",
      icon: "btn_chongzhi",
      panels: [
        [144, "rechargetatoRP"],
        [156, "continuePayRP"],
        [155, "rechargeConsumeRP"],
      ],
    },
    { enterFuncId: PAYING, label: "累充豪礼", icon: "btn_leichong", panels: [[902111, "cumulate3RP"]], place: 1 },
    {
      enterFuncId: PAYING,
      label: "冲榜累充",
      icon: "btn_chongbang",
      place: 2,
      panels: [
        [902112, "cumulate2RP"],
        [902113, "dayconsumeRP"],
      ],
    },
    {
      enterFuncId: PAYING,
      label: "单笔充值",
      icon: "btn_danbi",
      place: 3,
      panels: [
        [902114, "cumulatePayShenHunRP"],
        [902115, "weekSinglePayRP"],
      ],
    },
    {
      enterFuncId: SOARING,
      label: "充值",
      icon: "btn_leichong",
      place: 1,
      panels: [
        [902403, "soaringCumulatePayRP"],
        [902404, "soaringSinglePayRP"],
        [902405, "soaringDayConsumeRewardRP"],
      ],
    },
    // A page beside the wheel.
    { enterFuncId: 902340, label: "财神送礼", icon: "btn_caishen", panels: [[294, "everyDayRebateRP"]], place: 2 },
  ],
  // The packs of the line that is ranked have their tab among the events of new servers.
  strips: [[902112, 902113, 902414]],
} satisfies Feature;
