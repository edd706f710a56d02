import { INGOT } from "../../src/modules/player/currencies";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const OWN = 3;
const LEVELS = 10;
const levels = Array.from({ length: LEVELS }, (_, i) => i + 1);

export default {
  ...opens({ 158: { more: 2, uiName: "btn_jiumen.png" } }),
  faction: levels.map((lv) => ({ lv, exp: 250 * lv * (lv - 1), mostMembers: 20 + 5 * lv })),
  ninedoor_position: [
    { posId: 1, posDesc: "九龙总督" },
    { posId: 2, posDesc: "副总督" },
    { posId: 3, posDesc: "门主" },
    { posId: 0, posDesc: "成员" },
  ],
  blend: [
    { id: 36003, note: "盟主、副盟主、护法、成员的权限，每位代表一项", numbers: [255, 240, 192, 0] },
    {
      id: 36004,
      note: "帮会图标",
      texts: ["icon_xm_long", "icon_xm_feng", "icon_xm_hu", "icon_xm_gui"],
    },
    {
      id: 36036,
      note: "招募时随机说的话",
      texts: ["山高路远，何不结伴同行？", "缺一把好手，就等你了！", "同门相助，宝藏共享，来吧！"],
    },
    { id: 36038, note: "帮会默认的标语", texts: ["广纳贤才，共探古墓。"] },
    { id: 36039, note: "帮会名称的最大长度，中文算两个", numbers: [14] },
    { id: 36040, note: "公告的最大字数", numbers: [60] },
    { id: 36041, note: "创建家族：道具、数量、SVIP等级", numbers: [INGOT, 500, 1] },
  ],
  broadcast: [
    {
      broadcastId: 901802,
      chat: '<span style="color:#ffd592">#0#</span>广招同道，有意者速来！',
      link: ["申请加入", 159],
      channel: [OWN],
    },
  ],
  erorr_code: [
    { code: 42629, text: "只有盟主可以修改公告" },
    { code: 42630, text: "只有盟主可以修改名称" },
    { code: 43231, text: "刚刚发布过招募，请稍后再试" },
    { code: 43232, text: "该职位已满" },
  ],
} satisfies Content;
