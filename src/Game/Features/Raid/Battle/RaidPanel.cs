/*
 * Shows the raid's damage by polling RaidFight each frame, so nothing has to tell it of a hit.
 * OnFrame hands a changed grade to Take, which lays the panel out for it and forces the damage to
 * be written again. When the grade rises, Fly carries a small medal across _air, a layer over the
 * content, and _medal changes only once it lands. OnShown fills in whom the boss favours, and
 * OnHidden forgets the grade and the damage, so that the next fight starts clean.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>How much damage the raid has dealt, what grade that is, and what the next one asks and gives.</summary>
sealed class RaidPanel : Panel
{
    /// <summary>Nothing is ahead of the last grade, so that its damage can be larger.</summary>
    const float Wide = 560, WideAtLast = 360, LargeAtLast = 1.5f;

    const float MedalSize = 84, NextSize = 42, FlySeconds = .35f, SwellSeconds = .4f, Swollen = 1.45f;

    static readonly TextStyle Favoured = Style.NoteLight with { Color = Style.Mint.Lit(.35f) };

    readonly GradeMedal _medal = new(MedalSize), _next = new(NextSize) { IsReached = false };
    readonly NumberLabel _damage = new(Style.TitleLight with { Color = Style.PowerText.Color }) { Name = "raid damage", Pivot = new(0, .5f) };
    readonly Label _goal = new(Style.BodyLight) { Name = "raid goal", Plain = true, Grow = 1 }, _class = new(Style.NoteLight) { Name = "favoured" };
    readonly IconView _classIcon = new("", 28);
    readonly Panel _favours;
    readonly Gauge _way = Looks.Gauge(Style.Honey, 24);
    readonly Row _ahead;
    readonly Node _air = new() { Fills = true };
    RaidGrade? _grade;
    /// <summary>
    /// -1 means that nothing is written yet, so that a damage of 0 is written too.
    /// </summary>
    decimal _shown = -1;

    public RaidPanel() : base(Style.Hud)
    {
        Width = Wide;
        Height = 104;
        _favours = new Panel(Style.Pill with { Radius = 17 }) { Height = 34, Content = [new Row { Pad = new(6, 0, 12, 0), Gap = 6, Content = [_classIcon, _class] }] };
        _ahead = new Row
        {
            Height = 36, Gap = 10,
            Content = [_way.Growing(), _next, new IconView(Icon.Clock, 30), Words.Term("Hud/Seconds", Style.BodyLight, Align.Start, (int)RaidFight.SecondsOfGrade)],
        };
        Add(new Row
        {
            Fills = true, Pad = new(12, 8, 16, 8), Gap = 14,
            Content = [_medal, new Column { Grow = 1, Gap = 6, Along = Align.Center, Content = [new Row { Height = 38, Gap = 8, Content = [_damage, _goal, _favours] }, _ahead] }],
        });
        Add(_air);
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (RaidBoss.Fought is not { } boss) return;
        _classIcon.Picture = $"{(int)boss.Favours}c";
        bool isFavoured = RaidResult.LeaderIsFavoured;
        _class.Style = isFavoured ? Favoured : Style.NoteLight;
        _class.Term = isFavoured ? "RaidFight/Favoured" : boss.Favours.Term();
        _class.Values = [Scene.Terms[boss.Favours.Term()]];
    }

    protected override void OnFrame()
    {
        var fight = RaidFight.Ins;
        // This comes before the damage check because Take resets _shown, and the new goal then
        // reaches the gauge in the same frame even if the damage stands still.
        if (fight.Grade != _grade) Take(fight.Grade, fight.Goal);
        if (fight.Damage == _shown) return;
        _shown = fight.Damage;
        _damage.Write(Write((double)_shown));
        // With 250 of 1000 dealt the gauge stands at .25. Without a goal the last grade is
        // reached, and it stays full.
        _way.Fill = fight.Goal is { } goal ? Math.Clamp((float)((double)_shown / goal), 0, 1) : 1;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _air.DestroyKids();
        _grade = null;
        _shown = -1;
    }

    static string Write(double damage) => ToStringWithUnit.GetValueWithUnit(damage, 1);

    void Take(RaidGrade grade, double? goal)
    {
        // The first grade after the panel was hidden has none before it, so it is set at once and
        // doesn't fly.
        bool rises = _grade != null && grade.Number > _grade.Number;
        _grade = grade;
        _shown = -1;
        _ahead.Active = _favours.Active = _goal.Active = goal != null;
        Width = goal != null ? Wide : WideAtLast;
        _damage.Scale = goal != null ? 1 : LargeAtLast;
        if (rises) Fly(grade);
        else _medal.Grade = grade;
        _next.Grade = grade.Next;
        if (goal is { } damage) _goal.Text = $"/ {Write(damage)}";
    }

    /// <summary>The new medal comes from the gauge's end.</summary>
    void Fly(RaidGrade grade)
    {
        _air.DestroyKids();
        // Both centres are in this panel's own coordinates, which is where _air places its kids.
        var from = CentreOf(_next);
        var to = CentreOf(_medal);
        // X and Y name the corner, so half of the small side, 21, is taken off to put its middle
        // on the point.
        var flying = _air.Add(new GradeMedal(NextSize) { Grade = grade, X = from.X - NextSize / 2, Y = from.Y - NextSize / 2 });
        // It grows by 84 / 42 = 2 on its way, and so arrives as large as the medal it replaces.
        flying.ScaleTo(MedalSize / NextSize, FlySeconds, Ease.InQuad);
        flying.MoveTo(to.X - NextSize / 2, to.Y - NextSize / 2, FlySeconds, Ease.InQuad).Then(() =>
        {
            flying.Destroy();
            _medal.Grade = grade;
            // A swell from the grade before may still run and would pull the scale away from the
            // new one.
            _medal.KillTweens();
            _medal.Scale = Swollen;
            _medal.ScaleTo(1, SwellSeconds, Ease.OutBack);
        });
    }

    SKPoint CentreOf(Node part)
    {
        var (box, own) = (part.BoundsOnCanvas, BoundsOnCanvas);
        return new(box.MidX - own.Left, box.MidY - own.Top);
    }
}
