using Tarnwick.Game.Data;

namespace Tarnwick.Game.UI;

/// <summary>Announces what has opened and where to find it. A click goes on.</summary>
public sealed class UnlockBanner : TouchBlocker
{
    const float Arrival = .35f, Glow = 900;

    static readonly Dictionary<string, (string Icon, string Content, string Place, string Hint)> Texts = GameTable.Open("unlock-banners.csv").Rows
        .ToDictionary(static row => row.Text("name"), static row => (row.Text("icon"), row.Text("content"), row.Text("place"), row.Text("hint")));

    readonly Node _body;

    public UnlockBanner(UnlockEffectManager.unlockType opened) : base(Style.Dusk)
    {
        Name = "unlock banner";
        var (icon, content, place, hint) = Texts[opened.ToString()];
        Add(new Rays { Width = Glow, Height = Glow, Pin = new(.5f, .42f), Alpha = .6f });
        _body = Add(new Column
        {
            Pin = new(.5f, .42f),
            Gap = Style.Margin,
            Items = Align.Center,
            Content =
            [
                new Panel(Style.Ribbon) { Height = 52, Pad = new(36, 4), Content = [Words.Term("Unlock/New", Style.HeadingLight, Align.Center)] },
                new IconView(icon, 220),
                Words.Term(content, Style.DisplayLight, Align.Center),
                new Place(place, hint),
            ],
        });
    }

    protected override void OnStart()
    {
        SoundManager.instance.Play("Sounds/SFX/Unlock_sound", useRewind: true);
        _body.Scale = .5f;
        _body.ScaleTo(1, Arrival, Ease.OutBack);
    }

    /// <summary>"Under Summon", in the words of the game's language.</summary>
    sealed class Place(string place, string hint) : Node
    {
        readonly Label _label = new(Style.TitleLight, Align.Center) { Fills = true };

        protected override void OnWake()
        {
            Add(_label);
            _label.Text = Scene.Terms.Format(hint, Scene.Terms[place]);
        }

        protected override SKSize MeasureContent(SKSize room) => _label.Measure(room);
    }
}
