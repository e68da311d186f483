using Tarnwick.Art.Monsters.Bosses;

namespace Tarnwick.Art.Monsters;

/// <summary>
/// Enemies, raid bosses and pets by name: "Sprites/Enemy/field/3", its hit twin "Sprites/Enemy/field/3_hit", "BX_pet_07".
/// An area in another tint is another folder: "field_1" to "field_6".
/// </summary>
public sealed class MonsterPictures : IPictureBook, IFigureBook
{
    /// <summary>Behind the name of a figure that is shown large: its outlines are finer.</summary>
    public const string Fine = "_fine";

    const string Root = "Sprites/Enemy/", HitTwin = "_hit", OpenedTreasure = Root + "treasure/0_dead", Unseen = Root + "worldraid/Opaque";

    static readonly Dictionary<string, Func<Figure>> Bosses = new()
    {
        [Root + "worldraid/RedDragon/RedDragon"] = RedDragon.Make,
        [Root + "worldraid/BlackDragon/BlackDragon"] = BlackDragon.Make,
        [Root + "worldraid/Necromancer/Necromancer"] = Necromancer.Make,
        [Root + "worldraid/IceEmpress/IceEmpress"] = IceEmpress.Make,
    };

    /// <summary>Each takes a third of a frame to measure, and the raid shows all of them at once.</summary>
    static readonly Dictionary<string, Lazy<Picture>> BossPictures =
        Bosses.ToDictionary(static boss => boss.Key, static boss => new Lazy<Picture>(() => Cutout.Fitting(canvas => FigureFilm.Paint(canvas, boss.Value(), "idle", 0))));

    readonly record struct Known(Creature Creature, int Tint, bool ToRight);

    public IEnumerable<string> Names =>
        Enemies().SelectMany(name => new[] { name, name + HitTwin }).Concat(Pets.All.Keys).Concat(Bosses.Keys).Append(OpenedTreasure).Append(Unseen);

    IEnumerable<string> IFigureBook.Names => Enemies().Concat(Pets.All.Keys).Concat(Bosses.Keys);

    public Picture? Find(string name)
    {
        if (name == Unseen) return Picture.Around(160, 160, _ => { });
        if (name == OpenedTreasure) return Still(new(SideCasts.OpenedTreasure, 0, false), Eyes.Closed);
        if (BossPictures.TryGetValue(name, out var boss)) return boss.Value;
        bool hit = name.EndsWith(HitTwin, StringComparison.Ordinal);
        return Look(hit ? name[..^HitTwin.Length] : name) is { } known ? Still(known, hit ? Eyes.Hurt : Eyes.Open) : null;
    }

    Figure? IFigureBook.Find(string name)
    {
        if (Bosses.TryGetValue(name, out var boss)) return boss();
        bool isFine = name.EndsWith(Fine, StringComparison.Ordinal);
        return Look(isFine ? name[..^Fine.Length] : name) is { } known ? MonsterFigure.Of(known.Creature, known.Tint, known.ToRight, isFine) : null;
    }

    /// <summary>Spares their first showing the wait. Any thread may do it.</summary>
    public static void MeasureBosses()
    {
        foreach (var boss in BossPictures.Values) _ = boss.Value;
    }

    /// <summary>The folder of an area's enemies in one of its seven tints.</summary>
    public static string Folder(string area, int tint) => tint == 0 ? area : $"{area}_{tint}";

    static Picture Still(Known known, Eyes eyes) =>
        Cutout.Fitting(canvas => known.Creature.Draw(canvas, known.Tint, eyes, known.ToRight));

    static IEnumerable<string> Enemies()
    {
        var tinted =
            from area in Casts.Areas
            from tint in Enumerable.Range(0, Coat.Tints)
            select (Folder: Folder(area.Key, tint), area.Value.Length);
        return tinted.Concat(SideCasts.All.Select(other => (Folder: other.Key, other.Value.Length)))
            .SelectMany(cast => Enumerable.Range(0, cast.Length).Select(body => $"{Root}{cast.Folder}/{body}"));
    }

    static Known? Look(string name)
    {
        if (Pets.All.TryGetValue(name, out var pet)) return new(pet, 0, true);
        if (!name.StartsWith(Root, StringComparison.Ordinal)) return null;
        string[] steps = name[Root.Length..].Split('/');
        if (steps.Length != 2 || !int.TryParse(steps[1], out int body)) return null;

        string[] folder = steps[0].Split('_');
        int tint = 0;
        if (folder.Length > 1 && !int.TryParse(folder[1], out tint) || tint < 0 || tint >= Coat.Tints) return null;
        if (!Casts.Areas.TryGetValue(folder[0], out var cast) && !SideCasts.All.TryGetValue(folder[0], out cast)) return null;
        return body < 0 || body >= cast.Length ? null : new(cast[body], tint, false);
    }
}
