// One picture turns into another. They are mixed before they are drawn: laid over each other, two half-transparent pictures
// would let what is behind them shine through.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/Canvas"

#ifndef VERTEX
uniform sampler2D _LastTex;
uniform float _Part = 1.0;

void main()
{
    result = mix(texture(_LastTex, alphaUv), texture(_MainTex, mainUv), smoothstep(0.0, 1.0, _Part)) * tint();
}
#endif
