/*
 * Presents the outcome of a fusion with the card before on the left and after on the right. Open
 * fills both cards, plays the sound of the mode and, for an enhancement only, starts the
 * experience gauge. Build wires that gauge to the texts and the bar of the right card, so the
 * growth is counted on the card itself. Closing reports to the owner, which then decides whether
 * to go on with the same card.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Shows what has become of a card: it shines up, its gauge runs, and what has risen is marked.</summary>
public sealed class MemoriaFusionResultDialog : DialogBase
{
    const string PrefabName = "PrefabMemoriaFusionResultDialog";
    const string ExpSound = "SE_SYS_GetExp01";
    /// <summary>
    /// Distance of each card from the centre line, used with both signs so that they stand
    /// symmetrically around the arrow.
    /// </summary>
    const float FromMiddle = 292;
    const string EvolutionSound = "SE_SYS_Evolution_End01";

    /// <summary>
    /// Indexed by the success value of the server, so the order must match it.
    /// </summary>
    static readonly string[] s_successes = ["強化しました", "強化成功！", "大成功！"];

    public Text _Title = null!;

    /// <summary>How well it went.</summary>
    public Text _Success = null!;

    public MemoriaViewEasy MemoriaBefore = null!;
    public MemoriaViewEasy MemoriaAfter = null!;
    public TweenMemoriaExpGauge _ExpGauge = null!;
    public SimpleSoundPlayer _SE_Exp = null!;

    /// <param name="success">What the server calls the result; unknown ones are nothing special.</param>
    /// <param name="methodCloseCB">The owner's handler that goes on from here.</param>
    public static void Open(MemoriaFusionMode mode, int success, Memorial before, Memorial after, Node owner, string methodCloseCB)
    {
        if (Open<MemoriaFusionResultDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        var isEvolution = mode == MemoriaFusionMode.Evolution;
        dialog.SetCallBack(owner, "", methodCloseCB);
        dialog._Title.Value = isEvolution ? "進化完了" : "強化完了";
        // Evolution ignores the success value. For an enhancement 2 gives "大成功！", while -1 or 3
        // lies outside the array, yields null and falls back to the first text.
        dialog._Success.Value = isEvolution ? "進化しました！" : s_successes.ElementAtOrDefault(success) ?? s_successes[0];
        dialog.MemoriaBefore.SetMemoriaData(before);
        dialog.MemoriaAfter.SetMemoriaData(after, before);
        dialog._SE_Exp.Play(isEvolution ? EvolutionSound : ExpSound, SimpleSoundPlayer.SoundType.SE, null);
        // Must follow SetMemoriaData: the run takes over the level texts and the bar of the filled
        // card, and hides its completed mark until the gauge has finished.
        if (!isEvolution) dialog._ExpGauge.BeginGaugeAnimation(before, after);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MemoriaFusionResultDialog
        {
            _Title = DialogTemplate.Title(out var plate),
            _Success = Theme.Burning("", Theme.HeroText).Sized(500, 60).At(Point.Top, 0, -44),
            MemoriaBefore = MemoriaViewTemplate.OnPaper().At(Point.Top, -FromMiddle, -104),
            MemoriaAfter = MemoriaViewTemplate.OnPaper().At(Point.Top, FromMiddle, -104),
            _SE_Exp = new SimpleSoundPlayer(),
        };
        Pop(dialog._Success, 0.4f, 0.25f);
        Pop(dialog.MemoriaAfter._MemoriaIcon, 0.7f, 0.4f);
        dialog.MemoriaAfter._MemoriaIcon.With(GrowthLights.Flash(460, Color.White), GrowthLights.Sparks(16, 200, 260, Theme.Gold).At(Point.Center, 0, -130));
        var bar = dialog.MemoriaAfter._ExpGauge;
        var run = bar.Node.Add(new TweenGaugeLoop { _GaugeImage = bar });
        // Borrows the parts of the right card instead of having its own, so a change to those
        // parts in the card's template reaches this animation too.
        var gauge = dialog._ExpGauge = dialog.MemoriaAfter.Node.Add(new TweenMemoriaExpGauge
        {
            _LvText = dialog.MemoriaAfter._Level, _NextExpText = dialog.MemoriaAfter._NextExp, _TweenGaugeLoop = run, _SE_LvUp = new SimpleSoundPlayer(),
            _Completed = dialog.MemoriaAfter._Completed,
        });
        // The bar's loop reports each event back to the gauge, which can only be bound here, once
        // both exist.
        run._FillEvent.Bind(gauge.OnFillGauge);
        run._EndEvent.Bind(gauge.OnEnd);
        var built = DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            1160, 620, plate, dialog._Success, dialog.MemoriaBefore, dialog.MemoriaAfter,
            Theme.Picture("IconNext", Theme.Brass).Sized(44, 44).At(Point.Top, 0, -224),
            Theme.Button("OK", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey()));
        built.Components.Add(new Ceremony());
        // The two sound players belong to no visible part, so they get a node of their own in the
        // dialog's tree.
        built.Children.Add(new Node("Sounds") { Components = { dialog._SE_Exp, gauge._SE_LvUp } });
        return built;
    }

    /// <summary>
    /// Starts the part smaller than it is, and OutBack carries it slightly past its end size before
    /// it settles.
    /// </summary>
    static void Pop(Component part, float from, float seconds) =>
        part.Node.Add(new TweenScale { From = new(from), Duration = seconds, Ease = Ease.OutBack, PlaysWhenShown = true });
}
