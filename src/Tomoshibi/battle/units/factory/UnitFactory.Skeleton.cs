namespace Tomoshibi;

// The recipes that are still being built. A value that the caller wants back he keeps in his callback.
public sealed partial class UnitFactory
{
    /// <summary>Builds an actor for a film of the story.</summary>
    public Routine CreateUnitMovie(
        bool bPlayer, EntryUnit eu, Vector3 position, Quaternion rotation, Action<UnitControllerMovie?> onComplete) =>
        throw new NotImplementedException();

    /// <summary>A copy of a weapon to look at.</summary>
    public Routine CreateWeaponForPreview(int mstWeaponId, Action<Node?> onComplete) => throw new NotImplementedException();

    /// <summary>A costume piece to look at, by itself or on a mannequin.</summary>
    public Routine CreateAvatarForPreview(int mstAvatarId, Vector3 position, Quaternion rotation, Action<Node?> onComplete) =>
        throw new NotImplementedException();
}
