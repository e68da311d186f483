namespace Tarnwick.Game.Net;

// Kept without a caller: older notes know these names.
public sealed partial class RequestBlockingManager
{
    public void ClearBlockingRequest()
    {
        _all = false;
        _underWay.Clear();
    }
}
