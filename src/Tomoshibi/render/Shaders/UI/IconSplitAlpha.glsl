// The icon with colours and transparency from two textures.
#include "UI/Icon"

#ifndef VERTEX
uniform sampler2D _AlphaTex;

vec4 icon(vec2 uv)
{
    return decorated(placed(_MainTex, _Tex_ST, uv) * placed(_AlphaTex, _Tex_ST, uv).a, uv);
}
#endif
