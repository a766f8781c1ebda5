// How the grab camera sees what has the tag: figures in the colour of their aura (white, or black for none), hot air in green.
#pragma cull none
#pragma blend over

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv0;

out vec2 mainUv;
out float strength;

uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    mainUv = uv0;
    strength = color.a;
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
}
#else
in vec2 mainUv;
in float strength;

out vec4 result;

uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1.0);
uniform vec4 _OutlineColor = vec4(0.0, 0.0, 0.0, 1.0);

void main()
{
    float alpha = texture(_MainTex, mainUv).a * strength * _Color.a;
    result = vec4(_OutlineColor.rgb * alpha, alpha);
}
#endif
