/*
 * Makes single weapons and costume pieces to look at, without a unit around them. A weapon is a
 * plain copy of its model. A costume is found in MstAvatar, its one or two pieces are loaded
 * together, and the first piece decides on the mannequin and the camera framing. Dress then puts
 * the pieces on, and Frame passes the framing on to the finished node. An unknown id ends in a
 * callback with null, so the caller hears back in that case as well.
 */
namespace Tomoshibi;

public sealed partial class UnitFactory
{
    /// <summary>A copy of a weapon to look at; null when there is none.</summary>
    public Routine CreateWeaponForPreview(int mstWeaponId, Action<Node?> onComplete) =>
        StartRoutine(_CreateWeaponForPreview(mstWeaponId, onComplete));

    /// <summary>A costume piece to look at, by itself or on a mannequin; null when there is none.</summary>
    public Routine CreateAvatarForPreview(int mstAvatarId, Vector3 position, Quaternion rotation, Action<Node?> onComplete) =>
        StartRoutine(_CreateAvatarForPreview(mstAvatarId, position, rotation, onComplete));

    IEnumerator _CreateWeaponForPreview(int mstWeaponId, Action<Node?> onComplete)
    {
        Node? weapon = null;
        if (MstWeapon.instance.Search(mstWeaponId) is { } row)
            yield return LoadAsset<Node>(ResourceNames.WeaponModel(row.modelId), template => weapon = template);
        onComplete(weapon?.Copy());
    }

    IEnumerator _CreateAvatarForPreview(int mstAvatarId, Vector3 position, Quaternion rotation, Action<Node?> onComplete)
    {
        var row = MstAvatar.instance.Search(mstAvatarId);
        // Fixed slots: the first piece stays first even if the second is loaded sooner.
        var pieces = new EquipMeshRoot?[2];
        if (row is not null)
        {
            var loads = new LoadList();
            if (row.avatarId != 0) loads.Add(_ => LoadPreviewPiece(row.avatarType, row.avatarId, piece => pieces[0] = piece));
            if (row.avatarId2 != 0) loads.Add(_ => LoadPreviewPiece(row.avatarType, row.avatarId2, piece => pieces[1] = piece));
            yield return loads.Wait();
        }

        // The first piece is required. If only the second was found, the preview is still null.
        if (pieces[0] is not { } first)
        {
            onComplete(null);
            yield break;
        }

        Node? mannequin = null;
        var framing = first.Node.Get<ModelImageSetup>();
        if (framing is { m_MannequinName.Length: > 0 })
            yield return LoadAsset<Node>(framing.m_MannequinName, template => mannequin = template);

        // Without a mannequin the pieces hang on an empty node, where no bone is found and rigid
        // ones fall back to the node itself.
        var preview = mannequin?.Copy() ?? new Node("model");
        (preview.LocalPosition, preview.LocalRotation) = (position, rotation);
        // The row can't be null here, as the first slot is filled only when a row was found.
        Dress(preview, pieces, _ => row!.avatarType == AvatarType.Buckler ? "L_item" : HeadBone);
        Frame(preview, framing);
        onComplete(preview);
    }

    Routine LoadPreviewPiece(AvatarType avatarType, int id, Action<EquipMeshRoot?> onComplete) =>
        LoadAsset<Node>(ResourceNames.PieceModel(avatarType, id), piece => onComplete(piece?.Get<EquipMeshRoot>()));

    /// <summary>Puts pieces on a mannequin. Without one they keep their shape.</summary>
    /// <param name="boneOf">Where a stiff piece hangs; on the mannequin itself if it has no such bone.</param>
    public static void Dress(Node preview, EquipMeshRoot?[] pieces, Func<EquipMeshRoot, string> boneOf)
    {
        var link = preview.GetInChildren<MeshLink>() ?? preview.Add<MeshLink>();
        // Pieces without a single mesh are skinned and are joined by BuildMesh; the loop below
        // hangs up the rigid ones. Empty slots drop out of both.
        link.m_EquipMeshes = [.. from piece in pieces where piece is { m_SingleMesh: null } select piece.Node];
        link.BuildMesh(reverse: false);
        foreach (var piece in pieces)
        {
            if (piece?.m_SingleMesh is not { } rigid) continue;

            var copy = Util.Instantiate(rigid, Util.FindInChildren(preview, boneOf(piece)) ?? preview, reverse: false);
            (copy.LocalPosition, copy.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        }

        // Takes the first frame of the player's first state as the pose; with no player or no
        // states the bones stay as they are.
        if (preview.GetInChildren<ClipPlayer>() is { States: [var pose, ..] } player) pose.Clip.Sample(player.Node, 0);
    }

    static void Frame(Node preview, ModelImageSetup? framing)
    {
        // The component is there even without framing, and then keeps the values it has.
        var copy = preview.Get<ModelImageSetup>() ?? preview.Add<ModelImageSetup>();
        if (framing is null) return;

        copy.m_CameraDepth = framing.m_CameraDepth;
        copy.m_TargetCenter = framing.m_TargetCenter;
        copy.m_TargetRotate = framing.m_TargetRotate;
    }
}
