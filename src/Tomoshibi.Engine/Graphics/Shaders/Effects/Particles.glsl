// Sparks, flames, smoke. In the picture alpha is the shape, and red is how hot it is: heat turns red over orange to yellow, and
// blue over cyan to white.
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv0;
// How much it covers what is behind it (0 only adds light), and how hot it is.
layout(location = 3) in vec2 uv1;

out vec4 tint;
out vec2 mainUv;
out vec2 substance;

uniform mat4 _World;
uniform mat4 _ViewProjection;
uniform vec4 _Color = vec4(1.0);
uniform vec4 _EyePosition;

// The height of the ground, which would cut squares that reach below it off in a straight line.
uniform float _Ground = -1000.0;

void main()
{
    tint = color * _Color;
    mainUv = uv0;
    substance = uv1;
    vec4 world = _World * vec4(position, 1.0);
    gl_Position = _ViewProjection * world;
    if (world.y >= _Ground || _EyePosition.y <= _Ground) return;

    // A corner below the ground gets the depth of the ground in front of it: so it is seen, in the same place.
    float part = (_EyePosition.y - _Ground) / (_EyePosition.y - world.y);
    vec4 ground = _ViewProjection * vec4(mix(_EyePosition.xyz, world.xyz, part), 1.0);
    gl_Position.z = ground.z / ground.w * gl_Position.w;
}
#else
in vec4 tint;
in vec2 mainUv;
in vec2 substance;

out vec4 result;

uniform sampler2D _MainTex;

void main()
{
    vec4 shape = texture(_MainTex, mainUv);
    vec3 light = min(tint.rgb * shape.a + (1.6 * tint.rgb + 0.25) * shape.r * substance.y, shape.a);
    result = vec4(light, shape.a * substance.x) * tint.a;
}
#endif
