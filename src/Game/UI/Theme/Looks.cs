namespace Tarnwick.Game.UI;

/// <summary>How the controls of more than one surface look.</summary>
public static class Looks
{
    static readonly Surface Knob = new(Style.White, Style.PaperDeep, 20, Style.PaperLine, 2, Shadow: 4);

    public static readonly ToggleLook Toggle = new(
        Style.Hud with { Top = Style.PlumDeep, Bottom = Style.Plum }, new(Style.Mint.Lit(.1f), Style.Mint, 20), new(Style.White, Style.PaperDeep, 20));

    public static readonly SliderLook Slider = new(Style.Track, Bar(Style.Honey), Knob);

    public static readonly TabLook Tabs = new(Style.Well, Style.Button(Style.Honey, 13), Style.BodyLight, Style.SoftText);

    public static readonly InputLook Input = new(
        Style.Well with { Border = Style.PaperLine, BorderWidth = 2 }, Style.Well with { Border = Style.Honey, BorderWidth = 3 },
        Style.HeadingText, Style.SoftText, Style.Coral, Style.Sky.Lit(.55f));

    /// <summary>Honey can be bought now, what is bought turns green.</summary>
    public static readonly TreeLook Tree = new(
        Style.Well with { Border = Style.PaperLine, BorderWidth = 3 }, Style.Card with { BorderWidth = 3, Lip = 4 },
        Style.Button(Style.Honey), Style.Button(Style.Mint), Style.Mint, Style.PaperLine);

    /// <summary>Shows around the one tile of many that is looked at.</summary>
    public static Panel ChosenRim(float radius, float width = 6) =>
        new(Surface.None with { Border = Style.Coral, BorderWidth = width, Radius = radius }) { Fills = true, Active = false };

    /// <summary>The filled part of a gauge.</summary>
    public static Surface Bar(SKColor color) => new(color.Lit(.3f), color, 12);

    /// <param name="groove">What is left to fill: <see cref="Style.Groove"/> on paper, <see cref="Style.PictureGroove"/> on dark pictures.</param>
    /// <param name="inside">Stands in the middle, above the filled part.</param>
    public static Gauge Gauge(SKColor color, float height = 18, float fill = 0, Surface? groove = null, Label? inside = null)
    {
        var gauge = new Gauge(groove ?? Style.Track, Bar(color), groove is null ? 3 : 2) { Height = height, Fill = fill };
        if (inside != null) gauge.Add(inside.Pinned(.5f, .5f));
        return gauge;
    }
}
