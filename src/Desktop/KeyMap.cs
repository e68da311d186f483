using SDL;
using static SDL.SDL_Keycode;

namespace Tarnwick.Desktop;

static class KeyMap
{
    static readonly Dictionary<SDL_Keycode, Key> Named = new()
    {
        [SDLK_ESCAPE] = Key.Escape, [SDLK_RETURN] = Key.Enter, [SDLK_KP_ENTER] = Key.Enter, [SDLK_SPACE] = Key.Space, [SDLK_TAB] = Key.Tab,
        [SDLK_BACKSPACE] = Key.Backspace, [SDLK_DELETE] = Key.Delete,
        [SDLK_LEFT] = Key.Left, [SDLK_RIGHT] = Key.Right, [SDLK_UP] = Key.Up, [SDLK_DOWN] = Key.Down,
        [SDLK_HOME] = Key.Home, [SDLK_END] = Key.End, [SDLK_PAGEUP] = Key.PageUp, [SDLK_PAGEDOWN] = Key.PageDown,
        [SDLK_F1] = Key.F1, [SDLK_F11] = Key.F11,
    };

    public static KeyPress Read(in SDL_KeyboardEvent e) => new(
        (e.mod & SDL_Keymod.SDL_KMOD_ALT) != 0 ? WithAlt(e.key) : Find(e.key),
        Shift: (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
        Command: (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0,
        Repeated: e.repeat);

    /// <summary>The system's own shortcuts begin with Alt, and so the game has only the usual one for the full screen.</summary>
    static Key WithAlt(SDL_Keycode code) => Find(code) == Key.Enter ? Key.F11 : Key.None;

    /// <summary>The key itself, whatever else is held with it.</summary>
    public static Key Find(SDL_Keycode code) => code switch
    {
        >= SDLK_A and <= SDLK_Z => Key.A + (int)(code - SDLK_A),
        >= SDLK_0 and <= SDLK_9 => Key.D0 + (int)(code - SDLK_0),
        _ => Named.GetValueOrDefault(code),
    };
}
