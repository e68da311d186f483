/*
 * Offers a tile for every skill, hidden until Open is called with the index of a place. Open
 * remembers the place and fills the tiles; Choose then passes that place and the skill to
 * FateSkills.AskToPut. Close is handed along as the callback, so the panel stays until that is
 * run.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>All skills over the sky: one of those that the player owns goes into the place that was clicked.</summary>
sealed class SkillChoice : Panel
{
    const int Columns = 6;

    readonly ItemTile[] _tiles;
    readonly Label _title = new(Style.TitleLight) { Grow = 1 };
    readonly Button _empty;
    int _place;

    public SkillChoice() : base(Style.Hud)
    {
        Name = "skills";
        Active = false;
        Solid = true;
        // A tile's index is the number of its skill; Open relies on this.
        _tiles = [.. Enumerable.Range(0, SkillManager.skillCount).Select(skill =>
            new ItemTile(RankMarks.Color(SkillGrowth.RankOf(skill)), () => Choose(skill)) { Name = $"skill{skill}" })];
        // -1 stands for no skill and empties the place.
        _empty = Buttons.Make("Fate/TakeOut", Style.Violet, () => Choose(-1)).Named("take out").Sized(200, Buttons.Height);
        Add(new Column
        {
            Fills = true,
            Pad = new(26, 18, 26, 22),
            Gap = Style.Margin,
            Content =
            [
                new Row { Height = Buttons.Height, Gap = Style.Gap, Content = [_title, _empty, Buttons.Close(Close)] },
                new Grid { Grow = 1, Columns = Columns, CellHeight = 168, Gap = Style.Gap, Content = _tiles },
            ],
        });
    }

    public void Open(int place)
    {
        _place = place;
        Active = true;
        (_title.Term, _title.Values) = ("Fate/ChooseSkill", [FateSkills.Stars[place]]);
        // There is something to take out only if the place is filled.
        _empty.Active = !FateSkills.IsEmpty(place);
        for (int skill = 0; skill < _tiles.Length; skill++)
        {
            // Level 0 means not owned: the tile stays in view without a level, and a click on it
            // gives a toast.
            int level = SkillGrowth.LevelOf(skill);
            _tiles[skill].Show($"Skill_{skill}", Scene.Terms[$"New/SkillName{skill}"], level > 0 ? Words.Level(level) : "");
            _tiles[skill].State = level > 0 ? ItemState.Owned : ItemState.NotOwned;
            // Equipped marks a skill that fate already holds, chosen only the one in this very
            // place.
            _tiles[skill].IsEquipped = FateSkills.Has(skill);
            _tiles[skill].IsChosen = FateSkills.SkillAt(place) == skill;
        }
    }

    public void Close() => Active = false;

    void Choose(int skill)
    {
        SoundManager.instance.Play("Sounds/SFX/ButtonClick");
        // The sign is tested first, so that -1 is never looked up as a skill and taking out needs
        // no ownership.
        if (skill >= 0 && SkillGrowth.LevelOf(skill) == 0) UI_Controller.Ins.ShowToast(Scene.Terms["Skills/NotOwned"]);
        else FateSkills.AskToPut(_place, skill, Close);
    }
}
