using Tarnwick.Art.Heroines;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A large heroine alive, in the colours of her team and the light of her rank.</summary>
sealed class HeroineStage : Button
{
    /// <summary>In the figure's units: who is smaller than most looks smaller, and some space is left below the feet.</summary>
    const float UsualHeight = 940, BelowFeet = 55;

    /// <summary>The size of the small picture that tells how tall she is with all that she wears.</summary>
    const float Gauge = .1f;

    const float GladSeconds = 1.4f;

    /// <summary>Large images of so many heroines are kept; older ones are painted anew.</summary>
    const int Kept = 4;

    readonly List<string> _seen = [];
    readonly LivingFigure _stand = new(zoom: 0);
    readonly Sprite _light = new();
    readonly Wall _wall;
    readonly Ring _ring = new() { Width = 420, Height = 60 };
    readonly float _share, _right;
    float _tall;

    /// <param name="share">How much of the height she takes.</param>
    /// <param name="right">What covers its right edge.</param>
    public HeroineStage(Action clicked, float share, float right = 0, float corners = 18) : base(Surface.None, clicked)
    {
        _share = share;
        _right = right;
        Clips = true;
        _wall = Add(new Wall(corners) { Fills = true });
        Add(_light);
        Add(_ring);
        Add(new Node { Fills = true, Content = [_stand] });
    }

    /// <summary>She is glad about something that the player did for her.</summary>
    public void Rejoice(string film, float size)
    {
        FilmBurst.Play(this, film, size);
        if (_stand.Shown is { Playing: not "happy" } she) she.PlayOnce("happy", GladSeconds);
    }

    public void Show(int index)
    {
        var look = HeroineBook.All[index];
        var team = TeamPalette.For(look.Team);
        _wall.Colour = _ring.Colour = team.Main;
        _light.Picture = $"Rays.{look.Rank}";
        _stand.Who = $"{index}_Illust";
        _stand.Zoom = _tall = 0;
        Forget();
    }

    protected override void OnFrame()
    {
        if (_tall == 0 && Scene.Pictures.Get(_stand.Who, Gauge) is { } small) _tall = Math.Max(UsualHeight, small.Pivot.Y / Gauge) + BelowFeet;
        if (_tall > 0) _stand.Zoom = Size.Height * _share / _tall;
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        (_stand.X, _stand.Y) = (Middle, Floor);
        float side = Size.Height * 1.25f;
        _light.Arrange(Middle - side / 2, Size.Height * .46f - side / 2, side, side);
        _ring.Arrange(Middle - _ring.Width / 2, Floor - _ring.Height * .62f, _ring.Width, _ring.Height);
    }

    float Middle => (Size.Width - _right) / 2;

    /// <summary>Where her feet are.</summary>
    float Floor => Size.Height * .935f;

    void Forget()
    {
        _seen.Remove(_stand.Who);
        _seen.Add(_stand.Who);
        if (_seen.Count <= Kept) return;
        Scene.Pictures.Forget(_seen[0] + "/");
        _seen.RemoveAt(0);
    }

    sealed class Wall(float corners) : Control
    {
        public SKColor Colour { get; set => Show(ref field, value); }

        protected override void Paint(SKCanvas canvas) =>
            canvas.DrawRoundRect(Bounds, corners, corners, Pens.Ramp(Style.Sky.Lit(.72f), Colour.Lit(.42f), 0, Size.Height));
    }

    /// <summary>The ring of light that she stands in.</summary>
    sealed class Ring : Control
    {
        const float Line = 4;

        public SKColor Colour { get; set => Show(ref field, value); }

        protected override void Paint(SKCanvas canvas)
        {
            var oval = SKRect.Inflate(Bounds, -Line, -Line);
            canvas.DrawOval(oval, Pens.Fill(Colour.Shaded(.1f).WithAlpha(120)));
            canvas.DrawOval(oval, Pens.Stroke(Style.StarLit, Line));
        }
    }
}
