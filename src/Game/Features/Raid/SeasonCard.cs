/*
 * Shows the player's place in the last raid season, the prizes for it and the button that claims
 * them. Write does the work: it hides the card unless she took part, opens a board that is
 * missing, and derives texts, prizes and buttons from SeasonReward. The card follows no data
 * itself, so its owner has to call Write again after a change.
 */
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Her place in the last season and what it pays. It waits for that season's board.</summary>
sealed class SeasonCard : Panel
{
    readonly Label _place = new(Style.HeadingText) { Name = "last place" };
    readonly Row _prizes = new() { Height = 80, Gap = 8, Items = Align.Stretch };
    readonly ClaimPlace _claim = new(SeasonReward.Claim) { Name = "last season", Width = float.NaN, Height = 52 };
    readonly DeedButton _again = Buttons.Make("Kit/Again", Style.Sky, static () => SeasonReward.Board?.Open()).Sized(float.NaN, 52);
    SeasonPrize? _shown;

    public SeasonCard() : base(Style.ChosenCard) => Add(new Column
    {
        Pad = new(16, 10, 16, 12),
        Gap = 8,
        Content = [new Row { Gap = 8, Content = [_place.Growing(), Words.Term("Raid/LastSeason", Style.NoteText)] }, _prizes, _claim, _again],
    });

    public void Write()
    {
        Active = SeasonReward.IsOn && SeasonReward.WasThere;
        if (!Active || SeasonReward.Boss is not { } boss || SeasonReward.Board is not { } board) return;
        if (board.State == StandingsState.Missing) board.Open();
        // Null and 0 both read as no place in the text, since null > 0 is false; only null counts
        // as still unknown further down.
        int? place = SeasonReward.Place;
        (_place.Term, _place.Values) = (place > 0 ? "Raid/PlaceAgainst" : "Raid/NoPlaceAgainst", [TD.Text(boss.Name), place ?? 0]);
        Show(place is { } known ? SeasonReward.PrizeOf(known) : null);
        bool waits = SeasonReward.IsWaiting;
        Surface = ClaimPlace.CardOf(waits ? ClaimState.Ready : ClaimState.Taken);
        // The retry takes the place of the claim while a reward waits on a failed board, so one of
        // the two buttons stands at a time.
        _again.Active = waits && board.State == StandingsState.Failed;
        _claim.Active = !_again.Active;
        // The order matters: a reward that no longer waits is Taken whatever the place, then null
        // gives Counting, and a known place, even 0, gives Ready.
        _claim.Show(!waits ? ClaimState.Taken : place is null ? ClaimState.Counting : ClaimState.Ready, TD.Text("Raid/Asking"));
    }

    void Show(SeasonPrize? prize)
    {
        _prizes.Active = prize != null;
        // Without a prize the row is only hidden and _shown is kept, so the same prize coming back
        // needs no new panels.
        if (prize == _shown || prize is null) return;
        _shown = prize;
        _prizes.Refill(prize.Goods.Select(Prize));
    }

    static Panel Prize(GoodsAmount goods) => new(Style.Card)
    {
        Grow = 1,
        Tip = () => new GoodsTip(goods.Kind),
        Content =
        [
            new Column
            {
                Fills = true,
                Items = Align.Center,
                Along = Align.Center,
                Content =
                [
                    new IconView(GoodsKind.Of(goods.Kind).Icon, 42),
                    Words.Plain(GoodsLabel.Write(goods), Style.BodyText with { LineHeight = 1.1f }),
                ],
            },
        ],
    };
}
