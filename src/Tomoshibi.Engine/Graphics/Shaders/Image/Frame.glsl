// What all image passes share: one triangle that covers the target.
#pragma cull none
#pragma depth off

#ifdef VERTEX
out vec2 uv;

void main()
{
    uv = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
}
#else
in vec2 uv;

out vec4 result;

uniform sampler2D _MainTex;
#endif
