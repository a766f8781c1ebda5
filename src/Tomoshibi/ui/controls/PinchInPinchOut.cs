namespace Tomoshibi;

/// <summary>Two fingers zoom a grid of cells. When they leave, the zoom eases back into its range of rest.</summary>
public sealed class PinchInPinchOut : Component
{
    public GridLayout content = null!;

    /// <summary>Grows with the zoom as a whole.</summary>
    public Node wrapper = null!;

    public float scale = 1;

    /// <summary>How far the fingers can zoom.</summary>
    public RangeClass RangeScale = new();

    /// <summary>Where the zoom comes to rest.</summary>
    public RangeClass RangeLimitedScale = new();

    /// <summary>Seconds that it takes to get there.</summary>
    public float TweenSecond = 0.3f;

    TweenValue? m_Tween;
    bool isPinch;

    // At zoom 1: the content's place, the cells, and the way between the fingers.
    Vector3 center;
    Vector2 defauldCellSize;
    float max_distance;

    public void SetNewScale(float new_scale) => scale = RangeScale.Limit(new_scale);

    public void UpdateScaling()
    {
        content.CellSize = defauldCellSize * scale;
        content.Node.LocalPosition = center * scale;
        wrapper.LocalScale = new(scale, scale, 1);
    }

    protected override void OnStarted()
    {
        defauldCellSize = content.CellSize;
        center = content.Node.LocalPosition / scale;
        UpdateScaling();
        content.UINode.AnchoredPosition *= scale;
    }

    protected override void OnFrame()
    {
        var touches = Input.Touches;
        var distance = touches.Length < 2 ? 0 : Vector2.Distance(touches[0].Position, touches[1].Position);
        if (!isPinch)
        {
            // Fingers that meet on one point have no distance to compare with yet.
            if (touches.Length == 2 && distance > 0) Begin(distance);
        }
        else if (touches.Length < 2)
        {
            isPinch = false;
            EaseBack();
        }
        else
        {
            SetNewScale(distance / max_distance);
            UpdateScaling();
        }
    }

    void Begin(float distance)
    {
        m_Tween?.Stop();
        (isPinch, center, max_distance) = (true, content.Node.LocalPosition / scale, distance / scale);
    }

    void EaseBack()
    {
        var rest = RangeLimitedScale.Limit(scale);
        if (rest == scale) return;

        m_Tween ??= AddTween();
        (m_Tween.From, m_Tween.To, m_Tween.Duration) = (scale, rest, TweenSecond);
        m_Tween.JumpToStart();
        m_Tween.PlayForward();
    }

    TweenValue AddTween()
    {
        var tween = Node.Add(new TweenValue { Ease = Ease.Linear });
        tween.Changed.Add(value =>
        {
            scale = value;
            UpdateScaling();
        });
        return tween;
    }

    [Saved]
    public sealed class RangeClass
    {
        public float min = 1;
        public float max = 1;

        public float Limit(float value) => Math.Max(Math.Min(value, max), min);
    }
}
