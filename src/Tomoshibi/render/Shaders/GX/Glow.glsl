// Light in the air round a lantern: the far side of a ball, brightest in its middle. So it lies behind whoever carries it.
#pragma blend over
#pragma cull front
#pragma depth test
#pragma queue 3000

uniform vec4 _Color = vec4(1.0);

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 4) in vec3 normal;

out vec3 away;
out vec3 sight;

uniform mat4 _World;
uniform mat4 _View;
uniform mat4 _ViewProjection;

void main()
{
    vec4 world = _World * vec4(position, 1.0);
    sight = (_View * world).xyz;
    away = mat3(_View) * (mat3(_World) * normal);
    gl_Position = _ViewProjection * world;
}
#else
in vec3 away;
in vec3 sight;

out vec4 result;

uniform vec4 _GlowColor = vec4(1.0);

void main()
{
    float near = max(dot(normalize(away), normalize(sight)) - 0.2, 0.0) / 0.8;
    // It covers a little: orange that is only added to the blue of the night turns pink.
    result = _GlowColor * (0.45 * pow(near, 3.0) + 0.55 * pow(near, 16.0)) * _Color.a;
}
#endif
