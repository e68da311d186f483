/*
 * Checks that the icon book knows the names that the game uses and that its pictures sit properly
 * in their boxes. The first test builds its names from the Goods text, from numbered families and
 * from the Icon enum, and only looks them up. The second goes the other way: it takes the names
 * that the book itself lists and has Fault draw each one. A name that is asked for but not listed
 * is therefore found by the first test and never drawn by the second.
 */
namespace Tarnwick.Art.Icons;

public class IconPicturesTests
{
    readonly IconPictures _icons = new();

    /// <summary>Goods and rewards; families with numbers follow below.</summary>
    const string Goods =
        """
        coin diamond heroCoin abilityDice enchantStone forestCoin eastCoin southCoin mercenaryCoin empireCoin otherworldCoin randomCoin
        warriorStone commanderStone wizardStone classStone seal warriorSoul commanderSoul wizardSoul heroSoul luckyBox exp mileage
        soulKey treasureIslandKey mineKey landOfTrialsKey cubeKey exploreKey characterTicket pickupTicket skillTicket weaponTicket accessoryTicket equipmentTicket
        cSummonTicket rSummonTicket srSummonTicket urSummonTicket urForestSummonTicket urEastSummonTicket urSouthSummonTicket urMercenaryTicket
        empireurTicket urEmpireSummonTicket urOtherWorldSummonTicket urOldSummonTicket rotationGoods rotationGoods2 bonusStatIcon adfree infinityBuff workpoint
        food_01 food_02 food_03 food_04 puriSoul tokenOfCourage fightSoul EquipMaterial EquipDust equipDust SetChangeTicket treeStone slateStone orbSoul orbStone orbDust
        EventCoin halfGameMoney mini2Coin mini3Coin mini4Coin eventPoint ClassEquipTicket ClassEquipReinforce bluePack redPack goldPack
        ui_menu_icon_cake_02 ui_menu_icon_cake_03 icon_common_25 BX_main_icon_wing_01 BX_ui_main_icon_lock_01 BX_fish_Map_00_F
        BX_ui_volume_sound_on BX_ui_volume_sound_off BX_ui_volume_bgm_on BX_ui_volume_bgm_off BX_ui_shop_package_bg_03
        """;

    [Fact]
    public void Finds_every_name_that_the_game_asks_for()
    {
        // Splitting at line ends as well as spaces lets the text wrap anywhere. In the families, a
        // format such as {0:00} pads the number, so 1 becomes 01, and doubled braces leave a
        // placeholder for Numbered: grade 3 gives "bx_set_3_{0}", then bx_set_3_1 to bx_set_3_10.
        var names = Goods.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries).Concat(
        [
            .. Numbered("Gun_{0}", 0, 27), .. Numbered("Ring_{0}", 0, 27), .. Numbered("ClassWeapon_{0}", 0, 23), .. Numbered("ClassAccessory_{0}", 0, 23),
            .. Numbered("Skill_{0}", 0, 23), .. Numbered("orb_{0}", 0, 5), .. Numbered("awakeningStar_{0}", 0, 10),
            .. Numbered("{0}a", 0, 6), .. Numbered("Item_0{0}", 0, 6), .. Numbered("{0}t", 0, 5), .. Numbered("{0}c", 0, 2), "0", "1", "3", "4", "5",
            .. Numbered("warrior{0}", 2, 5), .. Numbered("commander{0}", 2, 5), .. Numbered("wizard{0}", 2, 5),
            .. Numbered("bx_box{0}", 1, 4), .. Numbered("BX_ui_shop_box_0{0}", 4, 7), .. Numbered("BX_tailoring_sign_0{0}", 1, 4),
            .. Numbered("BX_random_box_icon_anvil_0{0}", 1, 7), .. Numbered("BX_random_box_icon_anvil_s_0{0}", 1, 7), .. Numbered("BX_random_box_icon_hammer_{0:00}", 1, 10),
            .. Numbered("BX_random_box_set_icon_0{0}", 1, 6), .. Numbered("BX_ui_random_box_bg_{0:00}", 1, 12), .. Numbered("BX_ui_content_{0:00}", 0, 10),
            .. Numbered("BX_ui_random_box_window_{0:00}", 8, 11), .. Numbered("BX_ui_random_box_bg_deco_{0:00}", 8, 11), "BX_ui_main_icon_deco_01", "BX_ui_main_icon_deco_01_01", "BX_ui_main_bg_14",
            .. Numbered("BX_ui_dungeon_icon_0{0}", 1, 7).Select(name => name.EndsWith("02") ? name + " 1" : name),
            .. Numbered("BX_pet_{0:00}_tile", 0, 11), .. Numbered("BX_pet_11_{0}_tile", 1, 11),
            .. Numbered("BX_fish_Map_00_{0}", 0, 5), .. Enumerable.Range(1, 4).SelectMany(place => Numbered($"BX_fish_Map_0{place}_{{0}}", 0, 23)),
            .. Enumerable.Range(1, 12).SelectMany(grade => Numbered($"bx_set_{grade}_{{0}}", 1, 10)),
            .. Enumerable.Range(0, 3).SelectMany(sector => Numbered($"itemimg{sector}_{{0}}", 0, 4)),
            .. Enum.GetValues<Icon>().Select(IconPictures.Name),
        ]);
        // Collects the missing names before asserting, so one run reports them all.
        var missing = names.Where(name => _icons.Find(name) is null).ToList();
        Assert.Empty(missing);
    }

    [Fact]
    public void Every_icon_fills_its_box_and_stays_inside()
    {
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        // The threads share _icons, so finding and painting must bear parallel calls; the faults
        // are sorted afterwards because they arrive in any order.
        Parallel.ForEach(_icons.Names, name =>
        {
            if (Fault(_icons.Find(name)!) is { } fault) faults.Add($"{name}: {fault}");
        });
        Assert.True(faults.IsEmpty, string.Join("\n", faults.Order()));
    }

    /// <summary>Draws with a margin around the box: what lands there would be cut off.</summary>
    static string? Fault(Picture picture)
    {
        const int margin = 4;
        // Halved because the picture is drawn at half size. A box of 128 by 128 becomes 64 by 64
        // inside a bitmap of 72 by 72, with 4 pixels of margin on each side.
        int width = (int)picture.Box.Width / 2, height = (int)picture.Box.Height / 2;
        using var bitmap = Pixels.Of(picture.Box, .5f, picture.Paint, margin);
        int inside = 0;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
            {
                // Faint pixels are passed over, so a soft shadow may reach the margin without
                // counting as cut.
                if (bitmap.GetPixel(x, y).Alpha < 90) continue;
                // No tolerance here: with the sizes above, only columns and rows 4 to 67 may be
                // covered.
                if (x < margin || y < margin || x >= margin + width || y >= margin + height) return "cut at an edge";
                inside++;
            }
        // A twelfth of the box must be covered, which is 341 pixels at 64 by 64.
        return inside < width * height / 12 ? "almost empty" : null;
    }

    /// <summary>
    /// Both ends are included, so 1 and 4 give four names.
    /// </summary>
    static IEnumerable<string> Numbered(string name, int from, int to) =>
        Enumerable.Range(from, to - from + 1).Select(number => string.Format(name, number));
}
