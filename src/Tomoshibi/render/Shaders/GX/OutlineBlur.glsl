#include "Image/Blur"
