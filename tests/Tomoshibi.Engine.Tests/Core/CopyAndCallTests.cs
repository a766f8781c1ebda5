/*
 * Checks what a copied tree shares with its original, and how components are called by name, at
 * once or after a delay. The private Part is the probe for all of it: its signal, its handlers and
 * its plain method leave their mark in Clicks and Chosen, so a test reads there which instance was
 * reached and how often.
 */
namespace Tomoshibi.Engine.Tests;

public class CopyAndCallTests : EngineTest
{
    [Fact]
    public void ACopyPointsIntoItselfAndKeepsBindingsButNotListeners()
    {
        var outside = new Node("Outside");
        var original = Templates.Build(() =>
        {
            var label = new Node("Label");
            var part = new Part { Label = label, Outside = outside, Others = [label, outside] };
            part.Clicked.Bind(part.Count);
            return new Node("Row") { Components = { part }, Children = { label } };
        });
        var heard = 0;
        original.Get<Part>()!.Clicked.Add(() => heard++);

        var copy = original.Copy();
        var twin = copy.Get<Part>()!;
        Assert.Equal("Row(Clone)", copy.Name);
        Assert.Same(copy.Children[0], twin.Label);
        Assert.Same(outside, twin.Outside);
        Assert.Equal([copy.Children[0], outside], twin.Others);

        // The binding made on the original now calls Count on the twin, so the twin alone counts
        // 1, and the listener added after the build hears nothing.
        twin.Clicked.Invoke();
        Assert.Equal((1, 0, 0), (twin.Clicks, original.Get<Part>()!.Clicks, heard));

        // RemoveAll takes away listeners but not bindings, so the second call still raises Clicks
        // from 1 to 2.
        twin.Clicked.RemoveAll();
        twin.Clicked.Invoke();
        Assert.Equal(2, twin.Clicks);
    }

    [Fact]
    public void OnlyHandlersAreReachedByName()
    {
        var part = new Node().Add<Part>();
        Assert.True(part.Node.Call("OnChosen", 7));
        Assert.Equal(7, part.Chosen);

        // Count is public but has no Handler attribute, so the call is refused; without required
        // that logs no error.
        Assert.False(part.Node.Call("Count"));
        Assert.Equal(0, Errors);
        part.Node.Call("OnMissing", required: true);
        part.Node.Call("OnChosen", "text");
        Assert.Equal(2, Errors);
        Assert.Equal(7, part.Chosen);
    }

    [Fact]
    public void DelayedCallsComeInTimeUnlessCancelled()
    {
        var part = new Node().Add<Part>();
        part.CallLater("OnTime", 0.05f);
        // Two steps make 0.04 s, short of the 0.05 s delay; four make 0.08 s.
        Step(2);
        Assert.Equal(0, part.Clicks);
        Step(2);
        Assert.Equal(1, part.Clicks);

        part.CallLater("OnTime", 0.05f);
        part.CancelCalls("OnTime");
        Step(5);
        Assert.Equal(1, part.Clicks);
    }

    sealed class Part : Component
    {
        public Node? Label;
        public Node? Outside;
        public Node[] Others = [];
        public Signal Clicked = new();

        public int Clicks { get; private set; }

        public int Chosen { get; private set; }

        public void Count() => Clicks++;

        [Handler]
        void OnChosen(int index) => Chosen = index;

        [Handler]
        void OnTime() => Clicks++;
    }
}
