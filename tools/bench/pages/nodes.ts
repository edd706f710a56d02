/*
 * Compares drawing through the engine's stage with drawing a like scene straight through the
 * PixiJS renderer that the stage owns. `inStage` and `inPixi` join a set of nodes and a rule for
 * moving them into a Scene, `frameTime` runs it for some frames, and `compare` lets the two sides
 * alternate and makes a line of their best rounds. The renderer is shared, so the stage has to be
 * started before any scene is built.
 */
import { Container, Sprite as DrawnSprite, Texture as DrawnTexture } from "pixi.js";
import { Sprite } from "../../../src/engine/display/Sprite";
import { Bitmap } from "../../../src/engine/resource/Bitmap";
import { Texture } from "../../../src/engine/resource/Texture";
import { SceneNode } from "../../../src/engine/scene/SceneNode";
import { SceneQuad } from "../../../src/engine/scene/SceneQuad";
import { Stage } from "../../../src/engine/stage/Stage";
import { timer } from "../../../src/engine/time/Timer";
import { Image } from "../../../src/engine/ui/Image";

const COUNT = 2000;
const SIZE = 6;
const FRAMES = 25;
const ROUNDS = 40;
const ROLES = 200;
const PARTS = 6;

interface Scene {
  move(frame: number): void;
  draw(): void;
}

/** The mean of some frames: the page's clock is too coarse for one. */
function frameTime({ move, draw }: Scene, gl: WebGL2RenderingContext): number {
  // Reading a pixel waits for all that was drawn before: a GPU that lags behind would hold up the frames below.
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  const start = performance.now();
  // The count starts at 0 in each round, so both sides pass through the same positions: node 20
  // goes from x 20 in frame 0 to x 44 in frame 24.
  for (let frame = 0; frame < FRAMES; frame++) {
    move(frame);
    draw();
  }
  return (performance.now() - start) / FRAMES;
}

/** Rounds take turns and the best of each side counts: other work on the machine only ever adds. */
function compare(what: string, ours: Scene, bare: Scene, gl: WebGL2RenderingContext): string {
  timer.flushLater();
  const rounds = Array.from({ length: ROUNDS }, () => [frameTime(bare, gl), frameTime(ours, gl)] as const);
  const [plain, own] = [Math.min(...rounds.map(([time]) => time)), Math.min(...rounds.map(([, time]) => time))];
  return `${what}: ${own.toFixed(2)} ms a frame, bare PixiJS ${plain.toFixed(2)} ms (${(own / plain).toFixed(2)} times)`;
}

const x = (i: number, frame: number): number => (i * 37 + frame) % 720;
const y = (i: number, frame: number): number => (i * 91 + frame) % 1280;
/** Rows of the map: a walking role changes its depth a few times a second. */
const row = (i: number, frame: number): number => Math.floor(y(i, frame) / 24);

export default async function nodes(): Promise<string[]> {
  const stage = Stage.instance;
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  const renderer = stage._renderer;
  if (!renderer) throw new Error("no renderer");
  // Wraps the source of PixiJS's own white texture, so that both sides draw from the same picture.
  const texture = new Texture(new Bitmap(DrawnTexture.WHITE.source));

  const inStage = (nodes: readonly Sprite[], move: Scene["move"]): Scene => {
    const world = new Sprite();
    for (const node of nodes) world.addChild(node);
    return {
      move,
      draw() {
        // The bare side's draw takes this world off the stage. It goes back on in the first frame
        // of the next turn, within the measured time.
        if (!world.parent) stage.addChild(world);
        stage.draw();
      },
    };
  };
  const inPixi = (nodes: readonly Container[], move: Scene["move"]): Scene => {
    // Children are ordered by zIndex, which the walking groups set; the single sprites leave it
    // alone.
    const world = new Container({ sortableChildren: true });
    world.addChild(...nodes);
    return {
      move,
      draw() {
        // Leaves the engine's world without a parent, by which `inStage` knows that it must add it
        // again. A world from an earlier comparison goes the same way, as the bare side has the
        // first turn.
        stage.removeChildren();
        renderer.render(world);
      },
    };
  };

  const picture = (): DrawnSprite => {
    const sprite = new DrawnSprite(DrawnTexture.WHITE);
    sprite.setSize(SIZE, SIZE);
    return sprite;
  };
  const quad = (): SceneQuad => {
    const made = new SceneQuad();
    made.setTexture(texture, SIZE, SIZE);
    return made;
  };
  const moving = (sprites: readonly Sprite[]): Scene =>
    inStage(sprites, (frame) =>
      sprites.forEach((sprite, i) => {
        sprite.pos(x(i, frame), y(i, frame));
        sprite.rotation = frame * 2;
      }),
    );
  const sprites = Array.from({ length: COUNT }, picture);
  const bare = inPixi(sprites, (frame) =>
    sprites.forEach((sprite, i) => {
      sprite.position.set(x(i, frame), y(i, frame));
      // PixiJS takes radians: frame 24 gives 0.8, about 46 degrees.
      sprite.rotation = frame / 30;
    }),
  );
  const images = Array.from({ length: COUNT }, () => {
    const image = new Image();
    image.size(SIZE, SIZE);
    image.graphics.drawTexture(texture, 0, 0, SIZE, SIZE);
    return image;
  });

  const roles = Array.from({ length: ROLES }, () => {
    const role = new SceneNode();
    role.addChildren(...Array.from({ length: PARTS }, quad));
    return role;
  });
  const walking = inStage(roles, (frame) =>
    roles.forEach((role, i) => {
      role.pos(x(i, frame), y(i, frame));
      // The row decides the depth, as it does for the bare groups; the factor spreads the values
      // but keeps roles of one row equal.
      role.z = row(i, frame) * 4000;
    }),
  );
  const groups = Array.from({ length: ROLES }, () => {
    const group = new Container();
    group.addChild(...Array.from({ length: PARTS }, picture));
    return group;
  });
  const bareWalking = inPixi(groups, (frame) =>
    groups.forEach((group, i) => {
      group.position.set(x(i, frame), y(i, frame));
      group.zIndex = row(i, frame);
    }),
  );

  // Scenes are built as arguments, before `compare` starts to measure, so making the nodes isn't
  // in the figures. `bare` serves the first two comparisons.
  return [
    compare(`${COUNT} moving quads`, moving(Array.from({ length: COUNT }, quad)), bare, renderer.gl),
    compare(`${COUNT} moving images`, moving(images), bare, renderer.gl),
    compare(`${ROLES} walking roles of ${PARTS} parts in their depth order`, walking, bareWalking, renderer.gl),
  ];
}
