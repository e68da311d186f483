/*
 * Shows one place for a skill and hands its index to the callback when clicked. Refresh asks
 * FateSkills for the state and sets lock, plus, picture, surface and text from it. Nothing but the
 * index is remembered, so the owner must call Refresh after a change.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>A place for a skill within the heart: the skill and its name, a plus that calls for one, or the star that opens it.</summary>
sealed class FatePlace : Node
{
    const float Side = 104, Round = 28;

    static readonly Surface
        Filled = new(Style.ChosenCard.Top, Style.Honey.Lit(.5f), Round, Style.White, 5, Shadow: 8),
        Next = new(Style.Plum.WithAlpha(230), Style.PlumDeep.WithAlpha(230), Round, Style.Honey, 5, Shadow: 8),
        Later = new(Style.Plum.WithAlpha(200), Style.PlumDeep.WithAlpha(200), Round, Style.White.WithAlpha(110), 4);

    readonly int _place;
    readonly Button _box;
    readonly IconView _skill = new IconView("", 80).Pinned(.5f, .5f), _lock = new IconView(Icon.Lock, 54).Pinned(.5f, .5f);
    readonly PlusMark _plus = new() { Fills = true, Scale = 2 };
    readonly Label _below = new(Style.BodyLight, Align.Center) { Name = "below", Width = 146, Pin = new(.5f, 1) };

    public FatePlace(int place, Action<int> clicked)
    {
        _place = place;
        Width = 146;
        Height = 146;
        _box = Add(new Button(Later, () => clicked(place)) { Name = $"place{place}", Width = Side, Height = Side, Pin = new(.5f, 0), Content = [_skill, _lock, _plus] });
        _box.Add(new BoundBadge($"Menu/Fate/Growth/Skills/{place}") { Pin = new(1, 0, 8, -8) });
        Add(_below);
    }

    public void Refresh()
    {
        bool isOpen = FateSkills.IsOpen(_place), isEmpty = FateSkills.IsEmpty(_place);
        int skill = FateSkills.SkillAt(_place);
        _lock.Active = !isOpen;
        _plus.Active = isEmpty;
        _skill.Picture = isOpen && !isEmpty ? $"Skill_{skill}" : "";
        // If place 0 holds a skill, 1 is open and empty, and 2 is locked, they become Filled, Next
        // and Next. A locked place after that is Later, because the one before it is not open.
        _box.Surface = isOpen && !isEmpty ? Filled : isOpen || IsNext ? Next : Later;
        _below.Term = !isOpen ? "Fate/Star" : isEmpty ? "Fate/EmptySlot" : $"New/SkillName{skill}";
        // Only the locked text needs a number, that of the opening star; the others clear it.
        _below.Values = isOpen ? [] : [FateSkills.Stars[_place]];
    }

    /// <summary>
    /// The test for 0 comes first so that place -1 is never asked about.
    /// </summary>
    bool IsNext => _place == 0 || FateSkills.IsOpen(_place - 1);
}
