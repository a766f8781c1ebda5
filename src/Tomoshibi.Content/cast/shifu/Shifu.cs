using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>シフ, a calf with a stag's antlers that knows all ways and carries the company's luggage.</summary>
sealed partial class Shifu() : Creature(3010100, "シフ")
{
    // He waves.
    public override Portrait AtRest => field ??= new ShifuPortrait(new(248, 688), new(214, 476));

    // Not while others speak.
    public override Portrait InStories => field ??= new ShifuPortrait(new(240, 890), new(316, 1000));

    public override Portrait Lively => AtRest;

    public override OwnPlace Home => new(FirstEvening.Camp, -70);

    public override float Lowered => 40;
}
