namespace Tarnwick.Game.Battle;

/// <summary>
/// The party of one run of a side mode. It stands in for the player's own without ever being saved: store, cloud save and
/// presets keep hers.
/// </summary>
public sealed class RunParty
{
    int[]? _next;
    bool _isOut;

    public static RunParty Ins => RunningGame.Current.Get<RunParty>();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The leader and four supporters, -1 for nobody, who take the field when the next side mode is set.</summary>
    public void Send(int leader, params ReadOnlySpan<int> supporters) => _next = [leader, .. supporters];

    internal void FollowMode(DungeonType before, DungeonType now)
    {
        if (before == now && _next is null) return;
        int[]? party = now.IsCampaign() ? null : _next;
        _next = null;
        if (party is null && !_isOut) return;
        GiveBack();
        if (party != null) TakeField(party);
        Battle.Player.instance?.SetCharacter(Player.equippedCharacter.Value);
    }

    void TakeField(int[] party)
    {
        _isOut = true;
        Player.equippedCharacter.Borrow(party[0]);
        for (int place = 0; place < Player.subCharacterEquipArr.Length; place++)
            Player.subCharacterEquipArr[place].Borrow(place + 1 < party.Length ? party[place + 1] : -1);
    }

    void GiveBack()
    {
        if (!_isOut) return;
        _isOut = false;
        Player.equippedCharacter.GiveBack();
        foreach (var place in Player.subCharacterEquipArr) place.GiveBack();
    }
}
