namespace Tomoshibi;

/// <summary>What a tip is about. Its pictures and its mark in the settings go by the number.</summary>
public enum TipsType
{
    None, Arena, Expedition, UnitEnhance, UnitEvolution, UnitAwake, UnitBoard, MemoriaEnhance, MemoriaEvolution, Formation,
    SupportSetting, Support, Exercise, MainStory, SubStory, Arena_Formation, UnitList, MemoriaList, SupportChar, Shop, Mission,
    Summons, ItemList, PlayerInfo, GameSetting,
}
