using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Boosts;

/// <summary>Four potions, each good for half an hour.</summary>
public sealed class BuffPopup() : PopupObjectParent(WindowKind.Dialog)
{
    public override void PopupStart()
    {
        base.PopupStart();
        QuestManager.instance.Count(EQuestType.CheckBuff);
    }

    protected override Node Build()
    {
        BoostCard[] cards = [.. Boost.All.Select(static boost => new BoostCard(boost))];
        var about = new Label(Style.SoftText, Align.Center) { Name = "about" };
        this.Follows([.. Boost.Changes, DataChanged.OnBuffChanged], () =>
        {
            about.Term = Boost.AreEndless ? "Boosts/AboutEndless" : "Boosts/About";
            foreach (var card in cards) card.Write();
        });
        return new WindowFrame("Menu/Boosts", new Column
        {
            Gap = Style.Gap,
            Content = [about, new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = cards }],
        }, Leave);
    }
}
