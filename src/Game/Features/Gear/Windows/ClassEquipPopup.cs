using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>A place that the player wants something for.</summary>
public sealed record ClassGearWish(ClassPlace Place, ClassGear Gear);

/// <summary>The places of the classes beside the fight. A click on one leads to the list of what fits there.</summary>
public sealed class ClassEquipPopup() : PopupObjectParent(WindowKind.Side)
{
    protected override Node Build()
    {
        var places = new ClassPlaces(hasHeroines: false, static (place, gear) =>
        {
            if (gear.IsOpen) PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup, new ClassGearWish(place, gear));
            else UI_Controller.Ins.ShowToastForScene(gear.OpensWith);
        });
        places.Choose(null, null);
        return new WindowFrame("Party/ClassGear", places, Leave, new GoodsPill(GoodsType.ClassEquipReinforce) { Width = 172 });
    }
}
