namespace Tomoshibi;

// Where the plate hangs. Those that would cover each other hang one above the other: the lower one stays, the upper one gives way.
public sealed partial class UnitHUD
{
    /// <summary>Pixels from the head to the plate.</summary>
    const float Gap = 20;

    /// <summary>
    /// A plate is hidden when its head is further than this outside the free part of the picture. Not a boss's, nor that of somebody whose
    /// face a close-up shows.
    /// </summary>
    const float Reach = 40;

    /// <summary>A head that leaps further than this in one frame is seen in a new view: its plate doesn't glide there.</summary>
    const float Cut = 80;

    /// <summary>So much lower a head must be for its plate to go below another one: else they would change places all the time.</summary>
    const float Clearly = 8;

    /// <summary>How quickly a plate gives way or fades; at once before it is seen.</summary>
    const float Pace = 10;

    const float SignPitch = 32;

    /// <summary>From the middle of the face to the brows, in heights of the figure.</summary>
    const float Brow = 0.1f;

    static readonly Vector2 s_size = new(114, 48);

    /// <summary>With its signs, which stand higher than the bar, as the picture's edge and the controls must leave it free.</summary>
    static readonly Vector2 s_sizeWithSigns = new(114, 72);

    Vector2 _place;
    float _lift;
    bool _isOutOfPicture;
    bool _isNewView;
    bool _isFaded;

    Vector2 Size => _signs > 0 ? s_sizeWithSigns : s_size;

    /// <summary>Finds the unit's head as the camera sees it now.</summary>
    /// <param name="portrayed">Whose face fills the picture, or null. Nobody else has a plate then.</param>
    /// <param name="fighting">Whom a close-up is about, or null. The plates of all others fade.</param>
    internal void Follow(FreePicture free, UnitController? portrayed, List<UnitController>? fighting)
    {
        if (!m_LookupCamera.Alive() || !m_Unit.Alive()) return;

        var isNear = fighting?.Contains(m_Unit) == true;
        var (stand, face) = (m_Unit.Node.Position, m_Unit.faceType.Alive() ? m_Unit.faceType.Position : m_Unit.Node.Position);
        // A motion can carry a figure away from the place where the unit is.
        if (isNear || TimelineBridge.IsPlaying && Battlefield.instance?.GetInAttackUnit() == m_Unit) stand = face with { Y = stand.Y };
        var head = m_LookupCamera.WorldToScreen(stand + m_Unit.Node.Up * m_Unit.HeadHeight);
        var wanted = OverlayPlace.Find(m_RootTransform, new(head.X, head.Y + Gap));
        var place = free.Hold(wanted, Size);
        var isHeld = m_Unit.entryUnit.boss || isNear && m_LookupCamera.WorldToViewport(face) is { X: > 0 and < 1, Y: > 0 and < 1 };
        _isOutOfPicture = head.Z < 0 || !isHeld && Vector2.Distance(place, wanted) > Reach || portrayed is not null && portrayed != m_Unit;
        // Where a head reaches up behind the controls, there is room on its face alone.
        var brow = m_LookupCamera.WorldToScreen(face + m_Unit.Node.Up * (Brow * m_Unit.modelSize));
        _isFaded = fighting is not null && (!isNear || place.Y < OverlayPlace.Find(m_RootTransform, new(brow.X, brow.Y)).Y);
        _isNewView = Vector2.Distance(place, _place) > Cut;
        _place = place;
    }

    internal bool IsBelow(UnitHUD other) => _place.Y < other._place.Y - (_isNewView ? 0 : Clearly);

    /// <summary>Hangs it over the head, or above what hangs there already.</summary>
    /// <param name="taken">Gets the plate's own room.</param>
    internal void Hang(FreePicture free, List<Rect> taken)
    {
        if (IsHidden()) return;

        var step = m_Root.Active && !_isNewView ? 1 - MathF.Exp(-Pace * GameTime.unscaledDeltaTime) : 1;
        Shown.Alpha = float.Lerp(Shown.Alpha, _isFaded ? 0 : 1, step);
        // The signs can reach beyond the bar.
        var width = Math.Max(s_size.X, s_size.X / 2 + _signs * SignPitch);
        var middle = m_Unit!.entryUnit.isPlayerSide ? s_size.X / 2 : width - s_size.X / 2;
        var room = new Rect(_place - new Vector2(middle, s_size.Y / 2), s_size with { X = width });
        // At the picture's edge the bar makes room for them.
        room = room with { X = free.Hold(room.Center, room.Size).X - room.Width / 2 };
        var lift = FreeHeight(room, taken) - room.Y;
        lift = free.Hold(_place + new Vector2(0, lift), Size).Y - _place.Y;
        if (!_isFaded) taken.Add(room with { Y = room.Y + lift });
        _lift = float.Lerp(_lift, lift, step);
        Node.LocalPosition = new(room.X + middle, _place.Y + _lift, 0);
    }

    static float FreeHeight(Rect room, List<Rect> taken)
    {
        for (var i = 0; i < taken.Count; i++)
        {
            if (!taken[i].Overlaps(room)) continue;

            // Checks all again: at the new height the room can overlap one that it was clear of before.
            (room, i) = (room with { Y = taken[i].Max.Y }, -1);
        }

        return room.Y;
    }
}
