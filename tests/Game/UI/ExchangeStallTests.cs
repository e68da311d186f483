namespace Tarnwick.Game.UI;

public class ExchangeStallTests
{
    [Fact]
    public void Sells_from_its_whole_tag_what_is_left_and_can_be_paid()
    {
        using var game = new HeadlessGame();
        var bought = new List<int>();
        var stall = game.Scene.Root.Add(new ExchangeStall(Style.Violet, bought.Add, "Gallery/TooLittle") { Fills = true });
        DB_PlayerGameData.Ins.diamond.Value = 100;
        stall.Show([
            Ware.Of(new(GoodsType.Dice, 5), new(GoodsType.Diamond, 100), new(1, 3)),
            Ware.Of(new(GoodsType.SoulKey, 1), new(GoodsType.Diamond, 100), new(0, 3)),
            Ware.Of(new(GoodsType.MineKey, 1), new(GoodsType.Diamond, 101)),
        ]);
        game.Run(.1);
        foreach (string name in new[] { "New/Item_Dice", "New/Item_SoulKey", "New/Item_MineKey" }) game.Click(game.Find<Node>(name).Find<Label>("name"));
        Assert.Equal([0], bought);
        Assert.Equal("Not enough points.", UI_Controller.Ins.LastToast);
    }
}
