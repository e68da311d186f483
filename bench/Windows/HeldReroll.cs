using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>Somebody holds the reroll of all her abilities. Nothing falls that would end the hold with a question.</summary>
sealed class HeldReroll : WindowFrames
{
    const int WarmUp = 600, Frames = 900, Rounds = 3, SR = 4;

    readonly PriceButton _reroll;

    HeldReroll() : base(paintsAtOnce: true)
    {
        var player = DB_PlayerGameData.Ins;
        Veteran.Grow(player);
        player.abilityDice.Value = int.MaxValue;
        player.characterAwakeningArr[0].Value = 1000;
        StartFight();
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup, "Party/Abilities");
        for (int i = 0; i < WarmUp; i++) Frame();
        Game.Scene.Root.Find<Toggle>("asks").Turn();
        _reroll = Game.Scene.Root.Find<PriceButton>("reroll");
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below. The calmest round counts: what else the machine does isn't ours.</summary>
    public static double Measure()
    {
        using var reroll = new HeldReroll();
        reroll.Roll();
        return Enumerable.Range(0, Rounds).Min(_ => Below(.99, reroll.Roll()));
    }

    double[] Roll()
    {
        int dice = DB_PlayerGameData.Ins.abilityDice.Value;
        double[] frames = Play(Frames, HoldOn);
        if (DB_PlayerGameData.Ins.abilityDice.Value > dice - Frames) throw new InvalidOperationException("Nothing is rolled.");
        return frames;
    }

    void HoldOn(int frame)
    {
        foreach (var place in DB_PlayerGameData.Ins.presetAbilityList[0]) place.Grade.Value = Math.Min(place.Grade.Value, SR);
        if (_reroll.IsHeld) return;
        var box = _reroll.BoundsOnCanvas;
        Game.Scene.Input.PointerDown(new(box.MidX, box.MidY));
    }
}
