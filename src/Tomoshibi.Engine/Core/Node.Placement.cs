namespace Tomoshibi.Engine;

/// <summary>Where a node stands: relative to its parent, and in the world.</summary>
public partial class Node
{
    Vector3 _localPosition;
    Quaternion _localRotation = Quaternion.Identity;
    Vector3 _localScale = Vector3.One;
    Matrix4x4 _worldMatrix = Matrix4x4.Identity;
    bool _worldMatrixIsValid;

    public virtual Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (Change(ref _localPosition, value)) MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (Change(ref _localRotation, value)) MarkMoved();
        }
    }

    /// <summary>Degrees, turned about z, then x, then y; read back as 0 to 360.</summary>
    public Vector3 LocalEulerAngles
    {
        get => Maths.ToEuler(_localRotation);
        set => LocalRotation = Maths.FromEuler(value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (Change(ref _localScale, value)) MarkMoved();
        }
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>The scales of the node and all its parents multiplied; exact where nothing is turned below an uneven one.</summary>
    public Vector3 WorldScale => Parent is null ? _localScale : _localScale * Parent.WorldScale;

    /// <summary>Mirrored parents don't count.</summary>
    public Quaternion Rotation
    {
        get => Parent is null ? _localRotation : Quaternion.Normalize(Parent.Rotation * _localRotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    public Vector3 EulerAngles
    {
        get => Maths.ToEuler(Rotation);
        set => Rotation = Maths.FromEuler(value);
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>Takes local points into the world.</summary>
    public Matrix4x4 WorldMatrix
    {
        get
        {
            if (_worldMatrixIsValid) return _worldMatrix;

            var local = Matrix4x4.CreateScale(_localScale);
            if (!_localRotation.IsIdentity) local *= Matrix4x4.CreateFromQuaternion(_localRotation);
            local.Translation = LocalPosition;
            _worldMatrix = Parent is null ? local : local * Parent.WorldMatrix;
            _worldMatrixIsValid = true;
            return _worldMatrix;
        }
    }

    /// <summary>Grows with each move, so that a drawer can tell whether it has to look again.</summary>
    public int MoveCount { get; private set; }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(WorldMatrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    /// <summary>Turns the forward axis to a point; on the point itself the node stays as it is.</summary>
    public void LookAt(Vector3 point) => Rotation = Maths.LookRotation(point - Position, Vector3.UnitY, Rotation);

    // Below a node whose matrix is out of date all matrices are, so the walk ends there.
    internal void MarkMoved()
    {
        MoveCount++;
        if (!_worldMatrixIsValid) return;

        _worldMatrixIsValid = false;
        foreach (var child in Children) child.MarkMoved();
    }
}
