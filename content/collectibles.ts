/** The treasures of the tombs: their shapes stand in `tools/look/world/treasures`, under the same words. */
export interface Collectible {
  /** Of its look and of the item that activates it. */
  readonly id: number;
  readonly shape: string;
  readonly name: string;
  readonly group: number;
}

/** Groups come in kinds of four: 1 to 4 strengthen, 5 to 8 fill treasure boxes, 9 to 12 are peculiar. */
const groups = {
  青铜: [
    [18840001, "cauldron", "饕餮方鼎"],
    [18850002, "mask", "纵目金面"],
  ],
  玉器: [
    [18840003, "cong", "神人玉琮"],
    [18860004, "jadeDragon", "盘龙古玉"],
  ],
  金银: [
    [18840005, "censer", "鎏金香囊"],
    [18850006, "sunWheel", "金乌日轮"],
  ],
  陶瓷: [
    [18840007, "vase", "青花梅瓶"],
    [18850008, "lotusBowl", "天青莲碗"],
  ],
  典籍: [
    [18840017, "slips", "百战竹简"],
    [18850018, "scroll", "山河秘图"],
  ],
  礼乐: [
    [18850019, "bells", "九韶编钟"],
    [18860020, "zither", "焦尾古琴"],
  ],
  泉布: [
    [18840021, "knifeCoin", "开国刀币"],
    [18850022, "moneyTree", "摇钱宝树"],
  ],
  符玺: [
    [18850023, "tigerTally", "错金虎符"],
    [18860024, "seal", "传世玉玺"],
  ],
  瑞兽: [
    [18850032, "crane", "踏云铜鹤"],
    [18860033, "toad", "三足金蟾"],
  ],
  天工: [
    [18850034, "compass", "指幽司南"],
    [18860035, "seismoscope", "候风龙仪"],
  ],
  灯烛: [
    [18850036, "lampTree", "九枝铜灯"],
    [18860037, "lotusLamp", "琉璃莲灯"],
  ],
  神物: [
    [18860043, "pearl", "沧海龙珠"],
    [18860044, "mirror", "照骨宝镜"],
  ],
} as const satisfies Readonly<Record<string, readonly (readonly [id: number, shape: string, name: string])[]>>;

export const groupNames: readonly string[] = Object.keys(groups);

export const collectibles: readonly Collectible[] = Object.values(groups).flatMap((things, before) =>
  things.map(([id, shape, name]) => ({ id, shape, name, group: before + 1 })),
);
