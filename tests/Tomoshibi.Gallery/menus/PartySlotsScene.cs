namespace Tomoshibi.Gallery;

/// <summary>People who change places when one is dragged onto another.</summary>
static class PartySlotsScene
{
    const int SlotCount = 6;

    [Scene("PartySlots")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var news = new News { Text = Theme.Caption("なかまを引いて、ならべかえてください", Theme.LargeText).Sized(1000, 50).At(Point.Bottom, 0, 110) };
        var panel = Theme.Panel(940, 260).At(Point.Center, 0, 20);
        for (var i = 0; i < SlotCount; i++)
        {
            var slot = Theme.Frame("PanelInset").Sized(136, 170).At(Point.Left, 38 + i * 146);
            slot.Node.Add(new DropTarget { Identifier = i }).OnSwapItemEvent.Bind(news.Tell);
            panel.With(slot);
            // The last place is free.
            if (i == SlotCount - 1) break;

            var member = Face.Build(120, i).At(Point.Center);
            member.Node.Add(new DragObject());
            slot.With(member);
        }

        return Company.Camp(news, panel, news.Text);
    }

    sealed class News : Component
    {
        public Text Text = null!;

        public void Tell((int Target, int Source) places) => Text.Value = $"{places.Source + 1}番目と{places.Target + 1}番目が入れかわりました";
    }
}
