namespace Tarnwick.Game.Features.Raid;

/// <summary>Others who fought in this season and in the last one, the first of them best.</summary>
static class RaidRivals
{
    static readonly string[] Names = ["Marzipan", "Juniper", "Nutmeg", "Olive", "Tamarind", "Peachy", "Clove", "나무늘보", "MissMint", "달빛토끼"];

    public static void Join(ServerInMemory server, int count)
    {
        for (int player = 0; player < count; player++)
        {
            var she = server.Neighbour($"player{player}");
            she.SignIn(player < Names.Length ? Names[player] : $"{Names[player % Names.Length][..3]}{player / Names.Length}");
            long damage = 90_000_000L / (player + 1);
            she.Save(1, [("eHeroIdx", player * 7 % 110), .. new[] { RaidBoss.OfSeason!, RaidBoss.OfSeason!.Before! }.SelectMany(boss => Record(boss, damage))]);
        }
    }

    static (string, object)[] Record(RaidBoss boss, long damage) =>
        [($"wrRReset{boss.Number - 1}", DB_PlayerGameData.Ins.worldRaidReset[boss.Number - 1].Value), ($"wRRecordN{boss.Number}", $"{damage}")];
}
