/*
 * Shows one enemy as an icon and opens a guide about it when tapped. SetItemData keeps the enemy
 * and the optional stage, then LoadIcon finds the unit and asks for its picture, which OnLoadIcon
 * puts in place. The guide's texts are made at the tap, from what was kept.
 */
namespace Tomoshibi;

/// <summary>An enemy who waits on a stage. Tapped, it tells its name, level and weakness.</summary>
public sealed class EnemyIcon : IconBase
{
    MstMapEnemy.Param? _Enemy;
    /// <summary>
    /// Stays null when the caller gives no stage, as the stage's detail dialog does; it is handed
    /// on to the guide's title as it is.
    /// </summary>
    MstStage.Param? _stage;

    public MstMapEnemy.Param? Enemy => _Enemy;

    /// <param name="stage">Adds its own level to the enemy's.</param>
    public void SetItemData(MstMapEnemy.Param enemy, int index, MstStage.Param? stage = null)
    {
        (Index, _Enemy, _stage) = (index, enemy, stage);
        LoadIcon(enemy.unitId);
    }

    public void LoadIcon(int id)
    {
        // The picture belongs to the unit's series, so units of one series look alike here. An id
        // with no unit clears the icon.
        if (MstUnit.instance.Search(id) is { } unit) IconManager.LoadIcon(_Icon, ResourceNames.EnemyIcon(unit.unitSeriesId), OnLoadIcon);
        else Release();
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is null || _Enemy is null) return;

        _Icon.IconDataRef = icondata;
        _Icon.overrideRarityIndex = _Icon.overrideFrameIndex = -1;
    }

    /// <summary>Bound to the icon's tap.</summary>
    public void OnButtonEnemyIcon()
    {
        Log.Info("OnButtonEnemyIcon");
        if (_Enemy is not null)
            SimpleGuideDialog.OpenTapPosition(StageManager.GetStageEnemyGuide(_Enemy, _stage), StageManager.GetStageEnemyDetail(_Enemy), UINode);
    }

    public static EnemyIcon Build(float size)
    {
        var icon = IconTemplate.Icon(size);
        var enemy = icon.Node.Add(new EnemyIcon { _Icon = icon });
        icon.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(enemy.OnButtonEnemyIcon);
        return enemy;
    }
}
