/*
 * Pages through a TutorialMessageDialog by calling its button handlers directly, and checks its
 * texts, its buttons and its closing callback. Open shows the dialog and runs frames until it
 * stands, and _finished counts the callbacks. The callback comes while frames run after the
 * closing call, not within it, so the tests run frames before they expect a count.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class TutorialMessageTests : IDisposable
{
    int _finished;

    public TutorialMessageTests()
    {
        Runtime.Start();
        GameParts.Register();
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void AMessageThatCannotBeClosedIsReadToItsLastPage()
    {
        // Two texts make two pages, although three images are given. A br tag and a backslash
        // followed by n both become a line break.
        var dialog = Open(["", "", ""], ["一<br>行", "二\\n行"], isClosable: false);
        Assert.Equal((false, false, true), (dialog._ButtonOK.Interactable, dialog._ButtonLeft.Active, dialog._ButtonRight.Active));
        Assert.Equal("一\n行", dialog._MessageTextNoImage.Value);

        // The back key presses OK as well, which then only turns the page.
        dialog.OnClickClose();
        dialog.OnClickRight();
        // The close call has already turned to the second page, so both calls to the right must
        // stay there.
        dialog.OnClickRight();
        Assert.Equal((true, true, false), (dialog._ButtonOK.Interactable, dialog._ButtonLeft.Active, dialog._ButtonRight.Active));
        Assert.Equal("二\n行", dialog._MessageTextNoImage.Value);

        dialog.OnClickClose();
        // A second press before the dialog is gone must not finish it twice.
        dialog.OnClickClose();
        Assert.Equal(0, _finished);
        Frames.Run(1);
        Assert.Equal((1, false), (_finished, dialog.Alive()));
    }

    [Fact]
    public void TheTextStandsBesideThePictureOrAlone()
    {
        var dialog = Open(["Guide_Camp", ""], ["絵と", "文だけ"], isClosable: true);
        Assert.Equal((true, "絵と", ""), (dialog._ImageArea.Active, dialog._MessageText.Value, dialog._MessageTextNoImage.Value));

        dialog.OnClickRight();
        Assert.Equal((false, "", "文だけ"), (dialog._ImageArea.Active, dialog._MessageText.Value, dialog._MessageTextNoImage.Value));

        dialog.OnClickLeft();
        // A closable message ends from its first page too, without being read to the last.
        dialog.OnClickClose();
        Frames.Run(1);
        Assert.Equal(1, _finished);
    }

    TutorialMessageDialog Open(string[] images, string[] texts, bool isClosable)
    {
        Assert.True(TutorialMessageDialog.Open("てびき", images, texts, () => _finished++, isClosable));
        Frames.Run(1);
        return Node.FindComponent<TutorialMessageDialog>()!;
    }
}
