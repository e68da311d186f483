using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>The box of an explored stage opens. All of it is hers already; it has to be watched, and closes by itself.</summary>
public sealed class ExploreRewardPopup() : PopupObjectParent(WindowKind.Overlay)
{
    const float ChestY = 722, RoadY = 868, SecondsToLook = 2, HeroineSize = .84f, StepDown = 30;

    const int ManyWeapons = 43;

    /// <summary>Where they stand, from the middle.</summary>
    const float HeroineX = -560, PetX = 358;

    /// <summary>Seconds until the next card, by the rank of the last one.</summary>
    static readonly float[] Pauses = [0, 0, .2f, .5f, 1];

    readonly ChestLand _land = new();
    readonly Node _chestPlace = new() { Width = 1, Height = 1, Pin = new(.5f, 0, 0, ChestY) };
    readonly LivingFigure
        _heroine = new("", HeroineSize) { Pin = new(.5f, 0, HeroineX, RoadY), CastsShadow = true, Deed = "cheer" },
        _pet = new("", HeroineSize) { Pin = new(.5f, 0, PetX, RoadY), CastsShadow = true, Mirrored = true };
    ChestFoot _foot = null!;
    RevealRun _run = null!;
    ExplorationBox? _box;
    float _left;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public override bool CoversAll => true;

    public override void PopupStart()
    {
        base.PopupStart();
        if (myArgs is not ExplorationBox box) return;
        (_box, _left) = (box, 0);
        _land.Show(Explorer.WorldOf(box.Stage / Explorer.StagesOfPlace));
        _heroine.Who = $"{Player.equippedCharacter.Value}_idle";
        _pet.Who = WindowPet.PictureOf(Player.petGrade.Value, Player.petEquip.Value);
        _pet.Active = _pet.Who != "";
        _heroine.ShiftY = _pet.ShiftY = box.Weapons.Count > ManyWeapons ? StepDown : 0;
        _foot.Active = false;
        PopupManager.instance.keyBlock = false;
        _chestPlace.DestroyKids();
        _chestPlace.Add(new ChestView(ExplorationBox.WorthOf(box.Stage))).Fall(() => Deal(box));
    }

    /// <summary>However it closes, what waits for it goes on.</summary>
    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        PopupManager.instance.keyBlock = true;
        if (_box is not { } box) return;
        _box = null;
        ExploreReward.instance.Close(box);
    }

    public override void Leave()
    {
        if (_box is null || _foot.Active) base.Leave();
    }

    protected override Node Build()
    {
        _foot = new ChestFoot(Leave) { Pin = new(.5f, 1, 0, -12) };
        _run = new RevealRun(new Node { Fills = true, Content = [_foot] }, default) { CanBeHurried = false };
        _run.Laid += ShowEnd;
        return new Node { Fills = true, Solid = true, Content = [_land, _heroine, _pet, _chestPlace, _run] };
    }

    protected override void OnFrame()
    {
        if (_left <= 0) return;
        _left -= Scene.Clock.RealDelta;
        _foot.SecondsLeft = Math.Max(0, _left);
        if (_left <= 0) Leave();
    }

    void Deal(ExplorationBox box)
    {
        if (_box != box) return;
        var table = new ChestTable(box.Weapons);
        _run.Deal([.. box.Weapons.Select(Card)], isFaceUp: true, table);

        RevealCard Card(BoxedWeapon weapon, int i) =>
            new(RevealLight.OfThing(weapon.Rank), () => new BoxCard(weapon, i == table.Best), Pauses[weapon.Rank]);
    }

    void ShowEnd()
    {
        if (_box is not { } box) return;
        PopupManager.instance.keyBlock = true;
        _left = SecondsToLook;
        _foot.Enter(box);
    }
}
