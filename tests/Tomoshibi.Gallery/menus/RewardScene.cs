/*
 * Shows a panel of reward icons with amounts, rarity stars, part badges and campaign countdowns.
 * Build creates the icons and stores them in the arrays of one Show component, whose lengths
 * decide how many are made. Show fills them with data in OnStarted, from master tables that Build
 * has set up, and renews the campaign times in OnFrame. Every array element must be set before the
 * component starts, as nothing checks for null.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>Rewards with their amounts, and the badges that go with icons.</summary>
static class RewardScene
{
    [Scene("Rewards")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Company.OpenArtwork();
        var show = new Show();
        var paper = Theme.Panel(1080, 470);
        DialogTemplate.Title(out var plate).Value = "手に入れたもの";
        paper.With(plate);
        // Eight icons to a row, 122 apart: icon 9 is the second of the second row, at x 182 and y
        // -186.
        for (var i = 0; i < show.Icons.Length; i++)
            paper.With(show.Icons[i] = IconTemplate.Common(104).At(Point.TopLeft, 60 + i % 8 * 122, -64 - i / 8 * 122));
        for (var i = 0; i < show.Stars.Length; i++)
            paper.With(show.Stars[i] = IconTemplate.Rarity().At(Point.BottomLeft, 60 + i % 3 * 160, 104 - i / 3 * 44));
        for (var i = 0; i < show.Parts.Length; i++)
            paper.With(show.Parts[i] = IconTemplate.Part().At(Point.BottomRight, -60 - i * 48, 100));
        for (var i = 0; i < show.Campaigns.Length; i++)
            paper.With(show.Campaigns[i] = IconTemplate.Campaign().At(Point.BottomRight, -60 - i * 124, 56));
        return Company.Camp(show, paper);
    }

    sealed class Show : Component
    {
        static readonly EquipmentFilterType[] s_parts =
            [EquipmentFilterType.Weapon, EquipmentFilterType.Cloth, EquipmentFilterType.Accessory, EquipmentFilterType.Material];

        /// <summary>
        /// OnStarted fills these sixteen by fixed numbers, 0 to 11 as items and 12 to 15 as other
        /// kinds, so a shorter array would fail there.
        /// </summary>
        public readonly CommonIcon[] Icons = new CommonIcon[16];
        public readonly RarityIcon[] Stars = new RarityIcon[6];
        public readonly PartIcon[] Parts = new PartIcon[4];
        public readonly CampaignIcon[] Campaigns = new CampaignIcon[3];

        protected override void OnStarted()
        {
            var items = MstItem.instance.list;
            // Takes every third item and wraps round at the end of the list: with 10 items, i = 4
            // picks 12 % 10 = 2. The amounts grow from 1 to 11 * 11 * 11 + 1 = 1332, to try
            // numbers of one to four digits.
            for (var i = 0; i < 12; i++)
                Icons[i].SetItemData(new UserItem { mst_item_id = items[i * 3 % items.Count].id, amount = i * i * i + 1 }, i);
            Icons[3].SetSelectedMask(true);
            Icons[12].LoadIcon(RewardType.Unit, MstUnit.instance.list[0].id);
            Icons[13].LoadIcon(RewardType.Memoria, MstEquipment.instance.list[0].id);
            Icons[14].LoadIcon(RewardType.Supportchar, MstSupportchar.instance.list[0].id);
            Icons[15].LoadIcon(RewardType.PlayerIcon, MstUserIcon.instance.list[1].id);
            // The first number runs from 1 to 6 and the second rises at every other star: 1, 1, 2,
            // 2, 3, 3.
            for (var i = 0; i < Stars.Length; i++) Stars[i].SetIcon(i + 1, i / 2 + 1);
            for (var i = 0; i < Parts.Length; i++) Parts[i].SetIcon(s_parts[i]);
        }

        /// <summary>
        /// The end times are set anew from the current time in each frame, so the time left stays
        /// the same: 2, 61 and 3601 minutes, or about two minutes, an hour and two and a half days.
        /// </summary>
        protected override void OnFrame()
        {
            for (var i = 0; i < Campaigns.Length; i++)
                Campaigns[i].Set(
                    Time.LocalNow.AddMinutes(1 + Math.Pow(60, i)).ToString("s", System.Globalization.CultureInfo.InvariantCulture));
        }
    }
}
