// Faces: the picture has two columns and three rows of them, and the vertices lie on the first at the top left.
#include "GX/MatCap/Figure"

#ifndef VERTEX
void main()
{
    vec2 tile = vec2(mod(_UVIndex, 2.0) * 0.5, floor(_UVIndex / 2.0) / -3.0);
    result = vec4(lit(texture(_MainTex, mainUv + tile).rgb), 1.0);
}
#endif
