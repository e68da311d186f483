using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>The seven rewards for days with a purchase, in one row as wide as its place.</summary>
public sealed class PurchaseDaysPanel : Panel
{
    const float PanelHeight = 124;

    readonly Label _counted = new(Style.BodyText) { Name = "counted" };
    readonly RewardTile[] _tiles;

    public PurchaseDaysPanel() : base(Style.Card)
    {
        Name = "purchase days";
        Height = PanelHeight;
        int last = PurchaseDays.Rewards.Count;
        _tiles = [.. Enumerable.Range(1, last).Select(day => new RewardTile(() => Claim(day), isLow: true, isGolden: day == last) { Name = $"day {day}", Width = 0, Grow = 1 })];
        Add(new Row
        {
            Fills = true,
            Pad = new(14, 8),
            Gap = 8,
            Content =
            [
                new IconView(Icon.PurchaseDays, 60),
                new Column
                {
                    Width = 190,
                    Content =
                    [
                        Words.Term("PurchaseDays/Title", Style.HeadingText),
                        _counted,
                        new CountdownLabel(static () => PurchaseDays.SecondsLeft, Style.NoteText, Align.Start, "PurchaseDays/Left"),
                    ],
                },
                .. _tiles,
                Buttons.Help(static () => PopupManager.instance.Popup(GameScenePopupIndex.SevenBuyEventInfo)),
            ],
        });
        this.Follows(PurchaseDays.Changes, Write);
    }

    static void Claim(int day)
    {
        if (ZtGameSetting.Ins.i_seven_buy_can != 0) UI_PopUp.MakePopUp_OK(TD.Text("New/Popup_Notification"), TD.Text("New/Popup_Temporary_Inspection"), false);
        else if (PurchaseDays.Claim(day) is { } given) ItemEarnPopup.ShowPopup([given]);
    }

    void Write()
    {
        _counted.Text = TextTable.Fill(TD.Text("PurchaseDays/Counted"), PurchaseDays.Counted, _tiles.Length);
        for (int day = 1; day <= _tiles.Length; day++)
        {
            var state = day <= PurchaseDays.Claimed ? ClaimState.Taken : PurchaseDays.CanClaim(day) ? ClaimState.Ready : ClaimState.Counting;
            _tiles[day - 1].Show(PurchaseDays.Rewards[day - 1], state, TextTable.Fill(TD.Text("PurchaseDays/Day"), day));
        }
    }
}
