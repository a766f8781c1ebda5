// Softens the picture along one direction and lays a colour over it. Two passes, across and up, make a round blur.
#include "Image/Frame"

#ifndef VERTEX
// The reach as a part of the picture's size.
uniform vec4 _Offset;
uniform vec4 _OverColor = vec4(0.0);

void main()
{
    vec4 sum = texture(_MainTex, uv) * 0.28;
    sum += (texture(_MainTex, uv + _Offset.xy * 0.5) + texture(_MainTex, uv - _Offset.xy * 0.5)) * 0.22;
    sum += (texture(_MainTex, uv + _Offset.xy) + texture(_MainTex, uv - _Offset.xy)) * 0.14;
    result = vec4(mix(sum.rgb, _OverColor.rgb, _OverColor.a), sum.a);
}
#endif
