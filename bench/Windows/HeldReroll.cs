using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>Somebody holds the reroll of all values of a window. Nothing falls that would end the hold with a question.</summary>
sealed class HeldReroll : WindowFrames
{
    const int WarmUp = 600, Frames = 900, Rounds = 3, SR = 4;

    readonly PriceButton _reroll;
    readonly GoodsKind _purse;
    readonly Action _spoil;

    /// <param name="purse">Pays for the rolls.</param>
    /// <param name="spoil">Takes away the best grade.</param>
    HeldReroll(GameScenePopupIndex window, string? page, GoodsType purse, Action spoil) : base(paintsAtOnce: true)
    {
        var player = DB_PlayerGameData.Ins;
        (_purse, _spoil) = (GoodsKind.Of(purse), spoil);
        Veteran.GrowPetAndBoards(player);
        player.characterAwakeningArr[0].Value = 1000;
        _purse.Add(int.MaxValue * 100m);
        StartFight();
        PopupManager.instance.Popup(window, page);
        for (int i = 0; i < WarmUp; i++) Frame();
        Game.Scene.Root.Find<Toggle>("asks").Turn();
        _reroll = Game.Scene.Root.Find<PriceButton>("reroll");
    }

    /// <summary>The seven abilities of a set.</summary>
    public static double MeasureAbilities() =>
        Measure(static () => new(GameScenePopupIndex.EquipmentPopup, "Party/Abilities", GoodsType.Dice, static () =>
        {
            foreach (var place in DB_PlayerGameData.Ins.presetAbilityList[0]) place.Grade.Value = Math.Min(place.Grade.Value, SR);
        }));

    /// <summary>The ten stars of a growth board.</summary>
    public static double MeasureBoard() =>
        Measure(static () => new(GameScenePopupIndex.FightPopup, null, GoodsType.HeroCoin, static () =>
        {
            foreach (var star in WorldGrowth.FightingSoul.Places)
                if (star.Grade > SR) star.Set(0);
        }));

    /// <summary>Milliseconds that 99 of 100 frames stay below. The calmest round counts: what else the machine does isn't ours.</summary>
    static double Measure(Func<HeldReroll> hold)
    {
        using var reroll = hold();
        reroll.Roll();
        return Enumerable.Range(0, Rounds).Min(_ => Below(.99, reroll.Roll()));
    }

    double[] Roll()
    {
        decimal before = _purse.Amount;
        double[] frames = Play(Frames, HoldOn);
        if (_purse.Amount > before - Frames) throw new InvalidOperationException("Nothing is rolled.");
        return frames;
    }

    void HoldOn(int frame)
    {
        _spoil();
        if (_reroll.IsHeld) return;
        var box = _reroll.BoundsOnCanvas;
        Game.Scene.Input.PointerDown(new(box.MidX, box.MidY));
    }
}
