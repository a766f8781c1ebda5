/*
 * Opens every template path found by reflection above a scene whose page fills the canvas, and
 * probes whether taps reach that page. Master data and an offline player are set up beforehand, so
 * that windows can be built without a running game. New templates are covered without a change
 * here, as long as Paths can find them.
 */
using System.Reflection;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>What holds for all windows.</summary>
public sealed class WindowTests : IDisposable
{
    readonly TestFolders _folders = new();

    public WindowTests()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
        Scenes.Register("Page", static () =>
        [
            new Node("Events").Add<EventSystem>().Node, new UINode("Canvas").Add(new Canvas()).With(new UINode("Page").Add(new Image()).Filling()).Node,
        ]);
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void WhateverTheBackKeyClosesLetsNoTapThroughToThePageBehindIt()
    {
        var gaps = new List<string>();
        foreach (var path in Paths())
        {
            Scenes.Load("Page");
            Frames.Run(0.1);
            var window = Templates.Instantiate(path)!;
            // Concerns only windows with a canvas of their own and a back key button, even an
            // inactive one.
            if (window.Get<Canvas>() is null || window.GetAllInChildren<BackKeyButton>(includeInactive: true).Count == 0) continue;

            Frames.Run(0.5);
            // Probes the middle of cells of 128 by 120, which makes 10 by 6 points on a 1280 by
            // 720 screen. Hitting "Page" means nothing in the window caught the tap; gaps are
            // gathered so that a failure names them all.
            for (var x = 64; x < Screen.Width; x += 128)
            {
                for (var y = 60; y < Screen.Height; y += 120)
                    if (EventSystem.Current!.HitAt(new(x, y))?.Name == "Page") gaps.Add($"{path} at {x}, {y}");
            }
        }

        Assert.Empty(gaps);
    }

    /// <summary>
    /// Sees only non-public static methods; a template on a public or instance method would go
    /// unchecked.
    /// </summary>
    static IEnumerable<string> Paths() =>
        from type in typeof(Theme).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.NonPublic)
        from template in method.GetCustomAttributes<TemplateAttribute>()
        select template.Path;
}
