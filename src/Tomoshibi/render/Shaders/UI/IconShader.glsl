// Icons whose picture carries its own transparency.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/Icon"

#ifndef VERTEX
void main()
{
    result = decorated(placed(_MainTex, _Tex_ST, mainUv), mainUv) * tint();
}
#endif
