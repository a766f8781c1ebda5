namespace Tomoshibi;

/// <summary>Remembers which party the player last had in view, for each reason to open the party page.</summary>
public static class PartySelectSaveLoader
{
    public static string GetTypeString(PartyEditType type) => type switch
    {
        PartyEditType.FormationEdit => "KEY_FORMATION_PARTY_TYPE",
        PartyEditType.PartySelect => "KEY_SELECT_PARTY_TYPE",
        PartyEditType.ArenaSelect => "KEY_SELECT_ARENA_TYPE",
        _ => "",
    };

    public static PartyType LoadSelectParty(PartyEditType type)
    {
        var key = GetTypeString(type);
        if (!Util.IsExistPlayerPrefsObject<PartyType>(key)) SaveSelectParty(type, PartyType.Quest_1);
        return Util.GetPlayerPrefsObject<PartyType>(key);
    }

    public static void SaveSelectParty(PartyEditType type, PartyType party) => Util.SetPlayerPrefsObject(GetTypeString(type), party);
}
