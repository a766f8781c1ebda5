// Stands in for shaders that don't exist or don't compile, in glaring magenta.
#pragma cull none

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

void main()
{
    result = vec4(1.0, 0.0, 1.0, 1.0);
}
#endif
