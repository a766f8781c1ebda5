/*
 * Checks which addresses Device passes on to its DeviceServices, and how TextResources reads texts
 * from below Files.Shipped. Both settings are static, so a test sets its own and Dispose puts them
 * back.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class DeviceTests : IDisposable
{
    sealed class Recorder : DeviceServices
    {
        public List<string> Opened { get; } = [];

        public override bool Open(Uri address)
        {
            Opened.Add(address.AbsoluteUri);
            // Agrees to everything, so a refusal in the test can only come from Device itself.
            return true;
        }
    }

    public void Dispose()
    {
        // Static state outlives this instance; without the resets a later test could meet the
        // recorder or a deleted folder.
        Device.Reset();
        Files.Reset();
    }

    [Fact]
    public void OnlyWebAndMailAddressesAreOpened()
    {
        var services = new Recorder();
        Device.Services = services;
        string?[] refused =
            ["file:///bin/sh", "/bin/sh", "calc.exe", "javascript:alert(1)", @"\\host\share", "www.example.com", "", null];
        Assert.All(refused, address => Assert.False(Device.OpenAddress(address)));
        Assert.True(Device.OpenAddress("https://example.com/a?b=1"));
        Assert.True(Device.OpenAddress("mailto:a@example.com?subject=%E3%81%8A"));
        Assert.Equal(["https://example.com/a?b=1", "mailto:a@example.com?subject=%E3%81%8A"], services.Opened);
    }

    [Fact]
    public void TextResourcesComeAsWrittenFromTheShippedFolder()
    {
        var folder = Directory.CreateTempSubdirectory();
        Files.Shipped = folder.FullName;
        folder.CreateSubdirectory("texts");
        File.WriteAllText(Path.Combine(folder.FullName, "texts", "BuildStage.txt"), "dev\n");
        Assert.Equal("dev\n", TextResources.Load("BuildStage"));
        // No such file was written, and the answer is null rather than an exception.
        Assert.Null(TextResources.Load("BuildOption"));
        folder.Delete(recursive: true);
    }
}
