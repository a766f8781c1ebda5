// People, creatures and their things. Light is painted: a surface looks like the place of a painted ball that faces the same
// way. One file for all materials of the family; MatCapShaders names them and says which of these they have:
//   CELLS     _MatCap holds nine balls in three rows, the first at the bottom left; vertex colours choose one
//   PAIR      two costumes share the material: what ends in 0 belongs to the first, in 1 to the second
//   INNER     clothes below the clothes are painted on: _InnerTexRGB0 where _InnerTexAAA0 covers; INNER2 has a second set
//   FACE      _MainTex holds six faces, and _UVIndex chooses one; _SubTex lies over all of them
//   BUMPED    _BumpMap turns the surface
//   SHEER     the figure can fade and sink into the ground
//   GLASS     the middle is clear and the edge is not
#pragma cull none
#pragma tag GxOutline
#include "GX/Scene"

uniform vec4 _Color = vec4(1.0);

bool isHair(vec3 choice) { return choice.r > 0.25 && choice.r < 0.75 && choice.g < 0.25; }

#ifdef VERTEX
layout(location = 0) in vec3 position;
// Red and green choose the ball, in steps of a half; blue tells the two costumes apart that share a material.
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv0;
// X is the colour that the texture is multiplied by: three bytes in one number, 255 for twice as bright; 0 is white. Y counts only
// for the shape: see MeshTool.RoundCopyMesh.
layout(location = 3) in vec2 uv1;
layout(location = 4) in vec3 normal;
// Where the outline lies from here, and how thick it is; below 0 on the bodies of mirrored figures.
layout(location = 5) in vec4 hull;

// At the edge, where a pixel is only partly covered, its middle would lie outside and read the neighbouring ball.
centroid out vec3 facing;
centroid out vec2 mainUv;
out vec3 tint;
out vec3 choice;
out float height;

uniform mat4 _World;
uniform mat4 _View;
uniform mat4 _ViewProjection;
uniform vec4 _PixelSize;
uniform float _UVIndex = 0.0;
uniform float _LightProbeEnable = 0.0;
uniform float _LightProbeGain = 1.0;

// Figures take on a third of their place's colour, so that they belong to it, and little of its darkness, so that they stay easy to see.
vec3 placeLight()
{
    vec3 light = _Ambient.rgb * _LightProbeGain;
    float strength = max(dot(light, vec3(0.3, 0.6, 0.1)), 0.001);
    vec3 taken = mix(vec3(1.0), light / strength, 0.35) * clamp(0.72 + 0.55 * strength, 0.85, 1.15);
    return mix(vec3(1.0), taken, _LightProbeEnable);
}

void main()
{
    vec4 world = _World * vec4(position, 1.0);
    vec3 eye = (_View * world).xyz;
    vec3 outwards = normalize(mat3(_View) * (mat3(_World) * normal));
    // The ball is seen along the line of sight, so that figures at the edge of the picture are lit like those in its middle.
    vec3 forward = _EyePosition.w > 0.5 ? normalize(eye) : vec3(0.0, 0.0, 1.0);
    vec3 right = normalize(vec3(forward.z, 0.0, -forward.x));
    facing = vec3(dot(outwards, right), dot(outwards, cross(forward, right)), -dot(outwards, forward));

    mainUv = uv0;
#ifdef FACE
    mainUv += vec2(mod(_UVIndex, 2.0) * 0.5, floor(_UVIndex / 2.0) / -3.0);
#endif
    tint = uv1.x == 0.0 ? vec3(1.0) : mod(floor(uv1.x / vec3(65536.0, 256.0, 1.0)), 256.0) / 127.5;
    tint *= _Color.rgb * placeLight();
    choice = color.rgb;
    height = world.y;
    lookThroughAir(world.xyz);
    standInLight(world);
    gl_Position = _ViewProjection * world;
#ifdef OUTLINE
    vec2 aside = (mat3(_View) * (mat3(_World) * hull.xyz)).xy;
    gl_Position.xy += aside / max(length(aside), 0.001) * abs(hull.w) * _PixelSize.xy * 2.0 * gl_Position.w;
    // The outline lies a little behind the figure, most of all on hair: else it would draw lines into every groove.
    float back = isHair(color.rgb) ? 0.035 : 0.005;
    vec4 behind = _ViewProjection * vec4(world.xyz + normalize(world.xyz - _EyePosition.xyz) * back, 1.0);
    gl_Position.z = behind.z / behind.w * gl_Position.w;
#endif
}
#else
centroid in vec3 facing;
centroid in vec2 mainUv;
in vec3 tint;
in vec3 choice;
in float height;

out vec4 result;

// Alpha is how much of it lies over the figure.
uniform vec4 _AlphaColor = vec4(0.0);

