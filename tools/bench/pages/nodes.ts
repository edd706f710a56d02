import { Container, Sprite as DrawnSprite, Texture as DrawnTexture } from "pixi.js";
import { Bitmap } from "../../../src/engine/resource/Bitmap";
import { Texture } from "../../../src/engine/resource/Texture";
import { SceneQuad } from "../../../src/engine/scene/SceneQuad";
import { Stage } from "../../../src/engine/stage/Stage";

const COUNT = 2000;
const FRAMES = 200;

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[values.length >> 1] ?? 0;
}

function frames(move: (frame: number) => void, draw: () => void): number {
  const times: number[] = [];
  for (let frame = 0; frame < FRAMES; frame++) {
    const start = performance.now();
    move(frame);
    draw();
    times.push(performance.now() - start);
  }
  return median(times);
}

export default async function nodes(): Promise<string[]> {
  const stage = Stage.instance;
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  const renderer = stage._renderer;
  if (!renderer) throw new Error("no renderer");

  const world = new Container();
  const bare = Array.from({ length: COUNT }, () => world.addChild(new DrawnSprite(DrawnTexture.WHITE)));
  for (const sprite of bare) sprite.setSize(20, 20);
  const ours = Array.from({ length: COUNT }, () => new SceneQuad());
  const texture = new Texture(new Bitmap(DrawnTexture.WHITE.source));
  for (const quad of ours) quad.setTexture(texture, 20, 20);

  const measureBare = (): number =>
    frames(
      (frame) =>
        bare.forEach((sprite, i) => {
          sprite.position.set((i * 37 + frame) % 720, (i * 91 + frame) % 1280);
          sprite.rotation = frame / 30;
        }),
      () => renderer.render(world),
    );
  const measureOurs = (): number => {
    for (const quad of ours) stage.addChild(quad);
    const time = frames(
      (frame) =>
        ours.forEach((quad, i) => {
          quad.pos((i * 37 + frame) % 720, (i * 91 + frame) % 1280);
          quad.rotation = frame * 2;
        }),
      () => stage.draw(),
    );
    stage.removeChildren();
    return time;
  };
  const pairs = Array.from({ length: 5 }, () => [measureBare(), measureOurs()] as const);
  const plain = median(pairs.map(([time]) => time));
  const own = median(pairs.map(([, time]) => time));
  return [`a frame: ${own.toFixed(2)} ms, bare PixiJS ${plain.toFixed(2)} ms (${(own / plain).toFixed(2)} times)`];
}
