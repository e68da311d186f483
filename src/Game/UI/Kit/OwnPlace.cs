namespace Tarnwick.Game.UI;

/// <summary>The player's own place in a dark strip: the number, her face, her name and what she has reached.</summary>
public sealed class OwnPlace : Panel
{
    readonly Label _place = new(Style.DisplayLight with { Color = Style.Honey.Lit(.3f) }) { Name = "own place" };
    readonly HeroFace _face = new(84, Style.Honey);
    readonly Label _name = new(Style.TitleLight) { Name = "own name", Plain = true }, _score = new(Style.BodyLight) { Name = "own score", Plain = true };

    /// <param name="end">What stands at its right end.</param>
    public OwnPlace(Node? end = null) : base(new(Style.Plum, Style.PlumDeep, 22, Style.Honey, 3))
    {
        Height = 112;
        var words = new Column { Grow = 1, Gap = 2, Along = Align.Center, Content = [_name, _score] };
        Add(new Row { Fills = true, Pad = new(26, 10, 14, 10), Gap = 20, Content = [_place, _face, words, end] });
    }

    /// <param name="place">0 without one; null on boards that have none for her.</param>
    public void Show(int? place, int heroine, string name, string score)
    {
        _place.Active = place != null;
        (_place.Term, _place.Values) = (Words.PlaceTerm(place ?? 0), [Words.Whole(place ?? 0)]);
        _face.Index = heroine;
        _name.Text = name;
        _score.Text = score;
    }
}
