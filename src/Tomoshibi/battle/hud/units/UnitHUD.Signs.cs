namespace Tomoshibi;

// Which of the conditions are seen: one sign for each kind, with their number.
public sealed partial class UnitHUD
{
    /// <summary>Over a head there is no room for more. The menu shows them all.</summary>
    const int Most = 4;

    int _signs;

    void SumUpSigns()
    {
        _signs = 0;
        var kinds = m_StateIcons.Where(static state => state.icon is not null).GroupBy(static state => StateSign.Of(state.target.buffFuntion)!);
        foreach (var kind in kinds.OrderBy(Rank))
        {
            foreach (var state in kind) state.icon!.Active = false;
            if (_signs == Most && m_LookupCamera.Alive()) continue;

            var sign = kind.First().icon!;
            sign.Active = true;
            sign.SiblingIndex = m_StateRoot.Children.Count;
            if (kind.Count() > 1) sign.GetInChildren<Text>(includeInactive: true)!.Value = $"{kind.Count()}";
            _signs++;
        }
    }

    /// <summary>What harms comes first, then what passes; what lasts for the whole fight comes last.</summary>
    static int Rank(IGrouping<StateSign, StateIcon> kind) =>
        !kind.Key.IsGood ? 0 : kind.Any(static state => state.target.cycleType != CycleType.None) ? 1 : 2;
}
