#version 300 es
#ifdef RENDERMODE_MESH
in vec3 aMeshPosition;
in vec4 aMeshColor;
in vec2 aMeshUV;
#else
in vec4 aCornerUV;
#endif
in vec4 aPositionLifetime;
in vec4 aDirectionTime;
in vec4 aColor;
in vec3 aSize;
in vec3 aRotation;
in float aSpeed;
in vec4 aRandom0;
in vec4 aRandom1;
in vec3 aWorldPosition;
in vec4 aWorldRotation;

out vec4 vColor;
out vec2 vUV;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform float uAlpha;

uniform vec3 uWorldPosition;
uniform vec4 uWorldRotation;
uniform vec3 uPositionScale;
uniform vec3 uSizeScale;
uniform vec3 uGravity;
uniform float uThreeDStartRotation;
uniform float uSimulationSpace;
uniform float uCurrentTime;

const int KEYS = 8;

/** A curve's value; its keys are x, its values y. */
float valueAt(vec2 curve[KEYS], float t) {
  for (int i = 1; i < KEYS; i++) {
    vec2 from = curve[i - 1];
    vec2 to = curve[i];
    if (t <= to.x) return mix(from.y, to.y, clamp((t - from.x) / max(to.x - from.x, 0.00001), 0.0, 1.0));
  }
  return curve[KEYS - 1].y;
}

/** The area below a curve from 0 to t: how far a speed has led. */
float areaUntil(vec2 curve[KEYS], float t) {
  float area = min(t, curve[0].x) * curve[0].y + max(0.0, t - curve[KEYS - 1].x) * curve[KEYS - 1].y;
  for (int i = 1; i < KEYS; i++) {
    vec2 from = curve[i - 1];
    vec2 to = curve[i];
    float span = min(t, to.x) - from.x;
    if (span > 0.0) area += span * (from.y + 0.5 * (to.y - from.y) * span / (to.x - from.x));
  }
  return area;
}

vec3 rotated(vec3 v, vec4 q) {
  return v + 2.0 * cross(q.xyz, cross(q.xyz, v) + q.w * v);
}

/** Turned around z, then x, then y. */
vec3 turned(vec3 v, vec3 angles) {
  vec3 s = sin(angles);
  vec3 c = cos(angles);
  v.xy = vec2(c.z * v.x - s.z * v.y, s.z * v.x + c.z * v.y);
  v.yz = vec2(c.x * v.y - s.x * v.z, s.x * v.y + c.x * v.z);
  v.xz = vec2(c.y * v.x + s.y * v.z, c.y * v.z - s.y * v.x);
  return v;
}

// ---- velocity over lifetime

#if defined(VELOCITYOVERLIFETIMECONSTANT) || defined(VELOCITYOVERLIFETIMERANDOMCONSTANT)
#define MOVED
uniform vec3 uVelocityConst;
uniform vec3 uVelocityConstMax;
uniform float uVelocitySpace;

vec3 addedVelocity(float t) {
#ifdef VELOCITYOVERLIFETIMECONSTANT
  return uVelocityConst;
#else
  return mix(uVelocityConst, uVelocityConstMax, aRandom1.yzw);
#endif
}

vec3 addedWay(float t, float lifetime) {
  return addedVelocity(t) * t * lifetime;
}
#endif

#if defined(VELOCITYOVERLIFETIMECURVE) || defined(VELOCITYOVERLIFETIMERANDOMCURVE)
#define MOVED
uniform vec2 uVelocityX[KEYS];
uniform vec2 uVelocityY[KEYS];
uniform vec2 uVelocityZ[KEYS];
uniform vec2 uVelocityXMax[KEYS];
uniform vec2 uVelocityYMax[KEYS];
uniform vec2 uVelocityZMax[KEYS];
uniform float uVelocitySpace;

vec3 addedVelocity(float t) {
  vec3 least = vec3(valueAt(uVelocityX, t), valueAt(uVelocityY, t), valueAt(uVelocityZ, t));
#ifdef VELOCITYOVERLIFETIMECURVE
  return least;
#else
  vec3 most = vec3(valueAt(uVelocityXMax, t), valueAt(uVelocityYMax, t), valueAt(uVelocityZMax, t));
  return mix(least, most, aRandom1.yzw);
#endif
}

vec3 addedWay(float t, float lifetime) {
  vec3 least = vec3(areaUntil(uVelocityX, t), areaUntil(uVelocityY, t), areaUntil(uVelocityZ, t));
#ifdef VELOCITYOVERLIFETIMECURVE
  return least * lifetime;
#else
  vec3 most = vec3(areaUntil(uVelocityXMax, t), areaUntil(uVelocityYMax, t), areaUntil(uVelocityZMax, t));
  return mix(least, most, aRandom1.yzw) * lifetime;
#endif
}
#endif

// ---- colour over lifetime

