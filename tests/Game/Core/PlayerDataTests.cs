/*
 * Checks the stored values of a player: their keys, their way through a restart, and what InitData
 * and the update methods derive from them. Tests change values through Data or write straight to a
 * key, then call Restart so that the values are read from the store again. InitData comes after
 * that, since it works on what was read: it fills missing presets, sets the leader and replaces
 * numbers out of range.
 */
namespace Tarnwick.Game.Core;

public class PlayerDataTests : CoreTest
{
    [Fact]
    public void Every_value_has_its_own_key_and_survives_a_restart()
    {
        var values = EveryValue.Of(Data).ToList();
        // Two values with the same key would overwrite each other in the store.
        Assert.Distinct(values.Select(value => value.Key));

        // Each value gets a number from its own position, so values that were swapped on the way
        // through the store would show up. The key is compared along with the value, so a failure
        // names it.
        for (int i = 0; i < values.Count; i++) values[i].Change(i + 1000);
        var written = values.ToDictionary(value => value.Key, value => value.Value);
        Restart();
        foreach (var value in EveryValue.Of(Data)) Assert.Equal((value.Key, written[value.Key]), (value.Key, value.Value));
    }

    [Fact]
    public void Keys_are_built_as_stored_files_have_them()
    {
        // These names are the only link to what players have already stored; a changed name would
        // make the old value unreachable. Counting differs inside one key: preset 2, slot 9 is
        // written as P3 and N9, the preset from one and the slot from zero.
        Assert.Equal("chaLev115", Data.characterLevelArr[115].GetKeyName());
        Assert.Equal("wRBRecord1", Data.worldRaidBeforeRecords[0].GetKeyName());
        Assert.Equal("fgP3Sub3StatN9", Data.presetForgeList[2][9].Sub3StatN.GetKeyName());
        Assert.Equal("fgNewRare0", Data.createForgeList[0].Rare.GetKeyName());
        Assert.Equal("alPreFour6", Data.presetAbilityList[3][6].Lock.GetKeyName());
        Assert.Equal("nkillCntC10", Data.nkillCount[10].GetKeyName());
        Assert.Equal("essenceLv16", Data.essenceLevel[16].GetKeyName());
        Assert.Equal("haURPackCnt115", Data.hotDealAwakenURPackCount[115].GetKeyName());
        Assert.False(Data.hotDealAwakenURPackTimer.Has(46));
        // The named value and the array entry are one object, so a change through either shows in
        // both.
        Assert.Same(Data.equippedSubCharacterThree, Data.subCharacterEquipArr[2]);
    }

    [Fact]
    public void A_save_without_presets_keeps_its_party_as_the_first_one()
    {
        Data.equippedCharacter.Value = 31;
        Data.equippedSubCharacterTwo.Value = 16;
        Restart();
        Data.InitData();
        // The second round checks that InitData leaves alone what it made in the first, now that
        // the presets exist.
        Restart();
        Data.InitData();

        // The leader takes place 0 and the helpers follow, with -1 for an empty place. The other
        // preset gets character 1 as its leader and nobody else.
        Assert.Equal([31, -1, 16, -1, -1], Data.characterPresetOne.Select(place => place.Value));
        Assert.Equal([1, -1, -1, -1, -1], Data.characterPresetTwo.Select(place => place.Value));
        Assert.Equal(31, Data.equippedCharacter.Value);
    }

    [Fact]
    public void The_chosen_preset_decides_the_leader()
    {
        // Presets count from zero, so 2 is the third. InitData copies place 0 of that preset over
        // the equipped character.
        Data.currentCharacterPreset.Value = 2;
        Data.characterPresetThree[0].Value = 40;
        Data.InitData();
        Assert.Equal(40, Data.equippedCharacter.Value);
    }

    [Fact]
    public void Abilities_of_one_kind_add_up()
    {
        Set(0, kind: 0, grade: 2);
        Set(1, kind: 0, grade: 5);
        Set(2, kind: 1, grade: 1);
        // A stale total of a kind that no slot has. It must come out as 0, so the update has to
        // clear the totals before it adds up the slots.
        Data.abilityEffects[7].Value = 99;
        Data.UpdateAbilityEffect();
        Assert.Equal([310, .2f, 0, 0, 0, 0, 0, 0], Data.abilityEffects.Take(8).Select(total => total.Value));

        static void Set(int slot, int kind, int grade)
        {
            Data.presetAbilityList[0][slot].Kind.Value = kind;
            Data.presetAbilityList[0][slot].Grade.Value = grade;
        }
    }

    /// <summary>
    /// The first argument says how many characters to skip: "xyabc" without its first two hashes
    /// like "abc". When nothing is left, or the text is null, the result is 0.
    /// </summary>
    [Theory]
    [InlineData(0, "abc", 721197021)]
    [InlineData(2, "xyabc", 721197021)]
    [InlineData(2, "ab", 0)]
    [InlineData(0, null, 0)]
    public void A_text_has_a_hash(int kind, string? text, int hash) => Assert.Equal(hash, DB_PlayerGameData.GetFNV1aHashCode(kind, text));

    [Fact]
    public void Events_that_take_turns_find_their_own_values()
    {
        Assert.Same(Data.hundredRwdCnt, Data.HDRwdCnt());
        Data.currentSevenAttNum.Value = 1;
        Assert.Same(Data.tavrimoRwdCnt, Data.HDRwdCnt());
        Data.currentSevenAttNum.Value = 2;
        // A number without an event gives null, so callers must be ready for that.
        Assert.Null(Data.HDRwdCnt());

        Assert.Same(Data.halfGameShop, Data.MiniGameShop());
        Assert.Same(Data.equippedCharacter, Data.EquippedCharacterProfile_M());
    }

    /// <summary>Such a number would end every start. All that exists can still be chosen.</summary>
    [Theory]
    [InlineData("eSubCIdx2", 116, -1)]
    [InlineData("chaPreTwo0", 116, 1)]
    [InlineData("eHeroPro", 116, -1)]
    [InlineData("stgCur", 1, 0)]
    [InlineData("gqNo", int.MaxValue, 0)]
    [InlineData("eWeapon", 28, -1)]
    [InlineData("eClsWp1", 24, -1)]
    [InlineData("sPreTwo3", 24, -1)]
    [InlineData("sPreCur", 3, 0)]
    [InlineData("akPreOne0", 20, -1)]
    [InlineData("fgP1Sub1Stat0", 25, -1)]
    [InlineData("fgPreCur", 3, 0)]
    [InlineData("cChaPre", 3, 0)]
    public void A_saved_number_that_names_nothing_counts_as_empty_or_the_first(string key, int count, int first)
    {
        // Tries the last number that exists, the first one beyond it and a negative one. For
        // eWeapon with 28 entries, 27 stays, while 28 and -7 are read as -1.
        foreach (var (saved, read) in ((int, int)[])[(count - 1, count - 1), (count, first), (-7, first)])
        {
            DB_Pref.SetPrefInt(key, saved);
            Restart();
            Data.InitData();
            // The fallback equals the expected value, so the check holds whether InitData stores
            // the first value or removes the key.
            Assert.Equal(read, DB_Pref.GetPrefInt(key, first));
        }
    }
}
