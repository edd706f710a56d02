/*
 * Runs an emitter's particles on the CPU side. Each frame moves a private clock on, retires dead
 * particles, frees their slots and then lets bursts and the steady stream write newborn ones into
 * the ring. Before drawing, the slots written since the last upload go to the GPU, and the living
 * range is drawn in one piece or two. Four indices share the ring and follow each other round it:
 * retired, active, new, free. Rendering must prepare first and draw only if that returned true,
 * since the draw count it raises also decides when slots come free.
 */
import type { Shader, State, WebGLRenderer } from "pixi.js";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import type {
  ColorOverLifetime,
  RotationOverLifetime,
  SizeOverLifetime,
  TextureSheetAnimation,
  Vector3,
  VelocityOverLifetime,
} from "./modules";
import { showColor, showRotation, showSheet, showSize, showVelocity } from "./moduleValues";
import { ParticleGeometry } from "./ParticleGeometry";
import { drawFrom, Rand, STREAMS, Stream, seedStreams } from "./Rand";
import { type Shape, startFrom } from "./Shape";
import { SnowflakeParticle3D } from "./SnowflakeParticle3D";
import { SnowflakeParticleData } from "./SnowflakeParticleData";
import { SnowflakeParticleParameters } from "./SnowflakeParticleParameters";

/** The most time that one frame lets pass. */
const LONGEST_FRAME = 1 / 3;
/** The GPU may still draw from a slot for so many frames. */
const DRAWS_IN_FLIGHT = 3;
/**
 * Seconds by which a particle may count as dead too early. Birth and lifetime are read back from
 * 32-bit floats, so an exact comparison could miss by a rounding error.
 */
const ALMOST = 0.0001;

/**
 * Scratch vectors shared by all systems. `emit` fills both anew each time, and `addParticle`
 * copies them into the slot before the next particle can overwrite them.
 */
const place: Vector3 = [0, 0, 0];
const direction: Vector3 = [0, 0, 1];

/**
 * The particles of an emitter. What a particle starts with is worked out at its birth and kept in a ring of slots; how
 * it goes on is up to the shader, until its slot is needed again.
 */
export class SnowflakeParticleSystem extends SnowflakeParticleParameters {
  /** @internal The slots of the ring; one always stays free. */
  _bufferMaxParticles = 1;
  /** @internal The oldest dead particle whose slot is still taken. */
  _firstRetiredElement = 0;
  /** @internal The oldest living particle. */
  _firstActiveElement = 0;
  /** @internal The first particle that the GPU doesn't know yet. */
  _firstNewElement = 0;
  /** @internal The slot for the next particle. */
  _firstFreeElement = 0;
  /** @internal */
  _drawCounter = 0;
  /** @internal Seconds since the emitter was made. */
  _currentTime = 0;
  /** @internal Null means fresh random numbers. */
  _rand: Rand | null = null;
  /** @internal */
  readonly _randomSeeds = new Uint32Array(STREAMS);
  /** @internal */
  _geometry: ParticleGeometry | null = null;
  private _isEmitting = false;
  private _isPlaying = false;
  private _isPaused = false;
  /**
   * Unlike `_currentTime`, this falls back at the end of each cycle and is set to zero by `play`
   * and `stop`.
   */
  private _emissionTime = 0;
  private _totalDelayTime = 0;
  private _playStartDelay = 0;
  /** When the last particle of the steady stream was due. */
  private _frameRateTime = 0;
  /**
   * The next burst to go off in this cycle. It outlives the frame, so that no burst is counted
   * twice.
   */
  private _burstsIndex = 0;
  /**
   * The frame in which `play` was last called; -1 before the first call.
   */
  private _playFrame = -1;
  /**
   * Set by `simulate` so that the next frame update leaves the result untouched.
   */
  private _simulated = false;
  private _shape: Shape | null = null;
  /**
   * The modules are kept here as well as shown to the shader, because `putRandoms` looks at their
   * types at every birth.
   */
  private _velocityOverLifetime: VelocityOverLifetime | null = null;
  private _colorOverLifetime: ColorOverLifetime | null = null;
  private _sizeOverLifetime: SizeOverLifetime | null = null;
  private _rotationOverLifetime: RotationOverLifetime | null = null;
  private _textureSheetAnimation: TextureSheetAnimation | null = null;

