namespace Tomoshibi.Gallery;

/// <summary>Escape leads from any scene to the list.</summary>
sealed class WayBack : Component
{
    protected override void OnFrame()
    {
        if (Input.BackKey && Scenes.Active.Name != ListScene.Name) Scenes.Load(ListScene.Name);
    }
}
