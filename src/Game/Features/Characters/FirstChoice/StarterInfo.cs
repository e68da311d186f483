using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>How the heroine who is looked at fights, and the button that chooses her.</summary>
public sealed class StarterInfo : Panel
{
    readonly Label infoName = new(Style.TitleText) { Name = "name" }, classText = new(Style.BodyText), attackSpeedText = new(Style.BodyText), attackRangeText = new(Style.BodyText);
    readonly IconView classImage = new(Icon.Sword, 44);

    public StarterInfo(Action chosen) : base(Style.Window)
    {
        Width = 1392;
        Height = 150;
        Pin = new(.5f, 1, 0, -46);
        Pad = new(40, 0);
        Add(new Row
        {
            Fills = true,
            Gap = 36,
            Content =
            [
                new Column { Grow = 1, Along = Align.Center, Content = [infoName, new Row { Gap = Style.Tight, Content = [classImage, classText] }] },
                new Column { Grow = 1, Along = Align.Center, Gap = Style.Gap, Content = [attackSpeedText, attackRangeText] },
                Buttons.Make("Party/ChooseHer", Style.Honey, chosen, style: Style.HeadingLight).Named("choose").Sized(320, 84),
            ],
        });
    }

    public void Show(Starter starter)
    {
        var terms = Scene.Terms;
        infoName.Term = $"New/ChrName{starter.Character}";
        classText.Term = starter.Class;
        classImage.Picture = starter.ClassIcon;
        attackSpeedText.Text = terms.Format("Kit/Fact", terms["New/Attack_Speed"], terms[starter.Speed]);
        attackRangeText.Text = terms.Format("Kit/Fact", terms["New/Basic_Attack_Range"], terms[starter.Range]);
    }
}
