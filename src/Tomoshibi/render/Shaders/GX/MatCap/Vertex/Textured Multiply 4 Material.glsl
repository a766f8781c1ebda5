#include "GX/MatCap/Figure"

#ifndef VERTEX
void main()
{
    result = vec4(lit(texture(_MainTex, mainUv).rgb), 1.0);
}
#endif
