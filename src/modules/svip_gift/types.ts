/** The types of packs that have a window, with its function. */
export const types = [
  { type: 2, panelId: 701, funcId: 902130, label: "灵宠豪礼" },
  { type: 10, panelId: 902131, funcId: 902131, label: "霓裳豪礼" },
  { type: 86299, panelId: 902132, funcId: 86299, label: "限时豪礼" },
] as const;

export const typeOfPanel = (panelId: number): number => types.find((one) => one.panelId === panelId)?.type ?? 0;
