namespace Tarnwick.Game.Core;

/// <param name="ServerNo">Told on the raid's boards only.</param>
public sealed record RankingRow(int RankOrder, decimal RankVal, string Nickname, int EHeroIdx, int ServerNo = 0)
{
    public string ShownName => ServerNo > 0 ? OnServer(ServerNo, Nickname) : Nickname;

    public static string OnServer(int server, string nickname) => TextTable.Fill(TD.Text("Ranking/OnServer"), server, nickname);
}
