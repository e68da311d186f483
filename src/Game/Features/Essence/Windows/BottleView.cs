using Tarnwick.Art.Hand;
using Tarnwick.Art.Places;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

/// <summary>The large bottle. It fills with what enemies drop; ready for a level it smiles and hops now and then.</summary>
sealed class BottleView : Control
{
    const float Zoom = 1.86f, SinkSeconds = .4f, Rest = 4, HopSeconds = .5f, HopHeight = 26, Steps = 50;

    WorldEssence? _essence;
    Tween? _sinking;
    float _full, _until = Rest;

    public void Enter(WorldEssence essence)
    {
        _essence = essence;
        _sinking?.Kill();
        _full = Goal;
        Refresh();
    }

    public void Show(WorldEssence essence)
    {
        float from = _full, to = Goal;
        if (_essence != essence || from == to || _sinking is { Ended: false }) return;
        _sinking = this.Change(SinkSeconds, Ease.OutCubic, () => t =>
        {
            _full = from + (to - from) * t;
            Refresh();
        });
    }

    protected override SKRect Painted => SKRect.Inflate(Bounds, 10, 10);

    protected override void OnFrame()
    {
        _until -= Scene.Clock.RealDelta;
        if (_until <= -HopSeconds || !IsReady) _until = Rest;
        ShiftY = _until < 0 ? -HopHeight * MathF.Sin(-_until / HopSeconds * MathF.PI) : 0;
    }

    protected override void Paint(SKCanvas canvas)
    {
        if (_essence is null) return;
        float x = Size.Width / 2, y = Size.Height - 58 * Zoom;
        canvas.DrawOval(x, Size.Height - 4, 96, 15, Pens.Blur(Style.Dusk, 7));
        var ink = new Ink(canvas);
        ink.At(x, y, 0, Zoom, () => EssenceBottle.Paint(ink, _essence.World, _full, IsReady || _essence.IsFull, _essence.IsFull));
    }

    bool IsReady => _essence is { CanRise: true };

    /// <summary>In steps, so that not every drop paints it anew.</summary>
    float Goal => _essence!.IsFull ? 1 : MathF.Floor(Math.Min(1, _essence.Collected / (float)_essence.PriceFrom(_essence.Level)) * Steps) / Steps;
}
