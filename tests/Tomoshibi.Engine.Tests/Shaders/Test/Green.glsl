#ifdef VERTEX
layout(location = 0) in vec3 position;
uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
}
#else
out vec4 result;
uniform vec4 _Color = vec4(0.0, 1.0, 0.0, 1.0);

void main()
{
    result = _Color;
}
#endif
