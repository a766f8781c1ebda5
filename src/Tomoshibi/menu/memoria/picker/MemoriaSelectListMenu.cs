namespace Tomoshibi;

/// <summary>Which memoria card a unit is to wear. A tap shows what a card gives; only then is it decided.</summary>
public sealed class MemoriaSelectListMenu : SubPageContent
{
    public const int _MaxLineMemoria = 6;

    public ItemScrollLimited _ScrollLimited = null!;
    public Text _MemoriaCountNumber = null!;

    /// <summary>On: ascending.</summary>
    public SwitchUI _OrderSwitch = null!;

    public Text _SortNameText = null!;

    /// <summary>The classes that are shown. Materials are never worn.</summary>
    public SwitchUI[] _Switchs = [];

    public MemoriaSelectDetail _DetailWindow = null!;

    string _UserSettingKey = nameof(MemoriaSelectListMenu);

    static MenuMemoriaSelectData Request => MenuGameData.Instance!.MemoriaSelectData;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Each page that asks has its own wishes.
        _UserSettingKey = $"{nameof(MemoriaSelectListMenu)}_{(int)Request.MemoriaSelectRootType}";
        Request.LoadFilter(_UserSettingKey);
        ViewUpdate();
        OnButtonSelect(Request.SelectedMemoria);
    }

    public override void OnBackMenu()
    {
        var menu = MainMenuController.Instance!;
        switch (Request.MemoriaSelectRootType)
        {
            case MenuMemoriaSelectData.RootType.FormationParty: menu.ChangeMenu_FormationParty(); break;
            case MenuMemoriaSelectData.RootType.ArenaFormationParty: menu.ChangeMenu_ArenaFormationParty(); break;
            case MenuMemoriaSelectData.RootType.FormationSupport: menu.ChangeMenu_FormationSupport(); break;
        }
    }

    public void OnButtonSelect(Memorial? memoria)
    {
        Request.CursorIndex = Request.MemoriaList.Items.FindIndex(card => card.id == memoria?.id);
        _DetailWindow.SetMemoriaData(memoria, Request.Unit);
    }

    public void OnButtonDecision()
    {
        Request.OnDecideMemoria?.Invoke(_DetailWindow.Memoria);
        OnBackMenu();
    }

    /// <summary>Empties the place.</summary>
    public void OnButtonMemoriaSelectCancel()
    {
        OnButtonSelect(null);
        OnButtonDecision();
    }

    public void OnButtonOrder()
    {
        Request.MemoriaList.Order = Request.MemoriaList.Order == GameSort.OrderType.ASC ? GameSort.OrderType.DESC : GameSort.OrderType.ASC;
        ViewUpdate();
    }

    public void OnButtonSortType()
    {
        Request.MemoriaList.Index = (MemoriaSort.Type)(((int)Request.MemoriaList.Index + 1) % (int)MemoriaSort.Type.Max);
        ViewUpdate();
    }

    public void OnAttack()
    {
        Request.IsViewAttack = !Request.IsViewAttack;
        ViewUpdate();
    }

    public void OnDefense()
    {
        Request.IsViewDefense = !Request.IsViewDefense;
        ViewUpdate();
    }

    public void OnSupport()
    {
        Request.IsViewSupport = !Request.IsViewSupport;
        ViewUpdate();
    }

    void ViewUpdate()
    {
        var list = Request.MemoriaList;
        Request.Sort(_UserSettingKey);
        // The card to be replaced stands first, then the others of the party.
        long[] first = [Request.SelectedMemoria?.id ?? 0, .. Request.OrganizationMemoria.Select(static card => card?.id ?? 0)];
        list.Items = [.. list.Items.OrderBy(card => Array.IndexOf(first, card.id) is >= 0 and var place ? place : first.Length)];
        _MemoriaCountNumber.Value = $"{list.Items.Count}/{Player.memorias?.Length ?? 0}";
        _SortNameText.Value = s_sortTexts[(int)list.Index];
        _OrderSwitch.SetSwitchOn(list.Order == GameSort.OrderType.ASC);
        bool[] shown = [Request.IsViewAttack, Request.IsViewDefense, Request.IsViewSupport];
        for (var i = 0; i < _Switchs.Length; i++) _Switchs[i].SetSwitchOn(shown[i]);
        _ScrollLimited.RefreshAll((list.Items.Count + _MaxLineMemoria - 1) / _MaxLineMemoria);
        _ScrollLimited.ScrollReset();
    }

    static readonly string[] s_sortTexts = ["入手順", "レアリティ順", "Lv順", "HP順", "ATK順", "DEF順"];
}
