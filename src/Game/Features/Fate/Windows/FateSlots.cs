/*
 * A strip with one place for each entry of FateSkills.Stars, itself a button that opens the window
 * of fate. OnFrame copies skills and cooldowns from the game into the places on every frame, so
 * nothing has to announce a change. Click either offers the waiting skill to a place or opens the
 * window.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The places that fate adds. A skill that waits for its place may go there; any other click leads to the window of fate.</summary>
sealed class FateSlots : Button
{
    readonly SkillList _list;
    readonly SkillPlace[] _places;

    public FateSlots(SkillList list) : base(Style.Well, LookAtFate)
    {
        _list = list;
        Name = "fate";
        Height = 116;
        _places = [.. FateSkills.Stars.Select(MakePlace)];
        Add(new Row
        {
            Fills = true,
            Pad = new(24, 0),
            Gap = 10,
            Content =
            [
                new IconView(Icon.Fate, 70),
                new Column { Grow = 1, Content = [Words.Term("Fate/Slots", Style.HeadingText), Words.Term("Fate/SlotsAbout", Style.SoftText)] },
                .. _places,
            ],
        });
    }

    protected override void OnFrame()
    {
        // Without a manager the places keep what they showed last.
        if (SkillManager.instance is not { } manager) return;
        for (int i = 0; i < _places.Length; i++)
        {
            // The slots of fate follow the ordinary ones in the same list: after 6 ordinary slots,
            // place 2 would be slot 8.
            var slot = manager.cooltimeSlots[SkillManager.skillInventoryCount + i];
            _places[i].Show(FateSkills.IsOpen(i), FateSkills.SkillAt(i), slot.cooldown, slot.maxCooldown);
        }
    }

    SkillPlace MakePlace(int star, int place) =>
        new(Words.Term("Fate/Star", Style.HintText, Align.Center, star), () => Click(place)) { Name = $"fate{place}" };

    void Click(int place)
    {
        SoundManager.instance.Play("Sounds/SFX/ButtonClick");
        // A negative number means that no skill waits. Otherwise AskToPut gets the list's
        // Equip(-1) as a callback, to be run when it decides and not at once.
        if (_list.Places.Waiting < 0 || !FateSkills.IsOpen(place)) LookAtFate();
        else FateSkills.AskToPut(place, _list.Places.Waiting, () => _list.Equip(-1));
    }

    static void LookAtFate() => PopupManager.instance.Popup(GameScenePopupIndex.FatePopup);
}
