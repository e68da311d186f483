using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The chances of a summon, now and at each of its levels.</summary>
public sealed class OddsPopup(SummonKind usual) : PopupObjectParent(WindowKind.SmallDialog)
{
    /// <summary>A heroine has every rank of things but N and UC.</summary>
    static readonly int[] HeroineRanks = [1, 3, 4, 5];

    readonly Node _frame = new() { Fills = true };
    Label _title = null!;
    HeroFace _here = null!;
    OddsTable _table = new();
    SummonKind _kind = SummonKind.Heroines;
    int _shown;

    public override void PopupStart()
    {
        base.PopupStart();
        _kind = myArgs as SummonKind ?? usual;
        _shown = _kind.OddsNow;
        _frame.DestroyKids();
        _title = new Label(Style.HeadingLight, Align.Center) { Name = "level", Width = 110 };
        _here = new HeroFace(40, Style.Honey) { Index = DB_PlayerGameData.Ins.equippedCharacter.Value };
        _table = new OddsTable(_kind == SummonKind.Skills ? 2 : 4);
        _frame.Add(new WindowFrame(Names.Title, _table, Leave, _kind.Odds.Count > 1 ? Stepper() : null));
        Write();
    }

    public override void StepItem(int way)
    {
        _shown = Math.Clamp(_shown + way, 0, _kind.Odds.Count - 1);
        Write();
    }

    protected override Node Build() => _frame;

    (string Title, string Of) Names =>
        _kind is HeroineSummon ? ("Summon/HeroineOdds", "Summon/OfHeroines")
        : _kind == SummonKind.Skills ? ("Summon/SkillOdds", "Summon/OfSkills")
        : _kind == SummonKind.Rings ? ("Summon/RingOdds", "Summon/OfRings")
        : ("Summon/WeaponOdds", "Summon/OfWeapons");

    string Aside => _kind == SummonKind.Skills ? Scene.Terms["Summon/SkillsAlike"] : _kind is PickUp pickUp ? PickUpWords.Share(pickUp) : "";

    Row Stepper() => new() { Gap = 4, Content = [Arrow(Icon.Left, -1), _here, _title, Arrow(Icon.Right, 1)] };

    Button Arrow(Icon icon, int way) => new(Style.Button(Style.Sky, 14), () => StepItem(way))
    {
        Name = way < 0 ? "lower" : "higher",
        Width = 44,
        Height = 44,
        Content = [new IconView(icon, 30).Pinned(.5f, .5f)],
    };

    void Write()
    {
        _title.Text = Scene.Terms.Format("Party/Level", _shown + 1);
        _here.Alpha = _shown == _kind.OddsNow ? 1 : 0;
        int ranks = _kind is HeroineSummon ? HeroineRanks.Length : _kind.Odds[_shown].Length;
        _table.Show(Names.Of, Aside, [.. Enumerable.Range(0, ranks).Select(ChanceOf)]);
    }

    Chance ChanceOf(int rank)
    {
        int badge = _kind is HeroineSummon ? HeroineRanks[rank] : rank;
        return Chance.OfRank(badge, _kind.Odds[_shown][rank], OpensAt(rank), _kind == SummonKind.Skills ? Skills(rank) : null);
    }

    /// <summary>The first level that can bring it.</summary>
    string OpensAt(int rank)
    {
        int level = _kind.Odds.TakeWhile(odds => odds[rank] == 0).Count();
        return level < _kind.Odds.Count && level > _shown ? Scene.Terms.Format("Party/Level", level + 1) : "";
    }

    static Grid Skills(int rank) => new()
    {
        Width = 78, Columns = 2, CellHeight = 36, Gap = 2,
        Content = Enumerable.Range(rank * 4, 4).Select(static skill => (Node)new IconView(SummonKind.Skills.PictureOf(skill), 36)),
    };
}
