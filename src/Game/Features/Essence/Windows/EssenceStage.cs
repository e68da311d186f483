using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

/// <summary>A world's essence before its land. Those who live there peep out behind the bottle.</summary>
sealed class EssenceStage : Node
{
    const float CardWidth = 344;

    readonly LandView _land = new();
    readonly Neighbour _left = new() { Width = 128, Height = 128, Pin = new(0, 1, -14, -26), Rotation = -8 };
    readonly Neighbour _right = new() { Width = 112, Height = 112, Pin = new(0, 1, 222, -22), Rotation = 6 };
    readonly BottleView _bottle = new() { Width = 190, Height = 270, Pin = new(0, 1, 63, -12) };
    readonly EssenceCard _card = new() { Width = CardWidth, Pin = new(1, .5f, -Style.Gap, 0) };

    public EssenceStage()
    {
        Add(new RoundedView { Fills = true, Content = [_land, _left, _right, _bottle] });
        Add(_card);
    }

    /// <summary>Another world is looked at.</summary>
    public void Enter(WorldEssence essence)
    {
        string folk = $"Sprites/Enemy/{StageManager.instance.worldDataList[essence.World].enemyType}";
        (_land.Index, _left.Picture, _right.Picture) = (essence.World, $"{folk}/1", $"{folk}/0");
        _bottle.Enter(essence);
    }

    public void Show(WorldEssence essence)
    {
        _bottle.Show(essence);
        _card.Show(essence);
    }

    public void Rejoice() => FilmBurst.Play(_bottle, "Prefabs/Job_lv_up0", .9f);

    /// <summary>Ducks when the mouse comes near.</summary>
    sealed class Neighbour : Sprite
    {
        const float Depth = 90, Seconds = .2f;

        public Neighbour() => Solid = true;

        protected override void OnHovered(bool on)
        {
            float from = ShiftY, to = on ? Depth : 0;
            this.KillTweens();
            this.Change(Seconds, Ease.OutCubic, () => t => ShiftY = from + (to - from) * t);
        }
    }
}
