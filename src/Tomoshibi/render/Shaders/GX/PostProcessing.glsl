// What skills do to the picture: draw it out from a point, let figures glow, let the air shimmer.
#include "Image/Frame"

#ifndef VERTEX
uniform sampler2D _RadialBlurTex;
uniform vec4 _RadialBlurPosition;
uniform float _RadialBlurPower = 0.0;
uniform sampler2D _OverScreenTex;
uniform vec4 _OverScreenColor = vec4(1.0);
uniform sampler2D _DistortionTex;

void main()
{
    vec2 place = uv;
#ifdef GLOBAL_PP_DISTORTION_ON
    // Green says how thick the hot air is, and light bends where that changes.
    vec2 next = 1.5 / vec2(textureSize(_DistortionTex, 0));
    place += 0.05 * vec2(
        texture(_DistortionTex, uv + vec2(next.x, 0.0)).g - texture(_DistortionTex, uv - vec2(next.x, 0.0)).g,
        texture(_DistortionTex, uv + vec2(0.0, next.y)).g - texture(_DistortionTex, uv - vec2(0.0, next.y)).g);
#endif
    result = texture(_MainTex, place);
#ifdef GLOBAL_PP_RADIALBLUR_ON
    // The middle stays sharp.
    float away = smoothstep(0.05, 0.35, distance(place, _RadialBlurPosition.xy)) * min(_RadialBlurPower * 4.0, 1.0);
    result.rgb = mix(result.rgb, texture(_RadialBlurTex, place).rgb, away);
#endif
#ifdef GLOBAL_PP_OVERSCREEN_ON
    vec3 glow = texture(_OverScreenTex, uv).r * _OverScreenColor.rgb * _OverScreenColor.a;
    result.rgb += glow * (1.0 - result.rgb);
#endif
}
#endif
