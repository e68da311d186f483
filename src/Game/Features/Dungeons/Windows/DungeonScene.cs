using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The leader before who waits in a dungeon, what flies about there, and how long a run lasts.</summary>
sealed class DungeonScene : Node
{
    const float Road = .8f, Dweller = .7f, SecondsOfTurn = 40, SecondsBetweenHiccups = 2, Hop = 14, HopSeconds = .12f, Flight = 46, RaysSize = 660;

    /// <summary>Where goods hang in the air, from the dweller's feet, how large, and how they are turned.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] Pieces =
        [(-110, -160, 34, -20), (-56, -212, 40, 14), (24, -234, 44, -8), (96, -200, 38, 24), (138, -140, 32, -30), (-20, -172, 28, 40), (60, -164, 30, -14)];

    readonly KeyDungeon _dungeon;
    readonly Rays _rays = new() { X = -RaysSize / 2, Y = -RaysSize / 2, Width = RaysSize, Height = RaysSize, Alpha = .8f };
    readonly LivingFigure _leader, _dweller;
    readonly IconView[] _pieces;
    readonly Label _seconds = new(Style.BodyLight) { Name = "seconds" };
    readonly TimeLeft _newKeys = new(static () => (long)ZtTime.Ins.RestOfKoreanDay().TotalSeconds, "Dungeons/KeysIn", inTitle: true) { Pin = new(0, 1, 14, -10) };
    double _hiccupsAt;
    int _next;

    public DungeonScene(KeyDungeon dungeon)
    {
        _dungeon = dungeon;
        var stage = Add(new StageView(dungeon.Land, Road, zoom: .62f, rim: Style.White) { Fills = true });
        stage.Air.Add(new Node { Width = 0, Height = 0, Pin = new(Dweller, .5f), Content = [_rays] });
        _leader = stage.Stand("", .3f, .6f);
        string goods = GoodsKind.Of(dungeon.Run.Goods).Icon;
        _pieces = [.. Pieces.Select(piece => stage.Air.Add(new IconView(goods, piece.Size) { Rotation = piece.Turn, Pin = new(Dweller, Road, piece.X, piece.Y + piece.Size) }))];
        _dweller = stage.Stand(dungeon.Who, Dweller, dungeon.Size * 1.28f);
        Add(new Row { Pin = new(1, 0, -14, 14), Gap = 8, Content = [Extra(dungeon.Run.Bonus, goods), Pill(new IconView(Icon.Hourglass, 28), _seconds)] });
        Add(_newKeys);
    }

    public void Write()
    {
        var leader = CharacterInfoManager.instance.Leader;
        _leader.Who = $"{leader.index}_idle";
        _seconds.Term = _dungeon.Run.LastsByRank ? "Dungeons/SecondsOfRank" : "Dungeons/SecondsAWin";
        _seconds.Values = [_dungeon.Run.Seconds, leader.characterRank];
        _newKeys.Active = _dungeon.Run.Key.Value <= 0;
    }

    protected override void OnFrame()
    {
        double now = Scene.Clock.RealTime;
        _rays.Rotation = (float)(now / SecondsOfTurn % 1 * 360);
        if (now < _hiccupsAt) return;
        _hiccupsAt = now + SecondsBetweenHiccups;
        _dweller.ShiftTo(0, -Hop, HopSeconds).Then(() => _dweller.ShiftTo(0, 0, HopSeconds));
        var piece = _pieces[_next++ % _pieces.Length];
        piece.ShiftY = Flight;
        piece.ShiftTo(0, 0, SecondsBetweenHiccups / 2, Ease.OutBack);
    }

    static Panel? Extra(int bonus, string goods) => bonus == 0 ? null : Pill(new IconView(goods, 28), Words.Plain($"+{bonus}", Style.BodyLight));

    static Panel Pill(params Node[] content) => new(Style.Pill) { Height = 44, Pad = new(14, 0, 18, 0), Content = [new Row { Gap = 8, Content = content }] };
}
