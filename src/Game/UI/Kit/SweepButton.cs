using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>Takes the rest of a day's income at once. Before it can, it lists what that needs.</summary>
public sealed class SweepButton : Button
{
    readonly WorldGrowth _growth;
    readonly GoodsLabel _brings = new(null, 32, Style.BodyLight) { Writes = static goods => $"+{GoodsLabel.Write(goods)}" };
    readonly Row _ready, _done;
    readonly Column _needs;
    readonly IconView _levelSign = new("", 24), _paceSign = new("", 24);
    readonly Label _level = new(Style.NoteText), _pace = new(Style.NoteText) { Term = "Boards/Pace" };

    public SweepButton(WorldGrowth growth) : base(Style.Button(Style.Violet))
    {
        _growth = growth;
        Name = "sweep";
        Clicked += Sweep;
        _ready = new Row { Pin = new(.5f, .5f), Gap = 8, Content = [Words.Term("Boards/Sweep", Style.BodyLight), _brings] };
        _done = new Row { Pin = new(.5f, .5f), Gap = 6, Content = [new IconView(Icon.Taken, 34), Words.Term("Boards/Swept", Style.SoftText)] };
        _needs = new Column
        {
            Pin = new(.5f, .5f),
            Gap = 2,
            Content = [new Row { Gap = 6, Content = [_levelSign, _level] }, new Row { Gap = 6, Content = [_paceSign, _pace] }],
        };
        Content = [_ready, _done, _needs];
        Tip = TellToday;
    }

    public void Show()
    {
        bool canEver = _growth.KnowsSweep && _growth.Level >= _growth.SweepLevel;
        Interactable = _growth.CanSweep;
        IdleSurface = Style.Well;
        (_ready.Active, _done.Active, _needs.Active) = (_growth.CanSweep, canEver && !_growth.CanSweep, !canEver);
        if (_growth.CanSweep) _brings.Amount = _growth.SweepBrings;
        (_level.Term, _level.Values) = ("Boards/SweepLevel", [_growth.SweepLevel]);
        _pace.Values = [_growth.SweepWorld, _growth.SweepKills];
        _levelSign.Picture = SignOf(_growth.Level >= _growth.SweepLevel);
        _paceSign.Picture = SignOf(_growth.KnowsSweep);
    }

    /// <summary>Kills bring it in too, whether or not it can be swept.</summary>
    Panel TellToday() => new(Style.Bubble)
    {
        Pad = new(18, 10),
        Content = [Words.Term("Boards/Income", Style.BodyText, Align.Start, Words.Whole(_growth.Today), Words.Whole(_growth.DailyLimit))],
    };

    static string SignOf(bool isDone) => IconPictures.Name(isDone ? Icon.Taken : Icon.Lock);

    void Sweep()
    {
        if (_growth.Sweep() is { } brought) ItemEarnPopup.ShowPopup([brought.AsReward]);
    }
}
