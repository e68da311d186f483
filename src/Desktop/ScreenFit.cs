using SDL;
using static SDL.SDL3;

namespace Tarnwick.Desktop;

/// <summary>Sizes the window for the screen that it opens on: that may be denser or smaller than the last one.</summary>
static unsafe class ScreenFit
{
    /// <summary>How much of a screen that is too small the window takes; the rest is left for its frame.</summary>
    const float MostShare = .9f;

    public static WindowPlace Fit(WindowPlace place)
    {
        var screen = ScreenOf(place);
        if (!place.IsKnown) place = Scale(place, SDL_GetDisplayContentScale(screen));
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(screen, &room) || place.Width <= room.w && place.Height <= room.h) return place;
        var fitting = Scale(place, MostShare * Math.Min((float)room.w / place.Width, (float)room.h / place.Height));
        return fitting with { X = room.x + (room.w - fitting.Width) / 2, Y = room.y + (room.h - fitting.Height) / 2 };
    }

    static SDL_DisplayID ScreenOf(WindowPlace place)
    {
        var held = place.Held();
        return place.IsKnown ? SDL_GetDisplayForPoint(&held) : SDL_GetPrimaryDisplay();
    }

    /// <param name="scale">0 where the system doesn't tell.</param>
    static WindowPlace Scale(WindowPlace place, float scale) =>
        scale <= 0 ? place : place with { Width = (int)MathF.Round(place.Width * scale), Height = (int)MathF.Round(place.Height * scale) };
}
