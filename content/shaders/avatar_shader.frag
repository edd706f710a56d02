#version 300 es
precision highp float;
in vec2 vUV;
out vec4 colour;

uniform sampler2D uTexture;
uniform mat4 uColorMatrix;

void main() {
  colour = uColorMatrix * texture(uTexture, vUV);
}
