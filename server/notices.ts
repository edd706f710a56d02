/** What the game's makers tell everybody, before the login and in the game; HTML. The last one is the newest. */
export const news = [
  {
    title: "开服公告",
    text: `各位摸金校尉：<br/>&nbsp;&nbsp;<b>沙海迷城</b>已经开启！登录即可领取新手礼包。`,
  },
  { title: "版本更新", text: `1. 新增自动闯关<br/>2. 优化背包整理` },
  {
    title: "新服活动",
    text: `开服七天内，每日登录可领元宝与宝石，累计登录更有神兽相伴。<br/>激活码 <b>JIUMEN666</b> 可在公告页兑换。`,
  },
  { title: "温馨提示", text: `请勿轻信代充、代练信息，谨防受骗上当。合理安排游戏时间，享受健康生活。` },
] as const;
