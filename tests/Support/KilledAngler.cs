/*
 * Casts in a child process that kills itself, then checks what its folder kept. Run starts this
 * assembly again, whose Main hands the angler argument to Fish. Compare then opens the folder,
 * works out how many casts were saved, and replays that many in a fresh game, so that the two
 * strings can be held against each other.
 */
using System.Diagnostics;
using Tarnwick.Game.Features.Fishing;

namespace Tarnwick.Tests;

/// <summary>A game in a process of its own that casts again and again, and is killed while it still writes.</summary>
static class KilledAngler
{
    public const string Argument = "angler";

    const int Energy = 5_000, FineBait = 2_000;

    public static void Run(string folder, int casts)
    {
        using var angler = Process.Start("dotnet", [typeof(KilledAngler).Assembly.Location, Argument, folder, $"{casts}"]);
        angler.WaitForExit();
        // A plain return from Main would give 0, so this shows that the child did not simply
        // finish.
        Assert.NotEqual(0, angler.ExitCode);
    }

    /// <summary>What the game of this folder holds, and what so many casts without a kill bring. Both tell the casts first.</summary>
    public static (string Saved, string Replayed) Compare(string folder)
    {
        int casts;
        string saved;
        using (new HeadlessGame(new GameOptions { DataFolder = folder }))
        {
            // Provide starts fishDay at 5,000, so a saved 4,988 means that 12 casts are replayed.
            casts = Energy - DB_PlayerGameData.Ins.fishDay.Value;
            saved = Tell(casts);
        }
        using (new HeadlessGame())
        {
            Provide();
            for (int i = 0; i < casts; i++) Throw();
            return (saved, Tell(casts));
        }
    }

    internal static void Fish(string folder, int casts)
    {
        using var game = new HeadlessGame(new GameOptions { DataFolder = folder });
        // Later runs in one folder carry on; filling up again would spoil the count that Compare
        // takes from fishDay.
        if (DB_PlayerGameData.Ins.fishingNumSeedCount.Value == 0) Provide();
        for (int i = 0; i < casts; i++) Throw();
        KilledBuyer.Die();
    }

    static void Throw() => Cast.Throw(Water.All[1], Bait.All[2].IsThere ? Bait.All[2] : Bait.Plain);

    static void Provide() => DB_Pref.SaveTogether(static () => PlayerValues.Set($"fishDay={Energy} fishFood2={FineBait}"));

    static string Tell(int casts)
    {
        var player = DB_PlayerGameData.Ins;
        int[] told =
        [
            casts, player.fishFood2.Value, Rod.Level, Rod.Experience, .. Book.Select(static fish => fish.Copies),
            player.fishingMissSeedValue.Value, player.fishingMissSeedCount.Value, player.fishingRaritySeedValue.Value, player.fishingRaritySeedCount.Value,
            player.fishingNumSeedValue.Value, player.fishingNumSeedCount.Value,
        ];
        return string.Join(' ', told);
    }

    /// <summary>
    /// The full name is needed because the method Fish hides the type here.
    /// </summary>
    static IEnumerable<Fish> Book => Tarnwick.Game.Features.Fishing.Fish.All;
}
