// What people, creatures and their things share. Light is painted: a surface looks like the place of a painted ball that faces
// the same way. _MatCap holds nine balls in three rows, the first at the bottom left.
#pragma cull none

#ifdef VERTEX
layout(location = 0) in vec3 position;
// Red and green choose the ball, in steps of a half; blue tells the two costumes apart that share a material.
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv0;
// X is the colour that the texture is multiplied by: three bytes in one number, 255 for twice as bright.
layout(location = 3) in vec2 uv1;
layout(location = 4) in vec3 normal;

// At the edge, where a pixel is only partly covered, its middle would lie outside and read the neighbouring ball.
centroid out vec3 eyeNormal;
centroid out vec2 mainUv;
out vec3 eyePosition;
out vec3 tint;
out vec3 choice;

uniform mat4 _World;
uniform mat4 _View;
uniform mat4 _ViewProjection;

void main()
{
    vec4 world = _World * vec4(position, 1.0);
    eyePosition = (_View * world).xyz;
    eyeNormal = mat3(_View) * mat3(_World) * normal;
    mainUv = uv0;
    tint = mod(floor(uv1.x / vec3(65536.0, 256.0, 1.0)), 256.0) / 127.5;
    choice = color.rgb;
    gl_Position = _ViewProjection * world;
}
#else
centroid in vec3 eyeNormal;
centroid in vec2 mainUv;
in vec3 eyePosition;
in vec3 tint;
in vec3 choice;

out vec4 result;

uniform sampler2D _MainTex;
uniform sampler2D _MatCap;
uniform float _UVIndex = 0.0;

// The part of the ball that faces as the surface does, seen along the line of sight.
vec4 ball()
{
    vec3 normal = normalize(eyeNormal) * (gl_FrontFacing ? 1.0 : -1.0);
    vec3 forward = normalize(eyePosition);
    vec3 right = normalize(vec3(forward.z, 0.0, -forward.x));
    vec2 place = vec2(dot(normal, right), dot(normal, cross(forward, right)));
    place *= min(1.0, 0.95 / max(length(place), 0.001));
    return texture(_MatCap, (floor(choice.xy * 2.0 + 0.5) + 0.5 + place * 0.5) / 3.0);
}

vec3 lit(vec3 paint)
{
    // Sheets have no inside of their own.
    vec3 base = paint * tint * (gl_FrontFacing ? vec3(1.0) : vec3(0.46, 0.37, 0.50));
    vec4 light = ball();
    // What alpha lacks is the lantern light on the rim.
    return base * light.rgb * 2.0 + (base * 0.75 + vec3(0.45, 0.28, 0.14)) * (1.0 - light.a) * 2.5;
}
#endif
