using System.Text.Json.Nodes;

namespace Tarnwick.Server;

public sealed class MailTests : IDisposable
{
    readonly ServerCaller _player = new();

    public MailTests() => _player.SignIn();

    [Fact]
    public void A_claim_answers_the_same_until_it_is_confirmed()
    {
        string first = _player.Mails()[0]!["n"]!.ToString();
        Assert.Equal(1201, (int)_player.Data("mail_get_reward", ("mn", first))["rt"]!);
        Assert.Equal(1201, (int)_player.Data("mail_get_reward", ("mn", first))["rt"]!);
        Assert.Equal(2, _player.Mails().Count);

        _player.Data("mail_get_reward_check", ("mn", first));
        _player.Refused("mail_get_reward", ("mn", first));
    }

    [Fact]
    public void Recovery_reopens_only_what_never_arrived()
    {
        string[] numbers = [.. _player.Mails().Select(mail => mail!["n"]!.ToString())];
        foreach (string number in numbers) _player.Data("mail_get_reward", ("mn", number));
        _player.Data("mail_get_reward_check", ("mn", numbers[0]));

        Assert.Equal(1, (int)_player.Data("mail_recovery", ("gotMailNo1", numbers[0]), ("gotMailNo2", numbers[1]))["rc"]!);
        Assert.Equal(numbers[2], Assert.Single(_player.Mails())!["n"]!.ToString());
    }

    [Fact]
    public void Nobody_claims_anothers_mail()
    {
        var other = _player.Another("second");
        other.SignIn();
        other.Refused("mail_get_reward", ("mn", _player.Mails()[0]!["n"]!.ToString()));
    }

    [Theory]
    [InlineData("hellotarnwick", 1, 2)]
    [InlineData("FIRSTFROST", 3, 3)]
    [InlineData("' OR 1=1 --", 4, 4)]
    public void A_coupon_pays_once(string code, int first, int second)
    {
        Assert.Equal(first, (int)_player.Data("event_coupon_get_reward", ("cc", code))["t"]!);
        Assert.Equal(second, (int)_player.Data("event_coupon_get_reward", ("cc", code))["t"]!);
        Assert.Equal(first == 1 ? 4 : 3, _player.Mails().Count);
    }

    [Fact]
    public void A_receipt_brings_its_mail_once_however_often_it_is_shown()
    {
        const string sku = "vardolin_daily_s";
        string token = (string)_player.Data("payload_generate_v2", ("sku", sku))["order"]!;
        var other = _player.Another("second");
        other.SignIn();
        Assert.False((bool)Verify(other, sku, token)["RESULT"]!);
        for (int i = 0; i < 2; i++) Assert.True((bool)Verify(_player, sku, token)["RESULT"]!);
        var mail = _player.Mails()[^1]!;
        Assert.Equal((4, 2001, "일일 스페셜 패키지"), (_player.Mails().Count, (int)mail["t"]!, (string)mail["m"]!));
        Assert.False((bool)Verify(other, sku, token)["RESULT"]!);
        Assert.False((bool)Verify(_player, "vardolin_dia_06", token)["RESULT"]!);
        Assert.False((bool)Verify(_player, sku, "made.up.receipt")["RESULT"]!);
    }

    [Fact]
    public void An_order_that_the_server_has_noted_outlives_the_key_that_signed_it()
    {
        const string sku = "vardolin_daily_s";
        string token = (string)_player.Data("payload_generate_v2", ("sku", sku))["order"]!;
        string signedOtherwise = token[..(token.LastIndexOf('.') + 1)] + new string('0', 64);
        var other = _player.Another("second");
        other.SignIn();
        Assert.False((bool)Verify(other, sku, signedOtherwise)["RESULT"]!);
        for (int i = 0; i < 2; i++) Assert.True((bool)Verify(_player, sku, signedOtherwise)["RESULT"]!);
        Assert.Equal(4, _player.Mails().Count);
    }

    public void Dispose() => _player.Dispose();

    static JsonObject Verify(ServerCaller player, string sku, string token) =>
        player.Data("payload_verify_v2", ("lt", "KOR"), ("sku", sku), ("token", token));
}