#if defined(COLOROVERLIFETIME) || defined(RANDOMCOLOROVERLIFETIME)
uniform vec2 uColorAlphas[KEYS];
uniform vec4 uColorRgbs[KEYS];
uniform vec2 uColorAlphasMax[KEYS];
uniform vec4 uColorRgbsMax[KEYS];

/** The key is x, the colour the rest. */
vec3 rgbAt(vec4 gradient[KEYS], float t) {
  for (int i = 1; i < KEYS; i++) {
    vec4 from = gradient[i - 1];
    vec4 to = gradient[i];
    if (t <= to.x) return mix(from.yzw, to.yzw, clamp((t - from.x) / max(to.x - from.x, 0.00001), 0.0, 1.0));
  }
  return gradient[KEYS - 1].yzw;
}
#endif

vec4 colorAt(float t) {
  vec4 color = aColor;
#if defined(COLOROVERLIFETIME) || defined(RANDOMCOLOROVERLIFETIME)
  vec4 least = vec4(rgbAt(uColorRgbs, t), valueAt(uColorAlphas, t));
#ifdef COLOROVERLIFETIME
  color *= least;
#else
  color *= mix(least, vec4(rgbAt(uColorRgbsMax, t), valueAt(uColorAlphasMax, t)), aRandom0.y);
#endif
#endif
#ifdef RENDERMODE_MESH
  color *= aMeshColor;
#endif
  return color;
}

// ---- size over lifetime

#if defined(SIZEOVERLIFETIMECURVE) || defined(SIZEOVERLIFETIMERANDOMCURVES)
uniform vec2 uSize[KEYS];
uniform vec2 uSizeMax[KEYS];
#endif
#if defined(SIZEOVERLIFETIMECURVESEPERATE) || defined(SIZEOVERLIFETIMERANDOMCURVESSEPERATE)
uniform vec2 uSizeX[KEYS];
uniform vec2 uSizeY[KEYS];
uniform vec2 uSizeZ[KEYS];
uniform vec2 uSizeXMax[KEYS];
uniform vec2 uSizeYMax[KEYS];
uniform vec2 uSizeZMax[KEYS];
#endif

vec3 sizeAt(float t) {
#if defined(SIZEOVERLIFETIMECURVE)
  return aSize * valueAt(uSize, t);
#elif defined(SIZEOVERLIFETIMERANDOMCURVES)
  return aSize * mix(valueAt(uSize, t), valueAt(uSizeMax, t), aRandom0.z);
#elif defined(SIZEOVERLIFETIMECURVESEPERATE)
  return aSize * vec3(valueAt(uSizeX, t), valueAt(uSizeY, t), valueAt(uSizeZ, t));
#elif defined(SIZEOVERLIFETIMERANDOMCURVESSEPERATE)
  vec3 least = vec3(valueAt(uSizeX, t), valueAt(uSizeY, t), valueAt(uSizeZ, t));
  return aSize * mix(least, vec3(valueAt(uSizeXMax, t), valueAt(uSizeYMax, t), valueAt(uSizeZMax, t)), aRandom0.z);
#else
  return aSize;
#endif
}

// ---- rotation over lifetime

#ifdef ROTATIONOVERLIFETIME
uniform float uRotationConst;
uniform float uRotationConstMax;
uniform vec2 uRotation[KEYS];
uniform vec2 uRotationMax[KEYS];

vec3 turnedBy(float t, float lifetime) {
#if defined(ROTATIONOVERLIFETIMECONSTANT)
  float turn = uRotationConst * t;
#elif defined(ROTATIONOVERLIFETIMERANDOMCONSTANTS)
  float turn = mix(uRotationConst, uRotationConstMax, aRandom0.w) * t;
#elif defined(ROTATIONOVERLIFETIMERANDOMCURVES)
  float turn = mix(areaUntil(uRotation, t), areaUntil(uRotationMax, t), aRandom0.w);
#else
  float turn = areaUntil(uRotation, t);
#endif
  return vec3(0.0, 0.0, turn * lifetime);
}
#endif

#ifdef ROTATIONOVERLIFETIMESEPERATE
uniform vec3 uRotationConstSeparate;
uniform vec3 uRotationConstMaxSeparate;
uniform vec2 uRotationX[KEYS];
uniform vec2 uRotationY[KEYS];
uniform vec2 uRotationZ[KEYS];
uniform vec2 uRotationXMax[KEYS];
uniform vec2 uRotationYMax[KEYS];
uniform vec2 uRotationZMax[KEYS];

