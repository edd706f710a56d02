/*
 * Runs a small world in which a walker circles among stones while the camera follows. Water goes
 * in first, so it is there while the atlas loads; stones and walker come after the wait. From then
 * on a frame callback moves the walker, its depth, the waves and the camera together. Depth
 * follows one rule: z equals the y of a node's foot.
 */
import { Sprite } from "../display/Sprite";
import { loader } from "../loader/LoaderManager";
import { Camera } from "../scene/Camera";
import { SceneMesh } from "../scene/SceneMesh";
import { SceneNode } from "../scene/SceneNode";
import { SceneQuad } from "../scene/SceneQuad";
import { Stat } from "../stage/Stat";
import { timer } from "../time/Timer";

/**
 * The product of two sines stays between -1 and 1, so a wave shifts a channel by at most 0.08:
 * green runs from 0.27 to 0.43.
 */
const WATER = {
  vertex: `in vec2 aPosition; in vec2 aUV; out vec2 vUV;
    uniform mat3 uProjectionMatrix; uniform mat3 uWorldTransformMatrix; uniform mat3 uTransformMatrix;
    void main() {
      vUV = aUV;
      gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
    }`,
  fragment: `in vec2 vUV; uniform float uTime;
    void main() {
      float wave = sin(vUV.x * 40.0 + uTime) * sin(vUV.y * 24.0 - uTime * 0.7);
      gl_FragColor = vec4(vec3(0.09, 0.35, 0.38) + wave * 0.08, 1.0);
    }`,
  uniforms: { uTime: { value: 0, type: "f32" } },
} as const;

/** A world: a camera, nodes that pass behind and before each other, pictures, and a shader of our own. */
export default async function scene(stage: Sprite): Promise<void> {
  const world = stage.addChild(new Sprite());
  const camera = new Camera(720, 1280);
  camera.attach(world);

  // The corners go round the rectangle, and the indices split it into two triangles along the
  // diagonal from 0 to 2.
  const positions = new Float32Array([0, 0, 1440, 0, 1440, 2000, 0, 2000]);
  const water = new SceneMesh(
    { positions, uvs: new Float32Array([0, 0, 1, 0, 1, 1, 0, 1]), indices: new Uint32Array([0, 1, 2, 0, 2, 3]) },
    WATER,
  );
  // Below every stone and the walker, whose z is their positive y.
  water.z = -1;
  world.addChild(water);

  await new Promise<void>((ready) => loader.load("res/atlas/common.atlas", () => ready()));
  for (let i = 0; i < 60; i++) {
    const stone = world.addChild(new SceneQuad());
    stone.setTexture(loader.getRes("common/btn_common_huang.png"), 120, 60);
    // The origin is the middle of the lower edge, so y is where the stone stands and can serve as
    // its depth.
    stone.setAnchor(0.5, 1);
    // 397 shares no factor with 1440, so no two of the 60 stones get the same x; stone 4 stands at
    // 1588 - 1440 = 148. Rows of five run from y 200 to 1740.
    stone.pos((i * 397) % 1440, 200 + Math.floor(i / 5) * 140);
    stone.z = stone.y;
  }

  const walker = world.addChild(new SceneNode());
  // The circle's lowest point is at the node's own y of 0, so the walker stands on its position as
  // the stones do.
  walker.graphics.drawCircle(0, -40, 40, "#d2402f", "#fff6dc", 4);
  const start = timer.now;
  timer.eachFrame(scene, () => {
    const passed = (timer.now - start) / 1000;
    water.uniforms.uTime = passed * 2;
    // Stays within x 360 to 1080 and y 640 to 1360. A view of 720 by 1280 centred there just
    // reaches the water's edges and never passes them.
    walker.pos(720 + Math.sin(passed * 0.7) * 360, 1000 + Math.sin(passed) * 360);
    // Renewed with every move, or the walker would keep the depth of a place it has left.
    walker.z = walker.y;
    camera.lookAt(walker.x, walker.y);
  });
  Stat.show(0, 0, 1);
}
