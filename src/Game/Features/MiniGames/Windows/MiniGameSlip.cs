using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What she has reached in the game, and where to go from here.</summary>
sealed class MiniGameSlip : Panel
{
    readonly MiniGame _game;
    readonly Label _best = Amount("best"), _total = Amount("total"), _day = Amount("day");
    readonly IconView _tick = new(Icon.Taken, 44);
    readonly DeedButton _missions;

    public MiniGameSlip(MiniGame game) : base(Style.Window)
    {
        _game = game;
        Solid = true;
        Width = 940;
        _missions = Way("MiniGame/Missions", Icon.Scroll, game.MissionWindow);
        Add(new Column
        {
            Pad = new(Style.Edge),
            Gap = Style.Margin,
            Content =
            [
                new Row { Content = [Words.Term(game.Title, Style.TitleText).Growing(), new TimeLeft(static () => MiniGame.SecondsLeft, "MiniGame/EndsIn")] },
                new Row
                {
                    Height = 104,
                    Gap = Style.Gap,
                    Items = Align.Stretch,
                    Content =
                    [
                        Fact("MiniGame/BestScore", new IconView(Icon.Trophy, 48), _best),
                        Fact("MiniGame/AllScores", new IconView(Icon.Star, 48), _total),
                        Fact("MiniGame/FirstGame", new IconView(GoodsKind.Of(game.Coins).Icon, 48), _day, _tick),
                    ],
                },
                new Row { Along = Align.Center, Content = [Play(game)] },
                new Row
                {
                    Gap = Style.Gap,
                    Content =
                    [
                        _missions.Growing(),
                        Way("MiniGame/Shop", Icon.Shop, GameScenePopupIndex.MiniEventShopPopup).Growing(),
                        Way("MiniGame/Calendar", Icon.Calendar, GameScenePopupIndex.MiniRotatePopup).Growing(),
                    ],
                },
            ],
        });
        this.Follows([.. game.Changes, .. game.Missions.Select(static mission => mission.Changes)], Write);
    }

    static DeedButton Play(MiniGame game) =>
        new("MiniGame/Play", Style.Honey, () => PopupManager.instance.Popup(game.Window), ButtonForm.Large) { Name = "main", Width = 380 };

    static DeedButton Way(string term, Icon icon, GameScenePopupIndex window) =>
        new(term, Style.Sky, () => PopupManager.instance.Popup(window), icon: icon) { Name = $"{window}" };

    static Label Amount(string name) => new(Style.TitleText) { Name = name, Plain = true };

    static Panel Fact(string term, IconView picture, params Node[] amount) => new(Style.Well)
    {
        Grow = 1,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(Style.Margin, 8),
                Gap = Style.Gap,
                Content = [picture, new Column { Grow = 1, Along = Align.Center, Gap = 2, Content = [Words.Term(term, Style.NoteText), new Row { Content = amount }] }],
            },
        ],
    };

    void Write()
    {
        _best.Text = Words.Whole(_game.Best);
        _total.Text = Words.Whole(_game.Total);
        _day.Text = _game.IsPaid ? "" : Words.Whole(MiniGame.CoinsOfDay);
        (_day.Active, _tick.Active) = (!_game.IsPaid, _game.IsPaid);
        int waiting = _game.Missions.Count(static mission => mission.State == ClaimState.Ready);
        _missions.Corner = waiting > 0 ? $"{waiting}" : "";
    }
}
