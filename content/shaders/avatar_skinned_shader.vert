#version 300 es
in vec2 aPosition;
in vec2 aUV;
in vec4 aJoints;
in vec4 aWeights;
out vec2 vUV;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
/* Three rows for each of up to 24 joints. */
uniform vec4 uSkin[72];

vec3 moved(float joint, vec4 place) {
  int row = int(joint) * 3;
  return vec3(dot(uSkin[row], place), dot(uSkin[row + 1], place), dot(uSkin[row + 2], place));
}

void main() {
  vUV = aUV;
  vec4 place = vec4(aPosition, 0.0, 1.0);
  vec3 skinned = moved(aJoints.x, place) * aWeights.x + moved(aJoints.y, place) * aWeights.y +
    moved(aJoints.z, place) * aWeights.z + moved(aJoints.w, place) * aWeights.w;
  vec3 shown = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(skinned.xy, 1.0);
  gl_Position = vec4(shown.xy, 0.0, 1.0);
}
