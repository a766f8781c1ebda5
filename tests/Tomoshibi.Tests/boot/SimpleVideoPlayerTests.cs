/*
 * Watches which living picture the title's player shows as time runs. Without a chosen clip the
 * player moves through three pictures; a chosen one stays, and a still image stands in when there
 * is none. The last test follows a sheet's sprite to see that it is released with the player.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SimpleVideoPlayerTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly SimpleVideoPlayer _player;

    public SimpleVideoPlayerTests()
    {
        Runtime.Start();
        GameParts.Register();
        TitlePictures.BuildPlayer(out _player);
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    LivingPicture? Picture => _player.renderImage.GetInChildren<LivingPicture>();

    [Fact]
    public void AllPicturesTakeTheirTurnsAndEachPlaysToItsEnd()
    {
        var seen = new HashSet<string>();
        // The order is not relied on: up to 40 turns may pass until three different sheets have
        // been seen.
        for (var turn = 0; turn < 40 && seen.Count < 3; turn++)
        {
            Frames.Run(2);
            var shown = Picture!;
            seen.Add(shown.Sheet);
            // One round takes 2 + (Length - 8) + 6 seconds, a whole Length, so each check falls 6
            // seconds before a change.
            Frames.Run(LivingPicture.Length - 8);
            Assert.Same(shown, Picture);
            Frames.Run(6);
        }

        Assert.Equal(3, seen.Count);
        Assert.Single(_player.renderImage.Children);
    }

    [Fact]
    public void AChosenOneStaysAndWithoutAnyThereIsAStillOne()
    {
        _player.SetVideoClip(TitlePictures.Harbour);
        _player.PlayVideo();
        Frames.Run(LivingPicture.Length * 2);
        Assert.Equal("TitleHarbour", Picture!.Sheet);

        // Switching the node off and on drops the chosen clip, so PlayVideo falls back to the
        // still picture.
        _player.Node.Active = false;
        _player.Node.Active = true;
        _player.PlayVideo();
        Frames.Run(0.1);
        Assert.Equal("TitleStill", Assert.Single(_player.renderImage.Children).Name);
        _player.SetVideoClip(TitlePictures.Valley);
        _player.PlayVideo();
        Frames.Run(0.1);
        Assert.Single(_player.renderImage.Children);
    }

    [Fact]
    public void TheLastPictureIsGivenBackWithTheTitle()
    {
        // The sprite can be found while its sheet is loaded, which makes it the sign of whether
        // the sheet was given back.
        TestContent.ShipSheet("TitleHarbour", "HarbourSky");
        _player.SetVideoClip(TitlePictures.Harbour);
        _player.PlayVideo();
        Frames.Run(0.1);
        Assert.NotNull(Artwork.Sprite("HarbourSky"));

        _player.Node.Destroy();
        Frames.Run(0.1);
        Assert.Null(Artwork.Sprite("HarbourSky"));
    }
}
