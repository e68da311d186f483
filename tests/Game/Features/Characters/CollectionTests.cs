using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Characters;

public sealed class CollectionTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Everything_belongs_to_a_set_of_its_like()
    {
        Assert.Equal((85, 6, 6), (CollectionEntry.Characters.Length, CollectionEntry.Skills.Length, CollectionEntry.Equipment.Length));
        Assert.Equal(Enumerable.Range(0, 116), Members(CollectionEntry.Characters, CollectionType.Character));
        Assert.Equal(Enumerable.Range(0, 24), Members(CollectionEntry.Skills, CollectionType.Skill));
        Assert.Equal(Enumerable.Range(0, 28), Members(CollectionEntry.Equipment, CollectionType.EquipWeapon));
        Assert.Equal(Enumerable.Range(0, 28), Members(CollectionEntry.Equipment, CollectionType.EquipRing));
        Assert.All(CollectionEntry.Characters, static entry =>
        {
            var set = entry.checkItems.Select(static member => CharacterInfoManager.instance.characters[member]).ToArray();
            Assert.InRange(set.Length, 2, 5);
            bool isOfOne = IsOne(set.Select(static she => (int)she.characterClass))
                || IsOne(set.Select(static she => (int)she.characterTeam))
                || IsOne(set.Select(static she => (int)she.characterRank));
            Assert.True(isOfOne, $"set {entry.collectionNum} has nothing in common");
        });
    }

    [Fact]
    public void A_set_rises_as_long_as_all_its_members_keep_up()
    {
        var set = CollectionEntry.Characters[0];
        Assert.False(set.LevelUp());
        foreach (int member in set.checkItems) Player.characterLevelArr[member].Value = 1;
        Assert.True(set.LevelUp());
        Assert.False(set.LevelUp());
        foreach (int member in set.checkItems) Player.characterAwakeningArr[member].Value = 10;
        for (int level = 2; level <= 11; level++) Assert.True(set.LevelUp());
        Assert.False(set.LevelUp());
        Assert.Equal((11, "+40%"), (set.Level.Value, set.TextAt(11)));
    }

    [Theory]
    [InlineData(90, 0, false)]
    [InlineData(105, 0, true)]
    [InlineData(87, 0, false)]
    [InlineData(87, 1, true)]
    public void A_set_waits_for_heroines_who_are_still_to_come(int member, int eventRuns, bool shows)
    {
        ZtGameSetting.Ins.i_character_opennum = 80;
        ZtGameSetting.Ins.i_event_character_pickup = eventRuns;
        var sets = CollectionEntry.Characters.Where(set => set.checkItems.Contains(member) && set.checkItems.All(other => other == member || other < 80)).ToArray();
        Assert.NotEmpty(sets);
        Assert.All(sets, set => Assert.Equal(shows, set.IsReleased));
    }

    static IEnumerable<int> Members(CollectionEntry[] entries, CollectionType type) =>
        entries.Where(entry => entry.collectionType == type).SelectMany(static entry => entry.checkItems).Distinct().Order();

    static bool IsOne(IEnumerable<int> kinds) => kinds.Distinct().Count() == 1;
}
