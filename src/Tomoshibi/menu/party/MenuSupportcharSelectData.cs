namespace Tomoshibi;

/// <summary>What a party page asks the page of support characters for, and how it gets the answer.</summary>
public sealed class MenuSupportcharSelectData
{
    public enum RootType { FormationParty, ArenaFormationParty }

    public delegate void DecideSupportchar(SupportChar? sc);

    /// <summary>The page to go back to.</summary>
    public RootType SupportcharSelectRootType { get; set; }

    public DecideSupportchar? OnDecideSupportchar { get; set; }

    /// <summary>The candidates.</summary>
    public List<SupportChar> SupportcharList { get; } = [];

    public SupportChar? SelectedSupportchar { get; set; }

    public void SetListData(List<SupportChar> supportchars)
    {
        SupportcharList.Clear();
        SupportcharList.AddRange(supportchars);
    }
}
