// Icons whose picture has its transparency in a texture of its own.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/IconSplitAlpha"

#ifndef VERTEX
void main()
{
    result = icon(mainUv) * tint();
}
#endif
