/*
 * Plays through the pages for parties and lent units in the running main menu, against a server
 * double and folders of its own. The constructor sets rules and player, prepares the server's
 * answers, loads the menu scene and opens the party page, so each test starts there. Tests press
 * buttons by calling their handlers and let frames run afterwards, mostly through Go, because
 * pages and dialogs need time to change. What they check is the visible page, the edited data in
 * MenuGameData, the dialog that is open or the requests that were sent.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;
using Tomoshibi.UISA;

namespace Tomoshibi.Tests;

/// <summary>The pages on which parties and lent units are put together, as the player uses them.</summary>
public sealed class PartyPageTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    // The first unit's card.
    long _card;

    public PartyPageTests()
    {
        // Units 1 to 4 share one kind and element and stand in slots 1, 2, 3 and 6 of every party,
        // which leaves 4 and 5 empty. Stage 2 asks for a tag that none of them has, and the only
        // card is mere strengthening material. The companions are held in another order than that
        // of their kinds.
        TestRules.Set(
            new()
            {
                mst_units = [new() { id = 10, battleType = UnitElementType.Powerful }],
                mst_supportchars = [.. Enumerable.Range(1, 3).Select(static id => new MstSupportchar.Param { id = id, levelCap = 10, voiceSkill2 = $"v_{id}", charSkillId1 = 5 })],
                mst_supportchar_skills = [new() { id = 5, skillName = "応援", skillDescription = "#{powerCoeff}％" }],
                mst_attacks = [new() { id = 5, powerCoeffLv1 = 100, powerCoeffLv10 = 190 }],
                mst_stages = [new() { id = 1, mstSectionId = 1 }, new() { id = 2, mstSectionId = 1, stageLimitsId = 1 }],
                mst_sections = [new() { id = 1 }],
                mst_stage_limits = [new() { id = 1, mstUnitTagGroupsId = 1, tagConditionsType = TagConditionsType.AllRequired, unitConditionsType = UnitConditionsType.Allunit, limitType = LimitType.Passing }],
                mst_unit_tag_groups = [new() { id = 1, groupId = 1, tagId = 1 }],
                mst_equipments = [new() { id = 20, equipmentType = EquipmentType.StrengthOnly }],
            },
            new()
            {
                users = new() { id = 7, is_tutorial_end = 1 },
                units = [.. Enumerable.Range(1, 4).Select(static id => new Unit { id = id, mst_id = 10, level = 1 })],
                team_data = [.. Enumerable.Range(1, 7).Select(static number => new UserParty
                {
                    seq = number, slot1 = new() { unit_id = 1 }, slot2 = new() { unit_id = 2 }, slot3 = new() { unit_id = 3 }, slot6 = new() { unit_id = 4 },
                })],
                memorias = [new() { id = 1, mst_id = 20, level = 1 }],
                support_chars = [new() { id = 21, mst_id = 3, level = 1 }, new() { id = 22, mst_id = 1, level = 4 }, new() { id = 23, mst_id = 2, level = 1 }],
                support_unit = [new() { seq = 1, unit = new() { id = 1, mst_id = 10 } }],
            });
        // The camp may ask for the parties at any moment.
        _server.Answer = request => _server.Session(request.Path.EndsWith("team/info", StringComparison.Ordinal)
            ? $$"""{"res":0,"team_list":[{{string.Join(',', Enumerable.Range(1, 7).Select(PartyOf))}}]}"""
            : """{"res":0,"mst_unlock_ids":[]}""");
        // The answers have to be in place before this, as the scene may send requests as soon as
        // it loads.
        Scenes.Load(MainMenuController.SceneName);
        // A mask that doesn't exist yet isn't enough; it must have been there and gone out of
        // sight.
        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
        MenuGameData.Instance!.FormationData.Init(PartyEditType.FormationEdit);
        Go(MainMenuController.Instance!.ChangeMenu_FormationParty);
    }

    /// <summary>
    /// Looked up at each use, since tests leave the page and open it again.
    /// </summary>
    static FormationPartyView Page => Node.FindComponent<FormationPartyView>()!;

    /// <summary>
    /// Reads _card when the request is answered, not when the answer is set up. A test that gives
    /// the first unit a card must set the field too, or a late answer would replace the party with
    /// one that has no such card.
    /// </summary>
    string PartyOf(int number) =>
        $$$"""{"seq":{{{number}}},"slot1":{"memoria_id1":{{{_card}}},"unit_id":1},"slot2":{"unit_id":2},"slot3":{"unit_id":3},"slot4":{},"slot5":{},"slot6":{"unit_id":4}}""";

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>Whoever takes up a battle again comes here without having seen the camp, whose pictures are then missing.</summary>
    [Fact]
    public void ACardNeedsNoPicturesOfOtherPages()
    {
        // Both bundles are put where shipped files lie, but only Interface is opened, so a picture
        // out of Cards can appear only if building the card itself brings that bundle in. The
        // picture on the air node is left out of the check.
        Directory.CreateDirectory(Files.Shipped);
        foreach (var (name, pictures) in new[] { ("Interface", InterfacePictures.All), ("Cards", CardPictures.All) })
            File.WriteAllBytes(Path.Combine(Files.Shipped, name + ".bundle"), Bundles.Of(name, SheetMaker.Pack(pictures)));
        Artwork.Open("Interface");
        try
        {
            var window = FormationCardTemplate.Person(out _, out var air);
            var pictures = window.Node.Children.Select(static child => child.Get<ImageSA>()).OfType<ImageSA>().Where(picture => picture.Node != air.Node);
            Assert.NotEmpty(pictures);
            Assert.All(pictures, static picture => Assert.NotNull(picture.Sprite));
        }
        finally
        {
            // Opened artwork is shared by the whole process, so it is closed even when a check
            // fails, and later tests don't find these pictures.
            Artwork.Close("Interface");
            Artwork.Close("Cards");
        }
    }

    [Fact]
    public void ADroppedCardChangesPlacesWithTheOneBelow()
    {
        // Position 5 is the guest's, because a party stored without such a place gets 5. The cards
        // stand side by side, so moving one to the guest's X is enough to drop it there.
        var (first, guest) = (At(1), At(5));
        Page.OnDragStart(first);
        first.UINode.AnchoredPosition = first.UINode.AnchoredPosition with { X = guest.UINode.AnchoredPosition.X };
        Page.OnDragEnd(first);

        Assert.Equal((5, 1, true), (first.PositionID, guest.PositionID, Page.IsEdited));
        // The guest's place follows to 1, and unit 1 moves to slot 5, leaving slot 1 empty for the
        // guest.
        Assert.Equal((1, "0 2 3 0 1 4"), (Shown.support_index, string.Join(' ', Shown.Slots.Select(static slot => slot!.unit_id))));
    }

    [Fact]
    public void OnlyThoseWhoFightInTheArenaStandInItsParty()
    {
        Page.OnButtonPartyArena();
        Assert.Equal([1, 2, 3, 4], Page._FormationUnit.Where(static card => card.Node.Active).Select(static card => card.PositionID));
        // Unit 4 stood in slot 6, which the arena doesn't have, so it is missing here.
        Assert.Equal([1L, 2, 3, 0, 0, 0], Shown.Slots.Select(static slot => slot!.unit_id));
        Assert.False(Page._SupportCharaButton.Interactable);
        // The four remaining cards must lie around the middle: the offset of their parent and
        // their mean position cancel out to within 0.1.
        Assert.Equal(0, Page._Cards.AnchoredPosition.X + Enumerable.Range(1, 4).Average(static position => At(position).UINode.AnchoredPosition.X), 0.1);

        // Another party still has unit 4 in slot 6, so showing the arena's has not cut the rest
        // down.
        Page.OnParty2();
        Assert.Equal(4, At(6).NowUnit?.id);
    }

    [Fact]
    public void WhoIsChosenStaysChosenWhileThePlayerLooksAtOtherParties()
    {
        // Unit 3 is chosen for place 1 and changes places with unit 1. The changed party has to
        // survive a look at party 2 although nothing has been saved.
        Go(() => Page.OnButton_FormationUnitElement(At(1)));
        Go(() => Node.FindComponent<UnitSelectListMenu>()!.OnButtonSelect(Player.SearchUnit(3)!));
        Assert.True(Page._SaveButton.Get<UISA.ButtonSA>()!.Interactable);
        Page.OnParty2();
        Page.OnParty1();
        Assert.Equal([3L, 2, 1, 0, 0, 4], Shown.Slots.Select(static slot => slot!.unit_id));
    }

    [Fact]
    public void APlaceForOneElementLeavesEverybodyForTheOthers()
    {
        // The second lent place takes an element that no unit here has, so nobody is offered. The
        // party's picker is opened next and must not inherit that limit.
        Go(MainMenuController.Instance!.ChangeMenu_FormationSupport);
        Go(Node.FindComponent<FormationSupportView>()!._SupportUnits[1].OnButtonSupportUnitSelect);
        Assert.Equal(0, Offered());
        Go(MainMenuController.Instance.ChangeMenu_FormationParty);
        Go(() => Page.OnButton_FormationUnitElement(At(2)));
        Assert.Equal(4, Offered());

        static int Offered()
        {
            var picker = Node.FindComponent<UnitSelectListMenu>()!._Picker;
            // The second press takes back the first, so the filter ends where it began, but the
            // list has gone through the player's own switching.
            picker.OnButtonElement_Powerful();
            picker.OnButtonElement_Powerful();
            return picker.Request.UnitList.Items.Count;
        }
    }

    /// <summary>
    /// Without a reason the party sets out. The strengthening card 1 keeps it home from stage 1,
    /// which has no conditions of its own, and stage 2 refuses units without the required tag even
    /// when no card is worn.
    /// </summary>
    [Theory]
    [InlineData(1, 0, null)]
    [InlineData(1, 1, "素材翠環録を装備しているため出撃できません。")]
    [InlineData(2, 0, "出撃できる条件を満たしていません。")]
    public void APartyThatTheStageRefusesStaysHome(int stage, long card, string? reason)
    {
        // Leaves the party page first, so that it is opened anew on the changed party and stage.
        Go(MainMenuController.Instance!.ChangeMenu_FormationMain);
        // The player's data and the server's answer get the same card, so a request for the
        // parties in between changes nothing.
        _card = Player.TeamData![0].slot1!.memoria_id1 = card;
        MenuGameData.Instance!.SelectStage.SelectItem(new() { id = stage, mst_id = stage }, difficulty: 0);
        MenuGameData.Instance.FormationData.Init(PartyEditType.PartySelect);
        Go(MainMenuController.Instance.ChangeMenu_FormationParty);
        Go(Page.OnButtonQuestStart);
        // Either outcome ends the wait: a dialog that refuses or a request that starts the quest.
        // Waiting for the dialog alone would never end in the case that succeeds.
        Frames.Until(() => ConfirmDialog.Registered is not null || _server.Requests.Exists(static request => request.Path.EndsWith("quest/start", StringComparison.Ordinal)));
        Assert.Equal(reason, ConfirmDialog.Registered?._DialogText!.Value);
    }

    [Fact]
    public void AChangedPartyIsSavedBeforeItSetsOut()
    {
        MenuGameData.Instance!.SelectStage.SelectItem(new() { id = 1, mst_id = 1 }, difficulty: 0);
        MenuGameData.Instance.FormationData.Init(PartyEditType.PartySelect);
        Go(MainMenuController.Instance!.ChangeMenu_FormationParty);
        // Saving and setting out exclude each other. While there are changes only the save button
        // is shown, and the tabs of other parties can't be pressed.
        foreach (var isEdited in new[] { false, true })
        {
            Page.IsEdited = isEdited;
            Assert.Equal((isEdited, !isEdited, !isEdited), (Page._SaveButton.Active, Page._StartQuestButton.Active, TabTemplate.Area(Page._PartyTabs[1]).Interactable));
        }
    }

    [Fact]
    public void NobodySetsOutWithoutAnybodyToFight()
    {
        var session = MenuGameData.Instance!.FormationData;
        UserParty[] parties = [.. Enumerable.Range(1, 7).Select(static number => new UserParty { seq = number })];
        (parties[0].support_index, parties[0].slot5) = (1, new() { unit_id = 1 });
        // Replaces the stored parties the way an answer from the server does. Init has to follow,
        // as the session works on what it took over before.
        Player.ReceivePlayerCommon(new() { update_data = new() { team_data = parties } });
        session.Init(PartyEditType.PartySelect);
        Go(MainMenuController.Instance!.ChangeMenu_FormationParty);
        Go(Page.OnButtonQuestStart);
        Assert.StartsWith("控えのほかに、戦う仲間がいません。", ConfirmDialog.Registered!._DialogText!.Value);
        Go(ConfirmDialog.Registered.OnButton_Close);

        // With enough battle points the arena can only be refused because its party is empty.
        Player.GetUser()!.battle_point = Player.GetUser()!.max_battle_point = 5;
        session.Init(PartyEditType.ArenaSelect);
        Go(MainMenuController.Instance.ChangeMenu_ArenaFormationParty);
        Go(Node.FindComponent<ArenaFormationPartyView>()!.OnButtonArenaStart);
        Assert.StartsWith("部隊に仲間がいません。", ConfirmDialog.Registered!._DialogText!.Value);
        // The dialogs alone would not prove it; neither the quest nor the arena may have been
        // asked to start.
        Assert.DoesNotContain(_server.Requests, static request => request.Path.EndsWith("/start", StringComparison.Ordinal));
    }

    [Fact]
    public void LentUnitsAreShownWhereverThePlayerComesFrom()
    {
        // The profile leads there from any page, so from the party's picker as well.
        Page.OnButton_FormationUnitElement(At(2));
        Frames.Run(1);
        Go(MainMenuController.Instance!.ChangeMenu_FormationSupport);
        var lent = Node.FindComponent<FormationSupportView>()!._SupportUnits;
        // Only the first place is stored with a unit. It must be shown although the page was
        // reached from a picker that belonged to a party.
        Assert.Equal((true, false), (lent[0]._Data.Active, lent[1]._Data.Active));

        // The last place takes unit 3, and the page must show it once the picker has led back.
        lent[5].OnButtonSupportUnitSelect();
        Frames.Run(1);
        Node.FindComponent<UnitSelectListMenu>()!.OnButtonSelect(Player.SearchUnit(3)!);
        Frames.Run(1);
        Assert.True(Node.FindComponent<FormationSupportView>()!._SupportUnits[5]._Data.Active);
    }

    /// <summary>
    /// Slot 2 holds a unit and slot 4 none. An empty place shows its own sign instead of a present
    /// unit and offers nothing to remove.
    /// </summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(4, false)]
    public void OnlyATakenPlaceCanBeEmptied(int position, bool isTaken)
    {
        Go(() => Page.OnButton_FormationUnitElement(At(position)));
        var picker = Node.FindComponent<UnitSelectListMenu>()!;
        Assert.Equal((isTaken, isTaken, !isTaken), (picker._Remove.Active, picker._Present.Node.Active, picker._Vacant.Active));
    }

    [Fact]
    public void NoCardCanBeTakenFromWhereNoneIs()
    {
        // Unit 2 wears no card, so the card picker opens on an empty place.
        Go(At(2).OnMemoria1);
        Assert.False(Node.FindComponent<MemoriaSelectListMenu>()!._Remove.Active);
    }

    /// <summary>
    /// The names steer Edit and IsEdited: a name beginning with "lent" means the lent units, and
    /// one ending in "picker" opens a picker on top of the changes.
    /// </summary>
    public static TheoryData<string> EditedPages => ["party", "arena", "lent", "picker", "lent picker"];

    /// <summary>
    /// Each way out is tried twice. Saying yes saves and keeps the player on the same page, so the
    /// way must be taken again; saying no drops the changes and leaves without a second dialog.
    /// </summary>
    [Theory]
    [MemberData(nameof(EditedPages))]
    public void WhateverWayOneLeavesUnsavedChangesAreAskedAbout(string page)
    {
        var (menu, shelf) = (MainMenuController.Instance!, MainMenuButton.Instance!);
        Action[] ways = [menu.OnBackMenu, shelf.OnButton_MenuHome, shelf.OnButton_MenuQuest, shelf.OnButton_Shop, new MyProfileDialog().OnButtonChangeSupport];
        // Pickers lead back to where the changes still are, and the profile to the lent units.
        foreach (var leave in page.EndsWith("picker") ? ways[1..] : page == "lent" ? ways[..^1] : ways)
        {
            Edit(page);
            var here = menu.m_MainHost.CurrentMoniker();
            Go(leave);
            Answer(saves: true);
            Assert.Equal((here, false), (menu.m_MainHost.CurrentMoniker(), IsEdited(page)));

            Edit(page);
            Go(leave);
            Answer(saves: false);
            Assert.Null(ConfirmDialog.Registered);
            Assert.False(IsEdited(page));
        }
    }

    [Fact]
    public void UnsavedChangesAreAskedAboutWhilePagesChangeToo()
    {
        // The picker is still opening when the shop is pressed, at a different frame each round:
        // 1, 4, 7 and so on up to 37. The changes are dropped at the end of each round, so the
        // next Edit starts without any.
        for (var pause = 1; pause < 40; pause += 3)
        {
            Edit("party");
            Page.OnButton_FormationUnitElement(At(1));
            Frames.Run(pause * Frames.Length);
            Go(MainMenuButton.Instance!.OnButton_Shop);
            Assert.NotNull(ConfirmDialog.Registered);
            Answer(saves: false);
        }
    }

    [Fact]
    public void TheBackKeyPutsTheQuestionOffAndLosesNothing()
    {
        Edit("party");
        Go(MainMenuController.Instance!.OnBackMenu);
        // Closes the question without an answer, so nothing is saved, dropped or left.
        Go(ConfirmDialog.Registered!.OnBackKey);
        Assert.Null(ConfirmDialog.Registered);
        Assert.True(Page.IsEdited);
    }

    [Fact]
    public void CompanionsStandInTheirOrderAndSpeakWhenOneTurnsToThem()
    {
        Go(Page.OnButtonChangeSupportChar);
        var page = Node.FindComponent<SupportCharSelectListMenu>()!;
        // Companions stand by mst_id, not by the id under which they are held: 22, 23 and 21 for
        // kinds 1, 2 and 3. With none chosen for the party, the first is shown.
        Assert.Equal(22, page.m_SupportCharIcon.SupportChar!.id);

        // Counts the log lines that announce a voice file. Counting begins after the page has
        // opened, so only turning to a companion adds to it.
        var said = 0;
        Log.Write = (_, text) => said += text.StartsWith("再生ファイル名") ? 1 : 0;
        // The first dot is the hidden one that the others are made of.
        var dots = page._ToggleOriginal.Node.Parent!.Children;
        Go(dots[3].Get<Button>()!.Clicked.Invoke);
        Assert.Equal((21, 1), (page.m_SupportCharIcon.SupportChar!.id, said));
        // From the last companion the way right leads round to the first, and the voice is heard
        // again.
        Go(page.OnButton_Right);
        Assert.Equal((22, 2), (page.m_SupportCharIcon.SupportChar!.id, said));
        Assert.Equal([false, true, false, false], dots.Select(static dot => dot.Get<SwitchUI>()!.IsON));
        // Companion 22 is at level 4 of 10, and the coefficient runs from 100 to 190: 100 + 3 * 90
        // / 9 = 130, put in for the placeholder in the description.
        Assert.Equal("130％", page.m_SupportCharEasyView._Skills[0]._Infomation.Value);

        Go(page.OnButton_Right);
        Go(page.OnButtonDecision);
        Assert.Equal(23, Shown.support_char_id);
        Go(Page.OnButtonChangeSupportChar);
        page = Node.FindComponent<SupportCharSelectListMenu>()!;
        // The page opens on the companion chosen before, and there are still three dots beside the
        // hidden one, so opening it again doesn't add a second set.
        Assert.Equal((23, 4), (page.m_SupportCharIcon.SupportChar!.id, page._ToggleOriginal.Node.Parent!.Children.Count));
    }

    [Fact]
    public void TheShelfGoesDownWhenTheProfileLeadsToLentUnits()
    {
        // Called without letting frames run, so the shelf is still on its way up when the profile
        // sends the player elsewhere.
        MainMenuButton.Instance!.Play_OpenMainMenuTween();
        Go(new MyProfileDialog().OnButtonChangeSupport);
        Assert.True(Node.FindComponent<FormationSupportView>().Alive());
        Assert.False(MainMenuButton.Instance.IsOpen);
    }

    [Fact]
    public void TheRankingDoesNotCoverTheLentUnitsToWhichTheProfileLeads()
    {
        Go(MainMenuController.Instance!.ChangeMenu_ArenaMain);
        Go(static () => ArenaRankingDialog.Open(new()));
        // Makes sure that the ranking really was open, or the check at the end would pass without
        // it.
        Assert.NotNull(ArenaRankingDialog.Instance);
        Go(new MyProfileDialog().OnButtonChangeSupport);
        Assert.Null(ArenaRankingDialog.Instance);
    }

    [Fact]
    public void TheProfileLeavesLentUnitsAsTheyAreBeingChanged()
    {
        Edit("lent");
        // The player is already on the page to which the profile leads, so there is nothing to
        // leave and nothing to ask.
        Go(new MyProfileDialog().OnButtonChangeSupport);
        Assert.Null(ConfirmDialog.Registered);
        Assert.True(IsEdited("lent"));
    }

    static bool IsEdited(string page) =>
        page.StartsWith("lent") ? MenuGameData.Instance!.FormationSupportData.IsEdited : MenuGameData.Instance!.FormationData.IsEdited;

    /// <summary>
    /// Opens the named page and makes one real change there. It can be called again after a save or
    /// a refusal, from whatever page that left in view.
    /// </summary>
    static void Edit(string page)
    {
        var (menu, data) = (MainMenuController.Instance!, MenuGameData.Instance!);
        if (page.StartsWith("lent"))
        {
            Go(menu.ChangeMenu_FormationSupport);
            data.FormationSupportData.SelectedSlot = data.FormationSupportData.SupportSlots[5];
            // Puts unit 3 into an empty place and empties a taken one. Choosing the same thing
            // after a save would change nothing, and no question would come.
            data.FormationSupportData.CallBackUnitSelect(Player.SearchUnit(data.FormationSupportData.SupportSlots[5].unit is null ? 3 : 0));
            if (page.EndsWith("picker")) Go(() => data.FormationSupportData.ChangeToUnitSelectMenu(6));
            return;
        }

        data.FormationData.Init(page == "arena" ? PartyEditType.ArenaSelect : PartyEditType.FormationEdit);
        Go(page == "arena" ? menu.ChangeMenu_ArenaFormationParty : menu.ChangeMenu_FormationParty);
        data.FormationData.SelectedSlot = data.FormationData.NowTeamData!.Slots[0]!;
        // Works both ways for the same reason: unit 1 leaves slot 1, or returns if the slot is
        // empty.
        data.FormationData.CallBackUnitSelect(Player.SearchUnit(data.FormationData.SelectedSlot.unit_id == 0 ? 1 : 0));
        if (page == "picker") Go(() => Page.OnButton_FormationUnitElement(At(1)));
    }

    /// <summary>
    /// Expects the question about unsaved changes to be open and answers it. After a yes it also
    /// closes the dialog that follows the saving, so the caller finds the page free again.
    /// </summary>
    static void Answer(bool saves)
    {
        var question = ConfirmDialog.Registered!;
        Assert.Equal("変更が保存されていません。\n保存しますか？", question._DialogText!.Value);
        Go(saves ? question.OnButton_Yes : question.OnButton_No);
        if (!saves) return;

        // Saving goes through the server, so the next dialog may come later than the frames that
        // Go lets pass, and it can be closed only once it is fully open.
        Frames.Until(static () => ConfirmDialog.Registered is { IsOpend: true });
        Go(ConfirmDialog.Registered!.OnButton_Close);
    }

    static UserParty Shown => MenuGameData.Instance!.FormationData.NowTeamData!;

    /// <summary>
    /// Searches by position and not by index, because a dragged card takes its new position along.
    /// After a drop the same number gives another card.
    /// </summary>
    static FormationUnit At(int position) => Array.Find(Page._FormationUnit, card => card.PositionID == position)!;

    /// <summary>
    /// Lets frames run after the change, so that pages, dialogs and answers it set going can arrive
    /// before the next check.
    /// </summary>
    static void Go(Action change)
    {
        change();
        Frames.Run(1);
    }
}
