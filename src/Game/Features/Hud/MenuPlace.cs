using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>One place of the menu bar. Until it opens it is an empty hollow, so that keys and habits never move.</summary>
public sealed class MenuPlace : Button
{
    static readonly Surface Chosen = Style.Button(Style.Honey, 20);

    /// <summary>Nobody leaves a world raid or a game by the menu.</summary>
    const float Resting = .35f;

    readonly Func<bool> _isOpen, _isShowing;
    readonly Node _inside, _badge;
    readonly Label _key;

    /// <param name="key">The digit that stands for it.</param>
    /// <param name="badge">Tells that something waits there.</param>
    /// <param name="isOpen">Whether the player may go there yet.</param>
    /// <param name="isShowing">Whether its window is open now.</param>
    public MenuPlace(int key, Icon icon, string term, string badge, Func<bool> isOpen, Func<bool> isShowing, Action clicked) : base(Style.DockEmpty, clicked)
    {
        Name = $"menu{key}";
        LeadsOn = true;
        Height = 92;
        _isOpen = isOpen;
        _isShowing = isShowing;
        _badge = new BoundBadge(badge) { Pin = new(1, 0, -6, 4) };
        _key = new Label($"{key}", Style.HintText) { Plain = true, X = 11, Y = 6 };
        _inside = Add(new Node
        {
            Fills = true,
            Active = false,
            Content =
            [
                _key,
                new IconView(icon, 56).Pinned(.5f, .1f),
                Words.Term(term, Style.BodyLight, Align.Center).Pinned(.5f, .97f),
                _badge,
            ],
        });
    }

    protected override void OnFrame()
    {
        bool open = _isOpen(), isShowing = _isShowing();
        bool rests = CurrentFight.Ins.IsRaid || PopupManager.instance.MenuRests;
        _inside.Active = open;
        _inside.Alpha = rests ? Resting : 1;
        _badge.Alpha = rests ? 0 : 1;
        Interactable = open && !rests;
        Surface = !open ? Style.DockEmpty : isShowing ? Chosen : Style.DockEntry;
        _key.Color = isShowing ? Style.Text : Style.HintText.Color;
    }
}
