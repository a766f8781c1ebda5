using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>シフ, who carries the company's luggage.</summary>
sealed partial class Shifu() : Creature(3010100, "シフ")
{
    public override Portrait AtRest => field ??= new ShifuAtRest();

    public override OwnPlace Home => new(FirstEvening.Camp, -70);

    public override float Lowered => 40;
}
