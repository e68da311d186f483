using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>One line of what a thing does.</summary>
public readonly record struct GearEffect(Icon Icon, string Term, Gain Gain);

// What the player is told about a weapon or ring.
public abstract partial class HandGear
{
    /// <summary>Its term. That of an EX thing has a place for the number of breakthroughs, until it is complete.</summary>
    public string NameOf(int item) => _items[item].Name + (IsEx(item) ? Levels[item].Value >= ExCap ? "_1" : "_" : "");

    public override string PlainNameOf(int item) => _items[item].Name;

    public string AwakeningOf(int item) => TextTable.Fill(Terms[_items[item].AwakeningTerm], Shares(_items[item].Awakening));

    /// <summary>What an EX thing does by itself in a fight.</summary>
    public string SkillOf(int item) => IsEx(item) ? Terms.Format(_items[item].SkillTerm, SkillNumbers(item - FirstEx)) : "";

    /// <summary>For the one who wears it.</summary>
    public abstract IEnumerable<GearEffect> EffectsWorn(int item);

    /// <summary>For everyone who owns it, worn or not.</summary>
    public abstract GearEffect EffectOwned(int item);

    protected abstract object[] SkillNumbers(int number);

    protected const string PercentForm = "#,0.##'%'";

    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    /// <summary>Now and with the next level; what isn't owned shows how it begins.</summary>
    protected Gain Grow(int item, Func<int, int, double> valueAt, string form)
    {
        string now = Write(Math.Max(1, Levels[item].Value)), next = Write(Levels[item].Value + 1);
        return new(now, CanEnchant(item) && next != now ? next : null);

        string Write(int level) => valueAt(item, level).ToString(form, Numbers.Marks);
    }

    static object[] Shares(Bonus[] bonuses) => [.. bonuses.Select(static bonus => (object)BonusWords.Write(bonus))];
}
