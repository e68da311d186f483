namespace Tarnwick.Game.Features.Chat;

/// <summary>Whom the player doesn't want to hear. The list is kept with her account, as long as the server allows.</summary>
public static class BlockedPlayers
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int Most => Math.Clamp(ZtGameSetting.Ins.i_chat_ignore_max, 0, Player.blockSave_Id.Length);

    public static (string Id, string Name)[] All =>
    [
        .. Enumerable.Range(0, Most).Select(static slot => (Id: Player.blockSave_Id[slot].Value ?? "", Name: Player.blockSave_Name[slot].Value ?? ""))
            .Where(static blocked => blocked.Id != ""),
    ];

    public static bool Contains(string id)
    {
        for (int slot = 0; slot < Most; slot++)
            if (Player.blockSave_Id[slot].Value == id) return true;
        return false;
    }

    /// <summary>Returns the term that tells what came of it.</summary>
    public static string Add(string id, string name)
    {
        var all = All;
        if (all.Length >= Most) return "New/Chat_Black_Full";
        if (Contains(id)) return "New/Chat_Black_Already";
        Save([.. all, (id, name)]);
        return "New/Chat_BlockDone";
    }

    public static void Remove(string id) => Save([.. All.Where(blocked => blocked.Id != id)]);

    static void Save((string Id, string Name)[] all) => DB_Pref.SaveTogether(() =>
    {
        for (int slot = 0; slot < Most; slot++)
            (Player.blockSave_Id[slot].Value, Player.blockSave_Name[slot].Value) = slot < all.Length ? all[slot] : ("", "");
    });
}
