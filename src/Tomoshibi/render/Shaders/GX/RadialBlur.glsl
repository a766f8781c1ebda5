// Draws the picture out along the lines that leave a point of it.
#include "Image/Frame"

#ifndef VERTEX
uniform vec4 _RadialBlurPosition;
uniform float _RadialBlurPower = 0.0;

void main()
{
    vec2 inwards = (_RadialBlurPosition.xy - uv) * _RadialBlurPower * 0.03;
    vec4 sum = vec4(0.0);
    for (int i = 0; i < 8; i++) sum += texture(_MainTex, uv + inwards * float(i));
    result = sum / 8.0;
}
#endif
