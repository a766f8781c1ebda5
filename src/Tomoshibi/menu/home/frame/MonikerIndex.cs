namespace Tomoshibi;

/// <summary>The area of the menu that a page belongs to.</summary>
public enum MonikerIndex
{
    Home, Summons, Guild, Arena, Adventure, Unit,
    Expedition = 6, Shop, Other, Dictionary, Memoria, EventPanel,
}
