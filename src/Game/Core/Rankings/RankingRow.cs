namespace Tarnwick.Game.Core;

/// <param name="ServerNo">Told on the raid's boards only.</param>
public sealed record RankingRow(int RankOrder, decimal RankVal, string Nickname, int EHeroIdx, int ServerNo = 0)
{
    public string ShownName => ServerNo > 0 ? TextTable.Fill(TD.Text("Ranking/OnServer"), ServerNo, Nickname) : Nickname;
}
