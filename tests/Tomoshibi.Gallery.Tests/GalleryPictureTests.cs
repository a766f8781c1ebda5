/*
 * Loads the listed scenes and the list itself into a hidden window, steps each, and checks its
 * colours, OpenGL's error state and the log. The window comes first, since the Runtime needs its
 * graphics; scenes must be registered before they are loaded.
 */
namespace Tomoshibi.Gallery.Tests;

/// <summary>Every scene of the gallery comes up, draws and lives for a while without a complaint.</summary>
public sealed class GalleryPictureTests : EngineTest
{
    readonly GameWindow _window = new("Test", 640, 360, isHidden: true);

    public GalleryPictureTests()
    {
        Runtime.Start(new RuntimeOptions { Graphics = _window.Graphics, ScreenWidth = 640, ScreenHeight = 360 });
        Scenes.RegisterFrom(typeof(ListScene).Assembly);
        GameParts.Register();
    }

    public override void Dispose()
    {
        // The engine goes first, while the graphics it draws with still exist.
        base.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void AllScenesDraw()
    {
        foreach (var name in ListScene.Names.Append(ListScene.Name))
        {
            Scenes.Load(name);
            Step(5);

            Assert.True(ColorsOnScreen() > 3, $"{name} shows nothing.");
            Assert.Equal(Silk.NET.OpenGL.GLEnum.NoError, _window.Graphics.Gl.GetError());
            Assert.True(Errors == 0, $"{name}: {Logged.Find(line => line.Level >= LogLevel.Error).Text}");
        }
    }

    /// <summary>
    /// Reads each pixel's four bytes as one int.
    /// </summary>
    int ColorsOnScreen() =>
        System.Runtime.InteropServices.MemoryMarshal.Cast<byte, int>(_window.Graphics.Read(null)).ToArray().Distinct().Count();
}
