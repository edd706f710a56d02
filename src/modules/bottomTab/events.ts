export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The colours of the screen's frame. */
    UI_THEME_CHANGE: [theme: number];
    PANEL_FULL_OPENED: [];
    PANEL_FULL_CLOSED: [];
  }
}