  constructor(private readonly _owner: SnowflakeParticle3D) {
    super();
    // Field initialisers run right after `super()`, so the arrow function at the end of the class
    // already exists here.
    _owner.on("activeinhierarchychanged", this, this._onActiveChanged);
  }

  // ---- state

  /** How many particles there can be. Another number loses those that are there. */
  get maxParticles(): number {
    return this._bufferMaxParticles - 1;
  }

  set maxParticles(value: number) {
    if (value === this.maxParticles) return;
    // One slot more than asked for: with every slot taken, the free index would meet the retired
    // one, and a full ring would look like an empty one.
    this._bufferMaxParticles = value + 1;
    this._initBufferDatas();
  }

  /** Playing, or still showing particles. */
  get isAlive(): boolean {
    // Dead particles whose slots are not yet free count too, so that the updates go on until the
    // ring has been emptied.
    return this._isPlaying || this._firstRetiredElement !== this._firstFreeElement;
  }

  get isEmitting(): boolean {
    return this._isEmitting;
  }

  get isPlaying(): boolean {
    return this._isPlaying;
  }

  get isPaused(): boolean {
    return this._isPaused;
  }

  /** The time in the current cycle. */
  get emissionTime(): number {
    return Math.min(this._emissionTime, this.duration);
  }

  get aliveParticleCount(): number {
    // Counts slots from the oldest one still taken up to the last upload, including dead ones that
    // wait to be freed. Across the seam the difference is negative: with 10 slots, retired at 8
    // and new at 2, -6 + 10 gives 4.
    const count = this._firstNewElement - this._firstRetiredElement;
    return count < 0 ? count + this._bufferMaxParticles : count;
  }

  // ---- modules; a change inside one counts once it is assigned again

  get shape(): Shape | null {
    return this._shape;
  }

  set shape(value: Shape | null) {
    const define = SnowflakeParticle3D.SHADERDEFINE_SHAPE;
    this._owner.particleRender.change([define], value?.enable ? define : 0);
    this._shape = value;
  }

  get velocityOverLifetime(): VelocityOverLifetime | null {
    return this._velocityOverLifetime;
  }

  set velocityOverLifetime(value: VelocityOverLifetime | null) {
    showVelocity(this._owner.particleRender, value);
    this._velocityOverLifetime = value;
  }

  get colorOverLifetime(): ColorOverLifetime | null {
    return this._colorOverLifetime;
  }

  set colorOverLifetime(value: ColorOverLifetime | null) {
    showColor(this._owner.particleRender, value);
    this._colorOverLifetime = value;
  }

  get sizeOverLifetime(): SizeOverLifetime | null {
    return this._sizeOverLifetime;
  }

  set sizeOverLifetime(value: SizeOverLifetime | null) {
    showSize(this._owner.particleRender, value);
    this._sizeOverLifetime = value;
  }

  get rotationOverLifetime(): RotationOverLifetime | null {
    return this._rotationOverLifetime;
  }

  set rotationOverLifetime(value: RotationOverLifetime | null) {
    showRotation(this._owner.particleRender, value);
    this._rotationOverLifetime = value;
  }

  get textureSheetAnimation(): TextureSheetAnimation | null {
    return this._textureSheetAnimation;
  }

  set textureSheetAnimation(value: TextureSheetAnimation | null) {
    showSheet(this._owner.particleRender, value);
    this._textureSheetAnimation = value;
  }

  // ---- control

