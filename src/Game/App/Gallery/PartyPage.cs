/*
 * Borrows values into the unlock entries and the saved raid party, then builds one PartyForming
 * over that party and hands it to both stage and roster, so the two work on the same state.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A mode's party being formed from all heroines.</summary>
sealed class PartyPage : Node
{
    const float Road = 420;

    public PartyPage()
    {
        Fills = true;
        var player = DB_PlayerGameData.Ins;
        var saved = player.worldRaidFormingArr;
        foreach (var heroine in player.characterUnlockArr) heroine.Borrow(1);
        int[] members = [28, 12, 40, -1, 60];
        // Place indexes both arrays, so saved needs at least five entries.
        for (int place = 0; place < members.Length; place++) saved[place].Borrow(members[place]);
        var forming = new PartyForming(new(saved, static _ => true), static _ => { });
        Add(new PartyStage(forming, Road) { Fills = true, Land = 98 });
        Add(new Column { Fills = true, Pad = new(14), Along = Align.End, Content = [new PartyRoster(forming) { Height = 380 }] });
    }
}
