namespace Tomoshibi;

/// <summary>The news ticker: one text that runs across the screen and then closes itself.</summary>
public class NewsMessage : Component
{
    // A text runs for as long as it takes to read it.
    const float SecondsPerCharacter = 0.15f;

    static NewsMessage? s_instance;

    /// <summary>The ticker on screen, or null.</summary>
    public static NewsMessage? Instance => s_instance.OrNull();

    public string Text { get; private set; } = "";

    /// <summary>Opens the ticker, unless one is on screen.</summary>
    public static void Create(string text)
    {
        if (Instance is not null) return;

        s_instance = new Node(nameof(NewsMessage)).Add<NewsMessage>();
        s_instance.Text = text;
        Log.Info(text);
        s_instance.Node.Destroy(2 + text.Length * SecondsPerCharacter);
    }

    public void ForceFinish() => Node.Destroy();
}
