import type { AttrPair } from "../../utils/attr/attributes";
import { WindowManager } from "../core/WindowManager";
import type { Step } from "../itemTip/comp/TipCompStep";

/** A tip that follows its feature while it is open: `refresh` asks for its record anew. */
class LiveTip<R> {
  private record: () => R | null = () => null;

  constructor(private readonly windowId: number) {}

  /** Nothing opens without a record. */
  show(record: () => R | null): void {
    const first = record();
    if (!first) return;
    this.record = record;
    WindowManager.instance.openDialog(this.windowId, first);
  }

  refresh(): void {
    const now = WindowManager.instance.isOpened(this.windowId) ? this.record() : null;
    if (now) WindowManager.instance.open(this.windowId, now);
  }

  close(): void {
    WindowManager.instance.close(this.windowId);
  }
}

/** A slot that is fed with items until it rises. */
export interface Upgrade {
  readonly icon: string;
  readonly title: string;
  readonly quality: number;
  readonly power: number;
  readonly star?: number;
  readonly attrs: readonly AttrPair[];
  /** How much of the next rise is there. */
  readonly progress?: readonly [fed: number, needed: number] | null;
  readonly step: Step;
}

/** A talent, which is a skill with a place in a tree. */
export interface Talent {
  readonly skill: number;
  readonly level: number;
  /** HTML: what it takes to learn or raise it. */
  readonly condition: string;
  readonly isFull: boolean;
  readonly activateOrUp?: () => void;
}

export const upgradeTip = new LiveTip<Upgrade>(512);
export const talentTip = new LiveTip<Talent>(513);
