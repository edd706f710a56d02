/**
 * Merges the window and field-card events into the shared event map, each with its argument list.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PANEL_OPEN: [windowId: number];
    PANEL_CLOSE: [windowId: number];
    PANEL_OPENED: [dialogId: number];
    ViewTopCloseButtonClick: [];
    FIELD_CARDS_CHANGE: [];
  }
}
