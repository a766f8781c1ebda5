/*
 * Starts the gallery as a process of its own with an empty font configuration, then checks by exit
 * code and error output that a missing Japanese font ends in a plain message.
 */
using System.Diagnostics;

namespace Tomoshibi.Gallery.Tests;

public sealed class GameWindowTests
{
    [Fact]
    public void WhoLacksAJapaneseFontIsToldSoWithoutAStackTrace()
    {
        // Only here does a file say which fonts there are.
        if (!OperatingSystem.IsLinux()) return;

        var noFonts = Path.GetTempFileName();
        File.WriteAllText(noFonts, "<fontconfig/>");
        using var gallery = Process.Start(new ProcessStartInfo("dotnet", [typeof(ListScene).Assembly.Location, "--do", "wait 0"])
        {
            Environment = { ["FONTCONFIG_FILE"] = noFonts },
            RedirectStandardError = true,
        })!;
        // Read to the end before waiting: a child that fills the pipe would block and never exit.
        var said = gallery.StandardError.ReadToEnd();
        gallery.WaitForExit();
        File.Delete(noFonts);

        Assert.Equal(1, gallery.ExitCode);
        Assert.Contains("No font on this system has Japanese letters.", said);
        Assert.DoesNotContain("   at ", said);
    }
}
