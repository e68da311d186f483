using Microsoft.Data.Sqlite;

namespace Tarnwick.Engine;

public sealed class PreferenceStoreTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;

    string Saves => Path.Combine(_folder, "player.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Every_kind_of_value_reads_back_from_the_file_as_written()
    {
        using (var store = new PreferenceStore(Saves))
        {
            store.Set("bool", true);
            store.Set("int", int.MinValue);
            store.Set("long", long.MaxValue);
            store.Set("float", .1f);
            store.Set("double", double.NaN);
            store.Set("decimal", 79228162514264337593543950335m);
            store.Set("text", "엘자 '; DROP TABLE preference; --");
            store.Set("gone", 1);
            store.Flush();
            store.Delete("gone");
        }

        using var again = new PreferenceStore(Saves);
        Assert.True(again.Get("bool", false));
        Assert.Equal(int.MinValue, again.Get("int", 0));
        Assert.Equal(long.MaxValue, again.Get("long", 0L));
        Assert.Equal(.1f, again.Get("float", 0f));
        Assert.Equal(double.NaN, again.Get("double", 0.0));
        Assert.Equal(decimal.MaxValue, again.Get("decimal", 0m));
        Assert.Equal("엘자 '; DROP TABLE preference; --", again.Get("text", ""));
        Assert.Equal(5, again.Get("gone", 5));
    }

    [Fact]
    public void A_number_read_as_a_narrower_kind_saturates()
    {
        using var store = new PreferenceStore();
        store.Set("much", 1e30);
        Assert.Equal(int.MaxValue, store.Get("much", 0));
        Assert.Equal(decimal.MaxValue, store.Get("much", 0m));
        Assert.Equal("none", store.Get("much", "none"));
    }

    [Fact]
    public void A_killed_game_leaves_what_was_saved()
    {
        using var killed = new PreferenceStore(Saves);
        killed.Set("kept", 1);
        Assert.True(killed.Flush());
        killed.Set("pending", 1);

        string left = Path.Combine(_folder, "left.db");
        File.Copy(Saves, left);
        File.Copy(Saves + "-wal", left + "-wal");
        using var next = new PreferenceStore(left);
        Assert.Equal(["kept"], next.Keys);
    }

    [Fact]
    public void A_second_game_on_the_same_file_writes_nothing_into_it()
    {
        using (var first = new PreferenceStore(Saves))
        {
            using var second = new PreferenceStore(Saves);
            Assert.Equal(StorageProblem.OpenElsewhere, second.TakeProblem());
            first.Dispose();
            second.Set("gold", 5);
            Assert.False(second.Flush());
        }
        using var again = new PreferenceStore(Saves);
        Assert.Empty(again.Keys);
    }

    [Fact]
    public void A_damaged_file_is_kept_aside_and_a_new_one_begun()
    {
        File.WriteAllText(Saves, new string('?', 10_000));
        using (var store = new PreferenceStore(Saves))
        {
            Assert.Equal(StorageProblem.Damaged, store.TakeProblem());
            store.Set("new", 1);
            Assert.True(store.Flush());
        }
        Assert.StartsWith("???", File.ReadAllText(Saves + ".damaged-1"));
    }

    /// <summary>Each of these looks like a full disk at first.</summary>
    [Theory]
    [InlineData("a header that forbids writing", StorageProblem.Mended)]
    [InlineData("a folder", StorageProblem.Damaged)]
    [InlineData("a dead link", StorageProblem.Damaged)]
    public void What_can_never_be_written_makes_room_for_a_new_file(string place, StorageProblem told)
    {
        using (var store = new PreferenceStore(Saves)) store.Set("gold", 5);
        if (told == StorageProblem.Mended) Damage.MakeReadOnly(Saves);
        else File.Delete(Saves);
        if (place == "a folder") Directory.CreateDirectory(Saves);
        if (place == "a dead link") File.CreateSymbolicLink(Saves, Path.Combine(_folder, "gone", "player.db"));

        using (var store = new PreferenceStore(Saves))
        {
            store.Set("stage", 7);
            Assert.True(store.Flush());
            Assert.Equal((told, null), (store.TakeProblem(), store.TakeProblem()));
        }
        using var next = new PreferenceStore(Saves);
        Assert.Equal((told == StorageProblem.Mended ? 5 : 0, 7, null), (next.Get("gold", 0), next.Get("stage", 0), next.TakeProblem()));
        Assert.True(Path.Exists(Saves + ".damaged-1"));
    }

    /// <summary>Whatever is hit: what can be read is the player's own, the rest is known to be missing, and the next start is sound.</summary>
    [Fact]
    public void Damage_anywhere_is_noticed_and_costs_only_what_it_hit()
    {
        const int Values = 400;
        using (var store = new PreferenceStore(Saves))
            for (int i = 0; i < Values; i++) store.Set($"7guest{i}", i * 1000003);
        byte[] whole = File.ReadAllBytes(Saves);
        var random = new Random(5);
        int kept = 0;
        for (int round = 0; round < 60; round++)
        {
            File.WriteAllBytes(Saves, whole);
            Damage.At(Saves, random);
            bool isTold;
            using (var store = new PreferenceStore(Saves))
            {
                isTold = store.TakeProblem() == StorageProblem.Damaged;
                Assert.Equal(isTold, store.HasGaps);
                int found = Enumerable.Range(0, Values).Count(i => store.Has($"7guest{i}"));
                Assert.True(isTold || found == Values);
                Assert.All(store.Keys.Where(static key => key.StartsWith('7')), key => Assert.Equal(int.Parse(key[6..]) * 1000003, store.Get(key, -1)));
                kept += found;
            }
            using var next = new PreferenceStore(Saves);
            Assert.Equal((null, isTold), (next.TakeProblem(), next.HasGaps));
        }
        Assert.InRange(kept, 60 * Values * .75, 60 * Values);
    }

    [Fact]
    public void A_file_that_lost_its_end_gives_all_that_the_rest_holds()
    {
        const int Values = 2000;
        using (var store = new PreferenceStore(Saves))
            for (int i = 0; i < Values; i++) store.Set($"7guest{i * 7919 % Values}", i);
        using (var file = File.OpenWrite(Saves)) file.SetLength(file.Length / 2 + 100);
        using var cut = new PreferenceStore(Saves);
        Assert.InRange(cut.Keys.Count, Values * .4, Values * .6);
    }

    [Fact]
    public void A_file_that_breaks_while_the_game_runs_is_written_anew()
    {
        using (var store = new PreferenceStore(Saves))
        {
            store.Set("gold", 5);
            store.Set("stage", 7);
        }
        ChangeFile("CREATE TRIGGER broken BEFORE INSERT ON preference BEGIN INSERT INTO missing VALUES (1); END");
        using (var store = new PreferenceStore(Saves))
        {
            store.Set("gold", 6);
            Assert.True(store.Flush());
            Assert.Equal(StorageProblem.Mended, store.TakeProblem());
        }
        using var next = new PreferenceStore(Saves);
        Assert.Equal((6, 7, null), (next.Get("gold", 0), next.Get("stage", 0), next.TakeProblem()));
    }

    [Fact]
    public void A_file_from_before_the_seals_is_taken_over()
    {
        ChangeFile("""
            CREATE TABLE preference (key TEXT PRIMARY KEY, kind INTEGER NOT NULL, value NOT NULL) WITHOUT ROWID;
            INSERT INTO preference VALUES ('gold', 5, '12.5'), ('name', 6, 'Irina'), ('broken', 5, 'x')
            """);
        using var store = new PreferenceStore(Saves);
        Assert.Equal((12.5m, "Irina", true), (store.Get("gold", 0m), store.Get("name", ""), store.HasGaps));
    }

    [Fact]
    public void Where_nothing_can_be_written_the_game_goes_on_with_all_that_it_had()
    {
        using (var store = new PreferenceStore(Saves)) store.Set("gold", 5);
        Damage.FillDisk(Saves);
        using (var store = new PreferenceStore(Saves))
        {
            Assert.Equal(5, store.Get("gold", 0));
            store.Set("gold", 6);
            Assert.False(store.Flush());
            Assert.Equal((StorageProblem.NotSaved, null), (store.TakeProblem(), store.TakeProblem()));
        }
    }

    [Fact]
    public void Without_a_place_to_write_the_game_goes_on_and_tells_it_once()
    {
        File.WriteAllText(Path.Combine(_folder, "file"), "");
        using var store = new PreferenceStore(Path.Combine(_folder, "file", "player.db"));
        store.Set("gold", 5);

        Assert.False(store.Flush());
        Assert.Equal(StorageProblem.NotSaved, store.TakeProblem());
        Assert.False(store.Flush());
        Assert.Null(store.TakeProblem());
        Assert.Equal(5, store.Get("gold", 0));
    }

    [Fact]
    public void What_the_disk_refuses_is_written_by_a_later_save()
    {
        new PreferenceStore(Saves).Dispose();
        ChangeFile("CREATE TRIGGER full BEFORE INSERT ON preference WHEN NEW.key = 'large' BEGIN SELECT RAISE(FAIL, 'disk full'); END");
        using (var store = new PreferenceStore(Saves))
        {
            store.Set("gold", 5);
            store.Set("large", 1);
            Assert.False(store.Flush());
            store.Delete("large");
            Assert.True(store.Flush());
        }
        using var again = new PreferenceStore(Saves);
        Assert.Equal(["gold"], again.Keys);
    }

    void ChangeFile(string sql)
    {
        using var disk = new SqliteConnection($"Data Source={Saves};Pooling=False");
        disk.Open();
        using var command = disk.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}
