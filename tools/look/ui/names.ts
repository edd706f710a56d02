import type { IconName } from "./icons";
import { hash } from "./paint";
import { type PlaceName, placeNames } from "./scenery";

/** Pinyin as it stands in names, and what it says. */
const words = new Map(
  `baoji:暴击 bai:败 benchu:本初 benfu:本服 bianyi:变异 ceng:层 chenggong:成功 chenghao:称号 chongwu:宠物 dacheng:达成 dajiang:大奖 dasheng:大胜
  dazao:打造 dengji:等级 di:第 dierming:第二名 disanming:第三名 diyiming:第一名 diwangpai:帝王牌 fanli:返利 fenjie:分解 fuhua:孵化 fuhuo:复活
  fuwuqi:服务器 futidu:副提督 gonggao:公告 gongxihuode:恭喜获得 gongxihuodei:恭喜获得 goumai:购买 guanqia:关卡 guishu:归属 hecheng:合成
  huasheng:化生 huishou:回收 huobao:火爆 huode:获得 huodong:活动 huanxing:幻形 jiazu:家族 jibai:击败 jibaiyin:击败 jieshu:结束 jiesuo:解锁
  jieyinpai:接引牌 jihuo:激活 jineng:技能 jinji:晋级 jinjie:进阶 jinsheng:晋升 jipin:极品 jisha:击杀 juance:卷册 kaiqi:开启 kong:空 libao:礼包
  lingqu:领取 lixian:离线 manji:满级 meiri:每日 meizhou:每周 menzhu:门主 mvp:MVP paihang:排行 qianwang:前往 qingyuan:情缘 qiuyuepai:秋月牌
  renwu:任务 ronglian:熔炼 chengong:成功 shangcheng:商城 shanghai:伤害 shangzhen:上阵 sheng:胜 shengji:升级 shengjie:升阶 shengli:胜利
  shengxing:升星 shibai:失败 shouchong:首充 shouji:收集 suiyangpai:岁阳牌 tiancheng:天成 tianluopai:天罗牌 tidu:提督 tishi:提示 tongguan:通关
  tuijian:推荐 wancheng:完成 wangcheng:完成 wei:未 wode:我的 xiangmodahui:降魔大会 xiexia:卸下 xianshu:仙术 tianguan:天关 jifen:积分
  beilvs:倍率 you:优 liang:良 yueliang:月亮 xin:新 xinfu:新服 xinjilu:新纪录 xinjuance:新卷册 xinqiwen:新奇闻 xunbao:寻宝 yi:已
  yonghuxieyi:用户协议 yulan:预览 zaixian:在线 zhandou:战斗 zhanli:战力 zhanling:占领 zhuangbei:装备 zhuripai:逐日牌 zonghe:综合 zuiqiang:最强
  zuzhang:族长 shenjia:身价 chongbang:冲榜 ylq:已领取 wdc:未达成 ygm:已购买 zl:战力`
    .split(/\s+/)
    .map((entry) => entry.split(":") as [string, string]),
);

const longestFirst = [...words.keys()].sort((a, b) => b.length - a.length);

/** Reads joined pinyin; an empty text when a part of it is not known. */
function read(pinyin: string): string {
  for (const word of longestFirst) {
    if (!pinyin.startsWith(word)) continue;
    const rest = pinyin.slice(word.length);
    const after = read(rest);
    if (!rest || after) return (words.get(word) ?? "") + after;
  }
  return "";
}

/** The words that a picture's name ends in, such as 已领取 for img_common_yilingqu. */
export function wordsOf(name: string): string {
  const parts = name.replace(/\d+$/, "").split(/[_/]/).slice(1);
  return parts.reduceRight((found, part) => found || read(part.toLowerCase()), "");
}

