/*
 * Shows a panel of six slots whose people can be dragged onto each other, and below it a row of
 * six formation places. Each slot is a drop target that reports a swap to News, which writes it
 * out at the bottom. The places below are separate from the slots: Party fills them once, at the
 * start, from the offline player's units, and a swap above doesn't change them. Master data and
 * player are therefore set up before anything is built.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>People who change places when one is dragged onto another.</summary>
static class PartySlotsScene
{
    const int SlotCount = 6;

    [Scene("PartySlots")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
        Company.OpenArtwork();
        var news = new News { Text = Theme.Caption("なかまを引いて、ならべかえてください", Theme.LargeText).Sized(1000, 50).At(Point.Bottom, 0, 40) };
        var panel = Theme.Panel(940, 260).At(Point.Center, 0, 110);
        for (var i = 0; i < SlotCount; i++)
        {
            var slot = Theme.Frame("PanelInset").Sized(136, 170).At(Point.Left, 38 + i * 146);
            slot.Node.Add(new DropTarget { Identifier = i }).OnSwapItemEvent.Bind(news.Tell);
            // The slot joins the panel before the break, so the sixth is shown too, though only
            // five get a person.
            panel.With(slot);
            // The last place is free.
            if (i == SlotCount - 1) break;

            var member = Face.Build(120, i).At(Point.Center);
            member.Node.Add(new DragObject());
            slot.With(member);
        }

        var party = new Party
        {
            Places = [.. Enumerable.Range(1, SlotCount).Select(static position => FormationUnitPosition.Build(position).At(Point.Center, position * 150 - 525, -130))],
        };
        return Company.Camp(news, [panel, new UINode("Party").Add(party).Filling().With(party.Places), news.Text]);
    }

    sealed class News : Component
    {
        public Text Text = null!;

        /// <summary>
        /// Slots are numbered from 0 and people count from 1, so a swap between slots 0 and 2
        /// speaks of 1 and 3.
        /// </summary>
        public void Tell((int Target, int Source) places) => Text.Value = $"{places.Source + 1}番目と{places.Target + 1}番目が入れかわりました";
    }

    /// <summary>Three at the front, a place that is free, the reserve, and somebody who is lent.</summary>
    sealed class Party : Component
    {
        public FormationUnitPosition[] Places = [];

        protected override void OnStarted()
        {
            foreach (var (index, place) in Places.Index())
            {
                place.SetPositionImage(isFront: place.PositionID != 5);
                // Position 4 stays empty but still uses up its index, so units[3] is passed over
                // and position 6 takes units[5]; the player needs at least six units.
                var unit = place.PositionID == 4 ? null : Player.units![index];
                place.SetUnitData(unit, index, isSupport: place.PositionID == 6);
            }
        }
    }
}
