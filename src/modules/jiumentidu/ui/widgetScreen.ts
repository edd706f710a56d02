/** Widgets lie over the whole screen and let taps through. */
export const widgetScreen = { width: 720, height: 1280, centerX: 0, centerY: 0, mouseThrough: true } as const;