/** What part of a name calls for which icon; the first that fits. */
const signs: Partial<Record<IconName, RegExp>> = {
  token: /shiming/, key: /bangding/, unlocked: /suokai|weisuo/, lock: /suo\d*$/, bomb: /zhadan/, finger: /shouzhi/, chest: /baoxiang|_bx\d|package/, amethyst: /suipian/,
  redPacket: /hongbao/, gift: /libao|jiangli(?!kuang|di)/, fox: /chongwu|pet\b/, claw: /lingchong/, mount: /zuoqi/, robe: /shizhuang/, wing: /beishi/,
  sword: /shenwu|zhuangbei/, tattoo: /wenshen/, eye: /tianyan/, egg: /dan\d*$|fuhua|taizi/, beast: /longhun|qinglong|boss/, ruby: /baoshi/,
  pearl: /baozhu|longjing/, sapphire: /douzuan/, rune: /fuwen/, lantern: /mingdeng|huoba/, clock: /shijian|daojishi|djs/, invitation: /mingpian|yqhy/,
  horn: /laba|gonggao/, chat: /kefu|liaotian|youxiquan/, calendar: /fuli|qiandao/, trophy: /paihang|jifen|saishi/, drum: /jiazupaidui|guwu/,
  swords: /liansai|kill|zhandou|gongjiwanjia|qiangduo/, guildFlag: /jiazu|zuzhang|xm_/, zombie: /gongjiguaiwu|zongzi/, wheel: /zhuanpan/,
  shop: /shangcheng|store/, manual: /jineng|skill|xianshu/, scroll: /renwu|task|tianshu|juance/, medal: /zhuanzhi|jinsheng/, gear: /shezhi|houtai/,
  incense: /qingchuhuancun/, hourglass: /refresh/, magnifier: /detail|sousuo/, heart: /dianzan|btn_qingyuan/, peach: /zaoshenguo/, herb: /paicaopu/,
  map: /shanlin|yequ/, compass: /nuhai|xunbao|xunfang|gengduo/, gate: /gucheng|fuben|tianguan/, shovel: /digou|caiji/, flame: /faxiang|zengyi/, lightning: /shanghai/,
  pickaxe: /lilian/, banner: /qizhi/, friends: /haoyou|friend/, bag: /beibao|bag|jinnang/, anvil: /dazao|duanzao/, furnace: /ronglian|huishou|fenjie/,
  house: /home|zhijia|xf_/, armour: /taozhuang/, ring: /jiezhi/, coin: /zhaocai/, ingots: /shenjia/, letter: /youjian|mail/, spirit: /tianfu|juexing|tongling/, woman: /nv$/, man: /nan$|juese[01]$/, crown: /vip|zhizun/, talisman: /fabao|talisman/,
};
const signed = Object.entries(signs) as [IconName, RegExp][];

/** The file's own name speaks before its folder. */
export const iconFor = (name: string): IconName | undefined =>
  [name.slice(name.lastIndexOf("/") + 1), name].map((text) => signed.find(([, sign]) => sign.test(text))?.[0]).find(Boolean);

/** What part of a name calls for which place. */
const settings: Partial<Record<PlaceName, RegExp>> = {
  tomb: /jmtd|jiumentidu|dl_banner|denglu|xfy_bg/, desertRuins: /loulan|gucheng|shamo/, bambooMonastery: /shanlin|simiao|yequ/, gorge: /nuhai|longmai|ditu/, snowPass: /kunlun|xueshan/,
  skyPalace: /xianfu|image_xf|tianguan|xfy|hefu/, nightMarket: /shangcheng|store|libao|miaohui|huodongtu/, bronzeHall: /qingtong|guixi|juexing|dazao|hecheng/,
  scrollLibrary: /juance|dangan|xianshu|renwu|youhui/, undergroundLake: /shenmu|digou|lanyuan|xunfang/,
};
const settingNames = Object.entries(settings) as [PlaceName, RegExp][];

export const placeFor = (name: string): PlaceName =>
  settingNames.find(([, sign]) => sign.test(name))?.[0] ?? placeNames.find((place) => name.includes(place)) ?? placeNames[hash(name) % placeNames.length] ?? "tomb";
