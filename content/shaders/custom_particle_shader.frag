#version 300 es
precision highp float;
in vec4 vColor;
in vec2 vUV;
out vec4 colour;

#ifdef DIFFUSEMAP
uniform sampler2D uTexture;
#endif
#ifdef TINTCOLOR
uniform vec4 uTintColor;
#endif
#ifdef TILINGOFFSET
uniform vec4 uTilingOffset;
#endif

#if defined(TEXTURESHEETANIMATIONCURVE) || defined(TEXTURESHEETANIMATIONRANDOMCURVE)
flat in float vFrame;
uniform vec2 uSheetCell;
/** 1 when a full row leads to the next one, 0 when the frames stay in their row. */
uniform float uSheetRows;

/** The particle was born with its first cell: the frame counts from there. */
vec2 inFrame(vec2 uv) {
  vec2 cells = floor(1.0 / uSheetCell + 0.5);
  vec2 cell = floor(uv * cells);
  float column = cell.x + vFrame;
  float row = cell.y + floor(column / cells.x) * uSheetRows;
  return uv + (vec2(mod(column, cells.x), mod(row, cells.y)) - cell) * uSheetCell;
}
#endif

void main() {
  vec2 uv = vUV;
#if defined(TEXTURESHEETANIMATIONCURVE) || defined(TEXTURESHEETANIMATIONRANDOMCURVE)
  uv = inFrame(uv);
#endif
#ifdef TILINGOFFSET
  uv = fract(uv * uTilingOffset.xy + uTilingOffset.zw);
#endif
  colour = vColor;
#ifdef DIFFUSEMAP
  colour *= texture(uTexture, uv);
#endif
#ifdef TINTCOLOR
  colour *= vec4(uTintColor.rgb * uTintColor.a, uTintColor.a);
#endif
}
