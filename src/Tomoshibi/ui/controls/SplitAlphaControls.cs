namespace Tomoshibi.UISA;

/// <summary>The split-alpha side of all controls, under the names that the game uses for it.</summary>
public static class SplitAlphaControls
{
    extension(Selectable control)
    {
        /// <summary>The control's graphic, when it is one of the game's images.</summary>
        public ImageSA? imageSA
        {
            get => control.TargetGraphic.OrNull() as ImageSA;
            set => control.TargetGraphic = value;
        }

        /// <summary>The alpha sprites of the states; the normal state shows the image's own.</summary>
        public StateSprites spriteStateAAA
        {
            get => control.AlphaSprites;
            set => control.AlphaSprites = value;
        }
    }
}
