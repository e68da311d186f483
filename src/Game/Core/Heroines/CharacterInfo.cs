namespace Tarnwick.Game.Core;

public enum CharacterClass { Warrior, Commander, Wizard }

public enum CharacterTeam { Forest, East, South, Mercenary, Empire, OtherWorld }

public enum CharacterRank { C, R, SR, UR }

/// <summary>What a heroine is by herself, before anything that the player does for her.</summary>
public sealed class CharacterInfo(CsvRow row)
{
    /// <summary>Those who came before their turn.</summary>
    static readonly int[] Early = [46, 83, 85, 87, 88, 105];

    readonly float _reloadTime = row.Float("baseReloadTime");

    public readonly int index = row.Int("index");
    public readonly CharacterClass characterClass = row.Enum<CharacterClass>("characterClass");
    public readonly CharacterTeam characterTeam = row.Enum<CharacterTeam>("characterTeam");
    public readonly CharacterRank characterRank = row.Enum<CharacterRank>("characterRank");
    public readonly double damage = row.Double("damage");

    /// <summary>Shots a second.</summary>
    public readonly float attackSpeed = row.Float("attackSpeed");

    /// <summary>Shots before a reload.</summary>
    public readonly int stamina = row.Int("stamina");

    /// <summary>Enemies that one shot reaches; the fraction is the chance of one more.</summary>
    public readonly float attackRange = row.Float("attackRange");

    /// <summary>Attacks that each of her three skills takes to fire; -1 where she has no such skill.</summary>
    public readonly int[] needAtkCountArr = [row.Int("needAtkCount1"), row.Int("needAtkCount2"), row.Int("needAtkCount3")];

    /// <summary>What owning her gives: the word of its term and its amount.</summary>
    public readonly string ownEffectText = row.Text("ownEffectText"), ownEffectValue = row.Text("ownEffectValue");

    /// <summary>What owning her gives, as the player reads it.</summary>
    public string OwnEffect
    {
        get
        {
            string effect = TD.Text($"New/{ownEffectText}");
            return ownEffectValue == "" ? effect : $"{effect} +{ownEffectValue.Replace(".", Numbers.Marks.NumberDecimalSeparator)}";
        }
    }

    public string name => Term("ChrName");

    /// <summary>Her epithet.</summary>
    public string nickName => Term("ChrSubName");

    /// <summary>Players can meet her already: the server lets heroines out in their order.</summary>
    public bool IsReleased => index < ZtGameSetting.Ins.i_character_opennum || Early.Contains(index);

    /// <summary>Seconds of a reload. The server may shift and scale them for a rank, but they stay whole.</summary>
    public float staminaRecoveryTime
    {
        get
        {
            var settings = ZtGameSetting.Ins;
            var (more, rate) = characterRank switch
            {
                CharacterRank.C => (settings.f_base_stamina_c, settings.f_base_stamina_rate_c),
                CharacterRank.R => (settings.f_base_stamina_r, settings.f_base_stamina_rate_r),
                CharacterRank.SR => (settings.f_base_stamina_sr, settings.f_base_stamina_rate_sr),
                _ => (settings.f_base_stamina_ur, settings.f_base_stamina_rate_ur),
            };
            return (int)((more + _reloadTime) * rate);
        }
    }

    public static bool IsOwned(int index) => DB_PlayerGameData.Ins.characterUnlockArr[index].Value == 1;

    /// <summary>Her attack as the player has trained her.</summary>
    public int Attack
    {
        get
        {
            var player = DB_PlayerGameData.Ins;
            return AttackAt(player.characterLevelArr[index].Value, player.characterAwakeningArr[index].Value);
        }
    }

    public int AttackAt(int level, int awakening)
    {
        int weight = characterRank switch
        {
            CharacterRank.C => 2,
            CharacterRank.R => 5,
            CharacterRank.SR => 10,
            _ => 20,
        };
        float trained = (int)(damage + weight * (weight * level) * .5f);
        return (int)(trained * MathF.Pow(1.1f, awakening) + weight * awakening * 5);
    }

    string Term(string family) => RunningGame.Current.Get<Scene>().Terms[$"New/{family}{index}"];
}
