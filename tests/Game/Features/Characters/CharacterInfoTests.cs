using Tarnwick.Game.Texts;

namespace Tarnwick.Game.Features.Characters;

public class CharacterInfoTests : IDisposable
{
    readonly RunningGame _game = new();

    public CharacterInfoTests() => _game.Bind();

    static CharacterInfo[] All => CharacterInfoManager.instance.characters;

    [Fact]
    public void The_book_holds_all_heroines_by_rank()
    {
        Assert.Equal(DB_PlayerGameData.characterAllCount, All.Length);
        for (int i = 0; i < All.Length; i++)
        {
            Assert.Equal(i, All[i].index);
            Assert.Equal(i switch { < 6 => CharacterRank.C, < 13 => CharacterRank.R, < 24 => CharacterRank.SR, _ => CharacterRank.UR }, All[i].characterRank);
            Assert.Equal(All[i].characterRank switch { CharacterRank.C => 1, CharacterRank.R => 2, _ => 3 }, All[i].needAtkCountArr.Count(static count => count > 0));
        }
        Assert.Equal([48, 36, 32], All.GroupBy(static info => info.characterClass).OrderBy(static group => group.Key).Select(static group => group.Count()));
    }

    [Theory]
    [InlineData(0, 1, 0, 13)]
    [InlineData(17, 5, 2, 502)]
    [InlineData(17, 6, 2, 563)]
    [InlineData(17, 5, 3, 593)]
    [InlineData(115, 0, 0, 282)]
    public void Her_attack_grows_with_level_and_awakening(int character, int level, int awakening, int attack)
    {
        DB_PlayerGameData.Ins.characterLevelArr[character].Value = level;
        DB_PlayerGameData.Ins.characterAwakeningArr[character].Value = awakening;
        Assert.Equal(attack, All[character].Attack);
    }

    [Fact]
    public void A_reload_takes_whole_seconds_that_the_server_can_shift_for_a_rank()
    {
        Assert.Equal([1, 3, 3, 4], new[] { 0, 13, 24, 115 }.Select(static i => All[i].staminaRecoveryTime));
        ZtGameSetting.Ins.f_base_stamina_ur = .5f;
        ZtGameSetting.Ins.f_base_stamina_rate_ur = 2;
        Assert.Equal([1, 3, 8, 9], new[] { 0, 13, 24, 115 }.Select(static i => All[i].staminaRecoveryTime));
    }

    [Fact]
    public void Her_name_follows_the_language()
    {
        var terms = _game.Put(new Scene()).Terms;
        GameTexts.AddTo(terms);
        string english = All[1].name;
        terms.Language = "ko";
        Assert.Equal((terms["New/ChrName1"], terms["New/ChrSubName1"]), (All[1].name, All[1].nickName));
        Assert.NotEqual(english, All[1].name);
    }

    public void Dispose() => _game.Dispose();
}
