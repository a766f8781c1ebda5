using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Where developers and testers start from: test battles, goods, and the ways to all other tools.</summary>
public sealed partial class TestMenu : Component
{
    public const string SceneName = "test_menu";

    /// <summary>The enemies of the next test battle are units that the player owns.</summary>
    public static bool SameCharaBattleFlag { get; private set; }

    /// <summary>The enemies of the next test battle are the party itself.</summary>
    public static bool SamePartyFlag { get; private set; }

    /// <summary>Shows what developers see of a battle.</summary>
    public ToggleSA m_BattleTestInfoToggle = null!;

    public InputFieldSA m_ScenarioName = null!;

    public void Button1() => Go(CharTest.SceneName);

    public void Button3() => Go(SysInfo.SceneName);

    public void Button4() => Go(UnitPreviewSetup.SceneName);

    public void Button5() => Grant(0, "いろいろ付与");

    public void Button6() => Grant(1, "Vel/Zec/Fp付与");

    public void Button7() => Go(MainMenuController.SceneName);

    public void Button8() => Go(WebViewSample.SceneName);

    public void Button9() => Go(ScrollTest.SceneName);

    public void Button10() => Go(TestUnitViewer.SceneName);

    public void ButtonSummonsTest() => Go(SummonsUnitTestController.SceneName);

    public void ButtonDressingRoom() => Go(DressingRoom.SceneName);

    public void ButtonMemoriaRoom() => Go(MemoriaRoom.SceneName);

    public void ButtonEquipmentPhoto() => Go(EquipmentPhoto.SceneName);

    /// <summary>On to the camp, where the record of the story then holds all of it.</summary>
    public void ButtonWholeHistory()
    {
        HistoryMenuView.Debug_UpdateData();
        Button7();
    }

    public void ButtonCampTest() => Go(CampTest.SceneName);

    public void ButtonPanelTest() => Go(PanelTest.SceneName);

    public void ButtonSceneTest() => Go(SceneTest.SceneName);

    public void ButtonCameraPaths() => Go(CameraPaths.SceneName);

    /// <summary>Until the game is closed, each page brings its content when it is opened.</summary>
    public void ButtonBundleLogger()
    {
        new Node(nameof(AssetBundleLogger)).Add<AssetBundleLogger>();
        NotificationMessage.Open("タイトルで、まとめてダウンロードしません。");
    }

    public void ButtonBattleTest() => Go(BattleTestScene.SceneName);

    /// <summary>Plays the scenario whose name was typed, and comes back.</summary>
    public void ButtonScenarioTest()
    {
        (ScenarioController.IsScenarioTest, ScenarioController.TestScenarioName) = (true, m_ScenarioName.Value);
        Go(ScenarioController.SceneName);
    }

    /// <summary>Tells the server that the player is through with the tutorial.</summary>
    public void ButtonTutorialSkip() => JsonRpc.instance!.TutorialProgress(
        new TutorialState { is_finish = 1, progress = 9999 }, static answer => Report(answer, "チュートリアル強制スキップ完了"), OnError, JsonRpcPacket.RetryType.Default);

    public void OnBattleTestInfoToggleChanged(bool isShown) => StageLoader.NoDebugBattleInfo = !isShown;

    protected override void OnCreated()
    {
        GameOptionManager.GetGameOption();
        (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, Config.DEFAULTFRAMERATE, 1);
        SameCharaBattleFlag = SamePartyFlag = StageLoader.DebugTestWave = false;
        EventSystemController.Init();
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        m_BattleTestInfoToggle.IsOn = !StageLoader.NoDebugBattleInfo;
        FillDropdowns();
        RestoreChoices();
        SoundManager.PlayBGM(0);
        ShowPictures();
        ShowModels();
    }

    protected override void OnDestroyed() => ReleasePictures();

    static void Go(string scene) => ScreenFade.Instance!.SwitchScene(scene, userBar: false, useFadeMark: true);

    static void Grant(int type, string name)
    {
        Log.Info($"Debug {name} を実行します");
        JsonRpc.instance!.DebugPrepare_user_for_debug(
            type, answer => Report(answer, $"Debug {name} 成功のようです。res.res = 0"), OnError, JsonRpcPacket.RetryType.Default);
    }

    static void Report(Response answer, string success) =>
        Log.Info(answer.res == 0 ? success : $"エラーです。res.errmsg = {answer.errmsg}");

    static void OnError(string? error) => Log.Info($"エラーです。error = {error}");
}
