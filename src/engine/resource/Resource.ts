import { EventDispatcher } from "../events/EventDispatcher";

/** The base of everything that holds data on the GPU. */
export abstract class Resource extends EventDispatcher {
  /** Told of every resource that has ended and had a URL, so that the loader forgets it. */
  static onEnd: ((url: string) => void) | null = null;
  /** All that live now. */
  static readonly live = new Set<Resource>();

  lock = false;
  _referenceCount = 0;
  _released = true;
  _destroyed = false;
  _lastUseFrame = -1;

  constructor(readonly _url: string | null = null) {
    super();
    Resource.live.add(this);
  }

  /** The bytes of an RGBA picture of that size. */
  static getResourceSize(width: number, height: number): number {
    return width * height * 4;
  }

  get referenceCount(): number {
    return this._referenceCount;
  }

  get destroyed(): boolean {
    return this._destroyed;
  }

  /** The bytes that this resource takes on the GPU. */
  abstract get memorySize(): number;

  /** Frees the GPU data; must be safe when there is none. */
  protected abstract disposeResource(): void;

  /** Called when the data has reached the GPU. */
  activeResource(): void {
    this._released = false;
  }

  releaseResource(force = true): boolean {
    if (!force && (this.lock || this._released)) return false;
    this.disposeResource();
    this._released = true;
    this._lastUseFrame = -1;
    this.event("released", this);
    return true;
  }

  destroy(): void {
    if (this._destroyed) return;
    this._destroyed = true;
    this.lock = false;
    this.releaseResource();
    Resource.live.delete(this);
    if (this._url) Resource.onEnd?.(this._url);
  }
}
