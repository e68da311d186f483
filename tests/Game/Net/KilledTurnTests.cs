namespace Tarnwick.Game.Net;

/// <summary>Every two weeks a mini game takes its turn, and what it earned last time is over.</summary>
public sealed class KilledTurnTests : IDisposable
{
    readonly KeptSaves _saves = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static DB_PrefInt[] Earned => [Player.halfGameMoney, Player.miniGame2Money, Player.miniGame3Money, Player.miniGame4Money];

    public void Dispose() => _saves.Dispose();

    [Fact]
    public void Whatever_save_is_the_last_one_a_turn_is_there_with_what_it_resets()
    {
        int turn;
        using (var server = new ServerInMemory())
        using (var game = new HeadlessGame(new() { DataFolder = _saves.Played }))
        {
            server.Serve(game, "guest");
            game.Heartbeat();
            game.Run(.1);
            foreach (var goods in Earned) goods.Value = 5;
            turn = Player.miniCurrentEventRotationNum.Value;
            _saves.Begin();
            game.Clock.Pass(TimeSpan.FromDays(14));
            game.Heartbeat();
            game.Run(.1);
            KeptSaves.End();
        }
        int[] left = [.. Enumerable.Range(0, _saves.Count).Select(save => LeftAt(save, turn))];
        Assert.Equal([4, 3], left.Distinct());
    }

    /// <summary>How many games still have their goods, once that agrees with the turn.</summary>
    int LeftAt(int save, int before)
    {
        using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
        (SignedIn.Ins.iServerRegion, SignedIn.Ins.UID_GS) = (7, "guest");
        int left = Earned.Count(static goods => goods.Value > 0);
        Assert.Equal(Player.miniCurrentEventRotationNum.Value == before ? 4 : 3, left);
        return left;
    }
}
