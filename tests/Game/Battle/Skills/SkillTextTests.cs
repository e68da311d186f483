namespace Tarnwick.Game.Battle;

public class SkillTextTests : SkillTest
{
    static CharacterInfoManager Heroines => CharacterInfoManager.instance;

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void Every_skill_has_a_name_of_its_own_and_says_what_it_does(string language)
    {
        Scene.Terms.Language = language;
        var names = new HashSet<string>();
        foreach (var heroine in Heroines.characters)
        {
            var skills = Heroines.SkillInfoSet(heroine.index);
            (string Name, string Info, bool Has)[] texts =
            [
                (skills.skillNameOne, skills.skillInfoOne, true),
                (skills.skillNameTwo, skills.skillInfoTwo, heroine.characterRank > CharacterRank.C),
                (skills.skillNameThree, skills.skillInfoThree, heroine.characterRank > CharacterRank.R),
                (skills.skillNameFour, skills.skillInfoFour, true),
            ];
            foreach (var (name, info, has) in texts)
            {
                Assert.Equal((has, has), (name != "", info != ""));
                Assert.True(!has || names.Add(name), name);
                Assert.DoesNotContain('/', name + info);
                Assert.DoesNotContain('{', info);
            }
        }
    }

    [Fact]
    public void A_description_names_each_effect()
    {
        var skills = Heroines.SkillInfoSet(82);
        Assert.Equal("Strikes 5 enemies for 2,800% damage. Weakens 5 enemies for 5 s: armour -30%. For 5 s: attack +30%.", skills.skillInfoOne);
        Assert.Equal("Strikes 5 enemies 5 times each for 550% damage. For 5 s: follow-up +100%, critical damage +30%.", skills.skillInfoThree);
        Assert.Equal("Strikes whoever is in front up to 15 times for 25% damage.", Heroines.SkillInfoSet(2).skillInfoFour);
        Scene.Terms.Language = "ko";
        Assert.Equal("적 5마리에게 230% 피해. 적 5마리 영구 약화: 방어력 -3%.", Heroines.SkillInfoSet(7).skillInfoFour);
    }
}
