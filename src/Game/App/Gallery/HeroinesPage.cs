/*
 * Pairs a roster of every heroine with a stage for the chosen one. A choice in the roster goes to
 * the list page, which calls Look to mark her and rebuild the stage.
 */
using Tarnwick.Art.Heroines;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>All heroines; the chosen one lives, large and small, and shows what she can do.</summary>
sealed class HeroinesPage : Node
{
    static readonly string[] Deeds = ["idle", "walk", "attack", "hit", "cheer"];

    readonly Node _stage = new() { Fills = true };
    readonly HeroineRoster _roster;
    readonly ListPage<int> _page;

    public HeroinesPage()
    {
        Fills = true;
        // The callback uses _page, which is assigned only afterwards, so the roster must not call
        // it while being built.
        _roster = new HeroineRoster(heroine => _page!.Choose(heroine), static heroine => new(heroine, heroine % 11, Calls: heroine % 9 == 5))
        {
            Heroines = [.. Enumerable.Range(0, HeroineBook.All.Length)],
        };
        _page = Add(new ListPage<int>(_roster, _stage, Look, 900) { Listed = () => _roster.Heroines });
    }

    protected override void OnShown() => _page.Choose(0);

    void Look(int heroine)
    {
        _roster.Show([0, 12, 40], heroine);
        // Clears the last heroine first, or the figures would pile up.
        _stage.DestroyKids();
        var small = new LivingFigure($"{heroine}_idle", .8f) { CastsShadow = true };
        _stage.Add(new Label(Style.TitleText, Align.Center) { Term = $"New/ChrName{heroine}", Pin = new(.5f, 0) });
        _stage.Add(new LivingFigure($"{heroine}_Illust", .85f).Placed(560, 880));
        _stage.Add(small.Placed(210, 700));
        // The deeds drive only the small figure; the large one is left alone.
        _stage.Add(new PresetButtons(Deeds, deed => small.Deed = Deeds[deed], each: 92).Placed(0, 780));
    }
}
