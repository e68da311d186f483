/*
 * Offers a choice of how many runs to sweep, settles the one clicked and shows what it paid. Build
 * makes one card for each choice and has Write called whenever the sweep's values or the language
 * change. PopupStart then takes the sweep for the arguments at hand and asks for a refresh, so
 * Build must have run by then. Cards, clicks and texts read the sweep from one field.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Sweeps;

/// <summary>How many runs to sweep? A click settles them at once, and the dialog stays open while there are more.</summary>
/// <param name="offers">Gets what the window was opened with.</param>
sealed class SweepDialog(Func<object?, Sweep> offers) : PopupObjectParent(WindowKind.SmallDialog)
{
    readonly Label _left = new(Style.BodyLight) { Name = "left" }, _note = new(Style.NoteText, Align.Center) { Name = "note" };
    AmountCard[] _cards = [];
    Sweep _sweep = offers(null);
    Label _title = null!;
    Refresher _refresher = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        _sweep = offers(myArgs);
        _refresher.Ask();
    }

    protected override Node Build()
    {
        // A click reads _sweep when it comes, so it settles the current offer and not the one the
        // cards were built from.
        _cards = [.. Enumerable.Range(0, _sweep.Choices.Length).Select(place => new AmountCard(() => Settle(_sweep.Choices[place])) { Name = $"sweep {_sweep.Choices[place]}" })];
        var frame = new WindowFrame("Dungeons/SweepOf", new Column
        {
            Gap = Style.Tight,
            Content = [new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = _cards }, _note],
        }, Leave, Left());
        _title = frame.Find<Label>("title");
        _refresher = this.Follows([.. _sweep.Changes, DataChanged.OnLanguageChanged], Write);
        return frame;
    }

    void Settle(int runs)
    {
        // Null means that nothing was paid, so the dialog stays as it is.
        if (_sweep.Settle(runs) is not { } paid) return;
        // With choices of 1 and 3 and 3 runs left, a click on 1 leaves 2 and the dialog open.
        if (_sweep.Left() == 0) Leave();
        ItemEarnPopup.ShowPopup(paid);
    }

    void Write()
    {
        int left = _sweep.Left();
        _title.Values = [TD.Text(_sweep.Name)];
        _left.Text = TextTable.Fill(TD.Text("Dungeons/RunsLeft"), left);
        _note.Text = _sweep.Note();
        _note.Active = _note.Text != "";
        double least = _sweep.Worth(_sweep.Choices[0]).Count;
        // The cards were counted at Build, so a later offer needs at least as many choices.
        for (int i = 0; i < _cards.Length; i++)
        {
            int runs = _sweep.Choices[i];
            var worth = _sweep.Worth(runs);
            _cards[i].Show(worth.Kind, i, Words.AmountBeside(least, worth.Count), PriceOf(runs), isPaid: runs <= left);
        }
    }

    Node Left() => _sweep.Key is { } key ? new GoodsPill(key) { Width = 120 } : _left;

    Node PriceOf(int runs) => _sweep.Key is { } key
        ? new GoodsLabel(new(key, runs), 34, Style.HeadingLight)
        : Words.Term("Dungeons/Runs", Style.HeadingLight, Align.Center, runs);
}
