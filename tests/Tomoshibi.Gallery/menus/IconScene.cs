/*
 * Lists the icons of ten kinds in one scrolling page, each kind under its own heading. For each
 * kind the local function Add asks NamesOf which numbers the asset bundles hold, lays the icons
 * out in rows of twelve, and lets a callback dress them with frames, classes and stars. The
 * running height is shared by all calls of Add, so their order is the order on the page, and the
 * content gets its size only after the last call. The pictures are not loaded here: each icon
 * carries a NamedIcon that asks for its picture when it starts.
 */
using System.Globalization;

namespace Tomoshibi.Gallery;

/// <summary>All icons of the content, loaded and dressed as the game does it.</summary>
static class IconScene
{
    const float Size = 92;
    const int Columns = 12;

    [Scene("Icons")]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var content = Kit.Box("Content", 0, 0, 0, 0);
        var height = 0f;
        // The remainders only vary the dress from icon to icon: number 7 gets frame 2, class 2,
        // rarity 8, over-talent 1 and awake 0.
        Add("仲間と夜のもの", ResourceNames.UnitIcon, (icon, i) => Mark(icon, i % 6 + 1, i % 6 + 1, i % 15 + 1, i % 2, i % 7));
        Add("翠環録", ResourceNames.MemoriaIcon, (icon, i) => Mark(icon, i % 5 + 1, i % 5 + 1, i % 15 + 1));
        Add("道具", ResourceNames.ItemIcon, (icon, i) => Mark(icon, i % 5 + 1));
        Add("魂魄の欠片", ResourceNames.SoulPieceIcon, (icon, i) => Mark(icon, 1, rarity: i % 5 + 1));
        Add("武器", ResourceNames.WeaponIcon, (icon, i) => Mark(icon, i % 6 + 1, rarity: i % 5 + 1));
        Add("衣装", ResourceNames.AvatarIcon, (icon, i) => Mark(icon, i % 6 + 1, rarity: i % 5 + 1));
        Add("使えないもの", ResourceNames.EnemyIcon, (icon, _) => (icon.overrideFrameIndex, icon.monochrome) = (1, 1));
        Add("技", ResourceNames.SkillIcon, (_, _) => { });
        Add("助っ人", ResourceNames.SupportCharIcon, (_, _) => { });
        Add("プレイヤー", ResourceNames.PlayerIcon, (_, _) => { });
        (content.AnchorMin, content.AnchorMax, content.SizeDelta) = (new(0, 1), new(1, 1), new(0, height));

        var viewport = Kit.Box("Viewport", 0, 0, 0, 0, new Image { Color = Color.Clear }, new RectMask());
        viewport.Stretch();
        viewport.Children.Add(content);
        // Twelve columns of 96 with a margin of 16 end at 16 + 12 * 96 - 4 = 1164, just inside the
        // width of 1184; a larger Size or more columns need a wider list.
        var list = Kit.Box("List", 48, 96, 1184, 600, Kit.Rounded(Theme.Night),
            new ScrollView { Content = content, Viewport = viewport, Horizontal = false });
        list.Children.Add(viewport);
        return Kit.Scene("アイコン", list);

        void Add(string title, Func<int, string> nameOf, Action<UISA.Icon, int> dress)
        {
            var label = Kit.Label(title, 16, height + 10, 600, 30);
            label.Get<Text>()!.Color = Theme.Gold;
            content.Children.Add(label);
            height += 46;
            var index = 0;
            foreach (var name in NamesOf(nameOf))
            {
                // At counts y upwards, so the height is negated here, while the heading above is
                // placed by Kit, which counts downwards.
                var icon = IconTemplate.Icon(Size)
                    .At(Point.TopLeft, 16 + index % Columns * (Size + 4), -height - index / Columns * (Size + 4));
                // The index moves on here, after the position has used it, so dress sees the same
                // number as the layout.
                dress(icon, index++);
                icon.Node.Add(new NamedIcon { _Icon = icon, Picture = name });
                content.Children.Add(icon);
            }

            // Rounds up to whole rows: 13 icons give (13 + 11) / 12 = 2 rows, or 192, and a kind
            // without icons adds nothing.
            height += (index + Columns - 1) / Columns * (Size + 4);
        }
    }

    /// <summary>
    /// Arguments left out are written as 0, so every one of the five overrides is set on each call.
    /// </summary>
    static void Mark(UISA.Icon icon, int frame, int ofClass = 0, int rarity = 0, int overTalent = 0, int awake = 0)
    {
        (icon.overrideFrameIndex, icon.overrideClassIndex, icon.overrideRarityIndex) = (frame, ofClass, rarity);
        (icon.overrideOverTalentIndex, icon.overrideAwakeIndex) = (overTalent, awake);
    }

    // The catalogue knows the bundles by their numbers.
    static IEnumerable<string> NamesOf(Func<int, string> nameOf)
    {
        // The name for number 0, without its trailing zeros and in lower case, is the prefix of
        // that kind's bundles. The rest of a bundle's name must parse as a number, which drops
        // kinds that merely begin alike, and nameOf then builds the name again in its proper case.
        var kind = nameOf(0).TrimEnd('0').ToLowerInvariant();
        foreach (var bundle in AssetBundleController.GetAllAssetBundleNames())
            if (bundle.StartsWith(kind, StringComparison.Ordinal)
                && int.TryParse(bundle[kind.Length..], CultureInfo.InvariantCulture, out var id))
                yield return nameOf(id);
    }

    /// <summary>Loads its picture when it comes up.</summary>
    sealed class NamedIcon : IconBase
    {
        public string Picture = "";

        /// <summary>
        /// Passes on what the load brings, null included, without a check.
        /// </summary>
        public override void OnLoadIcon(AssetRef<UIIconData>? icondata) => _Icon.IconDataRef = icondata;

        protected override void OnStarted() => IconManager.LoadIcon(Picture, OnLoadIcon);
    }
}
