using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A score that pays once in the two weeks of its game. Rows, badges and claims ask the same rule.</summary>
public sealed class MiniGameMission
{
    static readonly ILookup<string, CsvRow> Table = GameTable.Open("mini-game-missions.csv").Rows.ToLookup(static row => row.Text("game"));

    readonly MiniGame _game;
    readonly NamedAmount _claimed;
    readonly MailGift _gift;

    MiniGameMission(MiniGame game, string claims, CsvRow row)
    {
        _game = game;
        _claimed = new($"{claims}.{row.Int("claim")}");
        _gift = row.Read("gift", MailGift.Parse);
        IsOfBest = row.Text("of") == "Best";
        Goal = row.Int("goal");
    }

    /// <summary>One game must reach it; else all of them together.</summary>
    public bool IsOfBest { get; }

    public int Goal { get; }

    public int Now => IsOfBest ? _game.Best : _game.Total;

    /// <summary>Who will be drawn is still open.</summary>
    public ItemEarnDataContainer Reward => _gift.Promised;

    public ClaimState State => _claimed.Value!.Amount > 0 ? ClaimState.Taken : Now >= Goal ? ClaimState.Ready : ClaimState.Counting;

    public Watched Changes => _claimed.Value!.Changes;

    internal static MiniGameMission[] Of(MiniGame game, string claims) => [.. Table[game.Name].Select(row => new MiniGameMission(game, claims, row))];

    public bool Claim() => Claim([this]);

    /// <summary>Pays those that are reached; false if none is.</summary>
    public static bool Claim(IEnumerable<MiniGameMission> missions)
    {
        List<MailGrant> grants = [];
        DB_Pref.SaveTogether(() => grants.AddRange(missions.Where(static mission => mission.State == ClaimState.Ready).Select(static mission => mission.Pay())));
        if (grants.Count == 0) return false;
        foreach (var grant in grants) grant.Tell();
        ItemEarnPopup.ShowPopup([.. grants.SelectMany(static grant => grant.Rewards)]);
        GlobalEventModule.EmitEvent(DataChanged.OnChallengeChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnHalfMiniEventMissionChanged);
        return true;
    }

    MailGrant Pay()
    {
        _claimed.Value!.Amount++;
        return new([_gift]);
    }
}
