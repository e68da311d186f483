namespace Tarnwick.Game.Features.Dungeons;

/// <summary>A map of the exploration. So far it only knows which one was chosen.</summary>
public sealed partial class BattleMapButton
{
    int _map;

    /// <summary>0 to 4.</summary>
    public static int selectedMapIndex
    {
        get => RunningGame.Current.Get<BattleMapButton>()._map;
        set => RunningGame.Current.Get<BattleMapButton>()._map = value;
    }
}
