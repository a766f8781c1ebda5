/*
 * Measures a scrolling list in full flight and a confirmation dialog from opening to closing. Each
 * benchmark has its own setup: the list's builds a template around a row of its own and leaves the
 * list in a field, the dialog's registers the game's parts. FlungList pushes the list on before
 * every frame, and the list asks its rows to show other indices through CallUpdate.
 */
using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>What lists and dialogs cost the main thread, without the graphics device.</summary>
[MemoryDiagnoser]
public class ListBenchmark
{
    const int RowCount = 1000;
    /// <summary>
    /// Units a second: at 60 frames a second that makes 200 a frame, or two rows of 100.
    /// </summary>
    const float Speed = 12_000;

    ScrollListManager _list = null!;

    [GlobalSetup(Target = nameof(FlungList))]
    public void OpenList()
    {
        Runtime.Start();
        // The builder also assigns the list's field, so the template has to be instantiated before
        // FlungList can run.
        Templates.Register("List", () =>
        {
            _list = ListTemplate.Vertical(Row.Build(), 800, 600);
            _list._LimitedController.ItemMax = RowCount;
            return new UINode("Canvas") { Components = { new Canvas() }, Children = { _list } };
        });
        Templates.Instantiate("List");
        // Lets the list reach its full pace before anything is measured.
        for (var i = 0; i < 100; i++) FlungList();
    }

    [GlobalSetup(Target = nameof(Dialog))]
    public void OpenGame()
    {
        Runtime.Start();
        GameParts.Register();
        Log.Write = (_, _) => { };
    }

    [GlobalCleanup]
    public void Close() => Runtime.Stop();

    /// <summary>A frame in which a list of 1,000 rows flies past at two rows a frame.</summary>
    [Benchmark]
    public void FlungList()
    {
        // At the end of the list it jumps back to the start. At two rows a frame, that happens
        // about every 500 frames.
        if (_list._ScrollRect.VerticalPosition <= 0) _list._LimitedController.ScrollReset();
        // Set again for each frame, so that the pace doesn't depend on how the scroll view slows
        // down.
        _list._ScrollRect.Velocity = new(0, Speed);
        Runtime.Step(1 / 60.0);
    }

    /// <summary>A question from its opening until it has left, in 40 frames.</summary>
    [Benchmark]
    public void Dialog()
    {
        ConfirmDialog.OpenReply("確認", "この隊員を旅に誘いますか？", static _ => { });
        for (var i = 0; i < 20; i++) Runtime.Step(1 / 60.0);
        // The dialog has had 20 frames to open before it is answered; the next 20 let it leave, so
        // that each call starts without one.
        ConfirmDialog.Registered!.OnButton_Yes();
        for (var i = 0; i < 20; i++) Runtime.Step(1 / 60.0);
    }

    sealed class Row : ScrollItem
    {
        /// <summary>
        /// Made in advance, so that formatting numbers isn't part of the measured frame.
        /// </summary>
        static readonly string[] s_levels = [.. Enumerable.Range(0, RowCount).Select(level => $"Lv. {level}")];

        public Text Level = null!;

        public static UINode Build()
        {
            var row = new Row { Level = Theme.Label("").At(Point.Right) };
            var panel = Theme.Frame("PanelRow").Filling(4, 4, 4, 4)
                .With(Theme.Picture("Element1").At(Point.Left), Theme.Label("灯").At(Point.Center), row.Level);
            for (var i = 0; i < 5; i++) panel.With(Theme.Picture("Star").At(Point.BottomLeft, i * 28));
            return new UINode("Row") { Size = new(780, 100), Components = { row }, Children = { panel } };
        }

        /// <summary>
        /// An index outside the list hides the row: -1 and 1000 do, 0 and 999 are shown.
        /// </summary>
        public override void CallUpdate(int index)
        {
            Node.Active = index is >= 0 and < RowCount;
            if (Node.Active) Level.Value = s_levels[index];
        }
    }
}
