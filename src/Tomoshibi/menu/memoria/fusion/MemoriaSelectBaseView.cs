namespace Tomoshibi;

/// <summary>Which card is to grow by a fusion. A tap chooses, and leads on.</summary>
public abstract class MemoriaSelectBaseView : MemoriaListPage
{
    public override MemoriaFilterList List => MenuGameData.Instance!.MemoriaList;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        MenuGameData.Instance!.EnterFusionView(MemoriaFusionViewType.SelectBase);
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnButtonSelect(Memorial memoria)
    {
        if (!CanChoose(memoria)) return;

        MenuGameData.Instance!.SelectFusionBase(memoria);
        if (Node.GetInParents<MemoriaFusionView>() is { } view) view.Callback_SelectBase();
        else if (MainMenuController.Instance is { } menu) GoOn(menu);
    }

    protected abstract bool CanChoose(Memorial memoria);

    /// <summary>To the page on which the card is fused.</summary>
    protected abstract void GoOn(MainMenuController menu);
}
