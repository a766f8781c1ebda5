// What all canvas shaders share. Colours leave a shader multiplied by their alpha.
#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv0;
layout(location = 3) in vec2 uv1;

out vec4 vertexColor;
out vec2 mainUv;
out vec2 alphaUv;

uniform mat4 _World;
uniform mat4 _ViewProjection;
uniform vec4 _MainTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform vec4 _Color = vec4(1.0);
// Left, bottom, right, top in the canvas's space. Cut here, what lies outside costs nothing.
uniform vec4 _ClipRect = vec4(-1e9, -1e9, 1e9, 1e9);

out float gl_ClipDistance[4];

void main()
{
    gl_ClipDistance[0] = position.x - _ClipRect.x;
    gl_ClipDistance[1] = position.y - _ClipRect.y;
    gl_ClipDistance[2] = _ClipRect.z - position.x;
    gl_ClipDistance[3] = _ClipRect.w - position.y;
    vertexColor = color * _Color;
    mainUv = uv0 * _MainTex_ST.xy + _MainTex_ST.zw;
    alphaUv = uv1;
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
}
#else
in vec4 vertexColor;
in vec2 mainUv;
in vec2 alphaUv;

out vec4 result;

uniform sampler2D _MainTex;

// The vertex colour as textures hold theirs: multiplied by its alpha.
vec4 tint()
{
    return vec4(vertexColor.rgb * vertexColor.a, vertexColor.a);
}
#endif
