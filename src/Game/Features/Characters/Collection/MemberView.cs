using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Data;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A member of a set: its picture, and how far it is against what the set asks for. Its name shows under the mouse.</summary>
sealed class MemberView : Column
{
    /// <summary>The grounds of C, R, SR and UR.</summary>
    static readonly int[] RankGrounds = [1, 3, 4, 5];

    static readonly int[] WeaponRanks = RanksOf("weapons.csv"), RingRanks = RanksOf("rings.csv");

    readonly Node _frame;
    readonly Sprite _ground = new() { Fills = true };
    readonly Sprite _picture;
    readonly IconView _lock = new(Icon.Lock, 34) { Pin = new(.5f, .5f) };
    string _name = "";
    readonly Label _progress = new(Style.BodyText, Align.Center) { Name = "progress" };
    readonly IconView _enough = new(Icon.Taken, 24);

    public MemberView(float side)
    {
        Width = side;
        _frame = new() { Height = side };
        _picture = new() { Width = side - 12, Height = side - 12, Pin = new(.5f, .5f) };
        Gap = 2;
        Solid = true;
        Tip = MakeTip;
        _frame.Add(_ground);
        _frame.Add(_picture);
        _frame.Add(_lock);
        Add(_frame);
        Add(_progress);
        Add(_enough);
    }

    public void Show(CollectionEntry entry, int member, bool canLevelUp)
    {
        var (picture, name, ground) = LookOf(entry.collectionType, member);
        bool owned = entry.Owns(member);
        int progress = entry.ProgressOf(member), level = entry.Level.Value;
        _name = name;
        _picture.Picture = picture;
        _picture.Color = owned ? default : Style.Plum;
        _ground.Picture = ground;
        _lock.Active = !owned;
        // the first level only asks for having them
        _enough.Active = owned && level == 0;
        _progress.Active = !_enough.Active;
        bool keepsUp = canLevelUp || entry.IsComplete || owned && progress >= level;
        _progress.Text = owned ? $"{progress} / {Math.Min(level, entry.MostProgress)}" : "";
        _progress.Style = keepsUp ? Style.BodyText : Style.LossText;
    }

    Panel MakeTip() => new(Style.Pill) { Pad = new(18, 6), Content = [Words.Term(_name, Style.BodyLight)] };

    static (string Picture, string Name, string Ground) LookOf(CollectionType type, int member) => type switch
    {
        CollectionType.Character => ($"{member}_Sub", $"New/ChrName{member}", $"{RankGrounds[(int)HeroineBook.All[member].Rank]}"),
        CollectionType.Skill => ($"Skill_{member}", $"New/SkillName{member}", "Item_03"),
        CollectionType.EquipWeapon => ($"Gun_{member}", $"New/GunName{member}", $"Item_0{WeaponRanks[member]}"),
        _ => ($"Ring_{member}", $"New/AccessoryName{member}", $"Item_0{RingRanks[member]}"),
    };

    static int[] RanksOf(string table) => GameTable.Open(table).Read(static row => row.Int("rank"));
}
