// Nothing is seen of hot air itself. The grab camera finds it by the tag, and the picture bends where it is.
#pragma tag GxOutline
#pragma blend over
#pragma depth test
#pragma queue 3000

#ifdef VERTEX
void main()
{
    gl_Position = vec4(2.0, 2.0, 2.0, 1.0);
}
#else
out vec4 result;

void main()
{
    result = vec4(0.0);
}
#endif
