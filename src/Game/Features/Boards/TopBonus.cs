using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>What a board adds once it is complete, and what the slate's sweep opens.</summary>
sealed class TopBonus : Row
{
    readonly BoardFace _face;
    readonly IconView _topStar = new("", 24), _presetStar = new("", 24);
    readonly Label _top = new(Style.NoteText) { Name = "top" }, _preset = new(Style.NoteText) { Term = "Boards/PresetBonus" };

    public TopBonus(BoardFace face)
    {
        _face = face;
        Height = 26;
        Pad = new(6, 0);
        Gap = Style.Tight;
        Content = face == BoardFace.Slate ? [_topStar, _top.Growing(), _presetStar, _preset] : [_topStar, _top];
    }

    public void Show()
    {
        var board = _face.Board;
        (_top.Term, _top.Values) = ("Boards/TopBonus", [WorldGrowth.HighestLevel, Scene.Terms[_face.TopStat], _face.TopPercent]);
        Light(_topStar, _top, board.Level >= WorldGrowth.HighestLevel);
        Light(_presetStar, _preset, board.KnowsSweep && board.Level >= board.SweepLevel);
    }

    static void Light(IconView star, Label words, bool isReached)
    {
        star.Picture = IconPictures.Name(isReached ? Icon.Star : Icon.StarOff);
        words.Color = isReached ? Style.TextGain : Style.TextSoft;
    }
}
