// Still water: the sky in it, and its own depth, the more so the steeper one looks. What stands in it is drawn mirrored.
#pragma cull none
#pragma depth test
#pragma queue 2510
#include "GX/Scene"

#ifdef VERTEX
layout(location = 0) in vec3 position;

out vec3 sight;

uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    vec4 world = _World * vec4(position, 1.0);
    sight = world.xyz - _EyePosition.xyz;
    lookThroughAir(world.xyz);
    gl_Position = _ViewProjection * world;
}
#else
in vec3 sight;

out vec4 result;

// The same picture as the sky's.
uniform sampler2D _MainTex;
uniform vec4 _WaterColor = vec4(0.045, 0.09, 0.22, 1.0);

void main()
{
    vec3 way = normalize(sight);
    float steepness = clamp(-way.y, 0.0, 1.0);
    vec2 place = vec2(atan(way.x, way.z) / 6.2831853 + 0.5, asin(steepness) / 1.5707963);
    vec3 color = mix(textureLod(_MainTex, place, 0.0).rgb, _WaterColor.rgb, 0.2 + 0.8 * steepness);
    result = vec4(throughAir(mix(color, _GlobalColor.rgb, _GlobalColor.a)), 1.0);
}
#endif
