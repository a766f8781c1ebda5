/*
 * Fills both panels of an arena battle's opening: the player's from the battle's units, the
 * opponent's from the menu's data, without which that panel stays as built.
 */
namespace Tomoshibi;

/// <summary>Both sides of an arena battle, face to face.</summary>
public sealed class ArenaStartFrame : Component
{
    public ArenaUserInfoView _MyArenaUserInfo = null!;
    public ArenaUserInfoView _EnemyArenaUserInfo = null!;

    public void Init(GameInfo gi)
    {
        _MyArenaUserInfo.Init(gi.units ?? [], isBattleStart: true);
        if (MenuGameData.Instance is { } menu) _EnemyArenaUserInfo.Init(menu.ArenaEnemyUser, menu.ArenaEnemyTeam, isBattleStart: true);
    }
}