  /** Starts the cycle from its beginning. */
  play(): void {
    this._burstsIndex = 0;
    this._isEmitting = this._isPlaying = true;
    this._isPaused = false;
    this._emissionTime = this._totalDelayTime = 0;
    // Has to come before the start delay is drawn, since that draw already uses `_rand` and the
    // seeds.
    this._rand = this.autoRandomSeed ? null : new Rand();
    if (this._rand) seedStreams(this._randomSeeds, this.randomSeed);
    this._playStartDelay = this.drawStartDelay();
    // Measured on the system's own clock, which `play` doesn't reset; particles still living from
    // an earlier run keep their right age.
    this._frameRateTime = this._currentTime + this._playStartDelay;
    this._playFrame = timer.frame;
    this._simulated = false;
    this.event("played");
  }

  /** Time stands still until the next `play`. */
  pause(): void {
    this._isPaused = true;
    this.event("paused");
  }

  /** No new particles; those that live go on to their end. */
  stop(): void {
    this._burstsIndex = 0;
    this._isEmitting = this._isPlaying = false;
    this._emissionTime = 0;
    this.event("stopped");
  }

  /** Lets time pass at once, from the start or from now on, and pauses. */
  simulate(time: number, restart = true): void {
    this._simulated = true;
    // A restart puts the clock straight to `time` and makes up the births before it in one go.
    // Otherwise the time is added through `update`, which emits nothing while paused, hence the
    // flag is lifted first.
    if (restart) {
      this._clear();
      this._burstsIndex = 0;
      this._emissionTime = this._totalDelayTime = 0;
      this._currentTime = time;
      this._frameRateTime = this._playStartDelay;
      if (time < this._playStartDelay) this._totalDelayTime = time;
      else if (this.emission.enbale) this.advanceEmission(time, time);
    } else {
      this._isPaused = false;
      this.update(time);
    }
    this.pause();
  }

  /** Adds a particle born at a time; false when there is no room. */
  emit(time: number): boolean {
    const shape = this._shape;
    if (shape?.enable) {
      // Wraps a stream as a function, so that the shape takes as many random numbers as it needs
      // without touching the other streams.
      const draw = (stream: Stream) => (): number => this._draw(stream);
      startFrom(shape, place, direction, draw(Stream.shapePosition), draw(Stream.shapeDirection));
    } else {
      place.fill(0);
      direction.fill(0);
      direction[2] = 1;
    }
    return this.addParticle(place, direction, time);
  }

  /** The same at a place of its own; false when there is no room. */
  addParticle(position: Readonly<Vector3>, towards: Readonly<Vector3>, time: number): boolean {
    const next = this.after(this._firstFreeElement);
    const geometry = this._geometry;
    // The slot after the free one must not be the oldest taken one, or the ring would close.
    // Without geometry there is nowhere to write.
    if (!geometry || next === this._firstRetiredElement) return false;
    if (this.simulationSpace === 0) this._owner._findPlace();
    // The class itself serves as the record: `create` fills its static fields, which hold only
    // until the next particle.
    const data = SnowflakeParticleData;
    data.create(this, this._owner.particleRender, this._owner.transform);
    // Already dead at birth: no slot is used, but the answer is still true, because false would
    // end the loop in `emitSteadily`.
    if (this._currentTime - time >= data.startLifeTime) return true;

    const { vertices } = geometry;
    // A direction of length zero is divided by 1 and stays zero instead of turning into NaN.
    const length = Math.hypot(...towards) || 1;
    let at = geometry.startOf(this._firstFreeElement);
    const put = (values: readonly number[]): void => {
      for (const value of values) vertices[at++] = value;
    };
    // The order of these writes is the layout of a slot's vertex data; moving one shifts
    // everything after it.
    put(position);
    vertices[at++] = data.startLifeTime;
    for (const part of towards) vertices[at++] = part / length;
    vertices[at++] = time;
    put(data.startColor);
    put(data.startSize);
    put(data.startRotation);
    vertices[at++] = data.startSpeed;
    // `at` is passed by value, so the eight places for random numbers are skipped here, whether
    // they were filled or not.
    this.putRandoms(vertices, at);
    at += 8;
    if (this.simulationSpace === 0) {
      put(data.simulationWorldPostion);
      put(data.simulationWorldRotation);
    }
    // Needs the slot fully written, and comes before the free index moves on and makes it part of
    // the ring.
    geometry.complete(this._firstFreeElement);
    this._firstFreeElement = next;
    return true;
  }

