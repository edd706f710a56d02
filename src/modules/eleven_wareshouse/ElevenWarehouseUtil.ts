/** What the members of a set are. */
export const SetKind = {
  wardrobe: 1,
  partner: 2,
  skyEye: 4,
  spirit: 6,
  pet: 8,
  mount: 10,
  child: 12,
  tattoo: 15,
  collectible: 16,
} as const;

/** All of it is closed while this function is. */
export const WAREHOUSE = 360;

/** The windows of the sets, by their places; the rows of a window have its `data_type`. */
export const ElevenWarehouseUtil = [
  {
    kind: SetKind.wardrobe,
    data_type: 1,
    panel: 442,
    func: 362,
    type_rpstr: "elevenWarehouseSuitRP_yigui",
    name: "衣柜",
  },
  {
    kind: SetKind.spirit,
    data_type: 2,
    panel: 433,
    func: 87210,
    type_rpstr: "elevenWarehouseSuitRP_tongling",
    name: "通灵典藏",
  },
  {
    kind: SetKind.tattoo,
    data_type: 3,
    panel: 434,
    func: 87220,
    type_rpstr: "elevenWarehouseSuitRP_wenshen",
    name: "纹身典藏",
  },
  {
    kind: SetKind.skyEye,
    data_type: 4,
    panel: 435,
    func: 87310,
    type_rpstr: "elevenWarehouseSuitRP_tianyan",
    name: "天眼典藏",
  },
  {
    kind: SetKind.partner,
    data_type: 5,
    panel: 437,
    func: 87410,
    type_rpstr: "elevenWarehouseSuitRP_huoban",
    name: "伙伴典藏",
  },
  {
    kind: SetKind.mount,
    data_type: 6,
    panel: 436,
    func: 87320,
    type_rpstr: "elevenWarehouseSuitRP_zuoqi",
    name: "座驾典藏",
  },
  {
    kind: SetKind.pet,
    data_type: 7,
    panel: 438,
    func: 87420,
    type_rpstr: "elevenWarehouseSuitRP_chongwu",
    name: "宠物典藏",
  },
  {
    kind: SetKind.child,
    data_type: 8,
    panel: 439,
    func: 87430,
    type_rpstr: "elevenWarehouseSuitRP_zinv",
    name: "福娃典藏",
  },
  {
    kind: SetKind.collectible,
    data_type: 9,
    panel: 448,
    func: 87510,
    type_rpstr: "elevenWarehouseSuitRP_cangpin",
    name: "藏品典藏",
  },
] as const;
