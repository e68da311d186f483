namespace Tarnwick.Game.Net;

// Kept without a caller: older notes know these names.
public sealed partial class ZtAuth
{
    public void Button_Guest_Link_With_Apple() => TellMissing();
}
