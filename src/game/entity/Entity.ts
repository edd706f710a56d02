/*
 * Keeps components by class and drives them through entry, frames, leaving and destruction, on top
 * of the listeners inherited from MessageDispatcher. Components may be added before or after
 * entry, but get updates only while the entity is entered. Leaving keeps them, so the entity can
 * enter again; destruction drops the map, and addComponent throws from then on.
 */
import type { EntityComponent } from "./EntityComponent";
import { MessageDispatcher } from "./MessageDispatcher";

// biome-ignore lint/suspicious/noExplicitAny: the arguments are checked where the class is named
export type ComponentClass<T extends EntityComponent = EntityComponent> = new (owner: any, ...args: any[]) => T;
/**
 * The constructor's parameters without the owner, which addComponent passes itself: (owner, speed)
 * leaves [speed].
 */
type ArgumentsOf<C extends ComponentClass> = ConstructorParameters<C> extends [unknown, ...infer Rest] ? Rest : never;

/** Something in the world: one component of each class, and messages between them. */
export class Entity extends MessageDispatcher {
  private components: Map<ComponentClass, EntityComponent> | null = new Map();
  /** Those that do something on every frame. */
  private updated: readonly EntityComponent[] = [];
  private entered = false;
  private valid = true;

  get isEnter(): boolean {
    return this.entered;
  }

  /** In the world, and not destroyed. */
  get isValid(): boolean {
    return this.valid && this.entered;
  }

  addComponent<C extends ComponentClass>(Class: C, ...args: ArgumentsOf<C>): InstanceType<C> {
    if (!this.components || this.components.has(Class)) throw new Error(`${Class.name} is there already`);
    const component = new Class(this, ...args) as InstanceType<C>;
    this.components.set(Class, component);
    // A new array instead of a push: an update loop under way keeps the old one, so the newcomer
    // gets its first update on the next frame.
    if (component.update) this.updated = [...this.updated, component];
    if (this.entered) component.setup();
    return component;
  }

  /** Finds a component by exactly its class. */
  getComponent<T extends EntityComponent>(Class: ComponentClass<T>): T | undefined {
    return this.components?.get(Class) as T | undefined;
  }

  /** Finds the first component of a class or of one that is derived from it. */
  getComponentByCls<T extends EntityComponent>(Class: abstract new (...args: never[]) => T): T | undefined {
    for (const component of this.components?.values() ?? []) if (component instanceof Class) return component;
    return undefined;
  }

  removeComponent(Class: ComponentClass): boolean {
    const component = this.components?.get(Class);
    if (!component) return false;
    if (this.entered) {
      component.teardown();
      component.removeListeners();
    }
    component.destory();
    this.components?.delete(Class);
    this.updated = this.updated.filter((other) => other !== component);
    return true;
  }

  enter(): void {
    if (this.entered) return;
    // Set before the loop: a component added by another's setup is then set up by addComponent,
    // and the copy in each() does not reach it a second time.
    this.entered = true;
    this.each((component) => {
      component.baseSetup();
      component.setup();
    });
  }

  leave(): void {
    if (!this.entered) return;
    this.entered = false;
    this.each((component) => {
      component.baseTeardown();
      component.teardown();
      component.removeListeners();
    });
  }

  update(): void {
    if (this.entered) for (const component of this.updated) component.update?.();
  }

  destory(): void {
    this.valid = false;
    if (this.components) {
      if (this.entered) {
        // All are torn down before the first is destroyed, and the map is still there, so teardown
        // can find the other components.
        this.each((component) => {
          component.teardown();
          component.removeListeners();
        });
      }
      this.each((component) => component.destory());
      this.components = null;
      this.updated = [];
      this.entered = false;
    }
    this.offAll();
  }

  private each(run: (component: EntityComponent) => void): void {
    // Walks a copy, so components may be added or removed meanwhile without changing this round.
    for (const component of [...(this.components?.values() ?? [])]) run(component);
  }
}
