using System.Globalization;

namespace Tomoshibi;

/// <summary>A number or a word that hangs on a unit for a moment. Its template says how it moves and when it goes.</summary>
public sealed class DamagePopup : Component
{
    /// <summary>Between two side by side, so that they aren't read as one.</summary>
    public const float Gap = 20;

    /// <summary>From the feet to where it hangs, in heights of the unit: below the face, and in a close-up below the picture's middle.</summary>
    const float Waist = 0.4f;

    /// <summary>A unit that leaps further than this in one frame is seen in a new view: its popup doesn't glide there.</summary>
    const float Cut = 80;

    /// <summary>A unit whose waist lies further than this outside the picture has no popup.</summary>
    const float Outside = 80;

    /// <summary>How quickly it gives way to another one that comes nearer.</summary>
    const float Pace = 10;

    static readonly Vector2[] s_waysAside = WaysAside();

    public Text? m_Text;

    /// <summary>Says something else when one of the player's people is struck.</summary>
    public Text? Word;

    public string WordOverOwn = "";

    /// <summary>Pixels above the waist; moved by the template.</summary>
    public float m_YPos;

    /// <summary>What it needs on the overlay while it lives; a number that is wider gets more.</summary>
    public Vector2 Room;

    Camera? m_LookupCamera;
    UINode m_RootTransform = null!;
    UnitController? m_Unit;

    /// <summary>It was fading when the camera cut to another view, and isn't shown in that one.</summary>
    bool _isLeftBehind;

    Vector2? _waist;
    Vector2 _aside;
    Vector2 _shownAside;

    public void Init(Camera? lookupCamera, UINode rootTransform, UnitController unit, int value)
    {
        (m_LookupCamera, m_RootTransform, m_Unit) = (lookupCamera, rootTransform, unit);
        if (Word.Alive() && unit.entryUnit.isPlayerSide) Word.Value = WordOverOwn;
        if (!m_Text.Alive()) return;

        m_Text.Value = value.ToString(CultureInfo.InvariantCulture);
        Room.X = Math.Max(Room.X, m_Text.NaturalSize.X + Gap);
    }

    /// <summary>Hangs it on its unit as the camera sees it now. While that unit isn't seen, its number isn't either.</summary>
    /// <param name="taken">Where others hang; gets its own place.</param>
    /// <param name="faces">Words keep off them: they are wider than a blow's number.</param>
    internal void Place(FreePicture free, List<Rect> taken, List<Rect> faces)
    {
        if (!m_LookupCamera.Alive() || !m_Unit.Alive()) return;

        var point = m_LookupCamera.WorldToScreen(m_Unit.Node.Position + new Vector3(0, Waist * m_Unit.HeadHeight, 0));
        var waist = OverlayPlace.Find(m_RootTransform, new(point.X, point.Y + m_YPos));
        var place = free.Hold(waist, Room);
        var hasCut = CameraController.instance is { HasCut: true };
        _isLeftBehind |= hasCut && Node.Get<PopupMotion>() is { IsFading: true };
        var isSeen = !_isLeftBehind && point.Z > 0 && m_Unit.SheerOverride() > 0 && free.IsNear(waist, Outside);
        Node.LocalScale = isSeen ? Vector3.One : Vector3.Zero;
        if (!isSeen) return;

        var isNewView = hasCut || _waist is not { } last || Vector2.Distance(waist, last) > Cut;
        _waist = waist;
        var others = taken.Count;
        if (!m_Text.Alive()) taken.AddRange(faces);
        if (isNewView) _aside = Vector2.Zero;
        if (!IsFree(RoomAt(place + _aside, free), taken)) _aside = FindWayAside(place, free, taken);
        _shownAside = isNewView ? _aside : Vector2.Lerp(_shownAside, _aside, 1 - MathF.Exp(-Pace * GameTime.unscaledDeltaTime));
        taken.RemoveRange(others, taken.Count - others);
        var room = RoomAt(place + _shownAside, free);
        taken.Add(room);
        Node.LocalPosition = new(room.Center, 0);
    }

    /// <summary>The nearest from where it hangs: a word that went to the other side of its number would cross it.</summary>
    Vector2 FindWayAside(Vector2 place, FreePicture free, List<Rect> taken)
    {
        foreach (var way in s_waysAside)
            if (IsFree(RoomAt(place + _aside + way, free), taken)) return _aside + way;
        return Vector2.Zero;
    }

    Rect RoomAt(Vector2 middle, FreePicture free) => new(free.Hold(middle, Room) - Room / 2, Room);

    static bool IsFree(Rect room, List<Rect> taken)
    {
        foreach (var other in taken)
            if (other.Overlaps(room)) return false;
        return true;
    }

    /// <summary>The nearest first; rather beside the unit than above it.</summary>
    static Vector2[] WaysAside()
    {
        const int Steps = 13;
        const float Width = 30, Height = 24;

        return [.. from x in Enumerable.Range(-Steps, 2 * Steps + 1)
                   from y in Enumerable.Range(-Steps, 2 * Steps + 1)
                   let way = new Vector2(x * Width, y * Height)
                   orderby way.X * way.X + 2 * way.Y * way.Y
                   select way];
    }
}
