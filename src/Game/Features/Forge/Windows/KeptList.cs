using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>All that waits, the best first, each with its verdict. A click compares it.</summary>
sealed class KeptList : Column
{
    const float RowHeight = 104, SecondsApart = .05f, Drop = -40;

    readonly Column _rows = new() { Gap = 8, Pad = new(0, 0, 0, 4) };
    readonly Action<ForgeItem> _compare;
    readonly DeedButton _dismantle;
    ForgeItem[] _shown = [];

    public KeptList(Action<ForgeItem> compare)
    {
        _compare = compare;
        Gap = 10;
        _dismantle = new DeedButton("Gear/DismantleAll", Style.Violet, RandomEquipManager.instance.DisassembleAllEquip, style: Style.HeadingLight)
        {
            Name = "dismantle all", Grow = 1, Writes = static dust => $"+{GoodsLabel.Write(dust)}",
        };
        var resting = new DeedButton("Hud/Auto", Style.Violet, null, icon: Icon.Pause, style: Style.HeadingLight) { Width = 190, Interactable = false };
        Content = [new ScrollView(_rows) { Grow = 1 }, new Row { Height = 72, Gap = 12, Items = Align.Stretch, Content = [_dismantle, resting] }];
    }

    public Button? First => _rows.Kids.Count > 0 ? (Button)_rows.Kids[0] : null;

    public void Show(ForgeItem[] waiting)
    {
        _dismantle.Goods = new(GoodsType.EquipDust, waiting.Sum(static item => item.Grade.Dust));
        bool isNew = _shown.Length == 0;
        _shown = waiting;
        _rows.DestroyKids();
        for (int i = 0; i < waiting.Length; i++)
        {
            var item = waiting[i];
            var row = _rows.Add(new KeptRow(item, () => _compare(item)) { Name = $"kept{i}", Height = RowHeight });
            if (isNew) Enter(row, i * SecondsApart);
        }
    }

    protected override void OnHidden() => _shown = [];

    static void Enter(Node row, float after)
    {
        (row.Alpha, row.ShiftY) = (0, Drop);
        row.FadeTo(1, .15f).After(after);
        row.ShiftTo(0, 0, .15f, Ease.OutCubic).After(after);
    }

    sealed class KeptRow : Button
    {
        public KeptRow(ForgeItem item, Action clicked) : base(Surface.None, clicked)
        {
            var comparison = item.Against(RandomEquipManager.WornAt(item.Place));
            var color = item.Colour;
            Surface = comparison.IsBetter
                ? new(Style.Mint.Lit(.92f), Style.Mint.Lit(.78f), 18, Style.Mint, 4, Lip: 4)
                : Style.Card with { Radius = 18, BorderWidth = 3, Lip = 4 };
            Add(new Row
            {
                Fills = true,
                Pad = new(12, 6),
                Gap = 12,
                Content =
                [
                    new Panel(new(color.Lit(.62f), color.Lit(.2f), 16, color, 4)) { Width = 84, Height = 84, Content = [new IconView(item.Picture, 72).Pinned(.5f, .5f)] },
                    new Column
                    {
                        Grow = 1,
                        Along = Align.Center,
                        Gap = 1,
                        Content =
                        [
                            new Row
                            {
                                Gap = 10,
                                Content =
                                [
                                    new Label(item.ShortName, Style.HeadingText),
                                    Words.Term("Forge/GradeLevel", Style.NoteText, Align.Start, TD.Text(item.Grade.Name), item.Level),
                                ],
                            },
                            new Row { Gap = 8, Content = [Figure(item.Lines[0], comparison.Damage), Figure(item.Lines[1], comparison.Main)] },
                        ],
                    },
                    Verdict.On(comparison).AsPlate(),
                ],
            });
        }

        static Column Figure(ForgeLine line, int way) => new()
        {
            Grow = 1,
            Content =
            [
                Words.Term(line.Name, Style.NoteText with { LineHeight = 1.1f }),
                new Row
                {
                    Gap = 4,
                    Content =
                    [
                        Words.Plain(line.Text, (way > 0 ? Style.GainText : way < 0 ? Style.LossText : Style.BodyText) with { LineHeight = 1.1f }),
                        way == 0 ? null : new IconView(way > 0 ? Icon.Better : Icon.Worse, 24),
                    ],
                },
            ],
        };
    }
}
