using Tarnwick.Art.Illustrations;

namespace Tarnwick.Game.UI;

/// <summary>Whoever speaks, large and alive: she breathes, blinks, and moves her lips while her words appear.</summary>
public sealed class Speaker : Node
{
    const float Larger = 1.15f, EnemySize = 420;

    /// <summary>All look from the same height, whether they stand, leap or sit on the moon; a tall hat needs more room.</summary>
    const float EyesAbove = 480, AboveHat = 12;

    FigureView? _figure;
    string _shown = "";

    public bool Speaks { set => _figure?.Play(value ? "talk" : "idle"); }

    public void Show(NpcLine line)
    {
        string picture = line.Speaker == NpcLine.Nobody ? "" : line.Speaker;
        if (picture == _shown) return;
        _shown = picture;
        DestroyKids();
        _figure = null;
        if (picture == "") return;
        if (!line.IsEnemy && GamePictures.Figure(picture) is { } figure)
            _figure = Add(new FigureView { Key = $"speaker/{picture}", Figure = figure, Scale = Larger });
        else Add(new Sprite { Picture = picture, Width = EnemySize, Height = EnemySize, Pin = new(.5f, .45f) });
        Alpha = .05f;
        ShiftX = 60;
        this.FadeTo(1, .2f, Ease.Linear);
        this.ShiftTo(0, 0, .3f, Ease.OutCubic);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        if (_figure is not { } figure || IllustrationPictures.HeadOf(_shown) is not var (head, hat)) return;
        float eyes = Math.Max(room.Bottom - EyesAbove, hat * Larger + AboveHat);
        (figure.X, figure.Y) = (room.MidX - head.X * Larger, eyes - head.Y * Larger);
    }
}
