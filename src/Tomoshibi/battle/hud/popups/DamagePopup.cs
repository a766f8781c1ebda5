using System.Globalization;

namespace Tomoshibi;

/// <summary>A number or a word that hangs on a unit for a moment. Its template says how it moves and when it goes.</summary>
public sealed class DamagePopup : Component
{
    // From the feet to where it hangs: 1.75 m for people, and near the body of whoever is smaller or larger.
    const float Height = 0.9f, ShareOfUnit = 0.6f;

    public Text? m_Text;

    /// <summary>Pixels above that point; moved by the template.</summary>
    public float m_YPos;

    Camera? m_LookupCamera;
    UINode m_RootTransform = null!;
    UnitController? m_Unit;

    public void Init(Camera? lookupCamera, UINode rootTransform, UnitController unit, int value)
    {
        (m_LookupCamera, m_RootTransform, m_Unit) = (lookupCamera, rootTransform, unit);
        if (m_Text.Alive()) m_Text.Value = value.ToString(CultureInfo.InvariantCulture);
        Place();
    }

    protected override void OnFrame() => Place();

    void Place()
    {
        if (!m_LookupCamera.Alive() || !m_Unit.Alive()) return;

        var point = m_LookupCamera.WorldToScreen(m_Unit.Node.Position + new Vector3(0, Height + ShareOfUnit * m_Unit.HeadHeight, 0));
        Node.LocalPosition = OverlayPlace.Find(m_RootTransform, new(point.X, point.Y + m_YPos));
    }
}
