using System.Collections.Concurrent;
using Tarnwick.Game.Data;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

public class GamePicturesTests
{
    const float Side = 20;

    /// <summary>Names that are made of a beginning, a number and an end.</summary>
    static readonly (string Name, int From, int To)[] Numbered =
    [
        ("{0}_idle", 0, 115), ("{0}_0", 0, 115), ("{0}_2", 0, 115), ("{0}_Sub", 0, 115), ("{0}_Full", 0, 115), ("{0}_Cut", 0, 115), ("{0}_Illust", 0, 115),
        ("{0}_idle_s", 0, 115), ("31_move{0}", 0, 5), ("Sprites/Character/{0}/0", 28, 28), ("card_{0}", 0, 115), ("back_{0}", 0, 3), ("BX_ui_character_nonebg_full_{0}", 0, 3),
        ("{0}_Full", 999, 999), ("BX_ui_character_nonebg_full_{0}", 999, 999), ("BX_ui_character_nonebg_full_{0}_size", 0, 0), ("BX_ui_character_nonebg_full_{0}_01", 66, 66),
        ("Gun_{0}", 0, 27), ("Ring_{0}", 0, 27), ("Skill_{0}", 0, 23), ("orb_{0}", 0, 5), ("awakeningStar_{0}", 0, 10), ("{0}a", 0, 6), ("{0}c", 0, 2), ("{0}t", 0, 5),
        ("Item_0{0}", 0, 6), ("diamondPack{0}", 1, 7), ("BX_random_box_set_icon_0{0}", 1, 6), ("BX_tailoring_sign_0{0}", 1, 4),
        ("BX_fish_Map_00_{0}", 0, 5), ("BX_fish_Map_01_{0}", 0, 23), ("BX_fish_Map_02_{0}", 0, 23), ("BX_fish_Map_03_{0}", 0, 23), ("BX_fish_Map_04_{0}", 0, 23),
        ("BX_pet_0{0}", 0, 9), ("BX_pet_{0}", 10, 11), ("BX_pet_11_{0}", 1, 11),
        ("Sprites/Background/{0}", 0, 12), ("BX_ui_dungeon_flag_{0}", 1, 91), ("BX_ui_day_dungeon_bg_0{0}", 1, 6), ("BX_ui_main_raid_map_0{0}", 1, 6),
        ("Sprites/Enemy/field/{0}", 0, 11), ("Sprites/Enemy/soultower/{0}_hit", 0, 11), ("Sprites/Enemy/madfield_6/{0}", 0, 11), ("backdrop/{0}/sky", 0, 0),
    ];

    [Fact]
    public void Every_name_that_tables_and_rules_give_is_a_picture_that_shows_something()
    {
        var faults = new ConcurrentBag<string>();
        var names = InTables().Concat(Numbered.SelectMany(static family => Enumerable.Range(family.From, family.To - family.From + 1).Select(number => string.Format(family.Name, number))));
        Parallel.ForEach(names.Distinct(), name =>
        {
            var picture = GamePictures.Books.Select(book => book.Find(name)).FirstOrDefault(static found => found != null);
            if (picture is null) faults.Add($"{name} is in no book");
            else if (IsEmpty(picture)) faults.Add($"{name} is empty");
        });
        Assert.Empty(faults.Order());
    }

    /// <summary>What stands in a column for a sprite or an icon. "{i}" is the number of the thing itself.</summary>
    static IEnumerable<string> InTables() =>
        from file in typeof(GameTable).Assembly.GetManifestResourceNames()
        where file.StartsWith("Data/") && file.EndsWith(".csv")
        let table = GameTable.Open(file["Data/".Length..])
        from column in table.Columns
        where column.EndsWith("sprite", StringComparison.OrdinalIgnoreCase) || column.EndsWith("icon", StringComparison.OrdinalIgnoreCase)
        from row in table.Rows
        from name in row.Text(column).Replace("{i}", "7").Split(';')
        where name != ""
        select name;

    static bool IsEmpty(Picture picture)
    {
        float scale = Side / Math.Max(picture.Box.Width, picture.Box.Height);
        using var bitmap = Pixels.Of(picture.Box, scale, picture.Paint);
        return bitmap.Pixels.Count(static pixel => pixel.Alpha > 100) < 12;
    }
}
