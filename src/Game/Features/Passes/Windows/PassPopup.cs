using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>The twelve passes, each with its progress, and beside them the road of the one that is looked at.</summary>
public sealed class PassPopup() : PopupObjectParent(WindowKind.Full)
{
    const float ListWidth = 400, Between = 8;

    PassEntry[] _entries = [];
    PassPage _page = null!;
    Pass? _chosen;

    /// <summary>Opens where something waits.</summary>
    public override void PopupStart()
    {
        base.PopupStart();
        var shown = PassBook.All.Where(static pass => !pass.IsHidden()).ToArray();
        _chosen = _chosen is { Waiting: > 0 } && shown.Contains(_chosen) ? _chosen : Array.Find(shown, static pass => pass.Waiting > 0) ?? shown[0];
        if (_entries.Length > 0) Choose(_chosen);
    }

    public override void StepItem(int way) => _page.Walk(way);

    protected override Node Build()
    {
        _entries = [.. PassBook.All.Select(pass => new PassEntry(pass, () => Choose(pass)) { Grow = 1, Width = ListWidth })];
        _page = new PassPage { Grow = 1 };
        this.Follows([.. PassBook.All.SelectMany(static pass => pass.Changes)], Write);
        Choose(_chosen ?? PassBook.All[0]);
        var goods = new Row { Gap = 10, Content = [new GoodsPill(GoodsType.Diamond) { Width = 180 }, new GoodsPill(GoodsType.CharacterTicket) { Width = 140 }] };
        return new WindowFrame("Menu/Pass", new Row
        {
            Gap = Style.Margin,
            Items = Align.Stretch,
            Content = [new Column { Width = ListWidth, Gap = Between, Content = _entries }, _page],
        }, Leave, goods);
    }

    void Choose(Pass pass)
    {
        _chosen = pass;
        _page.Enter(pass);
        Write();
    }

    void Write()
    {
        foreach (var entry in _entries) entry.Show(entry.Pass == _chosen);
        _page.Show();
    }
}
