namespace Tarnwick.Game.Battle;

/// <summary>Names the music that fits a scene. Of those that are shown the one of highest priority decides.</summary>
public sealed class BGMPlayer : Node
{
    const float MainVolume = .8f;

    /// <summary>From the lowest priority to the highest.</summary>
    public static PriorityList<BGMPlayer> bgmPlayerList => RunningGame.Current.Get<PriorityList<BGMPlayer>>();

    public double priority { get; init; }
    public float startTime { get; init; }
    public float volume { get; init; } = MainVolume;

    /// <summary>The scene's own music; empty where only <see cref="PlayMainBGM"/> decides.</summary>
    public string titleClipPath { get; init; } = "Sounds/BGM/Title";

    // the worlds' first lands are other ones than the names of these say
    public string forestClipPath { get; init; } = "Sounds/BGM/World_Field";
    public string beachClipPath { get; init; } = "Sounds/BGM/World_Forest";
    public string caveClipPath { get; init; } = "Sounds/BGM/World_Desert";
    public string ancientTempleClipPath { get; init; } = "Sounds/BGM/World_Snow";
    public string skyscraperClipPath { get; init; } = "Sounds/BGM/World_Volcano";
    public string ruinCityClipPath { get; init; } = "Sounds/BGM/World_Sea";
    public string mainSceneClipPath { get; init; } = "Sounds/BGM/Main";
    public string dungeonClipPath { get; init; } = "Sounds/BGM/Dungeon";
    public string raidClipPath { get; init; } = "Sounds/BGM/Raid";

    internal string ClipOfWorld
    {
        get
        {
            string[] worlds = [forestClipPath, beachClipPath, caveClipPath, ancientTempleClipPath, skyscraperClipPath, ruinCityClipPath];
            int world = DB_PlayerGameData.Ins.currentStageIndex.Value / StageManager.StagesOfWorld;
            return world < worlds.Length ? worlds[world] : mainSceneClipPath;
        }
    }

    string MainClip => BattleMode.Of(CurrentFight.Ins.dungeonType).MusicOf(this);

    static BGMPlayer? Current => bgmPlayerList.PeekLast();

    /// <summary>The music of the present mode, or of the stage's world. It runs on unheard where the player wants no music.</summary>
    public static void PlayMainBGM()
    {
        // the fight goes on behind, but not its music
        if (SoundManager.IsPlayingAside) BGMManager.instance.GoOn();
        else if (Current is { } player) BGMManager.instance.PlayBGM(player.MainClip, player.startTime, MainVolume);
    }

    /// <summary>The music of the first heroine's choice.</summary>
    public static void PlayMainBGM_Select()
    {
        if (Current is { } player) BGMManager.instance.PlayBGM(player.caveClipPath, player.startTime, MainVolume);
    }

    /// <summary>The own music of the scene that decides now.</summary>
    public static void PlayBGM()
    {
        if (Current is not { titleClipPath: not "" } player) return;
        if (DB_PlayerGameData.Ins.playBGM.Value || EnergySavingParent.energySaveMode)
            BGMManager.instance.PlayBGM(player.titleClipPath, player.startTime, player.volume);
    }

    protected override void OnShown()
    {
        bgmPlayerList.Enqueue(priority, this);
        PlayBGM();
    }

    protected override void OnHidden()
    {
        bgmPlayerList.RemoveValue(this);
        PlayBGM();
    }
}
