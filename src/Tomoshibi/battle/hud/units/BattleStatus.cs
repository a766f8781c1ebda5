/*
 * SetStatus comes first: it sets the total and fills both gauges. SetDamage then moves the front
 * gauge at once and starts a routine that draws the rear one after it. Life is counted here from
 * the differences passed in.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>One side in the arena. Behind its life a second gauge shows what it has just lost.</summary>
public sealed class BattleStatus : Component
{
    public Text? _Name;
    public PlayerIcon? _PlayerIcon;
    public TweenGauge? _HpGauge;
    public UISA.ImageSA? _HpGaugeDamage;
    public Text? _HPText;
    public Curve _GaugeAnimeCurve = new(new CurveKey(0, 0), new CurveKey(1, 1));

    /// <summary>Seconds.</summary>
    public float _GaugeAnimeDuration = 0.6f;

    int _TotalHp;
    int _Hp;
    Routine? _CoGaugeAnime;

    /// <summary>
    /// At least 1, so that a total of 0 doesn't divide by zero.
    /// </summary>
    float Part => (float)_Hp / Math.Max(1, _TotalHp);

    public void SetStatus(string name, int playerIconId, int totalHp)
    {
        _TotalHp = _Hp = totalHp;
        if (_Name.Alive()) _Name.Value = name;
        _HpGauge?.SetGauge(1);
        if (_HpGaugeDamage.Alive()) _HpGaugeDamage.FillAmount = 1;
        _PlayerIcon?.LoadPlayerIcon(playerIconId, isFriend: false);
        ShowHp();
    }

    /// <param name="damage">Below 0 for healing.</param>
    public void SetDamage(int damage)
    {
        // Has to run before _Hp changes, as the rear gauge starts from the old part. While a
        // routine is still running it stays where it is, so quick hits join into one movement.
        if (_HpGaugeDamage.Alive() && _CoGaugeAnime is not { IsDone: false }) _HpGaugeDamage.FillAmount = Part;
        _Hp -= damage;
        _HpGauge?.SetGauge(Part);
        ShowHp();
        StopRoutine(_CoGaugeAnime);
        _CoGaugeAnime = StartRoutine(CoGaugeAnime());
    }

    void ShowHp()
    {
        if (_HPText.Alive()) _HPText.Value = _Hp.ToString(CultureInfo.InvariantCulture);
    }

    // Neither the battle's speed nor a pause holds it up.
    IEnumerator CoGaugeAnime()
    {
        if (!_HpGaugeDamage.Alive()) yield break;

        var (begin, from, to) = (Time.RealNow, _HpGaugeDamage.FillAmount, Part);
        for (var way = 0f; way < 1; way = (float)(Time.RealNow - begin) / _GaugeAnimeDuration)
        {
            _HpGaugeDamage.FillAmount = from + _GaugeAnimeCurve.Evaluate(way) * (to - from);
            yield return null;
        }

        // The loop ends at the first frame past the duration, without drawing it, so the exact end
        // is set here.
        _HpGaugeDamage.FillAmount = to;
    }
}
