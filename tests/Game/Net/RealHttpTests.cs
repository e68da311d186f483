using System.Net;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

namespace Tarnwick.Tests.Net;

public sealed class RealHttpTests
{
    [Fact]
    public void AGameSignsInAndSavesOverARealSocket()
    {
        var keys = ConnectionKeys.Fresh();
        using var server = new GameServer(new() { Keys = keys });
        using var door = new HttpDoor(server, IPAddress.Loopback, 0, keys);
        using var game = new HeadlessGame();
        using var line = new HttpLine(game.Scene);
        var client = ZtServerAction.Ins;
        client.Connect(door.Connection, line);
        Await(game, () => client.isCompleteFirstSetting);

        client.UID_GS = "guest";
        client.GAME_SERVICE_LOGINED = true;
        client.game_start_check_doing();
        Await(game, () => client.bLogined);
        client.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_QUEST_UNIQUE, true);
        client.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        Await(game, () => !client.isCloudSavingNow && DB_PlayerGameData.Ins.mailCount == 3);
    }

    static void Await(HeadlessGame game, Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        game.Scene.Step();
        return condition();
    }, TimeSpan.FromSeconds(20)));
}
