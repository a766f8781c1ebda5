namespace Tomoshibi;

/// <summary>What every battle has. The place comes with its map, and the units with the battle's set-up.</summary>
static class BattleScene
{
    [Scene(BattleStartManager.BattleScene)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Battle");
        var controller = new GameController { _Voice = new SimpleSoundPlayer(), m_ShadowLight = new Light { Enabled = false } };
        var overlay = BattleOverlayTemplate.Build(controller);
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            Ceremony.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Battlefield") { Components = { new Battlefield() } },
            // From high above, so that nobody's shadow falls on another.
            new Node("Light") { LocalEulerAngles = new(60, -25, 0), Components = { controller.m_ShadowLight } },
            new Node("Voice") { Components = { controller._Voice } },
            BattleView.Build(),
            .. SceneFrame.Around(controller, [overlay, .. BattleDebugPanel.BuildFor(controller)]),
        ];
    }
}
