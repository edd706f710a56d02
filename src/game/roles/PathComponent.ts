/*
 * Holds the one role that the owner is after, or null. The helpers in targets decide who may be
 * one and what is in range.
 */
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { isInRange, isTarget } from "./targets";

/** Whom a role walks to. */
export class PathComponent extends RoleComponent {
  private held: Role | null = null;

  get target(): Role | null {
    return this.held;
  }

  override teardown(): void {
    this.held = null;
  }

  setTarget(role: Role | null): void {
    if (this.held === role) return;
    // A role that fails the test also drops the target held before.
    this.held = this.testTarget(role) ? role : null;
  }

  clearTarget(): void {
    this.held = null;
  }

  testTarget(role: Role | null): role is Role {
    return isTarget(this.owner, role);
  }

  /**
   * Tests again, since a role that passed when it was set may fail later.
   */
  isValidTarget(): boolean {
    return this.testTarget(this.held);
  }

  isValidRange(radius = -1): boolean {
    return isInRange(this.owner, this.held, radius);
  }
}
