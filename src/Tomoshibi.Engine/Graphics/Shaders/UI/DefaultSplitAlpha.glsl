// Pictures whose alpha lies in a texture of its own.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/Canvas"

#ifndef VERTEX
uniform sampler2D _AlphaTex;

void main()
{
    float alpha = texture(_AlphaTex, alphaUv).a;
    result = vec4(texture(_MainTex, mainUv).rgb * alpha, alpha) * tint();
}
#endif
