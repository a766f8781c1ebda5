/*
 * Lays out five slots on a card, the first three with a tile, and lets tiles be dragged between
 * them. A tile keeps its slot in Home; a slot it is dropped on gives it a new Home, and the end of
 * the drag lays it into whatever Home is by then. A tile let go outside the slots therefore
 * returns to where it came from.
 */
namespace Tomoshibi.Gallery;

static class DragAndDropScene
{
    [Scene("DragAndDrop")]
    static IEnumerable<Node> Build()
    {
        var card = Kit.Card("札をつかんで、ほかの枠へ", 48, 104, 1184, 400);
        for (var i = 0; i < 5; i++)
        {
            var slot = Kit.Box($"Slot {i}", 62 + i * 216, 100, 196, 240, Kit.Rounded(Kit.Shade), new Slot());
            card.Children.Add(slot);
            if (i < 3) MakeTile("火水風"[i].ToString()).Get<Tile>()!.MoveTo(slot);
        }

        return Kit.Scene("引いて、置く", card);
    }

    static UINode MakeTile(string sign)
    {
        var tile = Kit.Box(sign, 0, 0, 0, 0, Kit.Rounded(Page.Lamp), new CanvasGroup(), new Tile());
        var label = Kit.Label(sign, 0, 0, 0, 0, 72, Alignment.Center);
        label.Get<Text>()!.Color = Color.White;
        label.Stretch();
        tile.Children.Add(label);
        return tile;
    }

    /// <summary>Takes what is dropped on it, and gives what it held in return.</summary>
    sealed class Slot : Component, IDrop
    {
        public void OnDrop(PointerEvent e)
        {
            if (e.Dragged?.Get<Tile>() is not { } tile) return;

            // Swaps before taking: Home still names the slot the dragged tile left, and the move
            // below would overwrite it. An empty slot has nothing to send back.
            Node.GetInChildren<Tile>()?.MoveTo(tile.Home);
            tile.MoveTo(Node);
        }
    }

    sealed class Tile : Component, IBeginDrag, IDrag, IEndDrag
    {
        public Node Home { get; private set; } = null!;

        public void MoveTo(Node slot)
        {
            Home = slot;
            Node.SetParent(slot);
            // Setting the four insets anew also wipes out the offset that dragging left behind.
            UINode.Stretch(12, 12, 12, 12);
        }

        public void OnBeginDrag(PointerEvent e)
        {
            Home = Node.Parent!;
            // Above all slots, and no obstacle for what lies under the finger.
            Home.SiblingIndex = Home.Parent!.Children.Count;
            SetHeld(true);
        }

        /// <summary>
        /// The pointer moves in screen pixels, the tile in canvas units: at a scale of 2, 10 pixels
        /// are 5 units.
        /// </summary>
        public void OnDrag(PointerEvent e) => UINode.AnchoredPosition += e.Delta / Node.GetInParents<Canvas>()!.ScaleFactor;

        public void OnEndDrag(PointerEvent e)
        {
            SetHeld(false);
            MoveTo(Home);
        }

        void SetHeld(bool isHeld)
        {
            var group = Node.Get<CanvasGroup>()!;
            (group.BlocksRaycasts, group.Alpha) = (!isHeld, isHeld ? 0.8f : 1);
        }
    }
}
