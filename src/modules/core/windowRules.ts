/** How a window opens otherwise than all others. */
export interface WindowRule {
  /** Answers the window to open in its place, or 0 when the player has been told why it stays closed. */
  readonly way?: () => number;
  /** Opens it, or what stands for it, where a function leads to it. */
  readonly openByFunction?: () => void;
  /** Only one of the ranked windows shows at a time, the lowest number first; dialogs wait for it. */
  readonly rank?: number;
  /** What a ranked dialog is opened for while it still loads is shown after the first, not in its place. */
  readonly isSeenEachTime?: boolean;
  /** The ranked dialog that has told the same: closing that one is enough. */
  readonly isToldBy?: number;
  /** Comes at once even while dialogs are kept back. */
  readonly isNeverHeld?: boolean;
  /** Stays closed while the host's store reviews the game. */
  readonly isClosedInReview?: boolean;
}

/** Answers the function to go on with, or 0 when the way has done everything itself. */
export type Way = (funcId: number, param: unknown) => number;

/** Where opening a window or a function takes another way, as the features say. */
class WindowRules {
  private readonly windows = new Map<number, WindowRule>();
  private readonly ways = new Map<number, Way>();
  /** Ties the window of an activity template to the function that it serves now. */
  bindPanel: (windowId: number, funcId: number) => void = () => {};

  /** Rules of several features for one window come together. */
  add(windows: Readonly<Record<number, WindowRule>>, ways: Readonly<Record<number, Way>> = {}): void {
    for (const [id, rule] of Object.entries(windows)) this.windows.set(Number(id), { ...this.of(Number(id)), ...rule });
    for (const [id, way] of Object.entries(ways)) this.ways.set(Number(id), way);
  }

  of(windowId: number): WindowRule {
    return this.windows.get(windowId) ?? {};
  }

  /** The windows of which only one shows at a time, the highest first. */
  get ranked(): readonly number[] {
    const ranked = [...this.windows].flatMap(([id, { rank }]) => (rank === undefined ? [] : [{ id, rank }]));
    return ranked.sort((a, b) => a.rank - b.rank).map(({ id }) => id);
  }

  /** Answers 0 when the player has been told why the window stays closed. */
  windowToOpen(windowId: number): number {
    return this.of(windowId).way?.() ?? windowId;
  }

  functionToOpen(funcId: number, param: unknown = null): number {
    return this.ways.get(funcId)?.(funcId, param) ?? funcId;
  }
}

export const windowRules = new WindowRules();
