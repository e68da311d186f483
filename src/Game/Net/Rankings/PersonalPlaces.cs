namespace Tarnwick.Game.Net;

/// <summary>The player's own places on all boards at once, by the saved values that those rank.</summary>
public sealed class PersonalPlaces : Standings
{
    IReadOnlyDictionary<string, int> _places = new Dictionary<string, int>();

    /// <summary>0 without a place.</summary>
    public int this[string key] => _places.GetValueOrDefault(key);

    internal void Take(IReadOnlyDictionary<string, int> places)
    {
        _places = places;
        Arrive();
    }

    protected override void Ask() => ZtServerAction.Ins.ranking_get_personal_doing();
}
