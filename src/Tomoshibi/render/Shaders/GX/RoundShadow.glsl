// The round shadow under a figure: a soft spot on the ground, painted by the place on a square.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 2900
#ifdef VERTEX
layout(location = 0) in vec3 position;

out vec2 place;

uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    place = position.xz * 2.0;
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
}
#else
in vec2 place;

out vec4 result;

uniform vec4 _TintColor = vec4(0.5, 0.5, 0.5, 0.25);

void main()
{
    float strength = smoothstep(1.0, 0.15, length(place)) * _TintColor.a * 2.0;
    result = vec4(vec3(0.10, 0.07, 0.20) * strength, strength);
}
#endif
