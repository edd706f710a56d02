/*
 * Hands out effects that were given back before it loads new ones. The map finds an entry by its
 * url and the heap orders the same entries by timeout, so an entry has to join and leave both
 * together. A timer disposes of what has run out.
 */
import { timer } from "../../engine/time/Timer";
import { Heap } from "../../utils/collections/Heap";
import { SnowflakeParticleBundle } from "./SnowflakeParticleBundle";

const KEEP_MS = 60 * 1000;
const CHECK_MS = 1000;

interface Entry {
  readonly url: string;
  pointer: number;
  /** When the effects are let go, in milliseconds since the epoch. */
  timeout: number;
  readonly bundles: SnowflakeParticleBundle[];
}

/** Keeps released particle effects for a minute: the same ones are often wanted again. */
export class ParticlePool {
  private static _instance: ParticlePool | null = null;

  static get instance(): ParticlePool {
    ParticlePool._instance ??= new ParticlePool();
    return ParticlePool._instance;
  }

  private readonly entries = new Map<string, Entry>();
  /**
   * The earliest timeout is on top, so recover can stop at the first entry that still has time.
   */
  private readonly heap = new Heap<Entry>((a, b) => a.timeout < b.timeout);

  constructor() {
    timer.every(CHECK_MS, this, this.recover);
  }

  loadParticle(url: string): SnowflakeParticleBundle {
    const entry = this.entries.get(url);
    const bundle = entry?.bundles.pop();
    // An entry whose effects are all in use stays in the map with an empty list; then a new effect
    // is loaded.
    if (!entry || !bundle) return SnowflakeParticleBundle.load(url);
    this.prolong(entry);
    bundle.reset();
    return bundle;
  }

  /** Gives an effect back. */
  destoryParticle(bundle: SnowflakeParticleBundle): void {
    const { url } = bundle;
    let entry = this.entries.get(url);
    // An effect that is listed twice would be handed to two users at once.
    if (bundle.destroyed || entry?.bundles.includes(bundle)) return;
    bundle.removeSelf();
    if (entry) {
      this.prolong(entry);
    } else {
      entry = { url, pointer: 0, timeout: Date.now() + KEEP_MS, bundles: [] };
      this.entries.set(url, entry);
      this.heap.push(entry);
    }
    entry.bundles.push(bundle);
  }

  private prolong(entry: Entry): void {
    entry.timeout = Date.now() + KEEP_MS;
    // The heap sorts by timeout, so it must hear of each change to it.
    this.heap.updateElement(entry);
  }

  private recover(): void {
    const now = Date.now();
    for (let entry = this.heap.top; entry && entry.timeout <= now; entry = this.heap.top) {
      this.heap.pop();
      this.entries.delete(entry.url);
      for (const bundle of entry.bundles) bundle.dispose();
    }
  }
}
