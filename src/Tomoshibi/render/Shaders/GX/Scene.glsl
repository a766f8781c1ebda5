// What all things of a scene obey: its air, the tint of a skill, and the light that a picture throws on ground and figures.
// The picture holds half of that light, so that it can add some.
#include "Scene/Air"

// Alpha is how strong a skill tints the place.
uniform vec4 _GlobalColor = vec4(0.0);

#ifdef GLOBALLIGHTCOOKIE_ON
#ifdef VERTEX
uniform mat4 _GlobalCookieMat;

out vec2 cookieUv;

void standInLight(vec4 world)
{
    cookieUv = (_GlobalCookieMat * world).xy * 0.5 + 0.5;
}
#else
in vec2 cookieUv;
#endif
#elif defined(VERTEX)
void standInLight(vec4 world)
{
}
#endif
