/*
 * Builds the GPU program for one combination of drawing features. The index is read as a set of
 * bits, and each set bit becomes a #define in front of both shader sources, so that the two stages
 * agree on the varyings they share. The fragment stage works on colours multiplied by their alpha:
 * first the texel, then the tint, then the mask.
 */
#include "zel/gpustage/RenderProgram.h"

#include <string>

#include "platform/gpu/GpuContext.h"

namespace zel::gpustage {

std::shared_ptr<platform::gpu::Program> RenderProgram::createProgram(platform::gpu::GpuContext& context, int index) {
    // Index 19 is COLOR, MASK and STRAIGHT (1 + 2 + 16) and gives three defines. INVERTED is read
    // only inside the MASK part, so without MASK it changes nothing.
    std::string defines;
    if (index & COLOR) defines += "#define COLOR\n";
    if (index & MASK) defines += "#define MASK\n";
    if (index & INVERTED) defines += "#define INVERTED\n";
    if (index & PROJECTED) defines += "#define PROJECTED\n";
    if (index & STRAIGHT) defines += "#define STRAIGHT\n";

    // Nothing tests depth, and a reel that turns towards the viewer must not be cut off by it: z is 0.
    const char* const vertex = R"(
attribute vec3 aPosition;
attribute vec2 aUv;
varying highp vec2 vUv;
#ifdef COLOR
attribute vec4 aColor;
varying mediump vec4 vColor;
#endif
#ifdef MASK
uniform mat4 uMask;
varying highp vec2 vMask;
#endif
#ifdef PROJECTED
uniform mat4 uProjection;
#endif
void main() {
    vec4 position = vec4(aPosition, 1.0);
    vUv = aUv;
#ifdef COLOR
    vColor = aColor;
#endif
#ifdef MASK
    vMask = (uMask * position).xy;
#endif
#ifdef PROJECTED
    position = uProjection * position;
#endif
    gl_Position = vec4(position.x, -position.y, 0.0, position.w);
}
)";
    // Pages of 2,048 pixels need more than medium precision to be read pixel by pixel.
    const char* const fragment = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
uniform sampler2D uTexture;
varying vec2 vUv;
#ifdef COLOR
varying mediump vec4 vColor;
#endif
#ifdef MASK
uniform sampler2D uMaskTexture;
uniform vec2 uMaskTexel;
varying vec2 vMask;
#endif
void main() {
    vec4 texel = texture2D(uTexture, vUv);
#ifdef STRAIGHT
    texel.rgb *= texel.a;  // not by blending, which would leave holes in the alpha of the target
#endif
#ifdef COLOR
    texel *= vColor;
#endif
#ifdef MASK
    float shown = texture2D(uMaskTexture, clamp(vMask, uMaskTexel, 1.0 - uMaskTexel)).a;
#ifdef INVERTED
    shown = 1.0 - shown;
#endif
    texel *= shown;
#endif
    gl_FragColor = texel;
}
)";
    // The defines must come first: an #ifdef sees only what stands above it.
    return context.createProgram(defines + vertex, defines + fragment);
}

}  // namespace zel::gpustage
