/*
 * Holds two tabs, growth and unravelling, with one explanation card shared by both. Build makes
 * the tabs, and GrowthPage ties the stage and the sheet to the same changes so that they refresh
 * together. PopupStart catches up on growth and may show the card unasked; the window's help
 * button shows the text for the chosen tab. LeavePage closes what lies on top before the window
 * itself may go.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The window of fate: the thread that grows, and the heroines whose copies turn into more of it.</summary>
public sealed class FatePopup() : PopupObjectParent(WindowKind.Full)
{
    /// <summary>
    /// Only the value 1 brings up the guide; it then becomes 2. Any other value, 0 too, shows
    /// nothing.
    /// </summary>
    const int Unopened = 1, Seen = 2;

    readonly Explanation _explanation = new();
    /// <summary>
    /// Null until GrowthPage has run, which is why LeavePage tests it with a pattern.
    /// </summary>
    ThreadStage _stage = null!;
    TabPages _pages = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        FateGrowth.CatchUp();
        // The card lives as long as this window object, so one left open would still be there at
        // the next start.
        _explanation.Close();
        var guide = DB_PlayerGameData.Ins.fateGuide;
        if (guide.Value != Unopened) return;
        guide.Value = Seen;
        ExplainGrowth();
    }

    public override bool LeavePage()
    {
        // True means that something was closed here. The card goes first, then the stage's choice
        // of skills, one for each call.
        if (!_explanation.Active) return _stage is { IsLive: true } && _stage.CloseChoice();
        _explanation.Close();
        return true;
    }

    protected override Node Build()
    {
        _pages = new TabPages(
        [
            new("Menu/Growth", GrowthPage, Badge: "Menu/Fate/Growth"),
            new("Fate/Unravel", static () => new DisassemblyPage(), Badge: "Menu/Fate/Disassembly"),
        ], inTitle: true) { Fills = true };
        return new WindowFrame(
            "Menu/Fate",
            new Node { Content = [_pages, _explanation] },
            Leave,
            new Row { Gap = 20, Content = [_pages.Tabs.Sized(420, 46), new GoodsPill(GoodsType.FateLight) { Width = 130 }] },
            Explain);
    }

    Row GrowthPage()
    {
        _stage = new ThreadStage { Grow = 1 };
        var sheet = new FateSheet(_stage) { Width = 600 };
        var player = DB_PlayerGameData.Ins;
        var page = new Row { Fills = true, Gap = 18, Items = Align.Stretch, Content = [_stage, sheet] };
        // The materials are followed as well as the events, so the counts on the sheet also keep
        // up when only the number of skeins changes.
        page.Follows([DataChanged.OnFateChanged, DataChanged.OnLanguageChanged, .. player.fateMaterial], () =>
        {
            _stage.Refresh();
            sheet.Refresh();
        });
        return page;
    }

    void Explain()
    {
        // Page 0 is growth because Build lists it first. Changing the order of the tabs means
        // changing this test.
        if (_pages.Chosen == 0) ExplainGrowth();
        else ExplainOdds();
    }

    void ExplainGrowth() => _explanation.Show("Fate/HowItGrows",
    [
        new(GoodsKind.Of(GoodsType.Skein1).Icon, "Fate/AboutSkeins", [.. Skein.All.Select(static skein => (object)Words.Whole(skein.Worth))]),
        new(GoodsKind.Of(GoodsType.FateLight).Icon, "Fate/AboutStars", FateStars.Levels),
        new(IconPictures.Name(Icon.Bolt), "Fate/AboutSlots", [.. FateSkills.Stars]),
        new(IconPictures.Name(Icon.Heroes), "Fate/AboutUnravelling"),
    ]);

    void ExplainOdds()
    {
        // Three ranks serve as examples; R gets no line. Each line passes only the numbers its
        // text uses, so a value added or moved here needs the same change in the term.
        var (common, fine, best) = (Disassembly.Of(CharacterRank.C), Disassembly.Of(CharacterRank.SR), Disassembly.Of(CharacterRank.UR));
        _explanation.Show("Fate/Odds",
        [
            new(GoodsKind.Of(GoodsType.Skein1).Icon, "Fate/OddsOfC", common.Copies, common.Usual.Count),
            new(GoodsKind.Of(GoodsType.Skein2).Icon, "Fate/OddsOfSR", fine.Copies, fine.Usual.Count, fine.LuckPercent, fine.ThreadPercent),
            new(GoodsKind.Of(GoodsType.Skein3).Icon, "Fate/OddsOfUR", best.LuckPercent, best.ThreadPercent),
            new(IconPictures.Name(Icon.Heroes), "Fate/SheStays"),
        ]);
    }
}
