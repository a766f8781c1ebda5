// Somebody in a scene while another picture of them fades in.
#define TURNING
#include "UI/StoryFigure"
