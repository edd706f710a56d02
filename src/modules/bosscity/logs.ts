/** A line of a log: when it happened, and what, as HTML. */
export class CommonLogDialogueItemInfo {
  constructor(
    readonly time: number,
    readonly text: string,
  ) {}
}

export interface LogPage {
  readonly title: string;
  readonly items: readonly CommonLogDialogueItemInfo[];
}

/** What the log dialog shows: pages in their order. */
export class CommonLogDialoguePanelInfo {
  readonly pages: LogPage[] = [];

  addPage(title: string, items: readonly CommonLogDialogueItemInfo[]): this {
    this.pages.push({ title, items });
    return this;
  }
}
