using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SoulBoxes;

/// <summary>How a soul box is filled, and what a hundred of them would hold.</summary>
public sealed class SoulBoxInfoPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    const string Soul = "wizardSoul";

    /// <summary>Colours of ranks, from the commonest prize to the rarest.</summary>
    static readonly int[] Ranks = [1, 3, 4, 5];

    protected override Node Build()
    {
        var (floors, odds) = (new PipRow(Soul, 32), new OddsTable());
        // the same number of any ticket counts as one prize
        var prizes = SoulBox.Prizes.GroupBy(static prize => prize.Reward.itemCount).OrderByDescending(static alike => alike.Sum(static prize => prize.Percent));
        Chance[] chances = [.. prizes.Select((alike, i) => ChanceOf([.. alike], RankMarks.Color(Ranks[i])))];
        this.Follows([DB_PlayerGameData.Ins.repeatBoxSoulTowerCnt], () =>
        {
            floors.Show(Math.Min(SoulBox.Counted, SoulBox.Floors), SoulBox.Floors);
            odds.Show("SoulBox/OfBoxes", Scene.Terms["SoulBox/Fills"], chances);
        });
        return new WindowFrame("SoulBox/About", odds, Leave, new Panel(Style.PictureGroove) { Pad = new(8, 2), Content = [floors] });
    }

    static Chance ChanceOf(SoulBoxPrize[] alike, SKColor color)
    {
        decimal percent = alike.Sum(static prize => prize.Percent);
        return new(color, percent, () => new Column
        {
            Along = Align.Center,
            Items = Align.Center,
            Content =
            [
                new Row { Height = 36, Content = alike.Select(static prize => (Node)new IconView(RewardLook.Of(prize.Reward).Icon, 32)) },
                Words.Plain(Words.Amount(alike[0].Reward.itemCount), Style.BodyText, Align.Center),
                Words.Plain(Chance.Written(percent), Style.HeadingText, Align.Center),
            ],
        });
    }
}
