/*
 * Lays out the main prize, a mark for each of the day's spins, the spin button and a note on the
 * rest between spins. It is filled from two sides: Show sets the prize from the fields it is
 * given, while Write follows Wheel's count and time and redoes the marks and the note. Rests is
 * handed straight to the button.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>The best prize, the day's spins, and the button.</summary>
sealed class SpinPanel : Panel
{
    const int Minute = 60;

    readonly IconView _prize = new("", 150);
    readonly Label _count = new(Style.TitleText, Align.Center) { Name = "main prize", Plain = true }, _name = new(Style.SoftText, Align.Center);
    readonly Row _marks = new() { Height = 104, Gap = 8 };
    readonly SpinButton _spin = new() { Name = "main", Height = 122 };
    readonly Row _pause;
    readonly Label _minutes = new(Style.NoteText) { Term = "Roulette/Pause" };

    public SpinPanel() : base(Style.Window with { Radius = 24, Shadow = 14 })
    {
        Width = 420;
        Height = 694;
        _pause = new Row { Height = 26, Gap = 6, Along = Align.Center, Content = [new IconView(Icon.Clock, 22), _minutes] };
        Add(new Column
        {
            Fills = true,
            Pad = new(22, 20),
            Gap = 14,
            Content =
            [
                new Panel(Style.Patch(Style.Honey) with { Radius = 18, Border = Style.Honey, BorderWidth = 3 })
                {
                    Height = 278,
                    Content =
                    [
                        new Column
                        {
                            Fills = true,
                            Pad = new(10, 12),
                            Items = Align.Center,
                            Along = Align.Center,
                            Content = [Words.Term("Roulette/MainPrize", Style.SoftText, Align.Center), _prize, _count, _name],
                        },
                    ],
                },
                new Node { Grow = 1 },
                Words.Term("Roulette/Today", Style.HeadingText, Align.Center),
                _marks,
                new Node { Grow = 1 },
                _spin,
                _pause,
            ],
        });
        this.Follows(Wheel.Changes, Write);
    }

    /// <summary>While the light runs.</summary>
    public bool Rests { set => _spin.Rests = value; }

    public void Show(IReadOnlyList<WheelField> fields)
    {
        // The rarest field counts as the best, by the same lowest weight that colours it on the
        // wheel. With no fields, or none of its goods known, the prize stays as it was.
        if (fields.MinBy(static field => field.Weight)?.Prize is not { } best) return;
        var look = RewardLook.Of(best);
        // Diamonds get a picture of their own here; other prizes use the icon of their look.
        _prize.Picture = best.item == "diamond" ? "diamondPack7" : look.Icon;
        _count.Text = GoodsAmount.Of(best) is { } goods ? Words.Amount(goods.Count) : look.Count;
        _name.Term = look.Name;
    }

    void Write()
    {
        // The marks are made anew each time, since their number comes from the settings: 2 free
        // spins and 3 for ads make 5.
        _marks.DestroyKids();
        for (int spin = 0; spin < Wheel.Most; spin++) _marks.Add(MarkOf(spin));
        // Whole minutes, rounded down: 600 seconds read 10, and 90 read 1.
        _minutes.Values = [ZtGameSetting.Ins.i_roulette_cool / Minute];
        // The note shows only while another spin follows the next one. Of 5 spins it is there with
        // 3 used and gone with 4. Alpha hides it without taking its node out of the column.
        _pause.Alpha = Wheel.Used + 1 < Wheel.Most ? 1 : 0;
    }

    static Panel MarkOf(int spin)
    {
        // Used goes before free, and free before ad. With 2 free of 5 and 2 used, marks 0 and 1
        // are checked, 2 is the chosen card with an ad, and 3 and 4 are plain ad cards.
        bool isUsed = spin < Wheel.Used, isNext = spin == Wheel.Used, isFree = spin < Wheel.Free;
        var (icon, term) = isUsed ? (Icon.Check, "Roulette/Used") : isFree ? (Icon.Wheel, "Roulette/Free") : (Icon.Ad, "Roulette/Ad");
        return new Panel(isUsed ? Style.Well : isNext ? Style.ChosenCard : Style.Card)
        {
            Grow = 1,
            Height = 104,
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(4, 0),
                    Gap = 2,
                    Along = Align.Center,
                    Items = Align.Center,
                    Content =
                    [
                        new IconView(icon, 42) { Alpha = isUsed ? .7f : 1 },
                        Words.Term(term, isNext ? Style.BodyText : Style.NoteText, Align.Center),
                    ],
                },
            ],
        };
    }
}
