using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What a game has brought, line by line, then its sum. All of it is saved by then.</summary>
sealed class GameResult : Node
{
    const float SlipWidth = 720, SignRadius = 168, PaidHeight = 116;
    const float FirstLine = .3f, Between = .25f, SumSeconds = .7f, AgainAfter = .4f;
    const int DigitsOfLarge = 4;

    readonly MiniGameWorld _world;
    readonly PaperStrips _strips = new(SlipWidth + 40);
    readonly Action _again;
    Moment? _moment;

    public GameResult(MiniGameWorld world, Action again)
    {
        (_world, _again) = (world, again);
        Fills = true;
        Add(_strips);
    }

    /// <summary>The last picture shows.</summary>
    public bool IsOver => _moment is { IsOver: true };

    /// <summary>Where the day's coins lie.</summary>
    public Node? Coins { get; private set; }

    public void Hide()
    {
        _moment?.Destroy();
        _moment = null;
        Active = false;
    }

    public void Show(MiniGameScore score, GoodsType coins)
    {
        Hide();
        Active = true;
        // clicks that were meant for the game must not close anything
        _moment = new Moment(static () => { });
        MiniGameLine[] account = [.. _world.Account, new("MiniGame/OldRecord", null, Words.Whole(score.OldBest))];
        var lines = account.Select(Line).ToArray();
        var slip = MakeSlip(lines, score, coins);
        float sumAt = FirstLine + lines.Length * Between;
        _moment.Slide(slip, 0, 0, -400, .25f);
        for (int i = 0; i < lines.Length; i++)
        {
            float at = FirstLine + i * Between;
            _moment.Appear(lines[i], at).Once(at, static () => SoundManager.instance.PlayAside("Sounds/SFX/Mini_Clap"));
        }
        AddSum(slip, score, sumAt);
        _moment.Play(sumAt + SumSeconds, AgainAfter, static _ => { }).Add(slip);
        Add(_moment);
    }

    void AddSum(Node slip, MiniGameScore score, float at)
    {
        var sum = new BigNumber(score.Score < MathF.Pow(10, DigitsOfLarge) ? 104 : 74) { Name = "sum", Pin = new(.5f, 0, 0, -10), Width = 0, Height = 0 };
        slip.Add(new Painting((ink, _) => _world.PaintSign(ink), SignRadius + 20) { Pin = new(.5f, 0, 0, 10), Width = 0, Height = 0, Line = 5 });
        slip.Add(sum);
        _moment!.Play(at, SumSeconds, t => sum.Number = (long)(score.Score * Ease.OutCubic(t)));
        if (!score.IsRecord) return;
        var ribbon = new Panel(Style.Ribbon)
        {
            Name = "record",
            Pin = new(.5f, 0, 0, 60),
            Height = 56,
            Pad = new(34, 4),
            Content = [Words.Term("MiniGame/NewRecord", Style.HeadingLight, Align.Center)],
        };
        slip.Add(ribbon);
        _moment.Appear(ribbon, at + SumSeconds, from: 1.6f).Once(at + SumSeconds, () =>
        {
            _strips.Fall();
            SoundManager.instance.PlayAside("Sounds/SFX/Dungeon_clear");
        });
    }

    Panel MakeSlip(Node[] lines, MiniGameScore score, GoodsType coins)
    {
        Coins = score.Coins == 0 ? null : Paid(score.Coins, coins);
        return new Panel(Style.Window)
        {
            Pin = new(.5f, .5f, 0, 90),
            Width = SlipWidth,
            Content =
            [
                new Column
                {
                    Pad = new(36, 190, 36, 26),
                    Gap = 5,
                    Content =
                    [
                        .. lines,
                        new Node { Height = 8 },
                        Coins,
                        new Row
                        {
                            Pad = new(0, 18, 0, 0),
                            Along = Align.Center,
                            Content = [new DeedButton("Kit/Again", Style.Honey, _again, ButtonForm.Large) { Name = "main", Width = 330 }],
                        },
                    ],
                },
            ],
        };
    }

    static Row Line(MiniGameLine line) => new()
    {
        Height = 38,
        Pad = new(10, 0),
        Content = [Words.Term(line.Term, Style.HeadingText with { Color = Style.TextSoft }, Align.Start, line.Value).Growing(), Words.Plain(line.Amount, Style.HeadingText)],
    };

    static Panel Paid(int count, GoodsType coins) => new(Style.ChosenCard)
    {
        Height = PaidHeight,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(18, 0, 24, 0),
                Gap = Style.Margin,
                Content =
                [
                    new IconView(GoodsKind.Of(coins).Icon, 84),
                    new Column
                    {
                        Grow = 1,
                        Along = Align.Center,
                        Gap = 2,
                        Content = [Words.Term(GoodsKind.Of(coins).Name, Style.HeadingText), Words.Term("MiniGame/FirstGame", Style.NoteText)],
                    },
                    Words.Plain(Words.Whole(count), Style.TitleText with { Size = 46 }),
                ],
            },
        ],
    };
}
