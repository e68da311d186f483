using Tarnwick.Game.App;

namespace Tarnwick.Game.Core;

public static class QuitApplication
{
    public static void Quit() => TarnwickGame.Current.Quit();
}
