// What the icon shaders share: the picture in its place, cut by the mask, the sheen of rare things on it, and the frame
// and marks over it. Reading textures that show nothing costs a lot without a graphics card, so materials say what they have:
//   MARKS     a mask, a frame, other layers, or less colour
//   HOLO      the sheen of rare things
#include "UI/Canvas"

#ifndef VERTEX
uniform vec4 _Tex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform float _Monochrome = 0.0;
uniform vec4 _Time = vec4(0.0);

uniform sampler2D _MaskTex;
uniform vec4 _MaskTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _HoloTex;
uniform vec4 _HoloTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _FrameTex;
uniform vec4 _FrameTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _Layer1Tex;
uniform vec4 _Layer1Tex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _Layer2Tex;
uniform vec4 _Layer2Tex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _Layer3Tex;
uniform vec4 _Layer3Tex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _Layer4Tex;
uniform vec4 _Layer4Tex_ST = vec4(1.0, 1.0, 0.0, 0.0);

// Beyond its edges a texture is clear.
vec4 placed(sampler2D tex, vec4 place, vec2 uv)
{
    vec2 at = uv * place.xy + place.zw;
    vec2 inside = step(vec2(0.0), at) * step(at, vec2(1.0));
    return texture(tex, at) * inside.x * inside.y;
}

vec4 over(vec4 below, vec4 above)
{
    return above + below * (1.0 - above.a);
}

// A band of rainbow light that crosses the icon every few seconds, as on a foil card.
vec3 sheen(vec2 uv)
{
    float way = (uv.x + uv.y) * 0.5;
    float band = fract(_Time.y * 0.22) * 2.6 - 0.8;
    float light = exp(-pow((way - band) * 7.0, 2.0));
    vec3 rainbow = 0.6 + 0.4 * cos(6.2832 * (way * 1.4 - _Time.y * 0.05 + vec3(0.0, 0.33, 0.67)));
    return rainbow * (0.10 + 0.55 * light);
}

// Screens light over the picture, so that bright parts stay whole.
vec4 decorated(vec4 picture, vec2 uv)
{
    vec4 icon = picture;
#ifdef MARKS
    icon *= placed(_MaskTex, _MaskTex_ST, uv).a;
#endif
#ifdef HOLO
    vec3 light = sheen(uv) * placed(_HoloTex, _HoloTex_ST, uv).a;
    icon.rgb += (icon.a - icon.rgb) * light;
#endif
#ifdef MARKS
    icon = over(icon, placed(_FrameTex, _FrameTex_ST, uv));
    icon = over(icon, placed(_Layer1Tex, _Layer1Tex_ST, uv));
    icon = over(icon, placed(_Layer2Tex, _Layer2Tex_ST, uv));
    icon = over(icon, placed(_Layer3Tex, _Layer3Tex_ST, uv));
    icon = over(icon, placed(_Layer4Tex, _Layer4Tex_ST, uv));
    float grey = dot(icon.rgb, vec3(0.299, 0.587, 0.114));
    icon.rgb = mix(icon.rgb, vec3(grey), _Monochrome);
#endif
    return icon;
}
#endif
