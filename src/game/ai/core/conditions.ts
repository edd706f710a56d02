/** A question about the world. */
export interface Condition {
  check(): boolean;
  reset(): void;
}

export class ConditionTRUE implements Condition {
  check(): boolean {
    return true;
  }

  reset(): void {}
}

export class ConditionFALSE implements Condition {
  check(): boolean {
    return false;
  }

  reset(): void {}
}

export class ConditionNOT implements Condition {
  constructor(private readonly operand: Condition) {}

  check(): boolean {
    return !this.operand.check();
  }

  /**
   * Only the answer is inverted; the reset reaches the operand as it is.
   */
  reset(): void {
    this.operand.reset();
  }
}

abstract class Pair implements Condition {
  constructor(
    protected readonly left: Condition,
    protected readonly right: Condition,
  ) {}

  abstract check(): boolean;

  /**
   * Resets both sides, even one that the last check left unasked.
   */
  reset(): void {
    this.left.reset();
    this.right.reset();
  }
}

export class ConditionAND extends Pair {
  /**
   * A false left side decides, and the right is not asked.
   */
  check(): boolean {
    return this.left.check() && this.right.check();
  }
}

export class ConditionOR extends Pair {
  /**
   * A true left side decides, and the right is not asked.
   */
  check(): boolean {
    return this.left.check() || this.right.check();
  }
}

export class ConditionXOR extends Pair {
  /**
   * Both sides are asked each time, since neither decides alone: true and true give false.
   */
  check(): boolean {
    return this.left.check() !== this.right.check();
  }
}
