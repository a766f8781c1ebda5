#include "Image/Frame"

#ifndef VERTEX
void main()
{
    result = texture(_MainTex, uv);
}
#endif
