/*
 * Kills the game at random moments while it forges by itself, and checks that the save left behind
 * agrees with itself. Each life has its own folder; after each save that folder is copied to the
 * next one, and Kill starts the next life from the copy. Check runs both before a save and after
 * each restart.
 */
namespace Tarnwick.Game.Features.Forge;

public sealed class KilledForgeTests : IDisposable
{
    const int Material = 2000, Kills = 12;

    readonly string _home = Directory.CreateTempSubdirectory("tarnwick-forge-").FullName;
    /// <summary>
    /// The fixed seed gives the same run lengths each time.
    /// </summary>
    readonly Random _random = new(3);
    HeadlessGame _game = null!;
    int _lives;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static RandomEquipManager Forge => RandomEquipManager.instance;

    string Folder(int life) => Path.Combine(_home, life.ToString());

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void Whenever_the_game_is_killed_all_it_made_spent_and_counted_agrees()
    {
        StartGame();
        Player.equipMaterial.Value = Material;
        for (int place = 0; place < 10; place++) (Player.presetForgeList[0][place].Rare.Value, Player.presetForgeList[0][place].Part.Value) = (0, place);
        Player.forgeAutoCreateNum.Value = 1;
        Player.anvilLevel.Value = 9;
        DB_Pref.Store.Flush();
        int waited = 0;
        for (int kill = 0; kill < Kills; kill++)
        {
            Forge.Wishes.Grade = 3;
            Forge.Wishes.TakeAtOnce(4);
            Forge.StartCreateEquip();
            _game.Run(_random.NextDouble() * 12);
            Kill();
            Check();
            Assert.Equal(RandomEquipManager.Waiting.Any() ? ForgeState.Waiting : ForgeState.Idle, Forge.State);
            if (Forge.State != ForgeState.Waiting) continue;
            waited++;
            // Empties the list so that the next round can forge again; better items raise a
            // question first.
            Forge.DisassembleAllEquip();
            if (RunningGame.Current.Get<MessageBoxes>().Open is [var question]) RunningGame.Current.Get<MessageBoxes>().Press(question, question.Buttons[0]);
        }
        // Guards against a test that proves nothing: some kill must leave items waiting, and
        // enough must be made.
        Assert.InRange(waited, 1, Kills);
        Assert.True(Player.allCreateCount.Value > 4 * Kills, $"{Player.allCreateCount.Value} made");
    }

    /// <summary>What the file would tell of the items that were made.</summary>
    static void Check()
    {
        int made = Player.allCreateCount.Value, waiting = RandomEquipManager.Waiting.Count();
        Assert.Equal(Material, Player.equipMaterial.Value + made);
        // Items towards the next level plus the price of each level passed: at level 3 with 5
        // items, ItemsAt(1) + ItemsAt(2) + 5.
        Assert.Equal(made, Hammer.Items + Enumerable.Range(1, Hammer.Level - 1).Sum(ItemsAt));
        // No dust is spent in this test.
        Assert.Equal(Player.allEquipDustCount.Value, Player.equipDust.Value);
        Assert.InRange(Player.equipDust.Value, 10 * (made - waiting), 200 * (made - waiting));
        Assert.All(RandomEquipManager.Waiting, static item => Assert.Equal(item.Place.ValueAt(item.Grade.Number, item.Level), item.Record.PartN.Value));
    }

    static int ItemsAt(int level)
    {
        int now = Player.hammerLevel.Value;
        // ItemsToNext depends on the current level, so that is swapped for a moment and must be
        // put back.
        Player.hammerLevel.Borrow(level);
        int items = Hammer.ItemsToNext;
        Player.hammerLevel.Borrow(now);
        return items;
    }

    void StartGame()
    {
        _game = new(new() { DataFolder = Folder(_lives) });
        KeepWhatIsSaved();
    }

    /// <summary>After each save the file is copied: that is what a kill leaves until the next one.</summary>
    void KeepWhatIsSaved()
    {
        var store = DB_Pref.Store;
        string left = Folder(_lives + 1);
        store.Delays = save => _game.Scene.AfterStep(() =>
        {
            // Before the first item the material may not be set yet, and the sums would not hold.
            if (Player.allCreateCount.Value > 0) Check();
            save();
            store.Flush();
            KeptSaves.Copy(Folder(_lives), left);
        });
    }

    void Kill()
    {
        var killed = _game;
        // Saves during disposal are dropped, since a kill leaves no time for them.
        DB_Pref.Store.Delays = static _ => { };
        killed.Dispose();
        _lives++;
        StartGame();
    }
}
