using Tarnwick.Art.Packs;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>The chest falls from above and opens.</summary>
sealed class ChestView : Node
{
    const float FallSeconds = .3f, RestSeconds = .25f, FallsFrom = 900, Spill = 260, Squash = .9f;

    readonly Painting _closed, _open;

    public ChestView(int worth)
    {
        (Width, Height) = (1, 1);
        Pivot = new(.5f, 1);
        _closed = Add(Make(worth, false));
        _open = Add(Make(worth, true));
    }

    /// <param name="opened">Follows once it is open.</param>
    public void Fall(Action opened)
    {
        (_closed.Active, _open.Active, ShiftY) = (true, false, -FallsFrom);
        this.ShiftTo(0, 0, FallSeconds, Ease.InQuad).Then(() =>
        {
            SoundManager.instance.Play("Sounds/SFX/Gun_hit", useRewind: true);
            ScaleY = Squash;
            this.Change(RestSeconds, Ease.OutBack, () => t => ScaleY = Squash + (1 - Squash) * t).Then(() =>
            {
                (_closed.Active, _open.Active) = (false, true);
                opened();
            });
        });
    }

    static Painting Make(int worth, bool isOpen) => new((ink, _) => TreasureChest.Paint(ink, worth, isOpen), Spill) { Width = 1, Height = 1 };
}
