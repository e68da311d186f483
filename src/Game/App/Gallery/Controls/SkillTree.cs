/*
 * Builds a small skill tree from a fixed table and lets its skills be bought with a limited number
 * of stars. The constructor turns each table entry into an item linked to those it needs; a click
 * goes through Buy, which adds the skill to _bought. That set is the one state: the items ask it
 * through their functions, and the stars left are worked out from it.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Skills that lead to each other, and not enough stars for all of them.</summary>
sealed class SkillTree : Panel
{
    const int Stars = 9;
    const float Side = 66, ColumnWidth = 124, RowHeight = 78;

    /// <param name="Needs">The numbers of others, which stand before it.</param>
    sealed record Skill(Icon Picture, int Column, float Row, int Price, params int[] Needs);

    /// <summary>
    /// Needs are indexes into this array: Meteor, at 4, needs 1 and 2, Flame and Frost. MakeItem
    /// looks them up in _items while that is still being filled, so a skill placed before one it
    /// needs would get null. All prices add up to 19.
    /// </summary>
    static readonly Skill[] Skills =
    [
        new(Icon.Sword, 0, 1, 1),
        new(Icon.Flame, 1, 0, 1, 0), new(Icon.Frost, 1, 1, 1, 0), new(Icon.Bolt, 1, 2, 1, 0),
        new(Icon.Meteor, 2, .5f, 2, 1, 2), new(Icon.Arrows, 2, 2, 2, 3),
        new(Icon.Ward, 3, 0, 2, 4), new(Icon.Heart, 3, 1, 3, 4, 5), new(Icon.Clover, 3, 2, 2, 5),
        new(Icon.Crown, 4, 1, 4, 7),
    ];

    readonly TreeLineManager _tree = new() { Fills = true };
    readonly TreeLineItem[] _items = new TreeLineItem[Skills.Length];
    readonly HashSet<Skill> _bought = [];
    readonly Label _left = new(Style.BodyText) { Plain = true };

    public SkillTree() : base(Style.Card)
    {
        // Rows run from 0 to 2, which gives 3 * 78 + 20 = 254; a skill on a further row needs a
        // larger factor here.
        Height = 3 * RowHeight + 20;
        Pad = new(18, 16, 18, 0);
        for (int i = 0; i < Skills.Length; i++) _items[i] = _tree.Add(MakeItem(Skills[i]));
        Add(_tree);
        Add(new Row { Pin = new(1, 0), Gap = Style.Tight, Content = [new IconView(Icon.Star, 30), _left] });
        Add(new Button(Style.Button(Style.Sky, 13), Reset)
        {
            Name = "reset",
            Width = 44,
            Height = 44,
            Pin = new(1, 1, 0, -16),
            Content = [new IconView(Icon.Reload, 28)],
        });
        ShowStars();
    }

    /// <summary>
    /// Summed anew at each call, so it can't drift from the set: with Sword and Meteor bought, 9 -
    /// 3 leaves 6.
    /// </summary>
    int StarsLeft => Stars - _bought.Sum(static skill => skill.Price);

    /// <summary>The first one that can be bought.</summary>
    public void BuyNext() => Array.Find(_items, static item => item.CanBeBought)?.Click();

    TreeLineItem MakeItem(Skill skill)
    {
        var item = new TreeLineItem(Looks.Tree, [.. skill.Needs.Select(needed => _items[needed])])
        {
            Name = $"{skill.Picture}",
            X = skill.Column * ColumnWidth,
            Y = skill.Row * RowHeight,
            Width = Side,
            Height = Side,
            GetIsBought = () => _bought.Contains(skill),
            GetCanBuy = () => StarsLeft >= skill.Price,
            Content = [new IconView(skill.Picture, 46), new Label($"{skill.Price}", Style.NoteLight with { OutlineWidth = 3 }) { Pin = new(1, 1, -6, -2) }],
        };
        item.Clicked += () => Buy(item, skill);
        return item;
    }

    void Buy(TreeLineItem item, Skill skill)
    {
        // Nothing below compares price and stars, so a purchase let through here could take
        // StarsLeft below zero.
        if (!item.CanBeBought) return;
        _bought.Add(skill);
        ShowStars();
    }

    void Reset()
    {
        _bought.Clear();
        ShowStars();
    }

    /// <summary>
    /// Has to follow each change of _bought, because the label holds finished text and doesn't
    /// watch the set.
    /// </summary>
    void ShowStars()
    {
        _left.Text = $"{StarsLeft}";
        _tree.ShowAnew();
    }
}
