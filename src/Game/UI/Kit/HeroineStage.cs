using Tarnwick.Art.Heroines;

namespace Tarnwick.Game.UI;

/// <summary>A large heroine alive at her home.</summary>
public sealed class HeroineStage : Button
{
    /// <summary>In the figure's units: who is smaller than most looks smaller, and some space is left below the feet.</summary>
    const float UsualHeight = 940, BelowFeet = 55;

    /// <summary>The size of the small picture that tells how much room she takes with all that she wears and holds.</summary>
    const float Gauge = .1f;

    const float Beside = 8;

    const float GladSeconds = 1.4f;

    /// <summary>How far down her feet are, as a share of the height.</summary>
    const float Floor = .935f;

    /// <summary>Large images of so many heroines are kept; older ones are painted anew.</summary>
    const int Kept = 4;

    readonly List<int> _seen = [];
    readonly LivingFigure _stand = new(zoom: 0);
    readonly HomeView _home;
    readonly Wall _wall;
    readonly float _share, _right;
    float _tall;

    /// <summary>How far she reaches to both sides of her feet.</summary>
    float _toLeft, _toRight;

    /// <param name="share">How much of the height she takes.</param>
    /// <param name="right">What covers its right edge.</param>
    public HeroineStage(Action clicked, float share, float right = 0, float corners = 18) : base(Surface.None, clicked)
    {
        _share = share;
        _right = right;
        _wall = new Wall { Fills = true };
        _home = new HomeView(new Node { Fills = true, Content = [_stand] }, Floor) { Fills = true, Right = right };
        Add(new RoundedView(corners) { Fills = true, Content = [_wall, _home] });
    }

    /// <summary>She is glad about something that the player did for her.</summary>
    public void Rejoice(string film, float size)
    {
        FilmBurst.Play(this, film, size);
        if (_stand.Shown is { Playing: not "happy" } she) she.PlayOnce("happy", GladSeconds);
    }

    public void Show(int index)
    {
        _wall.Colour = TeamPalette.For(HeroineBook.All[index].Team).Main;
        _home.Show(index);
        _stand.Who = $"{index}_Illust";
        _stand.Zoom = _tall = 0;
        Forget(index);
    }

    protected override void OnFrame()
    {
        if (_tall == 0 && Scene.Pictures.Get(_stand.Who, Gauge) is { } small) Measure(small);
        if (_tall == 0 || Size.IsEmpty) return;
        float room = Size.Width - _right;
        _stand.Zoom = Math.Min(Size.Height * _share / _tall, (room - 2 * Beside) / (_toLeft + _toRight));
        (_stand.X, _stand.Y) = ((room + (_toLeft - _toRight) * _stand.Zoom) / 2, Size.Height * Floor);
    }

    void Measure(PictureShelf.Finished small)
    {
        _tall = Math.Max(UsualHeight, small.Pivot.Y / Gauge) + BelowFeet;
        (_toLeft, _toRight) = (small.Pivot.X / Gauge, (small.Image.Width - small.Pivot.X) / Gauge);
    }

    void Forget(int shown)
    {
        _seen.Remove(shown);
        _seen.Add(shown);
        if (_seen.Count <= Kept) return;
        Scene.Pictures.Forget($"{_seen[0]}_Illust/");
        HomeView.Forget(Scene.Pictures, _seen[0]);
        _seen.RemoveAt(0);
    }

    /// <summary>The colours of her team, until her home is painted.</summary>
    sealed class Wall : Control
    {
        public SKColor Colour { get; set => Show(ref field, value); }

        protected override void Paint(SKCanvas canvas) => Ramp.Fill(canvas, Bounds, 0, Style.Sky.Lit(.72f), Colour.Lit(.42f));
    }
}
