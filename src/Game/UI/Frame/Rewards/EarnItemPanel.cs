namespace Tarnwick.Game.UI;

/// <summary>One received thing. It lands on its place with a flash.</summary>
public sealed class EarnItemPanel : Panel
{
    public const float TileWidth = 196, TileHeight = 202;
    const float Landing = .2f, IconSize = 92, FromScale = 1.5f;

    readonly Label _count = new(Style.HeadingText, Align.Center) { Name = "count", Plain = true };
    readonly Panel _flash;

    public EarnItemPanel(RewardLook look) : base(look.Shines ? Style.ChosenCard : Style.Card)
    {
        Name = look.Name;
        Width = TileWidth;
        Height = TileHeight;
        Add(new Column
        {
            Fills = true,
            Pad = new(7, 7, 7, 10),
            Gap = 4,
            Content =
            [
                new Panel(Style.Patch(look.Ground))
                {
                    Grow = 1,
                    Content = [new IconView(look.Icon, IconSize).Pinned(.5f, .5f), look.Badge == "" ? null : new IconView(look.Badge, 44).Pinned(1, 0, -4, 2)],
                },
                _count,
                Words.Term(look.Name, Style.NoteText, Align.Center).Named("name"),
            ],
        });
        Count = look.Count;
        _flash = Add(new Panel(new(Style.White, Style.White, Style.Card.Radius)) { Fills = true });
    }

    /// <summary>As it is written; nothing for what one has or hasn't.</summary>
    public string Count
    {
        set
        {
            _count.Active = value != "";
            _count.Text = value;
        }
    }

    protected override void OnStart()
    {
        Scale = FromScale;
        this.ScaleTo(1, Landing, Ease.OutBack);
        _flash.FadeTo(0, Landing * 1.5f, Ease.Linear).Then(_flash.Destroy);
    }
}
