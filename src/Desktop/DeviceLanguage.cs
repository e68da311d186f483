using SDL;
using static SDL.SDL3;

namespace Tarnwick.Desktop;

static class DeviceLanguage
{
    /// <summary>What the player's system speaks, such as "ko-KR"; null when it doesn't tell.</summary>
    public static unsafe string? Read()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is null || locales.Count == 0) return null;
        var first = locales[0];
        string? language = SDL3.PtrToStringUTF8(first.language), country = SDL3.PtrToStringUTF8(first.country);
        return country is null ? language : $"{language}-{country}";
    }
}
