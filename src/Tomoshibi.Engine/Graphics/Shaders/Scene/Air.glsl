// What the place does to all things in it, as Surroundings say: fog, and light from everywhere.
uniform vec4 _Ambient = vec4(1.0);

#ifdef VERTEX
uniform vec4 _EyePosition;
// Alpha is the most that fog takes; 0 without fog.
uniform vec4 _FogColor = vec4(0.0);
// What it is in the height; alpha is the height in which it thins out, 0 for never.
uniform vec4 _FogHighColor;
// Mode, density, start, end.
uniform vec4 _FogShape;

// Colour and strength of the fog between the eye and here.
out vec4 fog;

void lookThroughAir(vec3 world)
{
    vec3 sight = world - _EyePosition.xyz;
    float way = length(sight);
    float thickness = max(way - _FogShape.z, 0.0) * _FogShape.y;
    if (_FogHighColor.a > 0.0) thickness *= exp(-max(world.y, 0.0) / _FogHighColor.a);
    float amount = _FogShape.x < 1.5 ? clamp((way - _FogShape.z) / max(_FogShape.w - _FogShape.z, 0.001), 0.0, 1.0)
        : 1.0 - exp(-(_FogShape.x < 2.5 ? thickness : thickness * thickness));
    float rise = clamp(3.0 * sight.y / max(way, 0.001), 0.0, 1.0);
    fog = vec4(mix(_FogColor.rgb, _FogHighColor.rgb, rise), min(amount, _FogColor.a));
}
#else
in vec4 fog;

vec3 throughAir(vec3 color)
{
    return mix(color, fog.rgb, fog.a);
}
#endif
