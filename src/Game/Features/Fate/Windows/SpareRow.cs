using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The copies of one rank that nobody needs any more, and whose they are. Without any it says what they would make.</summary>
sealed class SpareRow : Panel
{
    const int MostFaces = 8;

    readonly CharacterRank _rank;
    readonly HeroFace[] _faces;
    readonly Label _more = new(Style.SoftText) { Plain = true };
    readonly Label _copies = new(Style.TitleText, Align.End) { Name = "copies", Plain = true };
    readonly Column _count;
    readonly Row _heroines, _none;

    public SpareRow(CharacterRank rank) : base(Style.Card)
    {
        _rank = rank;
        Name = $"{rank}";
        var color = Style.Of((Art.Heroines.Rank)rank);
        _faces = [.. Enumerable.Range(0, MostFaces).Select(_ => new HeroFace(92, color))];
        _heroines = new Row { Grow = 1, Gap = Style.Gap, Content = [.. _faces, _more] };
        _none = MakeExample(Disassembly.Of(rank));
        _count = new Column { Items = Align.End, Content = [_copies, Words.Term("Fate/Copies", Style.SoftText, Align.End)] };
        Add(new Row
        {
            Fills = true,
            Pad = new(22, 12),
            Gap = Style.Edge,
            Content =
            [
                new Panel(Style.Button(color)) { Width = 92, Height = 64, Content = [Words.Plain($"{rank}", Style.TitleLight, Align.Center).Pinned(.5f, .5f)] },
                _heroines, _none, _count,
            ],
        });
    }

    /// <summary>The examples of all ranks stand below each other.</summary>
    static Row MakeExample(Yield rank) => new()
    {
        Grow = 1,
        Gap = Style.Gap,
        Along = Align.Center,
        Alpha = .75f,
        Content =
        [
            new IconView(Icon.Heroes, 84), Words.Plain($"{rank.Copies}", Style.HeadingText).Sized(60, float.NaN), new GrowthArrow(),
            new GoodsLabel(rank.Usual, 84) { Width = 160 },
        ],
    };

    public void ShowNow()
    {
        var spare = CharacterInfoManager.instance.characters.Where(heroine => heroine.characterRank == _rank && Disassembly.SurplusOf(heroine) > 0)
            .OrderByDescending(Disassembly.SurplusOf).ToArray();
        for (int i = 0; i < _faces.Length; i++)
        {
            _faces[i].Active = i < spare.Length;
            if (i < spare.Length) _faces[i].Index = spare[i].index;
        }
        _more.Text = spare.Length > MostFaces ? $"+{spare.Length - MostFaces}" : "";
        _copies.Text = Words.Whole(Disassembly.SurplusOf(_rank));
        _heroines.Active = _count.Active = spare.Length > 0;
        _none.Active = spare.Length == 0;
        Surface = spare.Length > 0 ? Style.Card : Style.DoneCard;
    }
}
