namespace Tomoshibi.UISA;

/// <summary>What all split-alpha controls share: where the colour sprite changes with the state, the alpha sprite goes with it.</summary>
public static class SplitAlphaStates
{
    extension(Selectable control)
    {
        /// <summary>The control's graphic, when it is one of the game's images.</summary>
        public ImageSA? imageSA
        {
            get => control.TargetGraphic.OrNull() as ImageSA;
            set => control.TargetGraphic = value;
        }

        public void DoSpriteSwapAAA(Sprite? newSprite)
        {
            if (control.imageSA is { } image) image.overrideSpriteAAA = newSprite;
        }

        internal void ShowAlphaState(StateSprites sprites, SelectableState state)
        {
            if (control.Node.ActiveInHierarchy && control.Transition == SelectableTransition.SpriteSwap)
                control.DoSpriteSwapAAA(sprites.Of(state));
        }

        internal void ClearAlphaState()
        {
            if (control.Transition == SelectableTransition.SpriteSwap) control.DoSpriteSwapAAA(null);
        }
    }
}
