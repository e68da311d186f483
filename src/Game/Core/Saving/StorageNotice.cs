namespace Tarnwick.Game.Core;

/// <summary>Tells the player when her progress can't be kept. The game goes on meanwhile.</summary>
public sealed class StorageNotice : Node
{
    protected override void OnFrame()
    {
        if (DB_Pref.Store.TakeProblem() is { } problem)
            UI_PopUp.MakePopUp_ERROR(Scene.Terms["Storage/Title"], Scene.Terms["Storage/" + problem]);
    }
}
