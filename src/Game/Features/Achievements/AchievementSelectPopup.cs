using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>The step of an achievement brings one of four EX things. The player chooses, and is asked once more.</summary>
public sealed class AchievementSelectPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const int Nothing = -1;

    readonly Label _question = new(Style.BodyText, Align.Center) { Name = "question", Wraps = true };
    readonly Row _answers = new() { Gap = Style.Gap };
    ExCard[] _cards = [];
    int _chosen = Nothing;

    /// <summary>What a new choice begins with: nothing chosen, nothing asked.</summary>
    public override void PopupStart()
    {
        base.PopupStart();
        _chosen = Nothing;
    }

    protected override Node Build()
    {
        _cards = [.. Enumerable.Range(HandGear.FirstEx, HandGear.ExItems).Select(item => new ExCard(() => Choose(item)) { Name = $"item{item}" })];
        _answers.Add(QuestionFrame.Answer("New/Menu_Button_No", () => Choose(Nothing)).Sized(150, Buttons.Height));
        _answers.Add(QuestionFrame.Answer("New/Menu_Button_Yes", Confirm, isMain: true).Sized(150, Buttons.Height));
        this.Follows([DataChanged.OnLanguageChanged], Write);
        return new WindowFrame("Achievements/Choose", new Column
        {
            Gap = Style.Margin,
            Content =
            [
                new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = _cards },
                new Row { Height = 64, Gap = Style.Gap, Content = [_question.Growing(), _answers] },
            ],
        }, Leave);
    }

    Achievement Achievement => myArgs as Achievement ?? AchievementBook.Ins.All[0];

    void Choose(int item)
    {
        _chosen = item;
        Write();
    }

    void Confirm()
    {
        Leave();
        AchievementBook.Choose(Achievement, _chosen);
    }

    void Write()
    {
        var gear = AchievementBook.GearOf(Achievement);
        for (int i = 0; i < _cards.Length; i++) _cards[i].Show(gear, HandGear.FirstEx + i, _chosen);
        _answers.Active = _chosen != Nothing;
        if (_chosen == Nothing) _question.Term = "New/Achievment_ErroeMsg";
        else (_question.Term, _question.Values) = ("New/Achievment_Question", [TD.Text(gear.PlainNameOf(_chosen))]);
    }
}
