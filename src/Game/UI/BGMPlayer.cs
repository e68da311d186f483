namespace Tarnwick.Game.UI;

/// <summary>Chooses the music. Until there is any it stays silent.</summary>
public static partial class BGMPlayer
{
    /// <summary>The music of the present mode, or of the stage's world.</summary>
    public static void PlayMainBGM() { }

    public static void PlayMainBGM_Select() { }
}
