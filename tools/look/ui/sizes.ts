/** The size of a picture where no layout gives one. */
export function usualSize(name: string): readonly [width: number, height: number] {
  return sizes.find(([pattern]) => pattern.test(name))?.slice(1) as [number, number] | undefined ?? [100, 100];
}

const sizes: readonly (readonly [pattern: RegExp, width: number, height: number])[] = [
  [/tips_common_quality/, 608, 194],
  [/\$bar/, 44, 44],
  [/hongdian/, 28, 28],
  [/btn_light|btn_common_duan|btn_shangye_|btn_zhandou|qianwang/, 180, 66],
  [/yilingqu|weidacheng|img_common_yi|txt_comm+on/, 130, 76],
  [/icon\/title|font_bt|font_gongxi|chenggong/, 400, 100],
  [/num_common_(zl|18|fh)/, 520, 44],
  [/(num|sz)_|_shuzi|font_zuoqi_jie/, 300, 44],
  [/dikuang|huode0\d/, 720, 667],
  [/bg_common_beijing/, 960, 1280],
  [/bj_tongyong|image_.*bg\d?\.jpg|_bg2\./, 720, 1280],
  [/daohanglandi/, 960, 180],
  [/daohanglan/, 980, 124],
  [/tanchaung|tanchuang|panel_common/, 661, 790],
  [/img_paihang|floor_ph|bg_dasai/, 644, 106],
  [/tipstop/, 608, 194],
  [/banner|xuanchuan|image_xf/, 640, 220],
  [/bg_(?!mask)/, 660, 360],
  [/pro_|jindu/, 260, 26],
  [/vip|VIP/, 130, 48],
  [/btn_xfy_xq/, 545, 57],
  [/heidi|djs|_jsk|paomadeng|wenzi|shanghai0|guishu|dt_tishi|zhulibj|_bt\.|_xian\d*\.|fgx|line_/, 300, 44],
  [/icon_partner_(s|u|r)/, 90, 46],
  [/mzdi|dengji|tips_|guanqia|txt_|title|tittle|font_/, 200, 52],
  [/img_hb_|dt_tongyong/, 176, 250],
  [/logo(?!ut)/, 560, 240],
  [/\.jpg/, 344, 344],
  [/btn_.*(huang|hong|lv|tongyong_\d|tonyong_\d|dlyx)/, 200, 70],
];
