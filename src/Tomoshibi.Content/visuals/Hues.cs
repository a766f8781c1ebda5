using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>The colours of light, from its heart to its end. The last ones hold no blue where the first are warm, or they turn pink on the night.</summary>
static class Hues
{
    public static readonly Color[] Steel = Layers.Colors("#fff2d0", "#ffb860", "#8c4020");
    public static readonly Color[] Fire = Layers.Colors("#ff7a20", "#e84a1c", "#901c20");
    public static readonly Color[] Wind = Layers.Colors("#70e8a0", "#3cc878", "#1c7c58");
    public static readonly Color[] Ice = Layers.Colors("#60b0f8", "#4c98ec", "#3470d0");
    public static readonly Color[] Dark = Layers.Colors("#a868f0", "#6a34b8", "#3c1c70");
    public static readonly Color[] Light = Layers.Colors("#ffc850", "#f0a830");
    public static readonly Color[] Bolt = Layers.Colors("#f0f6ff", "#90a8ff", "#6c84e8");
    public static readonly Color[] Healing = Layers.Colors("#80f0a8", "#48d080", "#2c9c68");
    public static readonly Color[] Blue = Layers.Colors("#90a8ff", "#5060c8", "#2c3480");
    public static readonly Color[] Dust = Layers.Colors("#84747c", "#544a5c");

    public static Color[] Of(UnitElementType element) => element switch
    {
        UnitElementType.Powerful => Fire,
        UnitElementType.Tricky => Wind,
        UnitElementType.Schemer => Ice,
        UnitElementType.Negative => Dark,
        UnitElementType.Positive => Light,
        _ => Bolt,
    };
}
