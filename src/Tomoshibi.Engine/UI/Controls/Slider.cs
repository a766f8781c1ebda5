namespace Tomoshibi.Engine;

/// <summary>Sets a value in a range by sliding a handle; the part up to the handle can be filled.</summary>
public class Slider : TrackControl
{
    [Saved] float _min;
    [Saved] float _max = 1;
    [Saved] float _value;
    [Saved] bool _wholeNumbers;
    [Saved] UINode? _fill;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Value = _value;
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Value = _value;
        }
    }

    public bool WholeNumbers
    {
        get => _wholeNumbers;
        set
        {
            _wholeNumbers = value;
            Value = _value;
        }
    }

    public float Value
    {
        get => _value;
        set => Set(value);
    }

    /// <summary>The value as a share of its range.</summary>
    public float NormalizedValue
    {
        get => Maths.InverseLerp(_min, _max, _value);
        set => Value = Maths.Lerp(_min, _max, value);
    }

    /// <summary>Reaches from the start of the track to the handle; an image of the kind "filled" is filled instead.</summary>
    public UINode? Fill
    {
        get => _fill;
        set
        {
            _fill = value;
            ShowPlace();
        }
    }

    protected override float Place
    {
        get => NormalizedValue;
        set => NormalizedValue = value;
    }

    protected override float PlaceStep => _wholeNumbers && _max > _min ? 1 / (_max - _min) : base.PlaceStep;

    /// <summary>Sets the value without telling anybody, for showing one that is already known.</summary>
    public void SetQuietly(float value) => Set(value, tell: false);

    protected override float? TrackPoint(PointerEvent e) => base.TrackPoint(e) ?? TrackPoint(e, _fill?.Parent as UINode);

    protected override void Arrange()
    {
        base.Arrange();
        if (!_fill.Alive()) return;

        if (_fill.Get<Image>() is { Kind: ImageKind.Filled } image) image.FillAmount = Place;
        else Span(_fill, 0, Place);
    }

    void Set(float value, bool tell = true)
    {
        value = Math.Clamp(value, _min, Math.Max(_min, _max));
        if (_wholeNumbers) value = MathF.Round(value);
        var isNew = value != _value;
        _value = value;
        ShowPlace();
        if (isNew && tell) Changed.Invoke(value);
    }
}
