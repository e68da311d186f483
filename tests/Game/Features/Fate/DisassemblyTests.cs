namespace Tarnwick.Game.Features.Fate;

public sealed class DisassemblyTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static (int Seed, int Count) Pair
    {
        get => (Player.fateSeedValue.Value, Player.fateSeedCount.Value);
        set => (Player.fateSeedValue.Value, Player.fateSeedCount.Value) = value;
    }

    public void Dispose() => _game.Dispose();

    /// <summary>What she leaves of her copies, and how many draws that takes.</summary>
    [Theory]
    [InlineData(CharacterRank.C, 10, 250, 50, 0)]
    [InlineData(CharacterRank.R, 10, 99, 99, 0)]
    [InlineData(CharacterRank.SR, 10, 149, 49, 4)]
    [InlineData(CharacterRank.UR, 10, 3, 0, 6)]
    [InlineData(CharacterRank.UR, 9, 10_000, 10_000, 0)]
    public void Only_whole_batches_of_the_fully_awakened_go(CharacterRank rank, int awakening, int copies, int left, int draws)
    {
        int heroine = Grant(rank, awakening, copies);
        Assert.Equal(copies - left, Disassembly.SurplusOf(rank));
        var made = Disassembly.BreakUp();
        Assert.Equal((left, (4_700_000, draws)), (Player.characterCount[heroine].Value, Pair));
        Assert.Equal(left == copies, made.Count == 0);
        Assert.All(made, static goods => Assert.Equal(goods.Count, (double)GoodsKind.Of(goods.Kind).Amount));
    }

    [Fact]
    public void Many_copies_become_what_their_chances_say()
    {
        const int copies = 200_000;
        Grant(CharacterRank.UR, 10, copies);
        Disassembly.BreakUp();
        Assert.InRange(Player.fateMaterial[2].Value, copies * 1.045, copies * 1.055);
        Assert.InRange(Player.fateMaterial[3].Value, copies * .095, copies * .105);
    }

    [Fact]
    public void One_generator_gives_a_whole_batch_even_when_the_pair_moves_on()
    {
        Pair = (4_799_998, 999);
        var generator = new Random(SignedIn.Ins.iServerNo + RandomSeed.GenerateSeedFromUID(SignedIn.Ins.UID_GS) + 4_799_998);
        for (int i = 0; i < 999; i++) generator.NextDouble();
        List<float> drawn = [];
        RandomSeed.CountDraws(Player.fateSeedValue, Player.fateSeedCount, 5, 1, value =>
        {
            drawn.Add(value);
            return true;
        });
        Assert.Equal(Enumerable.Range(0, 5).Select(_ => (float)generator.NextDouble()), drawn);
        Assert.Equal((0, 3), Pair);
    }

    static int Grant(CharacterRank rank, int awakening, int copies)
    {
        int heroine = CharacterInfoManager.instance.characters.First(other => other.characterRank == rank).index;
        (Player.characterAwakeningArr[heroine].Value, Player.characterCount[heroine].Value) = (awakening, copies);
        return heroine;
    }
}
