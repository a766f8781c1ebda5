// What places are made of. Their light is baked into the colours of the corners, or into a picture that lies over the floor.
// MapShaders names the materials and says which of these they have:
//   FLOOR     _MainTex repeats over the ground, and the renderer's lightmap holds half of its light and colour
//   CARD      a painted thing on a flat sheet: what the picture leaves out is not there
//   FACING    a square that faces the eye: all its corners lie in its middle, and uv1 says how far to go from there
//   FLAME     a facing one that leans and breathes
//   DRIFT     facing ones that fly along _Drift and come back on the other side of the box _Room
//   MIRRORED  the same thing upside down, as still water at the height _Water shows it
#include "GX/Scene"
// Shadows fall on the ground and on what is built. On leaves and lights they would only cost time.
#if defined(CARD) || defined(FACING)
#undef SHADOWS_ON
#endif
#include "Scene/Shadow"

#ifdef VERTEX
layout(location = 0) in vec3 position;
// Alpha says how firmly a corner stands in the wind: at 0 it sways by ten centimetres. On facing squares it is how much they cover.
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv0;
layout(location = 3) in vec2 uv1;

out vec4 light;
out vec2 mainUv;
out vec2 lightUv;
out float height;

uniform mat4 _World;
uniform mat4 _View;
uniform mat4 _ViewProjection;
uniform vec4 _MainTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform vec4 _LightmapPlace = vec4(1.0, 1.0, 0.0, 0.0);
uniform vec4 _Color = vec4(1.0);
uniform vec4 _Time;
uniform vec4 _Drift = vec4(0.0, -0.6, 0.0, 0.0);
uniform vec4 _Room = vec4(34.0, 11.0, 26.0, 0.0);
uniform float _Water = 0.0;

void main()
{
    vec4 world = _World * vec4(position, 1.0);
    mainUv = uv0 * _MainTex_ST.xy + _MainTex_ST.zw;
    lightUv = uv1 * _LightmapPlace.xy + _LightmapPlace.zw;
    light = color * _Color;
#ifdef FACING
    vec2 corner = uv1 * length(_World[0].xyz);
#ifdef FLAME
    float beat = _Time.x + dot(world.xyz, vec3(1.7, 0.0, 2.3));
    corner.x += max(corner.y, 0.0) * 0.25 * sin(beat * 9.0);
    corner.y *= 1.0 + 0.12 * sin(beat * 23.0);
#endif
#ifdef DRIFT
    // Each goes its own way a little, else they look like a curtain.
    vec3 own = sin(position.zxy * 7.0 + _Time.x * vec3(0.9, 0.4, 1.1)) * 0.3;
    world.xyz = _World[3].xyz + mod(position + _Drift.xyz * _Time.x + own, _Room.xyz) - _Room.xyz * vec3(0.5, 0.0, 0.5);
#endif
#ifdef DRIFT
    // Right before the eye, a single one would cover half the picture.
    corner *= smoothstep(1.0, 6.0, distance(world.xyz, _EyePosition.xyz));
#endif
    // The view's rows are the eye's axes in the world.
    world.xyz += vec3(_View[0][0], _View[1][0], _View[2][0]) * corner.x + vec3(_View[0][1], _View[1][1], _View[2][1]) * corner.y;
#else
    float sway = (1.0 - color.a) * 0.1;
    world.xz += sway * sin(_Time.x * vec2(1.3, 0.9) + world.x * 0.7 + world.y * 0.4);
    light.a = _Color.a;
#endif
    height = world.y;
#ifdef MIRRORED
    world.y = 2.0 * _Water - world.y;
    world.x += sin(world.y * 5.0 + _Time.x * 1.4) * 0.012 * (_Water - world.y);
#endif
    lookThroughAir(world.xyz);
    standInLight(world);
    standInShadow(world);
    gl_Position = _ViewProjection * world;
#ifdef MIRRORED
    // A little nearer: a wall that goes on below the water lies just where its reflection does, and would hide it.
    gl_Position.z -= 0.0001 * gl_Position.w;
#endif
}
#else
in vec4 light;
in vec2 mainUv;
in vec2 lightUv;
in float height;

out vec4 result;

uniform sampler2D _MainTex;

// 0 for what is too far away for the air: stars and the moon.
uniform float _Air = 1.0;

#ifdef FLOOR
uniform sampler2D _Lightmap;
#ifdef GLOBALLIGHTCOOKIE_ON
uniform sampler2D _GlobalCookieTex;
#endif
#endif

#ifdef MIRRORED
uniform float _Water = 0.0;
uniform vec4 _WaterColor = vec4(0.045, 0.09, 0.22, 0.28);
#endif

void main()
{
    vec4 paint = texture(_MainTex, mainUv);
#ifdef MIRRORED
    if (height < _Water) discard;
#endif
#ifdef FACING
    // Glows cover a little of what is behind them: orange light that is only added to a blue night turns pink.
    paint *= vec4(light.rgb, light.a) * (1.0 - fog.a * _Air);
    result = paint;
#else
#ifdef CARD
    if (paint.a < 0.08) discard;
#endif
    vec3 color = paint.rgb * light.rgb;
#ifdef FLOOR
    // The upper quarter of alpha says how much of the tile shows: no paving below snow.
    vec4 ground = texture(_Lightmap, lightUv);
    color = ground.rgb * 2.0 * mix(vec3(1.0), color, clamp(ground.a * 4.0 - 3.0, 0.0, 1.0));
#ifdef GLOBALLIGHTCOOKIE_ON
    // Only on the floor: the pattern comes from above, and would draw stripes on walls.
    color *= texture(_GlobalCookieTex, cookieUv).rgb * 2.0;
#endif
#endif
    color *= shadow();
    color = mix(color, _GlobalColor.rgb * paint.a, _GlobalColor.a);
    color = mix(color, fog.rgb * paint.a, fog.a * _Air);
#ifdef MIRRORED
    color = mix(color, _WaterColor.rgb * paint.a, _WaterColor.a);
#endif
#ifdef CARD
    result = vec4(color, paint.a) * light.a;
#else
    result = vec4(color, 1.0);
#endif
#endif
}
#endif
