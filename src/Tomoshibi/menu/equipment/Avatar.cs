/*
 * Works out which costume pieces a unit shows by stacking three layers: what was put on, the
 * default outfit and the inner wear. The constructor fills the lower two from master data, and the
 * public Add fills the top one. The properties choose between the layers at every read, so a piece
 * added later shows up in the next read.
 */
namespace Tomoshibi;

/// <summary>What a unit wears in a battle: its own costume pieces, and its default outfit where it has none.</summary>
public sealed class Avatar
{
    readonly MstUnit.Param _unit;
    readonly Layer _worn = new();
    readonly Layer _default = new();

    /// <summary>Shown on a half of the body for which neither the unit nor its default outfit has a piece.</summary>
    readonly Layer _inner = new();

    public Avatar(MstUnit.Param mstUnit)
    {
        _unit = mstUnit;
        if (MstDefaultAvatar.instance.Search(mstUnit.id) is not { } outfit)
        {
            // Without an outfit the lower layers stay empty, but the object remains usable: pieces
            // put on with Add still show.
            Log.Error($"Not Found MstDefaultAvatar (UnitID :{mstUnit.id})");
            return;
        }

        // Outfit pieces count as level 1. An id without a master row yields null, which Layer.Add
        // skips.
        foreach (var id in (int[])[outfit.head, outfit.upper, outfit.downer, outfit.accessory1, outfit.accessory2])
            _default.Add(MstAvatar.instance.Search(id), 1);
        foreach (var id in (int[])[outfit.innerUpper, outfit.innerDowner]) _inner.Add(MstAvatar.instance.Search(id), 1);
    }

    public int modelId => _unit.modelId;
    public int[] headMstIds => Ids(Head);
    public int[] headLevels => Levels(Head);
    public int[] clothMstIds => Ids(Clothes);
    public int[] clothLevels => Levels(Clothes);
    public int[] accessoryMstIds => Ids(Accessories);
    public int[] accessoryLevels => Levels(Accessories);
    public int shieldMstId => Shield?.Row.id ?? 0;
    public int shieldLevel => Shield?.Level ?? 1;

    Piece?[] Head => [_worn.Head ?? _default.Head];

    /// <summary>
    /// Replaced as a set: a single accessory of the unit's own hides both of the default ones.
    /// </summary>
    List<Piece> Accessories => _worn.Accessories.Count > 0 ? _worn.Accessories : _default.Accessories;

    Piece? Shield => _worn.Shield ?? _default.Shield;

    /// <summary>
    /// A worn whole piece beats worn halves, whatever the order they were added in. One worn half
    /// rules out the default whole piece: with only an upper worn, the lower half comes from the
    /// default Downer, or else from the inner one.
    /// </summary>
    Piece?[] Clothes
    {
        get
        {
            if (_worn.Whole is not null) return [_worn.Whole];
            if (_worn.HasHalf) return [_worn.Upper ?? _default.Upper ?? _inner.Upper, _worn.Downer ?? _default.Downer ?? _inner.Downer];
            if (_default.Whole is not null) return [_default.Whole];
            if (_default.HasHalf) return [_default.Upper ?? _inner.Upper, _default.Downer ?? _inner.Downer];
            return _inner.Whole is not null ? [_inner.Whole] : [_inner.Upper, _inner.Downer];
        }
    }

    /// <summary>Puts on a piece of the unit's own.</summary>
    public void Add(MstAvatar.Param? mstAvatar, int level) => _worn.Add(mstAvatar, level);

    /// <summary>
    /// Drops empty places, so the result can be shorter than the list of places. Levels filters in
    /// the same way, which keeps ids and levels matched by index.
    /// </summary>
    static int[] Ids(IEnumerable<Piece?> pieces) => [.. pieces.OfType<Piece>().Select(piece => piece.Row.id)];

    static int[] Levels(IEnumerable<Piece?> pieces) => [.. pieces.OfType<Piece>().Select(piece => piece.Level)];

    sealed record Piece(MstAvatar.Param Row, int Level);

    sealed class Layer
    {
        public Piece? Head, Whole, Upper, Downer, Shield;

        public List<Piece> Accessories { get; } = [];

        public bool HasHalf => Upper is not null || Downer is not null;

        public void Add(MstAvatar.Param? row, int level)
        {
            if (row is null) return;

            var piece = new Piece(row, level);
            // A later piece replaces an earlier one in the same place, but accessories add up and
            // the first shield stays. Material types have no case and are ignored.
            switch (row.avatarType)
            {
                case AvatarType.Head: Head = piece; break;
                case AvatarType.Whole: Whole = piece; break;
                case AvatarType.Upper: Upper = piece; break;
                case AvatarType.Downer: Downer = piece; break;
                case AvatarType.Accessory: Accessories.Add(piece); break;
                case AvatarType.Buckler: Shield ??= piece; break;
            }
        }
    }
}
