namespace Tomoshibi;

/// <summary>The page on which units change their clothes, with a wardrobe that holds everything.</summary>
public sealed class DressingRoom : Component
{
    public const string SceneName = "test_equipment";

    public AvatarChangeMenuView _Page = null!;

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        if (Player.equipments is null) Player.Debug_OwnAllEquipment();
        _Page.SetUnit(Player.units![0]);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var page = Templates.Instantiate(AvatarChangeMenuView.Template)!.Get<AvatarChangeMenuView>()!;
        return
        [
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            .. ToolTemplate.Around(new DressingRoom { _Page = page }, page),
        ];
    }
}
