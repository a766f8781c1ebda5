namespace Tomoshibi;

/// <summary>Lets a popup strike, rise a little, fade and go. Popups in a row keep out of each other's way.</summary>
public sealed class PopupMotion : Component
{
    const float StrikeTime = 0.1f;
    const float FadeTime = 0.2f;
    const float Rise = 22;

    // They hang on the chest, to the left and right in turn, so that the plate over the head stays free.
    static readonly Vector2[] s_places = [new(40, -70), new(-40, -84), new(36, -124), new(-42, -138)];
    static int s_next;

    /// <summary>Seconds.</summary>
    public float Life = 0.75f;

    /// <summary>How much larger it is when it strikes.</summary>
    public float Strike = 1.35f;

    public DamagePopup Popup = null!;

    /// <summary>All that is seen of it.</summary>
    public UINode Content = null!;

    public CanvasGroup Group = null!;

    Vector2 _place;
    float _age;

    protected override void OnCreated()
    {
        _place = s_places[s_next++ % s_places.Length];
        Move();
    }

    protected override void OnFrame()
    {
        _age += GameTime.unscaledDeltaTime;
        if (_age < Life) Move();
        else Node.Destroy();
    }

    void Move()
    {
        var strike = Math.Min(1, _age / StrikeTime);
        Content.LocalScale = new(Maths.Lerp(Strike, 1, strike));
        Content.AnchoredPosition = _place + new Vector2(0, Rise * _age / Life);
        Group.Alpha = Math.Clamp((Life - _age) / FadeTime, 0, 1);
    }
}
