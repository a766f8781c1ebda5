// Spreads the auras beyond their figures: softens along one direction, and takes out the figures themselves if told to.
#include "Image/Frame"

#ifndef VERTEX
uniform vec4 _Offset;
uniform sampler2D _Figures;
uniform float _Inside = 1.0;

void main()
{
    vec4 sum = texture(_MainTex, uv) * 0.2;
    for (int i = 1; i <= 4; i++)
        sum += (texture(_MainTex, uv + _Offset.xy * float(i)) + texture(_MainTex, uv - _Offset.xy * float(i))) * (0.16 - 0.024 * float(i));
    sum.r *= mix(1.0 - texture(_Figures, uv).a, 1.0, _Inside);
    result = vec4(sum.rgb, 1.0);
}
#endif
