using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>A fair in the evening, where the events' gifts wait. She has come, and some curious monsters.</summary>
public sealed class EveningFair : RoundedView
{
    const int Land = 39;
    const float BesideHer = 232, FootHeight = 84, Low = 46, DuckSeconds = .14f, StaysDown = .5f;
    const string She = "28_idle";

    static readonly (int Monster, float Across, float Size)[] Crowd = [(0, .22f, 84), (1, .34f, 96), (11, .5f, 92), (6, .65f, 104), (2, .8f, 96)];

    readonly Sprite[] _crowd;

    /// <param name="foot">On a card at her right; the monsters look over it.</param>
    public EveningFair(Node content, Node foot)
    {
        Fills = true;
        Add(new Node { Fills = true, Keeps = true, Content = [new LandView { Index = Land }, new Painting(Darken) { Fills = true }] });
        Add(content);
        _crowd = [.. Crowd.Select(one => Add(new Sprite
        {
            Picture = $"Sprites/Enemy/field/{one.Monster}",
            Width = one.Size,
            Height = one.Size,
            Pin = new(one.Across, 1, 0, one.Size * .16f - FootHeight - 2),
        }))];
        Add(new LivingFigure(She, .44f) { Deed = "cheer", Pin = new(0, 1, 128, -18) });
        var card = new Panel(Style.Card with { Shadow = 8 }) { Height = FootHeight, Content = [foot] };
        Add(new Column { Fills = true, Pad = new(BesideHer, 0, Style.Margin, Style.Margin), Along = Align.End, Content = [card] });
    }

    /// <summary>The monsters hide for a moment.</summary>
    public void Duck()
    {
        foreach (var monster in _crowd)
        {
            monster.KillTweens();
            monster.ShiftTo(0, Low, DuckSeconds).Then(() => monster.ShiftTo(0, 0, 2 * DuckSeconds).After(StaysDown));
        }
    }

    static void Darken(Ink ink, SKSize size) =>
        Ramp.Fill(ink.Canvas, SKRect.Create(size), 0, Style.PlumDeep.WithAlpha(120), Style.PlumDeep.WithAlpha(40));
}
