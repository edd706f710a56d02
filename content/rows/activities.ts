import { bossBrings, estateBrings, treasureBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const FUNCTION = 1;
const SHOWN_LEVEL = 50;

/** What is held at fixed hours, and what is always there to visit. */
const activities = [
  {
    id: 131,
    name: "天降宝藏",
    time: "每小时15分与45分，各10分钟",
    sceneType: 17,
    picture: "baozang",
    awards: treasureBrings.partner(SHOWN_LEVEL),
  },
  {
    id: 142,
    name: "云梦秘境",
    time: "每到整点与半点，各10分钟",
    sceneType: 21,
    picture: "yunmeng",
    awards: bossBrings.dream(SHOWN_LEVEL),
  },
  {
    id: 116,
    name: "仙府奇遇",
    time: "全天",
    sceneType: 15,
    picture: "xianfu",
    awards: estateBrings.event(5),
  },
] as const;

/** The paper of the tomb raiders' guild: what is worth knowing on each of a server's first days. */
const issues = [
  ["valley", "新人初到青铜谷", 46],
  ["partner", "江湖路远，结伴同行", 300],
  ["tower", "通天塔下，强者留名", 59],
  ["bosses", "鸣沙石狮苏醒", 20],
  ["treasure", "宝棺从天而降", 131],
  ["dream", "云梦秘境，雾散一刻", 142],
  ["estate", "仙府落成，静候主人", 116],
] as const;

export default {
  ...opens({ 901154: {}, 901155: {}, 72000: {}, 72100: {} }),
  activity_all: activities.map((activity, order) => ({
    ...activity,
    awards: [...activity.awards].slice(0, 4),
    order,
    action: FUNCTION,
    funcId: activity.id,
    reminds: FUNCTION,
    remindsOf: activity.id,
  })),
  great_tombraide: issues.map(([name, subtitle, jumpFunc], i) => ({
    day: i + 1,
    series: i + 1,
    subtitle,
    jumpFunc,
    comes: 1,
    pic: `pic_${name}`,
    title: `title_${name}`,
    txt: `txt_${name}`,
  })),
} satisfies Content;
