// The same with a shadow behind it, as far as the icon's rectangle reaches.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/IconSplitAlpha"

#ifndef VERTEX
uniform vec4 _ShadowColor = vec4(0.0, 0.0, 0.0, 1.0);
uniform float _ShadowOffsetX = 0.0;
uniform float _ShadowOffsetY = 0.0;

void main()
{
    float shade = icon(mainUv - vec2(_ShadowOffsetX, _ShadowOffsetY)).a * _ShadowColor.a;
    result = over(vec4(_ShadowColor.rgb * shade, shade), icon(mainUv)) * tint();
}
#endif
