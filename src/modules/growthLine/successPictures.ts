/** Words of the banners that celebrate a step. */
export const LEVEL_ROSE = "resources/icon/title/font_shengjichenggong.png";
export const STAR_ROSE = "resources/icon/title/font_shengjiechenggong.png";
