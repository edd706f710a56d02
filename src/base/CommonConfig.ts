/** The visible part of the game in pixels of the design; set by the game entry on every resize. */
export class CommonConfig {
  static viewWidth = 720;
  static viewHeight = 1280;
  /** What every screen layer is scaled by. */
  static viewScale = 1;
}
