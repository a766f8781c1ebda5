// Lights shine over their edges, and the corners of the picture lie in the dark. First what is bright is taken out and softened;
// LAST lays it over the picture.
#include "Image/Frame"

#ifndef VERTEX
#ifdef LAST
uniform sampler2D _GlowTex;
uniform float _Glow = 0.0;
uniform float _Shade = 0.0;

void main()
{
    result = texture(_MainTex, uv);
    vec3 glow = texture(_GlowTex, uv).rgb * _Glow;
    result.rgb += glow * (1.0 - result.rgb);
    vec2 aside = uv - 0.5;
    result.rgb *= 1.0 - _Shade * smoothstep(0.12, 0.5, dot(aside, aside));
}
#else
uniform vec4 _Offset;
uniform float _Threshold = 0.0;

void main()
{
    vec3 sum = vec3(0.0);
    for (int i = -4; i <= 4; i++)
        sum += max(texture(_MainTex, uv + _Offset.xy * float(i)).rgb - _Threshold, 0.0) * (0.19 - 0.034 * abs(float(i)));
    result = vec4(sum / (1.0 - _Threshold), 1.0);
}
#endif
#endif