  cloneTo(dest: SnowflakeParticleSystem): void {
    dest.copyParameters(this);
    dest.maxParticles = this.maxParticles;
    dest.shape = structuredClone(this._shape);
    dest.velocityOverLifetime = structuredClone(this._velocityOverLifetime);
    dest.colorOverLifetime = structuredClone(this._colorOverLifetime);
    dest.sizeOverLifetime = structuredClone(this._sizeOverLifetime);
    dest.rotationOverLifetime = structuredClone(this._rotationOverLifetime);
    dest.textureSheetAnimation = structuredClone(this._textureSheetAnimation);
    dest._isEmitting = this._isEmitting;
    dest._isPlaying = this._isPlaying;
    dest._isPaused = this._isPaused;
    dest._playStartDelay = this._playStartDelay;
    // Each system has a clock of its own.
    dest._frameRateTime = this._frameRateTime - this._currentTime + dest._currentTime;
    dest._emissionTime = this._emissionTime;
    dest._totalDelayTime = this._totalDelayTime;
    dest._burstsIndex = this._burstsIndex;
    // A generator of its own, so that copy and original don't draw from the same object; null
    // stays null.
    dest._rand = this._rand && new Rand();
    dest._randomSeeds.set(this._randomSeeds);
  }

  // ---- frames

  /** @internal Runs every frame while the emitter is on the stage. */
  _updateEmission(): void {
    // Off the screen the clock stands still too, so particles don't age there.
    if (!Stage.instance.onScreen || !this.isAlive) return;
    if (this._simulated) {
      this._simulated = false;
      return;
    }
    // The time of the frame in which `play` was called had passed before the start, so it doesn't
    // count. An elapsed time of zero still runs `update`, which can free slots.
    const stands = this._isPaused || this._playFrame === timer.frame;
    try {
      this.update(stands ? 0 : Math.min(timer.delta / 1000, LONGEST_FRAME));
    } catch (error) {
      // Stopping keeps a failing emission from raising the same error again in every frame.
      console.error("the particles of", this._owner.name, error);
      this.stop();
    }
  }

  /** @internal Sends new particles to the GPU; false when there is nothing to draw. */
  _prepareRender(): boolean {
    const geometry = this._geometry;
    if (!geometry) return false;
    const [from, to] = [this._firstNewElement, this._firstFreeElement];
    // New particles may run over the end of the ring. With 10 slots, new at 8 and free at 2, slots
    // 8 to 9 go up first, then 0 to 1.
    if (from <= to) {
      geometry.upload(from, to);
    } else {
      geometry.upload(from, this._bufferMaxParticles);
      geometry.upload(0, to);
    }
    this._firstNewElement = to;
    // Counts even when nothing is left to draw; otherwise the last dead particles would never
    // reach the age at which `free` lets them go.
    this._drawCounter++;
    return this._firstActiveElement !== this._firstFreeElement;
  }

  /** @internal */
  _render(renderer: WebGLRenderer, shader: Shader, state: State): void {
    const geometry = this._geometry;
    if (!geometry) return;
    const draw = (from: number, to: number): void => {
      const [start, size] = [from * geometry.indexCount, (to - from) * geometry.indexCount];
      renderer.encoder.draw({ geometry: geometry._geometry, shader, state, start, size });
    };
    // Equal indices would fall through to the drawing of the whole ring, so this may run only
    // after `_prepareRender` has returned true.
    const [from, to] = [this._firstActiveElement, this._firstFreeElement];
    if (from < to) {
      draw(from, to);
      return;
    }
    draw(from, this._bufferMaxParticles);
    if (to > 0) draw(0, to);
  }

  // ---- the ring