vec3 turnedBy(float t, float lifetime) {
#if defined(ROTATIONOVERLIFETIMECONSTANT)
  return uRotationConstSeparate * t * lifetime;
#elif defined(ROTATIONOVERLIFETIMERANDOMCONSTANTS)
  return mix(uRotationConstSeparate, uRotationConstMaxSeparate, aRandom0.w) * t * lifetime;
#else
  vec3 least = vec3(areaUntil(uRotationX, t), areaUntil(uRotationY, t), areaUntil(uRotationZ, t));
#ifdef ROTATIONOVERLIFETIMERANDOMCURVES
  vec3 most = vec3(areaUntil(uRotationXMax, t), areaUntil(uRotationYMax, t), areaUntil(uRotationZMax, t));
  least = mix(least, most, aRandom0.w);
#endif
  return least * lifetime;
#endif
}
#endif

/** Flat particles turn clockwise on the screen, as all nodes do. */
vec3 anglesAt(float t, float lifetime) {
  vec3 angles = uThreeDStartRotation > 0.5 ? aRotation : vec3(0.0, 0.0, -aRotation.x);
#if defined(ROTATIONOVERLIFETIME) || defined(ROTATIONOVERLIFETIMESEPERATE)
  vec3 turn = turnedBy(t, lifetime);
#ifndef RENDERMODE_MESH
  turn.z = -turn.z;
#endif
  angles += turn;
#endif
  return angles;
}

// ---- frames of the texture sheet

#if defined(TEXTURESHEETANIMATIONCURVE) || defined(TEXTURESHEETANIMATIONRANDOMCURVE)
uniform float uSheetCycles;
uniform vec2 uFrames[KEYS];
uniform vec2 uFramesMax[KEYS];
flat out float vFrame;

float frameAt(float t) {
  float turn = fract(t * uSheetCycles);
#ifdef TEXTURESHEETANIMATIONCURVE
  return floor(valueAt(uFrames, turn));
#else
  return floor(mix(valueAt(uFrames, turn), valueAt(uFramesMax, turn), aRandom1.x));
#endif
}
#endif

// ---- the particle's own shape

#ifdef RENDERMODE_STRETCHEDBILLBOARD
uniform float uStretchedLengthScale;
uniform float uStretchedSpeedScale;
#endif
/** How much the ground is foreshortened in the pictures of the world. */
const float GROUND = 0.62;

vec3 cornerAt(float t, float lifetime, vec3 velocity, vec4 facing) {
  vec3 size = sizeAt(t) * uSizeScale;
#if defined(RENDERMODE_MESH)
  return rotated(turned(aMeshPosition * size, anglesAt(t, lifetime)), facing);
#elif defined(RENDERMODE_STRETCHEDBILLBOARD)
  float speed = length(velocity.xy);
  vec2 ahead = speed > 0.0 ? velocity.xy / speed : vec2(0.0, 1.0);
  float behind = aCornerUV.x + 0.5;
  float reach = size.y * uStretchedLengthScale + speed * uStretchedSpeedScale;
  return vec3(aCornerUV.y * size.x * vec2(ahead.y, -ahead.x) - behind * reach * ahead, 0.0);
#else
  vec3 corner = turned(vec3(aCornerUV.xy, 0.0) * size, anglesAt(t, lifetime));
#ifdef RENDERMODE_HORIZONTALBILLBOARD
  corner.y *= GROUND;
#endif
  return corner;
#endif
}

void main() {
  float lifetime = aPositionLifetime.w;
  float age = uCurrentTime - aDirectionTime.w;
  float t = age / lifetime;
  if (t < 0.0 || t >= 1.0) {
    gl_Position = vec4(2.0, 2.0, 2.0, 1.0);
    return;
  }
  bool staysInWorld = uSimulationSpace < 0.5;
  vec4 facing = staysInWorld ? aWorldRotation : uWorldRotation;
  vec3 velocity = aDirectionTime.xyz * aSpeed;
  vec3 way = aPositionLifetime.xyz + velocity * age;
  vec3 freeWay = 0.5 * uGravity * age * age;
  vec3 freeVelocity = uGravity * age;
#ifdef MOVED
  if (uVelocitySpace < 0.5) {
    velocity += addedVelocity(t);
    way += addedWay(t, lifetime);
  } else {
    freeVelocity += addedVelocity(t);
    freeWay += addedWay(t, lifetime);
  }
#endif
  vec3 center = (staysInWorld ? aWorldPosition : uWorldPosition) + rotated(way * uPositionScale, facing) + freeWay;
  velocity = rotated(velocity * uPositionScale, facing) + freeVelocity;
  vec3 place = center + cornerAt(t, lifetime, velocity, facing);

  vec4 color = colorAt(t);
  vColor = vec4(color.rgb * color.a, color.a) * uAlpha * uWorldColorAlpha;
#ifdef RENDERMODE_MESH
  vUV = aMeshUV;
#else
  vUV = aCornerUV.zw;
#endif
#if defined(TEXTURESHEETANIMATIONCURVE) || defined(TEXTURESHEETANIMATIONRANDOMCURVE)
  vFrame = frameAt(t);
#endif
  vec3 onScreen = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(place.x, -place.y, 1.0);
  gl_Position = vec4(onScreen.xy, 0.0, 1.0);
}
