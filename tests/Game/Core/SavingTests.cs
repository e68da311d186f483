/*
 * Checks when and under which key player data reaches the store. Setting a value writes it to the
 * store in memory, and a save makes it lasting; IsSaved tells whether writes are still waiting.
 * Numbers are saved after a count of writes and texts at once, but SaveTogether and a running game
 * step put both off until their end. Closing the game saves what is left.
 */
namespace Tarnwick.Game.Core;

public class SavingTests : CoreTest
{
    [Fact]
    public void A_value_is_stored_under_region_user_and_name()
    {
        // Reading a value gives its default and writes no key.
        Assert.Equal(1, Data.playerLevel.Value);
        Assert.Empty(Store.Keys);

        Data.playerLevel.Value = 7;
        SignIn(-1, "null");
        Data.fSelCha.Value = 3;
        Data.playSFX.Value = false;
        // Region and user stand in front of the name, as in 1, abc, pLv. The sound setting has
        // neither, so it is shared by all players on the device.
        Assert.Equal(["1abcpLv", "-1nullfSelCha", "playerSFX"], Store.Keys);
    }

    [Fact]
    public void A_loaded_value_stays_when_another_player_signs_in()
    {
        Data.diamond.Value = 10;
        Assert.Equal(10, Data.diamond.Value);
        SignIn(2, "else");
        // Data keeps what it has loaded, while a direct read already looks under the new player's
        // key and finds nothing.
        Assert.Equal(10, Data.diamond.Value);
        Assert.Equal(0, DB_Pref.GetPrefInt("dia", 0));
    }

    [Fact]
    public void Every_eleventh_counted_write_saves_and_texts_save_at_once()
    {
        for (int i = 1; i <= 10; i++) Data.diamond.Value = i;
        Assert.False(Store.IsSaved);
        Data.nickname.Value = "Elza";
        Assert.True(Store.IsSaved);
        // This is the eleventh counted write. It saves even though the nickname was saved just
        // before, so saving a text doesn't start the count again.
        Data.diamond.Value = 11;
        Assert.True(Store.IsSaved);
        Data.diamond.Value = 12;
        Assert.False(Store.IsSaved);
    }

    [Fact]
    public void Blocked_sets_write_nothing_but_adding_goes_on()
    {
        DB_Pref.FORCE_BLOCK_PREF_SAVE = true;
        Data.diamond.Value = 10;
        Data.nickname.Value = "Elza";
        // Adding ignores the block, so its key is the only one in the store.
        Assert.Equal(1, DB_Pref.AddPrefInt("saveVer", 1));
        Assert.Equal(["1abcsaveVer"], Store.Keys);
    }

    [Fact]
    public void Closing_the_game_saves()
    {
        string folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;
        // One write is far below the eleven that would save, so only closing the game can have
        // kept the 12.
        using (new HeadlessGame(new() { DataFolder = folder })) Data.diamond.Value = 12;
        using (new HeadlessGame(new() { DataFolder = folder })) Assert.Equal(12, Data.diamond.Value);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_player_whose_progress_cant_be_kept_is_told()
    {
        // A file stands where the data folder should be, so nothing can be written there.
        string file = Path.GetTempFileName();
        using (var game = new HeadlessGame(new() { DataFolder = file }))
        {
            game.Step();
            Assert.Contains("write-protected", Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open).Message);
        }
        File.Delete(file);
    }

    [Fact]
    public void A_name_never_given_is_no_text()
    {
        // Null means that no name was given. An empty name is a value of its own and must still be
        // one after the restart.
        Assert.Null(Data.nickname.Value);
        Data.nickname.Value = "";
        Restart();
        Assert.Equal("", Data.nickname.Value);
    }

    [Fact]
    public void What_belongs_together_is_saved_in_one_step()
    {
        DB_Pref.SaveTogether(() =>
        {
            // Thirty writes pass the limit of eleven twice, and the text would save at once, yet
            // nothing may be saved before the action ends.
            for (int i = 0; i < 30; i++) Data.diamond.Value = i;
            Data.nickname.Value = "Irina";
            Assert.False(Store.IsSaved);
        });
        Assert.True(Store.IsSaved);
    }

    [Fact]
    public void What_falls_due_inside_a_step_is_saved_at_its_end()
    {
        using var game = new HeadlessGame();
        // Posted so that it runs inside the game step below. Even the end of a nested SaveTogether
        // doesn't save there; only Flush does so at once.
        game.Scene.Post(static () =>
        {
            for (int i = 0; i < 30; i++) Data.diamond.Value = i;
            DB_Pref.SaveTogether(static () => Data.heroCoin.Value = 1);
            Data.nickname.Value = "Irina";
            Assert.False(Store.IsSaved);
            Store.Flush();
            Assert.True(Store.IsSaved);
            // Leaves a write waiting after the flush, so that the last check proves the save at
            // the end of the step.
            Data.nickname.Value = "Elza";
            Assert.False(Store.IsSaved);
        });
        game.Step();
        Assert.True(Store.IsSaved);
    }
}
