// Rectangles of one colour.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/Canvas"

#ifndef VERTEX
void main()
{
    result = tint();
}
#endif
