namespace Tomoshibi.Gallery;

/// <summary>The cover of a scene that loads, with another hint each time.</summary>
static class LoadingScene
{
    [Scene("Loading")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var cover = LoadingBackground.Build();
        return Company.Camp(new Swing(cover.Get<LoadingBackground>()!.LoadingProgress), cover.Get<LoadingBackground>()!);
    }
}
