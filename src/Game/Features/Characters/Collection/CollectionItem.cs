using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A set in the book: its bonus, its members, and the button that raises it.</summary>
sealed class CollectionItem : Panel
{
    public const float RowHeight = 142, LargeHeight = 266;

    const int MostMembers = 10;
    const float Member = 84, LargeMember = 122;

    readonly Label _stat = new(Style.HeadingText) { Name = "stat" };
    readonly Label _level = new(Style.SoftText) { Name = "level" };
    readonly Label _now = new(Style.BodyText) { Name = "now", Plain = true }, _next = new(Style.GainText) { Name = "next", Plain = true };
    readonly GrowthArrow _arrow = new();
    readonly MemberView[] _members;
    readonly Button _raise;
    readonly Panel _complete;

    /// <param name="isLarge">The button stands below the words, so that the members have room.</param>
    public CollectionItem(Action<CollectionItem> raise, bool isLarge) : base(Style.Card)
    {
        _members = [.. Enumerable.Range(0, MostMembers).Select(_ => new MemberView(isLarge ? LargeMember : Member) { Active = false })];
        _raise = Buttons.Make("Collection/Raise", Style.Honey, () => raise(this)).Named("raise").LeadingOn().Sized(128, 56);
        _complete = new Panel(Style.Ribbon) { Width = 128, Height = 44, Content = [Words.Term("Collection/Complete", Style.BodyLight, Align.Center)] };
        Node[] words = [_stat, _level, new Row { Gap = Style.Tight, Content = [_now, _arrow, _next] }], deed = [_raise, _complete];
        Add(new Row
        {
            Fills = true,
            Pad = isLarge ? new(24, 6) : new(16, 6, 14, 6),
            Gap = 8,
            Content = isLarge
                ? [new Column { Grow = 1, Along = Align.Center, Content = [.. words, new Row { Height = 86, Items = Align.End, Content = deed }] }, .. _members]
                : [new Column { Grow = 1, Along = Align.Center, Content = words }, .. _members, .. deed],
        });
    }

    public CollectionEntry Entry { get; private set; } = CollectionEntry.Characters[0];

    public void Show(CollectionEntry entry)
    {
        Entry = entry;
        UpdateUI();
    }

    public void UpdateUI()
    {
        int level = Entry.Level.Value;
        bool complete = Entry.IsComplete, canLevelUp = Entry.canLevelUp;
        Surface = canLevelUp ? Style.ChosenCard : Style.Card;
        _level.Text = complete ? Scene.Terms["Collection/MaxLevel"] : Words.Level(level);
        _stat.Term = Entry.Term;
        _now.Text = Entry.TextAt(level);
        _next.Text = Entry.TextAt(level + 1);
        _arrow.Active = _next.Active = !complete;
        _raise.Active = !complete;
        _raise.Interactable = canLevelUp;
        _complete.Active = complete;
        for (int i = 0; i < _members.Length; i++)
        {
            _members[i].Active = i < Entry.checkItems.Length;
            if (_members[i].Active) _members[i].Show(Entry, Entry.checkItems[i], canLevelUp);
        }
    }
}
