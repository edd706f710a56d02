/** Everybody who can stand beside the player. How they look is drawn in `tools/look`, under the same words. */
export interface Companion {
  /** Of the member, of its look, of its item's last digits. */
  readonly id: number;
  /**
   * Also the last part of the path to its appearance, under one folder for windows and another for
   * the world.
   */
  readonly look: string;
  readonly name: string;
  /**
   * Part of the token's id, so a change here gives the member another item. It also sets strength,
   * price and daily limit, and 6 brings a fourth piece of equipment.
   */
  readonly quality: 3 | 4 | 5 | 6;
  /** 1 attack, 2 defence, 3 support. */
  readonly type: 1 | 2 | 3;
  /** What only it can do. */
  readonly skill: readonly [name: string, icon: string, words: string];
  /**
   * Partners have three lines each. Pets have one, in brackets, that tells what the animal does
   * instead of what it says.
   */
  readonly says: readonly string[];
  /**
   * Neither memberOf nor companionRows copies this or the lines above, so who needs them must take
   * them from here.
   */
  readonly story: string;
}

/**
 * The first of each type is the one that gates supply, so a new member belongs behind those of its
 * type. Ids need different last two digits, because tokens and skill classes are made from them;
 * 4101 with quality 3 has the token 15130001. The sets in companionSets name members by id, so an
 * id that changes here must change there too. The id plus 50 is taken as well, for the look in the
 * world.
 */
export const partners: readonly Companion[] = [
  {
    id: 4101,
    look: "thief",
    name: "燕小七",
    quality: 3,
    type: 1,
    skill: ["燕子抄水", "jiyu", "贴地掠过，双匕专取破绽。"],
    says: ["锁？那叫装饰。", "先说好，碰见会动的棺材，我先跑。", "七爷教过我：手要快，心要慢。"],
    story:
      "洛阳城最快的一双手。七岁那年她偷了师父的腰牌，师父笑着收她做了第七个徒弟。如今六位师兄都折在同一座墓里，她随你下地，只为把他们的腰牌一块块带回来。",
  },
  {
    id: 4102,
    look: "general",
    name: "顾长锋",
    quality: 5,
    type: 1,
    skill: ["断雁关", "jianqi", "一刀横扫，关前雁阵为之一断。"],
    says: ["我守的城已经没了，刀还在。", "站我身后三步，别再近。", "边关的雪，比这墓里暖和。"],
    story:
      "雁门最后一任守将。城破那夜他奉命护送一口棺椁南下，走了三十年仍没送到。棺里是谁，他从不说；只有喝了酒，才会对着刀叫一声“殿下”。",
  },
  {
    id: 4103,
    look: "digger",
    name: "石墩儿",
    quality: 4,
    type: 2,
    skill: ["千斤坠", "hushen", "双足生根，落石与刀剑都由他扛。"],
    says: ["塌了？塌了俺再给它顶起来。", "这铲子俺爷爷的爷爷用过。", "饿了。下头有吃的没？"],
    story:
      "邙山脚下的挖井人，一顿能吃九个馍。他挖穿过一堵不该挖的墙，放走了全村的水；从那以后，他见到裂缝就忍不住要去堵，不管裂的是墙，还是人心。",
  },
  {
    id: 4104,
    look: "jadePrincess",
    name: "昭阳",
    quality: 6,
    type: 2,
    skill: ["玉匣长生", "longlin", "金缕玉甲合拢，一切伤害都要先问过千年。"],
    says: ["吾睡了多久？……罢了，不必告诉吾。", "玉会凉，人心也会。", "这是吾的陵，随便走，别碰灯。"],
    story:
      "从金缕玉匣里醒来的公主。陪葬的灯还亮着，点灯的人却都成了灰。她记得每一个工匠的名字，却想不起自己为何被葬；她跟着你，是想在别人的墓里找到自己的答案。",
  },
  {
    id: 4105,
    look: "healer",
    name: "苏半夏",
    quality: 4,
    type: 3,
    skill: ["悬壶一滴", "lingshi", "葫芦倾下一滴药露，生死人，肉白骨。"],
    says: ["别动，包扎的时候不许逞强。", "这株草有毒，正好配那株更毒的。", "爹说过，墓里的病要用墓里的药。"],
    story:
      "药谷半夏坡上捡来的女孩，名字就是那天开的花。她背着药篓下墓，找一味只长在棺木上的“返魂草”——不是为了救活谁，是想问问走了的人，疼不疼。",
  },
  {
    id: 4106,
    look: "seer",
    name: "闻人镜",
    quality: 5,
    type: 3,
    skill: ["照骨观星", "yufeng", "以镜承星，吉凶祸福先人一步。"],
    says: ["左边那条路，三个人会死。我们走右边。", "我看不见，所以看得清。", "今夜的星，照的是你。"],
    story:
      "钦天监除了名的少监。他算出帝星将坠，陛下便取走了他的眼睛。他说黑暗里星星反而更亮，只是每算一卦，就忘掉一个故人的脸。你的脸，他说他会最后一个忘。",
  },
];

