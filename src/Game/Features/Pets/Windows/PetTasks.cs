/*
 * Lists the missions of the present grade, the gains of the next one and, at the foot, either the
 * stars so far or the button to evolve. Show is the way in: it rebuilds the rows through ShowGrade
 * if grade or language changed, and otherwise just updates them in place. A press on a row goes to
 * Claim, while the evolve button calls the action given by the owner.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>What a young pet waits for, and what it gains by growing. Each mission is a star; with the last one it can evolve.</summary>
sealed class PetTasks : Column
{
    /// <summary>
    /// Indexed by a mission's Place, which therefore has to stay within 0 to 4.
    /// </summary>
    static readonly SKColor[] Grounds = [Style.Sky, Style.Coral, Style.Honey, Style.Violet, Style.Mint];
    static readonly Surface Pale = new(Style.Honey.Lit(.78f), Style.Honey.Lit(.62f), 20, Style.Honey.Lit(.35f), 3);

    readonly Label _title = new(Style.TitleText) { Name = "next", Term = "Pets/Next" };
    readonly PetGains _basic = PetGains.Basic(), _final = PetGains.Final();
    readonly Node _rows = new Column { Gap = Style.Gap, Items = Align.Stretch };
    readonly PipRow _stars = new(Icon.Star, 44);
    readonly Node _waits, _promise, _foot;
    readonly DeedButton _evolve;
    (int Grade, string Language) _shown = (PetGrade.None, "");

    public PetTasks(Action evolve)
    {
        Fills = true;
        Gap = Style.Gap;
        _waits = new Panel(Pale) { Fills = true, Content = [new Row { Pin = new(.5f, .5f), Gap = 18, Content = [Words.Term("Pets/Evolve", Style.TitleText), _stars] }] };
        var words = new Label(Style.SoftText) { Term = "Pets/Promise", Wraps = true, Grow = 1 };
        _promise = new Row { Grow = 1, Pad = new(20, 0), Gap = Style.Edge, Content = [new IconView(WindowPet.PictureOf(PetGrade.Egg, 0), 120), words] };
        _evolve = new DeedButton("Pets/Evolve", Style.Honey, evolve, ButtonForm.Large) { Name = "evolve", Corner = "!", Fills = true };
        _foot = new Node { Height = 84, Content = [_waits, _evolve] };
        Add(_title);
        Add(new Panel(Style.Card) { Height = 124, Content = [new Column { Fills = true, Pad = new(18, 12), Gap = 4, Along = Align.Center, Content = [_basic, _final] }] });
        Add(_rows);
        Add(_promise);
        Add(_foot);
    }

    public void Show()
    {
        // Language is part of the comparison because titles and rows hold texts that were already
        // looked up. Without it they would stay in the old language until the pet grows.
        var present = (Grade: DB_PlayerGameData.Ins.petGrade.Value, Scene.Terms.Language);
        if (present != _shown) ShowGrade(present.Grade);
        _shown = present;
        var missions = PetMissions.Ins.Present;
        // Row i belongs to mission i. This holds because ShowGrade filled the rows from the same
        // list, so it must run before this loop.
        for (int i = 0; i < missions.Count; i++) Show((GoalRow)_rows.Kids[i], missions[i]);
        _stars.Show(missions.Count(static mission => mission.IsClaimed), missions.Count);
        _evolve.Active = Pet.CanEvolve;
        _waits.Active = !_evolve.Active;
    }

    void ShowGrade(int grade)
    {
        // Names the grade to come, whereas the gains below take the present grade and add one
        // themselves.
        _title.Values = [Scene.Terms[PetGrade.Of(grade + 1).Name]];
        (_promise.Active, _rows.Grow) = grade == PetGrade.Egg ? (true, 0) : (false, 1);
        _basic.Show(grade);
        _final.Show(grade);
        _rows.Refill(PetMissions.Ins.Present.Select(MakeRow));
    }

    GoalRow MakeRow(PetMission mission)
    {
        // A mission without a name of its own puts its goal into the title instead.
        object name = mission.Name != "" ? Scene.Terms[mission.Name] : Words.Whole(mission.Goal);
        var title = Words.Term(mission.Title, Style.BodyText, values: name);
        var picture = new PatchedIcon(mission.Picture, Grounds[mission.Place], 62);
        // The lambda needs the row that is still being made. It is captured as a variable and read
        // at the press, when the assignment is long done.
        GoalRow row = null!;
        return row = new GoalRow(picture, title, new IconView(Icon.Star, 34), () => Claim(mission, row)) { Name = $"mission{mission.Place}", Height = 94 };
    }

    void Claim(PetMission mission, GoalRow row)
    {
        // A refused claim ends here, without sound or flying star.
        if (!mission.Claim()) return;
        SoundManager.instance.Play("Sounds/SFX/BUFF3");
        GoodsMoveEffect.instance?.PlayEffect(IconPictures.Name(Icon.Star), row.Place, _foot, 1);
    }

    /// <summary>
    /// Claimed is asked first, so a mission that has been taken shows as taken whatever CanClaim
    /// says.
    /// </summary>
    static void Show(GoalRow row, PetMission mission) =>
        row.Show(mission.Now, mission.Goal, mission.IsClaimed ? ClaimState.Taken : mission.CanClaim ? ClaimState.Ready : ClaimState.Counting);
}
