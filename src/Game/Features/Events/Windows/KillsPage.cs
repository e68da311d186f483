using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

/// <summary>The day's kills light lanterns. Each has a gift, and another one for an ad.</summary>
sealed class KillsPage : Node
{
    const int OnOneString = 6;
    const float FirstString = 0, Between = 338;

    readonly (GiftTag Free, GiftTag ByAd)[] _tags;
    readonly LanternString[] _strings;
    readonly FairFoot _foot;

    public KillsPage()
    {
        Fills = true;
        _tags = [.. KillsOfDay.Free.Rows.Select(static (_, row) => (
            new GiftTag(() => KillsOfDay.Claim(row)) { Name = $"free {row}" },
            new GiftTag(() => KillsOfDay.ClaimByAd(row), isByAd: true) { Name = $"ad {row}" }))];
        _strings = [.. Enumerable.Range(0, _tags.Length / OnOneString).Select(MakeString)];
        _foot = new FairFoot(IconPictures.Name(Icon.Slash), "Events/BeginAnew", KillsOfDay.ClaimAll);
        var fair = Add(new EveningFair(new Column { Fills = true, Pad = new(0, FirstString, 0, 0), Content = _strings }, _foot));
        foreach (var lanterns in _strings) lanterns.Lit += fair.Duck;
        this.Follows(KillsOfDay.Changes, Write);
    }

    LanternString MakeString(int number) =>
        new(OnOneString, i => new Row { Gap = 8, Content = [_tags[number * OnOneString + i].Free, _tags[number * OnOneString + i].ByAd] }) { Height = Between };

    void Write()
    {
        var goals = KillsOfDay.Free.Rows;
        int kills = KillsOfDay.Count, reached = 0;
        for (int row = 0; row < _tags.Length; row++)
        {
            bool isLit = kills >= goals[row].Goal;
            if (isLit) reached++;
            _strings[row / OnOneString].Show(row % OnOneString, Words.Whole(goals[row].Goal), isLit);
            Show(_tags[row].Free, KillsOfDay.Free, row);
            Show(_tags[row].ByAd, KillsOfDay.ByAd, row);
        }
        long goal = goals[Math.Min(reached, goals.Count - 1)].Goal, before = reached > 0 ? goals[reached - 1].Goal : 0;
        _foot.Show(Words.Whole(kills), "Events/KillsToday", reached < goals.Count ? (float)(kills - before) / (goal - before) : 1, KillsOfDay.Waiting);
        if (reached < goals.Count) _foot.Tell("Events/NextLantern", Words.Whole(goal - kills));
        else _foot.Tell("Events/AllLit");
    }

    static void Show(GiftTag tag, RewardTrack track, int row) => tag.Show(track.Rows[row].Rewards[0], track.StateOf(row), row == track.Claimed);
}
