using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>A way to draw a heroine of the highest rank, with luck of its own.</summary>
public sealed class URDraw
{
    /// <summary>From so many heroines on, nobody has to come before her turn any more.</summary>
    public const int AllInTurn = 88;

    static readonly Dictionary<string, URDraw> Named =
        GameTable.Open("ur-draws.csv").Read(static row => (Name: row.Text("draw"), Draw: new URDraw(row))).ToDictionary(static row => row.Name, static row => row.Draw);

    readonly NamedAmount _seedValue, _seedCount;
    readonly CharacterTeam? _team;
    readonly int[] _early, _without;
    readonly int? _below;

    URDraw(CsvRow row)
    {
        (_seedValue, _seedCount) = (new(row, "seedValue"), new(row, "seedCount"));
        _team = row.Has("team") ? row.Enum<CharacterTeam>("team") : null;
        _early = [.. row.List("early").Select(int.Parse)];
        _without = [.. row.List("without").Select(int.Parse), .. HeroineDraw.NeverDrawn];
        _below = row.Has("below") ? row.Int("below") : null;
    }

    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <param name="name">As ur-draws.csv has it: "any", a team, or one of the occasions that have their own luck.</param>
    public static URDraw Of(string name) => Named[name];

    /// <summary>The number of the heroine who comes.</summary>
    public int Next()
    {
        using var draws = new DrawRow((DB_PrefInt)_seedValue.Value!, (DB_PrefInt)_seedCount.Value!);
        return Next(draws);
    }

    /// <summary>Draws with the luck of something else.</summary>
    /// <param name="without">Who else mustn't come.</param>
    public int Next(DrawRow draws, params int[] without)
    {
        int open = _below ?? Settings.i_max_ur_no;
        if (_early.Length == 0 || open >= AllInTurn) return HeroineDraw.Next(draws, Settings.i_character_opennum, open, Fits);

        // those before their turn stand behind the last who is out
        int end = open + _early.Length, drawn = HeroineDraw.Next(draws, end, end, Fits);
        return drawn >= open && drawn < end ? _early[drawn - open] : drawn;

        bool Fits(CharacterInfo heroine) => heroine.characterRank == CharacterRank.UR && (_team is null || heroine.characterTeam == _team)
            && !_without.Contains(heroine.index) && !without.Contains(heroine.index);
    }
}
