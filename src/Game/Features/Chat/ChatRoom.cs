using Tarnwick.Protocol;

namespace Tarnwick.Game.Features.Chat;

/// <summary>The four channels, from the player's own server out to the world.</summary>
public enum ChatRoom { Server, Language, Region, World }

/// <summary>What a channel is called by the server, and whether the settings leave it open.</summary>
public static class ChatRooms
{
    static ZtGameSetting Setting => ZtGameSetting.Ins;
    static SignedIn She => SignedIn.Ins;

    /// <summary>Languages without a channel of their own share one.</summary>
    static string Language => ChatChannels.Languages.Contains(TD.SpokenLanguage.Name) ? TD.SpokenLanguage.Name : ChatChannels.OtherLanguage;

    public static string Channel(this ChatRoom room) => room switch
    {
        ChatRoom.Server => ChatChannels.OfServer(She.iServerRegion, Language, She.iServerNo),
        ChatRoom.Language => ChatChannels.OfLanguage(She.iServerRegion, Language),
        ChatRoom.Region => ChatChannels.OfRegion(She.iServerRegion),
        _ => ChatChannels.World,
    };

    /// <summary>What the player calls it; the server's number belongs into its place.</summary>
    public static string Term(this ChatRoom room) => room switch
    {
        ChatRoom.Server => "Chat/Server",
        ChatRoom.Language => $"Language/{TD.SpokenLanguage.Name}",
        ChatRoom.Region => $"Region/{She.GetServerRegionName()}",
        _ => "Chat/World",
    };

    public static string Title(this ChatRoom room) => TextTable.Fill(TD.Text(room.Term()), She.iServerNo);

    public static bool IsOpen(this ChatRoom room) => room == ChatRoom.Server || Setting.i_chat_all_channel_on != 0 && room switch
    {
        ChatRoom.Language => IsOpenInRegion(
            Setting.i_chat_local_korea, Setting.i_chat_local_us, Setting.i_chat_local_japan, Setting.i_chat_local_taiwan,
            Setting.i_chat_local_asia, Setting.i_chat_local_europe, Setting.i_chat_local_global, Setting.i_chat_local_world),
        ChatRoom.Region => IsOpenInRegion(
            Setting.i_chat_region_korea, Setting.i_chat_region_us, Setting.i_chat_region_japan, Setting.i_chat_region_taiwan,
            Setting.i_chat_region_asia, Setting.i_chat_region_europe, Setting.i_chat_region_global, Setting.i_chat_region_world),
        _ => IsWorldOpen,
    };

    static bool IsWorldOpen => Language switch
    {
        "ENG" => Setting.i_chat_global_eng,
        "KOR" => Setting.i_chat_global_kor,
        "JPN" => Setting.i_chat_global_jpn,
        "GER" => Setting.i_chat_global_ger,
        "FRA" => Setting.i_chat_global_fra,
        "SPA" => Setting.i_chat_global_spa,
        "CHN" => Setting.i_chat_global_chn,
        "TWN" => Setting.i_chat_global_twn,
        _ => 0,
    } != 0;

    static bool IsOpenInRegion(params ReadOnlySpan<int> regions)
    {
        int region = She.iServerRegion - 1;
        return region < 0 || region >= regions.Length || regions[region] != 0;
    }
}
