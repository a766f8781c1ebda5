/*
 * Tests how an Animator passes through named states, each with a clip. The shared one begins with
 * "Open", goes on to "Stand" and stays there, while "Highlighted" is reached only when a test asks
 * for it. Slide moves the node along X, so Place reads off how far a clip has come, and Step
 * drives the frames.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class AnimatorTests : EngineTest
{
    readonly Animator _animator;

    public AnimatorTests() => _animator = new Node("Door").Add(new Animator
    {
        States =
        [
            new() { Name = "Open", Clip = Slide(0, 1), Next = "Stand" },
            new() { Name = "Stand", Clip = Slide(1, 1) },
            new() { Name = "Highlighted", Clip = Slide(5, 6) },
        ],
    });

    float Place => MathF.Round(_animator.Node.LocalPosition.X, 3);

    [Fact]
    public void StatesFollowEachOtherAndTheLastOneHolds()
    {
        Step(seconds: 0.25);
        Assert.Equal(("Open", 0.25f, 0.25f), (_animator.State, Place, _animator.NormalisedTime));
        Step(7, 0.25);
        Assert.Equal(("Stand", 1, 1), (_animator.State, Place, _animator.NormalisedTime));
        // So far 2 seconds have passed, one for Open and one for Stand. A held clip keeps
        // counting, hence 1.5 after half a second more.
        Step(2, 0.25);
        Assert.Equal(1.5f, _animator.NormalisedTime);

        // Switching the node off and on starts over with the first state.
        _animator.Node.Active = false;
        _animator.Node.Active = true;
        Step(seconds: 0.25);
        Assert.Equal(("Open", 0.25f), (_animator.State, Place));
    }

    [Fact]
    public void SwitchedOffItMovesByHandOnly()
    {
        _animator.Enabled = false;
        _animator.Speed = 3;
        _animator.Advance(0.5f);
        Step(5);
        Assert.Equal(0.5f, Place);
        _animator.Advance(0);
        Assert.Equal(0.5f, Place);
        _animator.Play(_animator.State, 0.2f);
        _animator.Advance(0);
        Assert.Equal(0.2f, Place);
        // A long step lands where many short ones do.
        _animator.Advance(1.3f);
        // 0.2 + 1.3 = 1.5: one second ends Open, and half a second is left for Stand.
        Assert.Equal(("Stand", 0.5f), (_animator.State, MathF.Round(_animator.NormalisedTime, 3)));
    }

    [Fact]
    public void RealTimeGoesOnWhileTheGameStands()
    {
        Time.Scale = 0;
        Step(seconds: 0.25);
        Assert.Equal(0, Place);
        (_animator.UsesRealTime, _animator.Speed) = (true, 2);
        // 0.25 seconds at speed 2 give 0.5, although the scale is still zero.
        Step(seconds: 0.25);
        Assert.Equal(0.5f, Place);
    }

    [Fact]
    public void AControlShowsItsStatesByClips()
    {
        IStateAnimation look = _animator;
        look.Play(SelectableState.Highlighted, instant: true);
        // An instant change lands at the clip's end, 6, and not at its start, 5.
        Step();
        Assert.Equal(6, Place);
        // A look without a clip of its own leaves things as they are.
        look.Play(SelectableState.Pressed, instant: false);
        Assert.Equal(("Highlighted", 0), (_animator.State, Errors));
    }

    /// <summary>
    /// 31 positions at 30 a second fill exactly the one second.
    /// </summary>
    static Clip Slide(float from, float to) => new()
    {
        Length = 1,
        Wrap = ClipWrap.Hold,
        Tracks = [new() { Positions = [.. Enumerable.Range(0, 31).Select(i => new Vector3(Maths.Lerp(from, to, i / 30f), 0, 0))] }],
    };
}
