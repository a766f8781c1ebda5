using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Three slots, 200 units apart; the first two hold somebody.</summary>
public sealed class TouchTests : IDisposable
{
    readonly DropTarget[] _slots = new DropTarget[3];
    readonly List<string> _calls = [];

    public TouchTests()
    {
        Runtime.Start();
        new Node("Events").Add<EventSystem>();
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        for (var i = 0; i < 3; i++)
        {
            var slot = new UINode($"Slot {i}") { Components = { new Image() } };
            slot.SetParent(canvas);
            slot.AnchoredPosition = new(i * 200 - 200, 0);
            _slots[i] = slot.Add(new DropTarget { Identifier = i });
            _slots[i].OnSwapItemEvent.Add(places => _calls.Add($"{places.Source} to {places.Target}"));
            if (i == 2) continue;

            var member = new UINode($"Member {i}") { Components = { new Image(), new DragObject() } };
            member.SetParent(slot);
        }

        Frames.Run(0.1);
    }

    public void Dispose() => Runtime.Stop();

    string Places => string.Join(", ", _slots.Select(slot => slot.Item?.Name ?? "-"));

    [Fact]
    public void WhatIsDroppedTakesAFreePlaceOrChangesPlaces()
    {
        Drag(-200, 200);
        Assert.Equal("-, Member 1, Member 0", Places);
        Assert.Empty(_calls);

        Drag(0, 200);
        Assert.Equal("-, Member 0, Member 1", Places);
        Assert.Equal(["1 to 2"], _calls);

        Drag(0, 500);
        Frames.Run(1);
        Assert.Equal("-, Member 0, Member 1", Places);
        Assert.Equal(Vector2.Zero, _slots[1].Item!.UINode.AnchoredPosition);
    }

    static void Drag(float from, float to)
    {
        Input.PointerDown(At(from));
        Frames.Run(0.05);
        Input.PointerMove(At((from + to) / 2));
        Frames.Run(0.05);
        Input.PointerMove(At(to));
        Frames.Run(0.05);
        Input.PointerUp(At(to));
        Frames.Run(0.05);
    }

    static Vector2 At(float x) => new(640 + x, 360);
}
