namespace Tomoshibi;

/// <summary>Lets a popup strike, rise a little, fade and go.</summary>
public sealed class PopupMotion : Component
{
    public const float Rise = 22;

    const float StrikeTime = 0.1f;
    const float FadeTime = 0.2f;

    /// <summary>Seconds.</summary>
    public float Life = 0.75f;

    /// <summary>How much larger it is when it strikes.</summary>
    public float Strike = 1.35f;

    /// <summary>Waits until the number that comes with a word has struck: before that, it is so large that it would cover half of the word.</summary>
    public bool ComesSecond;

    /// <summary>All that is seen of it.</summary>
    public UINode Content = null!;

    public CanvasGroup Group = null!;

    float _age;

    public bool IsFading => _age > Life - FadeTime;

    protected override void OnCreated()
    {
        if (ComesSecond) _age = -StrikeTime;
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
        var strike = Math.Clamp(_age / StrikeTime, 0, 1);
        Content.LocalScale = new(Maths.Lerp(Strike, 1, strike));
        Content.AnchoredPosition = new(0, Rise * (_age / Life - 0.5f));
        Group.Alpha = _age < 0 ? 0 : Math.Clamp((Life - _age) / FadeTime, 0, 1);
    }
}
