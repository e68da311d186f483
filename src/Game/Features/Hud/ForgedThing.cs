using Tarnwick.Game.Features.Forge;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>
/// What the hammer has made. It flies off the anvil in the light of its grade, then peeks out behind the button until the
/// player has decided.
/// </summary>
sealed class ForgedThing : Node
{
    const float Flight = .4f, FromX = -96, FromY = 74, Arch = 120, Smallest = .3f, Swelling = .5f;

    readonly Painting _halo;
    readonly Node _light = new() { Pin = new(.5f, .5f) };
    readonly Sprite _picture = new() { Fills = true };
    SKColor _color;
    string _shown = "";

    public ForgedThing()
    {
        Width = Height = 84;
        Order = -1;
        Active = false;
        _halo = new Painting(PaintHalo, spill: 40) { Fills = true };
        Content = [_halo, _light, _picture];
    }

    /// <summary>Nothing lies on the anvil.</summary>
    public void Clear() => Active = false;

    public void Show(ForgeItem item)
    {
        Active = true;
        string? glow = ForgeLight.GlowOf(item);
        if (_shown == item.Picture + glow) return;
        _shown = item.Picture + glow;
        _picture.Picture = item.Picture;
        _color = item.Colour;
        _halo.PaintAnew();
        _light.DestroyKids();
        if (glow != null) _light.Add(new FilmView(new FilmReel(glow)));
    }

    public void Appear(ForgeItem item)
    {
        Show(item);
        Parent!.Add(new FilmView(new FilmReel(ForgeLight.FlashOf(item))) { X = X + Width / 2, Y = Y + Height / 2 });
        this.KillTweens();
        Order = 1;
        this.Change(Flight, Ease.OutCubic, () => Fly).Then(() => Order = -1);
    }

    protected override void OnHidden()
    {
        this.KillTweens();
        Order = -1;
        Fly(1);
    }

    void Fly(float t)
    {
        float left = 1 - t, swell = MathF.Sin(t * MathF.PI);
        (ShiftX, ShiftY) = (FromX * left, FromY * left - Arch * swell);
        Scale = Smallest + (1 - Smallest) * t + Swelling * swell;
    }

    void PaintHalo(Tarnwick.Art.Hand.Ink ink, SKSize size)
    {
        ink.Glow(size.Width / 2, size.Height / 2, size.Width * .8f, _color.Lit(.35f));
        ink.Glow(size.Width / 2, size.Height / 2, size.Width * .5f, SKColors.White);
    }
}
