namespace Tomoshibi;

/// <summary>Numbers of the music that the game itself asks for; master data names others.</summary>
public static class BGM
{
    public const int NULL = 0; // silence
    public const int TITLE = 1;
    public const int HOME = 2;
    public const int STORY = 3;
    public const int SUMMON = 4;
    public const int SHOP = 5;
    public const int ARENA_MAIN = 6;
    public const int ARENA_BATTLE = 7;
    public const int BATTLE_EASY = 8;
    public const int BATTLE_HARD = 9;
    public const int BATTLE_COMICAL = 10;
    public const int BATTLE_BOSS1 = 11;
    public const int BATTLE_BOSS2 = 12;
    public const int BATTLE_BOSS3 = 13;
    public const int BATTLE_WIN = 14;
}
