namespace Tomoshibi;

/// <summary>The icons of the screens and their badges, ready to be placed.</summary>
public static class IconTemplate
{
    const int Ranks = 6;
    const float StarSize = 26;
    const float StarPitch = 20;

    /// <summary>A square icon; a lantern glimmers in its place until its picture is there.</summary>
    public static UISA.Icon Icon(float size)
    {
        var waiting = Theme.Frame("PanelInset").Filling(4, 4, 4, 4).With(
            Theme.Picture("IconLantern", Theme.Gold.WithAlpha(0.4f)).Sized(size * 0.45f, size * 0.45f));
        waiting.RaycastTarget = false;
        var icon = new UISA.Icon { m_ObjectDisActiveOnLoadComplete = waiting.Node };
        return new UINode("Icon").Add(icon).Sized(size, size).With(waiting);
    }

    /// <summary>The text that a list is sorted by, such as a level: on an icon, right above the stars of its rarity.</summary>
    public static Text Line(float iconSize)
    {
        var line = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(iconSize + 14, 24).At(Point.BottomRight, -6, iconSize * 0.15f);
        line.Bold = true;
        return line;
    }

    /// <summary>A loaded picture.</summary>
    public static UISA.Icon Picture(float width, float height) =>
        new UINode("Picture").Add(new UISA.Icon { RaycastTarget = false }).Sized(width, height);

    /// <summary>An item or a reward with its amount.</summary>
    public static CommonIcon Common(float size)
    {
        var icon = Icon(size);
        // The stars of rarity take the lower edge.
        var amount = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(size - 12, 24).At(Point.TopRight, -8, -5);
        var selected = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        selected.RaycastTarget = selected.Node.Active = false;
        return icon.With(amount, selected).Node.Add(new CommonIcon { _Icon = icon, _Amount = amount, _Selected = selected.Node });
    }

    /// <summary>A row of stars that begins at its left end.</summary>
    public static RarityIcon Rarity()
    {
        var row = new UINode("Rarity").Add(new RarityIcon()).Sized(StarPitch * (Ranks - 1) + StarSize, StarSize);
        (row._Copper_S, row._Copper_L) = (Stars("StarCopper"), Stars("StarCopperLarge"));
        (row._Silver_S, row._Silver_L) = (Stars("StarSilver"), Stars("StarSilverLarge"));
        (row._Gold_S, row._Gold_L) = (Stars("StarGold"), Stars("StarGoldLarge"));
        (row._Rainbow_S, row._Rainbow_L) = (Stars("StarRainbow"), Stars("StarRainbowLarge"));
        return row;

        Node[] Stars(string picture) => [.. Enumerable.Range(0, Ranks).Select(place =>
        {
            var star = Theme.Picture(picture).At(Point.Left, place * StarPitch);
            star.Node.Active = false;
            row.With(star);
            return star.Node;
        })];
    }

    /// <summary>The seal of a unit's class.</summary>
    public static UnitElementIcon Element(float size) => ByClass("Element").Sized(size, size);

    /// <summary>Shows the one of six pictures that belongs to a unit's class.</summary>
    /// <param name="pictures">What their names begin with.</param>
    public static UnitElementIcon ByClass(string pictures)
    {
        var signs = Enumerable.Range(1, 6).Select(index => (Image)Theme.Picture($"{pictures}{index}").Filling()).ToArray();
        var seal = new UnitElementIcon
        {
            _Powerful = signs[0], _Tricky = signs[1], _Schemer = signs[2], _Negative = signs[3], _Positive = signs[4], _Ten = signs[5],
        };
        return new UINode("Class").Add(seal).Filling().With(signs);
    }

    /// <summary>The badge of an equipment part.</summary>
    public static PartIcon Part()
    {
        var part = new PartIcon
        {
            _Weapon = Theme.Picture("PartWeapon"),
            _Cloth = Theme.Picture("PartCloth"),
            _Accessory = Theme.Picture("PartAccessory"),
            _Material = Theme.Picture("PartMaterial"),
        };
        return new UINode("Part").Add(part).Sized(32, 32).With(part._Weapon, part._Cloth, part._Accessory, part._Material);
    }

    /// <summary>The red badge that counts an offer down.</summary>
    public static CampaignIcon Campaign()
    {
        var time = Theme.Label("", Theme.SmallText, Color.White).Filling(8, 0, 8, 0);
        return Theme.Frame("Badge").Sized(112, 32).With(time).Node.Add(new CampaignIcon { _RemainingTime = time });
    }
}
