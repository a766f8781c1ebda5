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

vec3 shadow()
{
    // Four looks make a soft edge. Outside of the picture, which is most of a place, there is nothing to look for.
    vec2 fromMiddle = abs(shadowPlace.xy - 0.5);
    int looks = max(fromMiddle.x, fromMiddle.y) < 0.5 ? 4 : 0;
    vec2 offset = vec2(0.0013, 0.0004);
    float sum = 0.0;
    for (int i = 0; i < looks; i++)
    {
        vec4 caster = textureLod(_ShadowPicture, shadowPlace.xy + offset, 0.0);
        sum += caster.r + 0.01 * caster.a < shadowPlace.z * caster.a ? caster.a : 0.0;
        offset = vec2(-offset.y, offset.x);
    }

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
