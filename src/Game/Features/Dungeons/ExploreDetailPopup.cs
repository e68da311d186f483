namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The window of one exploration point. So far it only knows which one was chosen.</summary>
public sealed partial class ExploreDetailPopup
{
    int _point;

    public static int targetPointIndex
    {
        get => RunningGame.Current.Get<ExploreDetailPopup>()._point;
        set => RunningGame.Current.Get<ExploreDetailPopup>()._point = value;
    }
}
