using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Features.Shop;

namespace Tarnwick.Tests.Game.Features.Badges;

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

    [Fact]
    public void An_ad_that_pays_draws_calls_again_when_it_has_rested()
    {
        Begin(adFree: 0);
        Player.weaponAdsTime.Value = _game.Clock.UtcNow.LocalDateTime.AddMinutes(5).Ticks;
        _game.Run(.1);
        var badge = GameManager.instance.redDotManager["Summon/Gear/Weapons/Ad"];
        Assert.False(badge.status);
        _game.Clock.Pass(TimeSpan.FromMinutes(5));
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
