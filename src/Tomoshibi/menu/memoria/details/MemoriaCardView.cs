/*
 * Fills the texts, the gauge and the rise marks that the card views have in common. SetMemoriaData
 * empties the view through Init, looks up the master row, writes the shared values and then calls
 * ShowCard for what the subclass adds. When an earlier state is given, SetUpperIcon compares the
 * two last. The public parts must be set before Init runs, and an override of Init has to call the
 * base.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>What is told of a memoria card at a glance. Compared with an earlier state it marks what has risen.</summary>
public abstract class MemoriaCardView : Component
{
    public Text _Name = null!;
    public Text _Level = null!;
    public Text _MaxLevel = null!;
    public Text _NextExp = null!;
    public ImageSA _ExpGauge = null!;
    public Node _Completed = null!;
    public Text _HP = null!;
    public Text _ATK = null!;
    public Text _DEF = null!;

    /// <summary>What the card tells; only where there is room for it.</summary>
    public Text? _Description;

    public Node _UpLv = null!;
    public Node _UpHP = null!;
    public Node _UpATK = null!;
    public Node _UpDEF = null!;

    /// <summary>Shows that there is no card.</summary>
    public virtual void Init()
    {
        foreach (var text in new[] { _Level, _MaxLevel, _HP, _ATK, _DEF }) text.Value = "-";
        (_Name.Value, _NextExp.Value) = ("", "あと -");
        if (_Description.Alive()) _Description.Value = "";
        _ExpGauge.FillAmount = 0;
        _Completed.Active = false;
        ShowRises(false, false, false, false);
    }

    /// <param name="bMemoria">The card as it was before.</param>
    public void SetMemoriaData(Memorial? nMemoria, Memorial? bMemoria = null)
    {
        // Emptying first means that a missing card or master row leaves dashes, not the values of
        // the card shown before.
        Init();
        if (nMemoria is null || MstEquipment.instance.Search(nMemoria.mst_id) is not { } row) return;

        _Name.Value = row.name ?? "";
        (_Level.Value, _MaxLevel.Value) = ($"{nMemoria.level}", $"{row.levelCap}");
        _NextExp.Value = $"あと  {Math.Max(0, MemoriaManager.GetRemainNextLvExp(nMemoria))}";
        _ExpGauge.FillAmount = ShareOfLevel(nMemoria);
        _Completed.Active = MemoriaManager.GetCompleted(nMemoria);
        _HP.Value = $"{MemoriaManager.GetTotalHP(nMemoria)}";
        _ATK.Value = $"{MemoriaManager.GetTotalAttack(nMemoria)}";
        _DEF.Value = $"{MemoriaManager.GetTotalDefense(nMemoria)}";
        ShowCard(nMemoria, row);
        // Comes after Init, which has put out the marks; without an earlier state they stay out.
        if (bMemoria is not null) SetUpperIcon(nMemoria, bMemoria);
    }

    /// <summary>Marks what has risen.</summary>
    public void SetUpperIcon(Memorial nMemoria, Memorial bMemoria) => ShowRises(
        IsHigher(nMemoria, bMemoria),
        MemoriaManager.GetTotalHP(nMemoria) > MemoriaManager.GetTotalHP(bMemoria),
        MemoriaManager.GetTotalAttack(nMemoria) > MemoriaManager.GetTotalAttack(bMemoria),
        MemoriaManager.GetTotalDefense(nMemoria) > MemoriaManager.GetTotalDefense(bMemoria));

    /// <summary>The picture, and what else a view tells.</summary>
    protected abstract void ShowCard(Memorial memoria, MstEquipment.Param row);

    /// <summary>
    /// Open to overriding, as a view may count more than the level as a rise.
    /// </summary>
    protected virtual bool IsHigher(Memorial after, Memorial before) => after.level > before.level;

    /// <summary>
    /// The gauge shows the share of the present level only. If the level starts at 100 experience
    /// and the next at 250, a card with 160 gets 60 / 150 = 0.4.
    /// </summary>
    static float ShareOfLevel(Memorial memoria)
    {
        // No next level is left to fill, so the gauge is full.
        if (MemoriaManager.GetNext_EquipLevelExpParam(memoria) is not { } next) return 1;

        var start = MemoriaManager.Get_EquipLevelExpParam(memoria, memoria.level)?.exp ?? 0;
        // The test keeps the divisor above zero when two levels ask for the same experience.
        return next.exp > start ? (float)(memoria.exp - start) / (next.exp - start) : 0;
    }

    void ShowRises(bool level, bool hp, bool attack, bool defense)
    {
        Mark(_Level, _UpLv, level);
        Mark(_HP, _UpHP, hp);
        Mark(_ATK, _UpATK, attack);
        Mark(_DEF, _UpDEF, defense);

        // A risen value takes the colour of its arrow, any other that of the name, so the name
        // must have the normal text colour.
        void Mark(Text value, Node arrow, bool hasRisen) =>
            (arrow.Active, value.Color) = (hasRisen, hasRisen ? arrow.Get<ImageSA>()!.Color : _Name.Color);
    }
}
