/*
 * Shows the content's icons in one scrolling list, grouped by kind under headings. For each kind,
 * Add lets NamesOf search the bundle names for numbers, makes a ShownIcon for each one found and
 * dresses it with a frame material. The running height is shared by all calls of Add, so their
 * order is the order on the page, and the content gets its size only after the last. Each
 * ShownIcon loads its own picture on start and gives it back when destroyed.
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
        var frames = UIIconFrameMaster.instance;
        var content = Kit.Box("Content", 0, 0, 0, 0);
        var height = 0f;
        // The remainders run through the frame variants at different paces, so that neighbouring
        // icons show different combinations. The kinds with a discard have one look for all.
        Add("仲間と夜のもの", ResourceNames.UnitIcon, i => frames.GetUnitIconMaterial(i % 6 + 1, i % 6 + 1, i % 15 + 1, i % 2, i % 7, default));
        Add("翠環録", ResourceNames.MemoriaIcon, i => frames.GetMemoriaIconMaterial(i % 5 + 1, i % 5 + 1, i % 15 + 1, default));
        Add("道具", ResourceNames.ItemIcon, i => frames.GetItemIconMaterial(i % 5 + 1, 0, 0, default));
        Add("魂魄の欠片", ResourceNames.SoulPieceIcon, i => frames.GetSoulPieceIconMaterial(1, i % 5 + 1, default));
        Add("武器", ResourceNames.WeaponIcon, i => frames.GetWeaponIconMaterial(i % 6 + 1, 0, i % 5 + 1, default));
        Add("衣装", ResourceNames.AvatarIcon, i => frames.GetAvatarIconMaterial(i % 6 + 1, 0, i % 5 + 1, default));
        Add("使えないもの", ResourceNames.EnemyIcon, _ => frames.GetUnitIconMaterial(1, 0, 0, 0, 0, new(monochrome: 1)));
        Add("技", ResourceNames.SkillIcon, _ => frames.GetUnitIconMaterial(0, 0, 0, 0, 0, default));
        Add("助っ人", ResourceNames.SupportCharIcon, _ => frames.GetSupportcharIconMaterial(0, default));
        Add("プレイヤー", ResourceNames.PlayerIcon, _ => frames.GetPlayerIconMaterial(0, new(splitAlpha: true)));
        (content.AnchorMin, content.AnchorMax, content.SizeDelta) = (new(0, 1), new(1, 1), new(0, height));

        // Content of zero width and height would show nothing here, so its anchors and size are
        // set above, once the height is known.
        var viewport = Kit.Box("Viewport", 0, 0, 0, 0, new Image { Color = Color.Clear }, new RectMask());
        viewport.Stretch();
        viewport.Children.Add(content);
        var list = Kit.Box("List", 48, 96, 1184, 600, Kit.Rounded(Theme.Night), new ScrollView { Content = content, Viewport = viewport, Horizontal = false });
        list.Children.Add(viewport);
        return Kit.Scene("アイコン", list);

        // Writes a heading at the present height, places the icons below it and moves the height
        // on for the next kind.
        void Add(string title, Func<int, string> nameOf, Func<int, Material> dress)
        {
            var label = Kit.Label(title, 16, height + 10, 600, 30);
            label.Get<Text>()!.Color = Theme.Gold;
            content.Children.Add(label);
            height += 46;
            var index = 0;
            foreach (var name in NamesOf(nameOf))
            {
                var picture = new ShownIcon(name, dress(index));
                // Twelve to a row at a pitch of 96: index 13 is in column 1 of row 1, at x = 112
                // and 96 below the first row.
                content.Children.Add(Kit.Box(name, 16 + index % Columns * (Size + 4), height + index / Columns * (Size + 4), Size, Size, picture));
                index++;
            }

            // Rounds up to whole rows: 13 icons take two rows, or 192, and a kind without icons
            // takes none.
            height += (index + Columns - 1) / Columns * (Size + 4);
        }
    }

    // The catalogue knows the bundles by their numbers.
    static IEnumerable<string> NamesOf(Func<int, string> nameOf)
    {
        // The name for number 0, without its closing zeros, is the prefix that the kind's bundles
        // share. What follows the prefix must parse as a number, which leaves out other bundles
        // that begin alike.
        var kind = nameOf(0).TrimEnd('0').ToLowerInvariant();
        foreach (var bundle in AssetBundleController.GetAllAssetBundleNames())
            if (bundle.StartsWith(kind, StringComparison.Ordinal) && int.TryParse(bundle[kind.Length..], CultureInfo.InvariantCulture, out var id))
                yield return nameOf(id);
    }

    /// <summary>Loads its picture when it comes up.</summary>
    sealed class ShownIcon(string name, Material material) : Graphic
    {
        /// <summary>
        /// Owned by this graphic from the callback until OnDestroyed.
        /// </summary>
        AssetRef<UIIconData>? _icon;

        /// <summary>
        /// Until the icon has come, or if it has no picture, the shared None texture is drawn.
        /// </summary>
        public override Texture? MainTexture => _icon?.Data?.TextureRGB ?? UIIconFrameMaster.instance.None;

        public override Material Material => material;

        /// <summary>
        /// Transparency is in a texture of its own, so it has to be handed to the renderer besides
        /// the main one.
        /// </summary>
        public override void UpdateMaterial()
        {
            base.UpdateMaterial();
            CanvasRenderer.SetAlphaTexture(_icon?.Data?.TextureAAA);
        }

        /// <summary>
        /// The icon arrives later than the first drawing, so everything is marked dirty to take up
        /// both textures.
        /// </summary>
        protected override void OnStarted() => IconManager.LoadIcon(name, icon =>
        {
            _icon = icon;
            SetAllDirty();
        });

        protected override void OnDestroyed() => _icon?.Dispose();
    }
}
