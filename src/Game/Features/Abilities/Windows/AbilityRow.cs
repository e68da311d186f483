using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>A place of the present set. A press keeps its ability, or tells what opens it.</summary>
sealed class AbilityRow : Node
{
    const float OpeningSeconds = .2f;

    readonly int _number;
    readonly RolledPlace _place;
    readonly Action _changed;

    public AbilityRow(int number, Action changed)
    {
        (_number, _changed) = (number, changed);
        Grow = 1;
        _place = Add(new RolledPlace(Press, isWide: true) { Name = $"place{number}", Fills = true });
    }

    AbilityPlace Ability => AbilitySet.Current.Places[_number];

    public void Show()
    {
        var ability = Ability;
        if (ability.Kind is { } kind)
        {
            _place.Tell(kind.Picture, kind.Name);
            _place.Show(AbilityGrade.Of(ability.Grade), kind.Write(kind.Gain(ability.Grade)), ability.IsKept);
        }
        else if (ability.IsOpen) _place.ShowEmpty(Scene.Terms["Party/Empty"]);
        else _place.ShowClosed(new(Scene.Terms.Format("New/Ability_Lock_Info", ability.Stars), IsNext, IconPictures.Name(Icon.Star), AwakeningPoints.Total, ability.Stars));
    }

    /// <summary>It opens like a fan, with the sound of its grade.</summary>
    public void Unfold()
    {
        Alpha = 1;
        ScaleX = 0;
        this.Change(OpeningSeconds, Ease.Linear, () => t => ScaleX = t);
        AbilityGrade.Sound(Ability.Grade);
    }

    public void Flash() => _place.Flash();

    bool IsNext => _number == 0 || AbilitySet.Current.Places[_number - 1].IsOpen;

    void Press()
    {
        if (Ability.Kind != null) Ability.Toggle();
        else if (!Ability.IsOpen) UI_Controller.Ins.ShowToast(Scene.Terms.Format("New/Ability_Lock_Info", Ability.Stars));
        _changed();
    }
}
