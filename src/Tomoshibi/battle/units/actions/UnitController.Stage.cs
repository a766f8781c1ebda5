namespace Tomoshibi;

// What an attack does to the place and the camera.
public abstract partial class UnitController
{
    /// <summary>Puts a place of its own around a skill; without a template the present one goes.</summary>
    public override void SetSkillDome(Node PosTrans, Node? template, bool flatBase)
    {
        RemoveSkillDome();
        if (!template.Alive()) return;

        m_CurrentSkillDome = Util.RootEffectInstantiate(template, PosTrans, !entryUnit.isPlayerSide);
        ShowMap(false, hasFloor: true);
        CameraController.instance?.HideMapField();
    }

    void RemoveSkillDome()
    {
        if (!m_CurrentSkillDome.Alive()) return;

        m_CurrentSkillDome.Destroy();
        m_CurrentSkillDome = null;
        ShowMap(true, hasFloor: false);
    }

    static Vector3 MapClosestPoint(Vector3 pos) => Battlefield.instance?.GetMapClosestPoint(pos) ?? pos;

    /// <summary>Timelines hide and show the map with it.</summary>
    bool MapVisible(bool visible, bool flatBase)
    {
        ShowMap(visible, flatBase);
        if (!visible) CameraController.instance?.HideMapField();
        return visible;
    }

    /// <param name="hasFloor">While the map is hidden, all stand on one level.</param>
    void ShowMap(bool visible, bool hasFloor)
    {
        if (Battlefield.instance is not { } battlefield) return;

        battlefield.enableFlatBase = !visible && hasFloor;
        if (!visible) battlefield.flatBaseY = virtualPosition.Y;
        foreach (var thing in battlefield.GetMap()?.m_SkillDomeDisableObjects ?? []) thing.Active = visible;
        if (visible) CameraController.instance?.ShowMapField();
    }

    /// <summary>Films with a shot from where its template stands.</summary>
    CameraFunction? CameraSetLayer(int l, CameraFunction? function, bool playerSide, UnitController? mainTarget) =>
        function.Alive() ? Focus(CameraController.instance?.SetLayer(l, function, playerSide), mainTarget) : null;

    /// <summary>Films with a shot that is placed like a node.</summary>
    CameraFunction? CameraSetLayer(int l, CameraFunction? function, Node tf, bool playerSide, UnitController? mainTarget) =>
        function.Alive() ? Focus(CameraController.instance?.SetLayer(l, function, tf, playerSide), mainTarget) : null;

    /// <summary>The player's units are in the picture, whoever attacks.</summary>
    CameraFunction? Focus(CameraFunction? shot, UnitController? mainTarget)
    {
        var focus = entryUnit.isPlayerSide ? this : mainTarget;
        if (focus is not null) shot?.ForcusUnit(focus, this);
        return shot;
    }
}
