using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>One kind of gear, or skills: the best that can come, its odds, how far its summons have risen, and the draws.</summary>
sealed class SummonStall : RoundedView
{
    const float Sway = 2, SwaySeconds = 4, Edge = 24;

    readonly SummonKind _kind;
    readonly Node _best;
    readonly OddsRow _odds = new();
    readonly Label _level = new(Style.HeadingLight) { Name = "level", Grow = 1 }, _exp = new(Style.BodyLight, Align.End) { Name = "exp", Plain = true };
    readonly Gauge _progress = Looks.Gauge(Style.Sky, 20, groove: Style.PictureGroove);
    readonly Label _why = new(Style.HeadingLight, Align.Center) { Name = "why" };
    readonly Node _lock;
    DeedButton? _ad;

    /// <param name="best">Stands in the light, as large as its room.</param>
    /// <param name="color">Of the air around it.</param>
    /// <param name="odds">The window that tells the chances.</param>
    /// <param name="name">That of its ten draws, for the guide.</param>
    /// <param name="draws">The width of their buttons, where they don't take all of it.</param>
    public SummonStall(SummonKind kind, Node best, SKColor color, Action? odds, string name, float draws = float.NaN) : base(18)
    {
        (_kind, _best) = (kind, best);
        Fills = true;
        Grow = 1;
        var why = new Column { Items = Align.Center, Gap = 8, Content = [new IconView(Icon.Lock, 64), _why] };
        _lock = new Panel(Style.Hud) { Pin = new(.5f, .42f), Pad = new(30, 22), Content = [why] };
        Add(new StallAir(color) { Fills = true });
        Add(new Column
        {
            Fills = true,
            Pad = new(Edge),
            Gap = Style.Gap,
            Content =
            [
                new Row
                {
                    Gap = Style.Gap,
                    Content =
                    [
                        Words.Term(kind.Name, Style.DisplayLight).Growing(),
                        odds is null ? null : Buttons.Make("Summon/Odds", Style.Sky, odds).Named("odds"),
                    ],
                },
                new Node { Grow = 1, Content = [_best, _lock] },
                _odds,
                kind.Progress is null ? null : Level(),
                new Row
                {
                    Height = 96,
                    Gap = Style.Margin,
                    Items = Align.End,
                    Along = Align.Center,
                    Content =
                    [
                        kind.AdDraws is null ? null : MakeAd(),
                        new DrawButtons(kind, static kind => kind.PageCounts, name) { KeepsRoom = kind is not HandGearSummon, Width = draws, Grow = float.IsNaN(draws) ? 1 : 0 },
                    ],
                },
            ],
        });
        this.Follows([DataChanged.OnDiamondChanged, DataChanged.OnGoodsChanged, DataChanged.OnSummonRewardChanged, DataChanged.OnLanguageChanged], Write);
    }

    protected override void OnFrame()
    {
        if (_best is Sprite) _best.Rotation = Sway * MathF.Sin((float)Scene.Clock.RealTime * MathF.Tau / SwaySeconds);
        if (_ad != null) WriteAd(_kind.AdDraws!);
    }

    string Badges => $"Summon/Gear/{(_kind == SummonKind.Weapons ? "Weapons" : "Rings")}";

    Column Level() => new()
    {
        Gap = 6,
        Content =
        [
            new Row { Content = [_level, _exp] },
            new Row
            {
                Gap = Style.Gap,
                Content =
                [
                    _progress.Growing(),
                    new Button(Surface.None, () => PopupManager.instance.Popup(GameScenePopupIndex.SummonLevelRewardPopup, _kind))
                    {
                        Name = "level rewards", Width = 52, Height = 52, Content = [new IconView(Icon.Gift, 50), new BoundBadge($"{Badges}/Rewards") { Pin = new(1, 0, 8, -8) }],
                    },
                ],
            },
        ],
    };

    DeedButton MakeAd()
    {
        _ad = new DeedButton("New/ADCount", Style.Mint, () => _kind.AdDraws!.Watch(), ButtonForm.Tall, Icon.Ad, Style.BodyLight) { Name = "ad", Width = 230 };
        return _ad;
    }

    void Write()
    {
        string? why = _kind.ClosedBy;
        _lock.Active = why != null;
        _why.Text = why ?? "";
        _best.Alpha = why is null ? 1 : .35f;
        _odds.Show(_kind.Odds[_kind.OddsNow]);
        if (_kind.Progress is not { } progress) return;
        _level.Term = "New/Bottom_Summon";
        _level.Values = [progress.Level];
        _exp.Text = $"{Words.Whole(progress.Reached)} / {Words.Whole(progress.Needed)}";
        _progress.Fill = Math.Min(1, (float)progress.Reached / progress.Needed);
    }

    /// <summary>How many are left today, or how long the next one takes.</summary>
    void WriteAd(AdDraws ads)
    {
        long wait = (long)Math.Ceiling(ads.SecondsToWait);
        bool waits = ads.Left > 0 && wait > 0;
        string text = waits ? Scene.Terms.Format("Summon/FreeIn", CountdownLabel.Write(wait)) : Scene.Terms.Format("New/ADCount", ads.Left, AdDraws.Most);
        if (_ad!.Deed.Text != text) _ad.Deed.Text = text;
        _ad.Interactable = ads.IsReady && _kind.ClosedBy is null;
    }
}
