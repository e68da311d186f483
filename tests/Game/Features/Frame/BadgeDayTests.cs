using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Features.Shop;

namespace Tarnwick.Game.Features.Frame;

public sealed class BadgeDayTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly ServerInMemory _server = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Each deed, and each midnight, must raise what the badges listen to.</summary>
    [Fact]
    public void None_lags_behind_its_rule_over_two_days_of_gifts_and_purchases()
    {
        Begin(adFree: 2);
        for (int day = 0; day < 2; day++)
        {
            Check("a new day");
            foreach (var free in StoreProduct.All.Where(static product => product.Price.Ad != null || product.Price.IsFree)) free.Buy();
            Check("free packs");
            StoreProduct.Of(day == 0 ? "vardolin_fishing_daily" : "vardolin_month_supply").Buy();
            _game.Run(1);
            _game.Press(Key.Enter);
            _game.Run(1);
            Check("a subscription");
            new MailGrant([MailGift.Parse($"heroine.{20 + day}:1")]).Tell();
            Check("a heroine by mail");
            new MailGrant([MailGift.Parse($"skill.{day}:50")]).Tell();
            Check("skills by mail");
            _game.Clock.Pass(TimeSpan.FromSeconds(Today.Ins.SecondsLeft(ResetPeriod.Day) - 1));
            _game.Run(3);
        }
    }

    [Theory]
    [InlineData("Summon/Gear/Weapons/Ad")]
    [InlineData("Roulette")]
    [InlineData("Menu/Fishing/Energy")]
    public void What_only_has_to_rest_calls_by_itself(string name)
    {
        const int Minutes = 5, HalfOfEnergy = 15 * 1080;
        Begin(adFree: 0);
        Player.stageClearIndex.Value = ZtGameSetting.Ins.i_fishing_open_stg;
        Player.weaponAdsTime.Value = _game.Clock.UtcNow.LocalDateTime.AddMinutes(Minutes).Ticks;
        Player.rTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(Minutes * 60);
        Player.fishDayRec.Value = ZtTime.Ins.GetEpochTimeForDBSave(HalfOfEnergy + Minutes * 60);
        _game.Run(.1);
        var badge = GameManager.instance.redDotManager[name];
        Assert.False(badge.status);
        _game.Clock.Pass(TimeSpan.FromMinutes(Minutes));
        _game.Run(.1);
        Assert.True(badge.status);
    }

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    void Begin(int adFree)
    {
        _server.Serve(_game, "guest");
        Player.fSelCha.Value = Player.equippedCharacter.Value = 1;
        Player.questGuideNumber.Value = 254;
        Player.adFree.Value = adFree;
        _game.Game.Load(new MainScene());
        _game.Run(1);
    }

    void Check(string after)
    {
        _game.Step();
        var badges = GameManager.instance.redDotManager;
        bool[] shown = [.. badges.conditions.Select(static badge => badge.status)];
        badges.Review();
        _game.Step();
        Assert.Equal((after, ""), (after, string.Join(", ", badges.conditions.Where((badge, i) => badge.status != shown[i]).Select(static badge => badge.Name))));
        PopupManager.instance.HidePopupAll();
        _game.Run(.5);
    }
}
