using System.Globalization;

namespace Tomoshibi;

/// <summary>A cell of a test list: shows its number, and one of two pictures in turn.</summary>
public sealed class ItemParamTest : Component
{
    public Text? _Text;
    public Graphic? _RawImage;
    public Graphic? _RawImage2;

    public void ParamUpdate(int index)
    {
        Node.Active = index >= 0;
        if (_Text.Alive()) _Text.Value = index.ToString(CultureInfo.InvariantCulture);
        if (_RawImage.Alive()) _RawImage.Node.Active = index % 2 < 1;
        if (_RawImage2.Alive()) _RawImage2.Node.Active = index % 2 >= 1;
    }
}
