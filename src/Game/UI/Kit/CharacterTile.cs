using Tarnwick.Art.Heroines;

namespace Tarnwick.Game.UI;

/// <summary>A heroine in the list: her face on her rank's colour, stars, and her level or why she isn't there.</summary>
public sealed class CharacterTile : Button
{
    readonly Sprite _face;
    readonly Label _rank = new(Style.BodyLight) { Name = "rank", Plain = true, Pin = new(1, 0, -6, 1) };
    readonly Label _below = new(Style.BodyLight, Align.Center) { Name = "below", Pin = new(.5f, 1, 0, -1) };
    readonly StarRow _stars = new() { Height = 18, Pin = new(.5f, 1, 0, -27) };
    readonly Panel _party;

    public CharacterTile(Action? clicked = null) : base(Surface.None, clicked)
    {
        Width = 112;
        Height = 142;
        _face = Add(new Sprite { Width = 96, Height = 96, Pin = new(.5f, 0, 0, 6) });
        Add(_stars);
        Add(_below);
        Add(_rank);
        _party = Add(new Panel(Style.Ribbon with { BorderWidth = 0, Radius = 10 })
        {
            Active = false,
            Pin = new(1, 0, -4, 60),
            Pad = new(6, 0),
            Content = [Words.Term("Kit/Party", Style.NoteLight)],
        });
    }

    public int Index { get; private set; } = -1;

    public void Show(int index, string below, int stars, bool inParty = false, bool met = true)
    {
        var look = HeroineBook.All[index];
        Index = index;
        Surface = FrameOf(Style.Of(look.Rank));
        _face.Picture = $"{index}_Sub";
        _face.Color = met ? default : Style.Night.WithAlpha(255);
        _rank.Text = $"{look.Rank}";
        _below.Text = below;
        _stars.Lit = stars;
        _stars.Active = met;
        _party.Active = inParty;
    }

    static Surface FrameOf(SKColor color) => new(color.Lit(.45f), color, 16, color, 5, Lip: 4);
}
