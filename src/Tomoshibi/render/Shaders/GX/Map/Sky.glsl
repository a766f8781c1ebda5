// The sky: a picture once round the horizon, its lowest row there and its highest straight above.
#pragma cull none
#pragma depth test
#pragma queue 2500

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 2) in vec2 uv0;

out vec2 mainUv;

uniform mat4 _World;
uniform mat4 _ViewProjection;

void main()
{
    mainUv = uv0;
    gl_Position = _ViewProjection * _World * vec4(position, 1.0);
    // At the greatest depth, behind everything else.
    gl_Position.z = gl_Position.w;
}
#else
in vec2 mainUv;

out vec4 result;

uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1.0);
uniform vec4 _GlobalColor = vec4(0.0);

void main()
{
    result = vec4(mix(texture(_MainTex, mainUv).rgb * _Color.rgb, _GlobalColor.rgb, _GlobalColor.a), 1.0);
}
#endif
