/** Colours 1 to 7 of what is common to what is rarest. */
const QUALITIES = ["#ffffff", "#ffffff", "#3fa8ff", "#c46bff", "#ff9b37", "#f5424f", "#ffd592", "#2be45c"] as const;
/**
 * Runs parallel to `QUALITIES`: both need an entry for each quality, at the same index.
 */
const QUALITY_WORDS = ["白", "白", "蓝", "紫", "橙", "红", "金", "绿"] as const;

export const COLOR_WHITE = "#ffffff";
export const COLOR_RED = "#ef432c";
export const COLOR_GREEN = "#2be45c";

/**
 * Quality 4 gives "#ff9b37"; 8 lies beyond the list and gives white.
 */
export const getColorByQuality = (quality: number): string => QUALITIES[quality] ?? COLOR_WHITE;
export const getColorNameByQuality = (quality: number): string => QUALITY_WORDS[quality] ?? "白";
