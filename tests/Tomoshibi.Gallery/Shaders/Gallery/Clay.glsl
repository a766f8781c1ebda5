// Matt things under a bright sky, lit from the upper left.
#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 4) in vec3 normal;

out vec3 worldNormal;

uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    worldNormal = mat3(_World) * normal;
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
}
#else
in vec3 worldNormal;

out vec4 result;

uniform vec4 _Color = vec4(1.0);

void main()
{
    float light = 0.72 + 0.34 * dot(normalize(worldNormal), normalize(vec3(-0.5, 0.8, -0.6)));
    result = vec4(_Color.rgb * light, 1.0);
}
#endif
