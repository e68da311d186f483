using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>Sweeps the worlds of the orbs, or tells why that can't be done now.</summary>
sealed class SweepPlace : Node
{
    static readonly WorldGrowth Growth = WorldGrowth.Orbs;

    readonly DeedButton _sweep;
    readonly Panel _done, _needs;
    readonly IconView _levelTick = new("", 22), _paceTick = new("", 22);
    readonly Label _level = new(Style.NoteText) { Term = "Orbs/SweepLevel" }, _pace = new(Style.NoteText) { Name = "pace", Term = "Orbs/SweepPace" };

    public SweepPlace(Action sweep)
    {
        Height = Buttons.Height;
        _sweep = Add(new DeedButton("Orbs/Sweep", Style.Violet, sweep) { Name = "sweep", Fills = true, Writes = static goods => "+" + GoodsLabel.Write(goods) });
        _done = Add(new Panel(Style.Well) { Fills = true, Content = [new Row { Pin = new(.5f, .5f), Gap = 8, Content = [new IconView(Icon.Taken, 32), Words.Term("Orbs/Swept", Style.SoftText)] }] });
        _needs = Add(new Panel(Style.Well) { Fills = true, Content = [new Column { Fills = true, Pad = new(12, 4), Along = Align.Center, Content = [Line(_levelTick, _level), Line(_paceTick, _pace)] }] });
    }

    public void Refresh()
    {
        bool isGrown = Growth.Level >= Growth.SweepLevel;
        _sweep.Active = Growth.CanSweep;
        _needs.Active = !isGrown || !Growth.KnowsSweep;
        _done.Active = !_sweep.Active && !_needs.Active;
        if (_sweep.Active) _sweep.Goods = Growth.SweepBrings;
        _levelTick.Picture = Tick(isGrown);
        _paceTick.Picture = Tick(Growth.KnowsSweep);
        _level.Values = [Growth.SweepLevel];
        _pace.Values = [Growth.SweepWorld, Growth.SweepKills];
    }

    static Row Line(IconView tick, Label words) => new() { Gap = 8, Content = [tick, words] };

    static string Tick(bool isDone) => IconPictures.Name(isDone ? Icon.Taken : Icon.Lock);
}
