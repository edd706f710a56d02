/*
 * Declares two shaders as the module loads and gives each a material class that names it. The
 * skinned one adds joints, weights and a uniform that its setter fills.
 */
import { CustomMaterial } from "./CustomMaterial";
import { MaterialInitializer } from "./MaterialInitializer";

const ATTRIBUTES = { position: "aPosition", uv: "aUV" };
const UNIFORMS = { 1: "uTexture", 9: "uColorMatrix" };

MaterialInitializer.declareShader("avatar_shader", ATTRIBUTES, UNIFORMS);
MaterialInitializer.declareShader(
  "avatar_skinned_shader",
  { ...ATTRIBUTES, joints: "aJoints", weights: "aWeights" },
  { ...UNIFORMS, 0: "uSkin" },
);

/** The most joints that the shader has room for. */
export const MOST_JOINTS = 24;

export class AvatarMaterial extends CustomMaterial {
  constructor() {
    super("avatar_shader");
  }
}

export class AvatarSkinnedMaterial extends CustomMaterial {
  constructor() {
    // Twelve floats are three vec4 for a joint, so 24 joints take 288 floats in 72 vec4.
    super("avatar_skinned_shader", {
      uSkin: { value: new Float32Array(MOST_JOINTS * 12), type: "vec4<f32>", size: MOST_JOINTS * 3 },
    });
  }

  /** Twelve numbers for each joint. */
  set skinnedData(value: Float32Array) {
    // A shorter array leaves the later joints as they were; one of more than 288 floats throws a
    // RangeError.
    (this.values.uniforms.uSkin as Float32Array).set(value);
  }
}
