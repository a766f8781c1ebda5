// Softens along one direction and lays a colour over the result; two passes, across and up, make a round blur.
#include "Image/Frame"

#ifndef VERTEX
// The reach in pixels of the source.
uniform vec4 _Offset;
uniform vec4 _OverColor = vec4(0.0);

void main()
{
    vec2 reach = _Offset.xy / vec2(textureSize(_MainTex, 0));
    vec4 sum = texture(_MainTex, uv) * 0.227;
    // Taps between two pixels take both at once.
    sum += (texture(_MainTex, uv + reach * 0.35) + texture(_MainTex, uv - reach * 0.35)) * 0.316;
    sum += (texture(_MainTex, uv + reach * 0.81) + texture(_MainTex, uv - reach * 0.81)) * 0.0705;
    result = vec4(mix(sum.rgb, _OverColor.rgb, _OverColor.a), sum.a);
}
#endif