  /** @internal Makes room for all particles, after their number, mode or mesh has changed. */
  _initBufferDatas(): void {
    this._geometry?.destroy();
    this._geometry = null;
    this._clear();
    const { renderMode, mesh } = this._owner.particleRender;
    // With no mode, or mesh mode without a mesh, the geometry stays null; births are then refused
    // and nothing is drawn.
    if (renderMode === -1 || (renderMode === 4 && !mesh)) return;
    this._geometry = new ParticleGeometry(this._bufferMaxParticles, renderMode === 4 ? mesh : null);
  }

  /** @internal Forgets all particles. */
  _clear(): void {
    this._firstRetiredElement = this._firstActiveElement = this._firstNewElement = this._firstFreeElement = 0;
  }

  /** @internal */
  _draw(stream: Stream): number {
    return drawFrom(stream, this._rand, this._randomSeeds);
  }

  /** @internal */
  _destroy(): void {
    timer.clear(this, this._updateEmission);
    this._geometry?.destroy();
    this._geometry = null;
    this._clear();
    this._isPlaying = this._isEmitting = false;
    this.offAll();
  }

  private update(elapsed: number): void {
    const { renderMode, mesh } = this._owner.particleRender;
    if (renderMode === 4 && !mesh) return;
    this._currentTime += elapsed;
    // Dead particles are retired and their slots freed before emission, so that newborn ones can
    // use them in the same frame.
    this.retire();
    this.free();
    this._totalDelayTime += elapsed;
    // During the start delay living particles still age and die; only emission waits.
    if (this._totalDelayTime < this._playStartDelay) return;
    if (!this.emission.enbale || !this._isEmitting || this._isPaused) return;
    this.advanceEmission(elapsed, this._currentTime);
  }

  /**
   * Goes from the oldest and stops at the first that still lives, so a short-lived particle behind
   * a longer-lived one keeps its slot until that one has gone. It also stops at the first particle
   * not yet uploaded.
   */
  private retire(): void {
    const geometry = this._geometry;
    while (geometry && this._firstActiveElement !== this._firstNewElement) {
      const slot = this._firstActiveElement;
      const age = this._currentTime - geometry.birthOf(slot);
      if (age + ALMOST < geometry.lifetimeOf(slot)) return;
      // Overwrites the birth time, no longer needed, with the draw count; `free` reads it back
      // through `birthOf`.
      geometry.stamp(slot, this._drawCounter);
      this._firstActiveElement = this.after(slot);
    }
  }

  private free(): void {
    const geometry = this._geometry;
    while (geometry && this._firstRetiredElement !== this._firstActiveElement) {
      const since = this._drawCounter - geometry.birthOf(this._firstRetiredElement);
      // A slot stamped at draw 10 comes free once the counter stands at 13. Later slots have the
      // same or a higher stamp, so the search can end here.
      if (this.isPerformanceMode && since < DRAWS_IN_FLIGHT) return;
      this._firstRetiredElement = this.after(this._firstRetiredElement);
    }
  }

  private after(slot: number): number {
    return slot + 1 < this._bufferMaxParticles ? slot + 1 : 0;
  }

  // ---- emission

  private advanceEmission(elapsed: number, time: number): void {
    const before = this._emissionTime;
    this._emissionTime += elapsed;
    let count = this.countBursts(before, this._emissionTime);
    if (this._emissionTime > this.duration) {
      if (!this.looping) {
        this.emitBursts(count, time);
        this.stop();
        return;
      }
      this._emissionTime -= this.duration;
      this.event("complete");
      this._burstsIndex = 0;
      count += this.countBursts(0, this._emissionTime);
    }
    this.emitBursts(count, time);
    this.emitSteadily(time);
  }

  private countBursts(from: number, to: number): number {
    const { bursts } = this.emission;
    let count = 0;
    for (let burst = bursts[this._burstsIndex]; burst; burst = bursts[++this._burstsIndex]) {
      // The start is included and the end is not, so a burst on the border of two frames goes off
      // once. Breaking at the first one outside requires bursts sorted by time.
      if (burst.time < from || burst.time >= to) break;
      // May be a fraction: 2 to 5 particles with a draw of 0.1 give 2.3. The fractions of several
      // bursts add up.
      count += burst.minCount + (burst.maxCount - burst.minCount) * this._draw(Stream.burstCount);
    }
    return count;
  }

