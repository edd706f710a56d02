/**
 * Title pictures shown for a successful forging and dismantling.
 */
export const FORGED = "resources/icon/title/font_hechengchenggong.png";
export const TAKEN_APART = "resources/icon/title/img_jinjie_fenjiechenggong.png";