/**
 * The last digits repeat those of the partners, and only the kind keeps the tokens apart: 4204 has
 * 16160004 where the partner 4104 has 15160004. Order matters here in the same way, with 4201,
 * 4203 and 4205 as the first of their types.
 */
export const pets: readonly Companion[] = [
  {
    id: 4201,
    look: "fox",
    name: "灯灯",
    quality: 3,
    type: 1,
    skill: ["尾火燎原", "jianqi", "尾尖的火一甩，黑暗里便开出一朵花。"],
    says: ["（尾巴尖的火苗晃了晃，照亮你的脚下）"],
    story: "它在长明灯里出生，以为自己也是一盏灯。",
  },
  {
    id: 4202,
    look: "wolf",
    name: "啸月",
    quality: 5,
    type: 1,
    skill: ["霜牙", "jiyu", "一声长啸，月光结成利齿。"],
    says: ["（它抬头望月，喉咙里滚过一声低鸣）"],
    story: "狼群南迁时它留了下来，守着一座没有碑的坟。",
  },
  {
    id: 4203,
    look: "pangolin",
    name: "铁团子",
    quality: 4,
    type: 2,
    skill: ["滚石阵", "hushen", "缩成一团滚过去，什么机关都得让路。"],
    says: ["（哐当一声，它又把自己卷成了球）"],
    story: "天生会找地宫的门，找到了就把自己卡在里面。",
  },
  {
    id: 4204,
    look: "tortoise",
    name: "老磐",
    quality: 6,
    type: 2,
    skill: ["负山", "longlin", "背上的小山落下，天塌也压不弯。"],
    says: ["（它慢慢眨了一下眼，仿佛过了一百年）"],
    story: "背上的亭子是前朝一个书生搭的，他说改天回来住。",
  },
  {
    id: 4205,
    look: "owl",
    name: "夜听",
    quality: 4,
    type: 3,
    skill: ["千里闻", "lingshi", "侧耳一听，墓中人的脚步声便都在心里。"],
    says: ["（它把头转了一整圈，又转了回来）"],
    story: "能听见铜钱落进棺材的声音，因此总也睡不好。",
  },
  {
    id: 4206,
    look: "deer",
    name: "灵犀",
    quality: 5,
    type: 3,
    skill: ["角上花", "yufeng", "角上的花开一朵，伤口就合上一道。"],
    says: ["（它低下头，角上的花落了一瓣在你手心）"],
    story: "它走过的墓道会长出青草，后来的人都说那是吉穴。",
  },
];

/** The item that activates a member and gives it stars. */
export const tokenOf = (kind: 51 | 61, { id, quality }: Companion): number =>
  10_000_000 + kind * 100_000 + quality * 10_000 + (id % 100);
