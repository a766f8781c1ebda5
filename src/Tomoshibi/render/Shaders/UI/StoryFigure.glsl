// Somebody in a scene, in the light of the place: it colours them from one side, and shines along their edges.
//   TURNING   the last picture turns into the main one
#pragma blend over
#pragma cull none
#pragma depth test
#pragma queue 3000
#include "UI/Canvas"

#ifndef VERTEX
const int Looks = 4;
const float Strength = 2.6;
// Of the light along the edges, what lies on the whole side.
const float Wash = 0.16;

// Black where the place has none.
uniform vec4 _Light = vec4(0.0);

// The way to the light, in the picture.
uniform vec2 _From;

// What multiplies the colours on the side of the light and on the other one, and what tells how far a point lies towards the light.
uniform vec4 _Lit = vec4(1.0);
uniform vec4 _Shaded = vec4(1.0);
uniform vec3 _Across = vec3(0.0);

#ifdef TURNING
uniform sampler2D _LastTex;
uniform vec2 _LastFrom;
uniform vec3 _LastAcross = vec3(0.0);
uniform float _Part;
#endif

// How open it is towards the light: 1 at the edge. Most of a figure is covered, which the first look tells, and most of the rest
// is empty: without a graphics card, each one costs time.
float openness(sampler2D picture, vec4 color, vec2 uv, vec2 from)
{
    float open = 1.0 - texture(picture, uv + from).a;
    int looks = open * color.a > 0.0 ? Looks : 1;
    for (int i = 1; i < looks; i++) open += 1.0 - texture(picture, uv + from * float(i) / float(Looks)).a;
    return open / float(Looks);
}

float towardsLight(vec3 across, vec2 uv)
{
    return smoothstep(0.0, 1.0, dot(across, vec3(uv, 1.0)));
}

void main()
{
    vec4 color = texture(_MainTex, mainUv);
    float open = openness(_MainTex, color, mainUv, _From);
    float side = towardsLight(_Across, mainUv);
#ifdef TURNING
    // Mixed before they are drawn: of two half-transparent pictures over each other, what is behind them would shine through.
    float part = smoothstep(0.0, 1.0, _Part);
    vec4 last = texture(_LastTex, alphaUv);
    color = mix(last, color, part);
    open = mix(openness(_LastTex, last, alphaUv, _LastFrom), open, part);
    side = mix(towardsLight(_LastAcross, alphaUv), side, part);
#endif
    result = color * tint();
    result.rgb *= mix(_Shaded.rgb, _Lit.rgb, side);
    // The brighter a colour is already, the less it gains: white hair keeps its strands. Squared, the light fades out inwards; what
    // reaches a form through a small gap would else lie on it as a patch.
    result.rgb = min(result.rgb + Strength * (open * open + Wash * side) * _Light.rgb * result.rgb * (result.a - result.rgb), result.a);
}
#endif
