// Receives the shadows that the scene's light casts. The picture of the casters holds in alpha whether there is one, and in red
// how far it is from the light.
#ifdef SHADOWS_ON
#ifdef VERTEX
uniform mat4 _ToShadow;

out vec3 shadowPlace;

void standInShadow(vec4 world)
{
    shadowPlace = (_ToShadow * world).xyz;
}
#else
in vec3 shadowPlace;

uniform sampler2D _ShadowPicture;
uniform float _ReceivesShadows = 1.0;
// What is left of the light.
uniform vec4 _ShadowColor = vec4(0.50, 0.46, 0.62, 1.0);

float shadowAt(vec2 offset)
{
    vec4 caster = texture(_ShadowPicture, shadowPlace.xy + offset);
    return caster.r + 0.01 * caster.a < shadowPlace.z * caster.a ? caster.a : 0.0;
}

vec3 shadow()
{
    // Four looks make a soft edge.
    float sum = shadowAt(vec2(0.0013, 0.0004)) + shadowAt(vec2(-0.0004, 0.0013))
        + shadowAt(vec2(-0.0013, -0.0004)) + shadowAt(vec2(0.0004, -0.0013));
    return mix(vec3(1.0), _ShadowColor.rgb, sum * 0.25 * _ReceivesShadows);
}
#endif
#elif defined(VERTEX)
void standInShadow(vec4 world)
{
}
#else
vec3 shadow()
{
    return vec3(1.0);
}
#endif