  private emitBursts(count: number, time: number): void {
    const room = this.maxParticles - this.aliveParticleCount;
    // A fractional count rounds up, as 2.3 lets i be 0, 1 and 2. The room only limits the tries;
    // `addParticle` still refuses when the ring is full.
    for (let i = 0; i < Math.min(count, room); i++) this.emit(time);
  }

  private emitSteadily(time: number): void {
    const { emissionRate } = this.emission;
    const longest = this._maxStartLifetime;
    if (emissionRate <= 0 || longest <= 0) return;
    // With a rate of 10 a particle is due every 0.1 seconds. If the last was due at 2.0 and the
    // clock shows 2.25, two are born, at 2.1 and 2.2, each with its own birth time rather than
    // that of the frame.
    const step = 1 / emissionRate;
    this._frameRateTime += step;
    // What would be dead by now is not even born.
    const late = this._currentTime - this._frameRateTime;
    // Skips whole lifetimes. With the clock at 10, a particle due at 0.1 and a longest life of 5,
    // the lateness of 9.9 shrinks to 4.9, and births begin at 5.1.
    if (late > 0) this._frameRateTime = this._currentTime - (late % longest);
    while (this._frameRateTime <= time && this.emit(this._frameRateTime)) this._frameRateTime += step;
    // Back to the last multiple of the step, 2.2 in the example above. Births missed because the
    // ring was full are dropped, not made up later.
    this._frameRateTime = Math.floor(time / step) * step;
  }

  private drawStartDelay(): number {
    const { startDelayType, startDelay, startDelayMin, startDelayMax } = this;
    if (startDelayType === 0) return startDelay;
    if (startDelayType !== 1) throw new Error(`there is no start delay of type ${startDelayType}`);
    // From 1 to 3 with a draw of 0.25 this gives 1.5 seconds.
    return startDelayMin + (startDelayMax - startDelayMin) * this._draw(Stream.startDelay);
  }

  /** Values that nobody reads stay as they are in the slot. */
  private putRandoms(vertices: Float32Array, at: number): void {
    // -1 stands for a module that is missing or switched off and matches none of the types below,
    // so nothing is drawn for it.
    const type = (module: { enbale: boolean } | null, value: { type: number } | undefined): number =>
      module?.enbale && value ? value.type : -1;
    const velocity = type(this._velocityOverLifetime, this._velocityOverLifetime?.velocity);
    const rotation = type(this._rotationOverLifetime, this._rotationOverLifetime?.angularVelocity);
    const sheet = this._textureSheetAnimation;
    if (velocity === 2 || velocity === 3) {
      // Offsets from `at` are fixed: 1 colour, 2 size, 3 rotation, 4 frame, 5 to 7 velocity by
      // axis. They belong to the slot's layout, whatever the order of the draws here.
      for (let axis = 0; axis < 3; axis++) vertices[at + 5 + axis] = this._draw(Stream.velocity);
    }
    if (type(this._colorOverLifetime, this._colorOverLifetime?.color) === 3) {
      vertices[at + 1] = this._draw(Stream.color);
    }
    if (type(this._sizeOverLifetime, this._sizeOverLifetime?.size) === 2) vertices[at + 2] = this._draw(Stream.size);
    if (rotation === 2 || rotation === 3) vertices[at + 3] = this._draw(Stream.rotation);
    if (sheet?.enable && sheet.frame.type === 3) vertices[at + 4] = this._draw(Stream.frame);
  }

  private readonly _onActiveChanged = (isActive: boolean): void => {
    if (!isActive) {
      timer.clear(this, this._updateEmission);
      return;
    }
    timer.eachFrame(this, this._updateEmission);
    // With `playOnAwake` each return to the stage starts the cycle anew; without it the emitter
    // goes on from where its clock stopped.
    if (this.playOnAwake) this.play();
  };
}
