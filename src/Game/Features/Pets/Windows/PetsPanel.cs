/*
 * Puts the stage on the left and a side column on the right, and fills them for either a young or
 * a grown pet. Data changes, a look at a friend and the end of an evolution all lead through
 * _refresher to Refresh, which switches the parts and calls ShowYoung or ShowGrown. While
 * _evolution is set, Refresh does nothing, so the page keeps the old state under the animation.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The pet as a page of the heroines' window: at home, and beside it what it wants or has to give.</summary>
public sealed class PetsPanel : Node
{
    const float SideWidth = 640;

    static readonly Pin Foot = new(.5f, 1, 0, -14);

    readonly PetSteps _steps = new(showsFriends: true) { Width = 1148, Pin = Foot };
    readonly PetShelf _shelf;
    readonly Node _page;
    readonly PetDream _dream = new();
    readonly FriendDream _friend = new();
    readonly PetStage _stage;
    readonly PetTasks _tasks;
    readonly PetGrowing _growing = new();
    readonly Refresher _refresher;
    PetFriend? _looked;
    PetEvolution? _evolution;

    public PetsPanel()
    {
        Fills = true;
        _shelf = new PetShelf(Look) { Width = 1148, Pin = Foot };
        _stage = new PetStage(new Node { Content = [_dream, _friend] }, new Node { Fills = true, Content = [_steps, _shelf] });
        _tasks = new PetTasks(Evolve);
        _page = Add(new Row { Fills = true, Gap = 18, Items = Align.Stretch, Content = [_stage.Growing(), new Node { Width = SideWidth, Content = [_tasks, _growing] }] });
        var player = DB_PlayerGameData.Ins;
        // Missions, collection, language, the equipped pet and each entry of the obtain list can
        // alter what is shown here.
        Watched[] changes = [DataChanged.OnPetMissionChanged, DataChanged.OnCollectionChanged, DataChanged.OnLanguageChanged, player.petEquip];
        _refresher = this.Follows([.. changes, .. player.petObtainList], Refresh);
    }

    protected override void OnHidden() => EndEvolution();

    void Refresh()
    {
        // the moment shows what was until now
        if (_evolution != null) return;
        int grade = DB_PlayerGameData.Ins.petGrade.Value;
        // The two groups exclude each other: they share the same places at the foot, on the cloud
        // and in the side column.
        foreach (var part in (Node[])[_steps, _dream, _tasks]) part.Active = !Pet.IsGrown;
        foreach (var part in (Node[])[_shelf, _friend, _growing]) part.Active = Pet.IsGrown;
        if (Pet.IsGrown) ShowGrown(grade);
        else ShowYoung(grade);
    }

    void ShowYoung(int grade)
    {
        _stage.Show(Scene.Terms.Format(grade > PetGrade.Egg ? "Pets/Grade" : "Pets/Egg", grade, PetGrade.Grown));
        _steps.Show(grade);
        _dream.Show(grade);
        _tasks.Show();
    }

    void ShowGrown(int grade)
    {
        var gains = PetGrade.Of(grade);
        // The first time, the choice falls on the first friend not owned yet, or on the first of
        // all if none is missing. Later refreshes keep it, even if that friend has joined since.
        _looked ??= PetFriend.All.FirstOrDefault(static friend => !friend.IsOwned) ?? PetFriend.All[0];
        _stage.Show(Scene.Terms.Format("Pets/Gives", PetGains.Text(gains.Damage), PetGains.Text(gains.LastDamage)));
        _shelf.Show(_looked);
        _friend.Show(_looked);
        _growing.Show();
    }

    void Look(PetFriend friend)
    {
        _looked = friend;
        _refresher.Ask();
    }

    void Evolve()
    {
        // Has to be read before Pet.Evolve, which moves the grade on.
        int before = DB_PlayerGameData.Ins.petGrade.Value;
        if (Pet.Evolve()) _evolution = Add(new PetEvolution(before, _page, EndEvolution));
    }

    void EndEvolution()
    {
        // Both the closing moment and OnHidden come here, so a second call must find nothing to
        // do.
        if (_evolution is null) return;
        // PetEvolution has set the page's Alpha to 0. The field is cleared before asking, as
        // Refresh would otherwise turn back at once.
        _page.Alpha = 1;
        _evolution.Destroy();
        _evolution = null;
        _refresher.Ask();
    }
}
