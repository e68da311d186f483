using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>All wishes of automatic forging at once, over the page that asked for it.</summary>
sealed class WishSheet : Node
{
    const float TitleBar = 78, Edge = 8;

    readonly WishSummary _summary = new(Align.Start) { Height = 26 };
    readonly GradeTrack _grades;
    readonly WishSlots _slots;
    readonly AtOnceRow _atOnce;
    readonly Button[] _stats;
    readonly Refresher _refresher;
    Action? _changed;

    public WishSheet()
    {
        Solid = true;
        Pad = new(Edge, TitleBar, Edge, Edge);
        _grades = new GradeTrack(Refresh);
        _slots = new WishSlots(static () => { }, Refresh);
        _atOnce = new AtOnceRow(Refresh);
        var (text, card) = (Style.NoteText with { Color = Style.Text }, Style.Card with { Radius = 12, Lip = 3 });
        _stats = [.. ForgeSubStat.All.Select(stat => new Button(stat.WishName, text, card, () => Wish(stat.Number)) { Name = $"stat{stat.Number}" })];
        Add(new Panel(Style.Window)
        {
            Fills = true,
            Solid = true,
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(Style.Margin),
                    Gap = 10,
                    Content =
                    [
                        new Row { Height = 44, Content = [Words.Term("Forge/Automatic", Style.TitleText).Growing(), Buttons.Close(Close).Named("close wishes")] },
                        _summary, _grades, _slots,
                        new Grid { Columns = 3, CellHeight = 44, Gap = 6, Content = _stats },
                        new Node { Grow = 1 },
                        new Row { Gap = 14, Content = [Words.Term("Forge/AtOneStrike", Style.BodyText), _atOnce.Growing()] },
                    ],
                },
            ],
        });
        _refresher = this.Follows([DataChanged.OnLanguageChanged], Write);
    }

    /// <param name="changed">Whoever shows the wishes writes them anew.</param>
    public void Open(Action changed)
    {
        _changed = changed;
        Active = true;
    }

    public void Close() => Active = false;

    protected override void OnReleased(bool inside)
    {
        if (inside) Close();
    }

    void Wish(int stat)
    {
        var wishes = RandomEquipManager.instance.Wishes;
        int free = wishes.Stats.ToList().IndexOf(null);
        if (free < 0) return;
        wishes.Wish(free, stat);
        Refresh();
    }

    void Refresh()
    {
        _refresher.Ask();
        _changed?.Invoke();
    }

    void Write()
    {
        var wishes = RandomEquipManager.instance.Wishes;
        _summary.Show(wishes);
        _grades.Show(wishes.Grade);
        _slots.Show(wishes);
        _atOnce.Show(wishes.AtOnce);
        bool isFull = !wishes.Stats.Contains(null);
        for (int i = 0; i < _stats.Length; i++)
        {
            bool isWished = wishes.Stats.Contains(i);
            _stats[i].Surface = (isWished ? Style.ChosenCard : Style.Card) with { Radius = 12, Lip = 3 };
            _stats[i].Interactable = !isFull;
            _stats[i].Alpha = isFull && !isWished ? .5f : 1;
        }
    }
}
