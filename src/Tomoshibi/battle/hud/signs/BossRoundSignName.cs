namespace Tomoshibi;

/// <summary>Names the boss of the wave on its sign.</summary>
public sealed class BossRoundSignName : Component
{
    public Text? m_Text;

    protected override void OnCreated()
    {
        if (m_Text is not null && BossRoundSignMaterial.Boss is { mstUnit: { } boss })
            m_Text.Value = MstUnitText.instance.Search(boss.unitSeriesId)?.fullname ?? boss.name;
    }
}