#ifdef PAIR
uniform sampler2D _MainTex0;
uniform sampler2D _MainTex1;
uniform sampler2D _MatCap0;
uniform sampler2D _MatCap1;
uniform sampler2D _BumpMap0;
uniform sampler2D _BumpMap1;
#define PICK(name, at) (choice.z < 0.5 ? texture(name##0, at) : texture(name##1, at))
#else
uniform sampler2D _MainTex;
uniform sampler2D _MatCap;
uniform sampler2D _BumpMap;
#define PICK(name, at) texture(name, at)
#endif

#ifdef FACE
uniform sampler2D _SubTex;
#endif

#ifdef INNER
uniform sampler2D _InnerTexRGB0;
uniform sampler2D _InnerTexAAA0;
uniform vec4 _InnerTexRGB0_ST = vec4(1.0, 1.0, 0.0, 0.0);
#endif
#ifdef INNER2
uniform sampler2D _InnerTexRGB1;
uniform sampler2D _InnerTexAAA1;
uniform vec4 _InnerTexRGB1_ST = vec4(1.0, 1.0, 0.0, 0.0);
#endif

#ifdef SHEER
uniform float _HeightClip = -1e9;
#endif

#ifdef GLOBALLIGHTCOOKIE_ON
uniform sampler2D _GlobalCookieTexForMatCap;
#endif

vec4 paint()
{
#ifdef FACE
    // Sharper than its size on the screen asks for: else eyes blur from afar.
    vec4 color = texture(_MainTex, mainUv, -1.0);
    color.rgb *= texture(_SubTex, fract(mainUv * vec2(2.0, 3.0))).rgb;
#else
    vec4 color = PICK(_MainTex, mainUv);
#endif
#ifdef INNER
    vec2 inner = mainUv * _InnerTexRGB0_ST.xy + _InnerTexRGB0_ST.zw;
    color.rgb = mix(color.rgb, texture(_InnerTexRGB0, inner).rgb, texture(_InnerTexAAA0, inner).a);
#endif
#ifdef INNER2
    inner = mainUv * _InnerTexRGB1_ST.xy + _InnerTexRGB1_ST.zw;
    color.rgb = mix(color.rgb, texture(_InnerTexRGB1, inner).rgb, texture(_InnerTexAAA1, inner).a);
#endif
    return color;
}

// Where on the ball the surface looks, from -1 to 1. What faces away is seen from its inside.
vec2 place()
{
    vec3 towards = gl_FrontFacing ? facing : -facing;
#ifdef BUMPED
    // The map's directions on the surface follow from how the picture lies on the screen.
    vec3 bump = PICK(_BumpMap, mainUv).rgb * 2.0 - 1.0;
    vec2 right = vec2(dFdx(mainUv.x), dFdy(mainUv.x));
    vec2 up = vec2(dFdx(mainUv.y), dFdy(mainUv.y));
    towards.xy += normalize(right + 1e-6) * bump.x + normalize(up + 1e-6) * bump.y;
    towards = normalize(towards);
#endif
    float reach = length(towards.xy);
    return towards.xy * 0.95 / max(reach, towards.z < 0.0 ? 0.001 : 0.95);
}

void main()
{
    vec4 color = paint();
#ifdef SHEER
    if (height < _HeightClip) discard;
#endif
#ifdef OUTLINE
    vec3 light = color.rgb * tint * vec3(0.30, 0.22, 0.30);
#else
    // The inside of cloth is drawn as its outside, but darker. Hair that flies up stays hair: as dark as that, gold would be brown.
    vec3 inside = isHair(choice) ? vec3(0.86, 0.80, 0.72) : vec3(0.46, 0.37, 0.50);
    vec3 base = color.rgb * tint * (gl_FrontFacing ? vec3(1.0) : inside);
#ifdef CELLS
    vec4 ball = PICK(_MatCap, (floor(choice.xy * 2.0 + 0.5) + 0.5 + place() * 0.5) / 3.0);
#else
    vec4 ball = PICK(_MatCap, place() * 0.5 + 0.5);
#endif
    // The ball's alpha says where lantern light lies on the rim: the lower, the more. Dark places have more of it.
    vec3 light = base * ball.rgb * 2.0 + (base * 0.75 + vec3(0.45, 0.28, 0.14)) * (1.0 - ball.a) * 2.5 * _Ambient.a;
#endif
#ifdef GLOBALLIGHTCOOKIE_ON
    light *= texture(_GlobalCookieTexForMatCap, cookieUv).rgb * 2.0;
#endif
    // Skills tint the place; who stands in it keeps most of the light.
    light = throughAir(mix(light, _GlobalColor.rgb, _GlobalColor.a * 0.3));
    light = mix(light, _AlphaColor.rgb, _AlphaColor.a);
    float opacity = 1.0;
#ifdef SHEER
    opacity = _Color.a;
#endif
#ifdef SEE_THROUGH
    opacity *= color.a;
#endif
#ifdef GLASS
    opacity *= mix(0.85, 0.3, clamp(facing.z * facing.z, 0.0, 1.0));
#endif
    result = vec4(light * opacity, opacity);
}
#endif
