// How the light sees what casts shadows: only how far it is.
#pragma cull none

#ifdef VERTEX
layout(location = 0) in vec3 position;

out float distance;

uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
    distance = gl_Position.z * 0.5 + 0.5;
}
#else
in float distance;

out vec4 result;

uniform vec4 _Color = vec4(1.0);

void main()
{
    result = vec4(distance, 0.0, 0.0, 1.0) * _Color.a;
}
#endif
