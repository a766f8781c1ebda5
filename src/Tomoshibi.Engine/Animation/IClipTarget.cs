namespace Tomoshibi.Engine;

/// <summary>A component with numbers that clips can move.</summary>
public interface IClipTarget
{
    void SetClipValue(string name, float value);
}
