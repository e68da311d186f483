using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>The player's place by her furthest stage, as the main screen shows it all the time.</summary>
public sealed class StagePlace : Followed
{
    const string Board = "stage_ranking";

    public static StagePlace Ins => RunningGame.Current.Get<StagePlace>();

    /// <summary>0 until it is known.</summary>
    public int Number { get; private set; }

    public void Ask() => RankingManager.instance.LoadMyRanking(Board, Take);

    /// <param name="before">How many stand before her.</param>
    void Take(int before)
    {
        Number = before + 1;
        TellChange();
    }
}
