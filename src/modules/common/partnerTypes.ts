const ICONS = ["common/icon_common_gongji.png", "common/icon_common_fangyu.png", "common/icon_common_fuzhu.png"];

/** What partners and pets are for, by type from 1. */
export const PARTNER_TYPES = ["攻击", "防御", "辅助"] as const;

export const getIconPartnerType = (type: number): string => ICONS[type - 1] ?? "";
