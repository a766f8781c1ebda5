/*
 * Runs sound emitters against a real SoundManager and counts the SECaster components in the scene,
 * one for each sound that is playing. The constructor starts the runtime, builds the manager and
 * publishes two clips of 0.3 seconds before a test adds an emitter. Clips load over several
 * frames, so tests wait with Frames.Until before they count.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class EventAudioTests : IDisposable
{
    readonly TestFolders _folders = new();

    public EventAudioTests()
    {
        Runtime.Start();
        SoundManager.Build();
        TestSounds.Ship("SE_Short", 0.3f);
        TestSounds.Ship("Voice_Short", 0.3f);
        TestContent.Publish();
    }

    public void Dispose()
    {
        // The mask is static and would silence a channel in later tests.
        EventSEAudio.s_PlayCHMask = 0;
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void ASoundRequestedTooEarlyPlaysWhenItHasLoadedAndOutlivesItsObject()
    {
        var emitter = Add(new EventSEAudio());
        // The clip has not loaded yet, so nothing plays at first; the request is kept and answered
        // after loading. The second request plays at once.
        emitter.RequestPlaySE();
        Assert.Empty(Playing());
        Frames.Until(() => Playing().Count == 1);
        emitter.RequestPlaySE();
        Assert.Equal(2, Playing().Count);
        emitter.Node.Destroy();
        // Both sounds still count half a second after their emitter is gone, and have ended by one
        // second.
        Frames.Run(0.5);
        Assert.Equal(2, Playing().Count);
        Frames.Run(0.5);
        Assert.Empty(Playing());
    }

    [Fact]
    public void OneChannelIsSilent()
    {
        EventSEAudio.s_PlayCHMask = 2;
        for (var channel = 0; channel <= 3; channel++) Add(new EventSEAudio { playCH = channel, useStartSound = true });
        Frames.Until(() => Playing().Count > 0);
        // Gives a fourth sound time to appear, so that three is not merely an early count.
        Frames.Run(0.2);
        Assert.Equal(3, Playing().Count);
    }

    [Fact]
    public void AnEmitterSoundsWheneverItIsShown()
    {
        var emitter = Add(new EventSEAudio { useEnableSound = true });
        Frames.Until(() => Playing().Count == 1);
        emitter.Node.Active = false;
        Frames.Run(0.1);
        // Showing the node again starts a second sound while the first, 0.1 seconds on, still
        // counts.
        emitter.Node.Active = true;
        Assert.Equal(2, Playing().Count);
    }

    static EventSEAudio Add(EventSEAudio emitter) =>
        new Node("Bell") { Components = { new SEAudioClip { m_ClipName = "SE_Short" }, emitter } }.Get<EventSEAudio>()!;

    static List<SECaster> Playing() => Node.FindComponents<SECaster>();
}
