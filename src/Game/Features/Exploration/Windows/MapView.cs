using Tarnwick.Art.Maps;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>
/// One map: what is won bears flags, what nobody has seen lies under clouds, and between them she stands where it goes on.
/// </summary>
sealed class MapView : RoundedView
{
    const float HeroineSize = .46f, Drift = 6, DriftSeconds = 8, BreathSeconds = 1.6f, HaloSize = 300;
    const float SecondsToAppear = .15f;

    /// <summary>She stands so far below where the road runs.</summary>
    public const float FeetBelow = 16;

    readonly MapShape _shape;
    readonly Action _enter;
    readonly Node _air = new() { Width = MapShape.Width, Height = MapShape.Height, Pin = new(.5f, .5f) };
    MapGroundView? _ground;
    MapLayer? _clouds, _parting;
    Painting? _halo;
    LivingFigure? _heroine;
    PlaceBubble? _bubble;
    int _shownPlace = -1;
    bool _isSeen;

    /// <param name="enter">Opens the place where she stands.</param>
    public MapView(int map, Action enter) : base(20)
    {
        (_shape, _enter) = (MapShape.All[map], enter);
        Rim = Style.Plum;
        Fills = true;
        var sea = MapPictures.Sea(map);
        Add(new Panel(new(sea, sea, 0)) { Fills = true, Order = -2 });
        Add(_air);
        Add(new MapProgress(map) { Pin = _shape.LeadsLeft ? new(1, 0, -18, 18) : new(0, 0, 18, 18) });
        this.Follows([DB_PlayerGameData.Ins.exploreStageClearData, DB_PlayerGameData.Ins.equippedCharacter, Explorer.Key, DataChanged.OnLanguageChanged], Build);
    }

    /// <summary>Places won on this map.</summary>
    int Won => Math.Clamp(Explorer.Won / Explorer.StagesOfPlace - _shape.Map * Explorer.PlacesOfMap, 0, Explorer.PlacesOfMap);

    /// <summary>Where on this map she stands; nothing on a finished one that she has left.</summary>
    int? Here => Explorer.Place / Explorer.PlacesOfMap == _shape.Map ? Explorer.Place % Explorer.PlacesOfMap : null;

    protected override void OnShown()
    {
        _isSeen = false;
        base.OnShown();
    }

    protected override void OnHidden()
    {
        Scene.Pictures.Forget($"{MapPictures.Beginning}{_shape.Map}_");
        base.OnHidden();
    }

    protected override void OnFrame()
    {
        if (!_isSeen && _ground != null) Appear(_ground);
        double now = Scene.Clock.RealTime;
        if (_clouds != null) _clouds.ShiftX = MathF.Round(Drift * MathF.Sin((float)(now / DriftSeconds % 1) * MathF.Tau));
        if (_halo != null) _halo.Alpha = .8f + .2f * MathF.Sin((float)(now / BreathSeconds % 1) * MathF.Tau);
    }

    /// <summary>Until the map is painted there is only the sea.</summary>
    void Appear(MapGroundView ground)
    {
        _isSeen = ground.IsPainted & (_clouds?.IsPainted ?? true) & (_parting?.IsPainted ?? true);
        ground.Alpha = _air.Alpha = 0;
        if (!_isSeen) return;
        ground.FadeTo(1, SecondsToAppear);
        _air.FadeTo(1, SecondsToAppear);
        if (_parting is null) return;
        MapWalk.Play(_shape, _shownPlace, _heroine!, ground.Latest!, _parting, _halo!, _bubble!);
        _parting = null;
    }

    void Build()
    {
        bool walks = _shownPlace >= 0 && Here is { } now && now == _shownPlace + 1;
        _ground?.Destroy();
        _air.DestroyKids();
        (_clouds, _parting, _halo, _heroine, _bubble) = (null, null, null, null, null);
        _ground = Add(new MapGroundView(_shape, Won, Math.Min(Won, Here ?? Won)) { Order = -1 });
        if (Here is { } here) Stand(here);
        if (walks) (_parting, _isSeen) = (_air.Add(new MapLayer(MapPictures.Clouds(_shape.Map, _shownPlace))), false);
        _shownPlace = Here ?? -1;
    }

    void Stand(int here)
    {
        var at = _shape.Places[here];
        if (here < _shape.Places.Count - 1) _clouds = _air.Add(new MapLayer(MapPictures.Clouds(_shape.Map, here)));
        _halo = _air.Add(new Painting(static (ink, size) => PaintHalo(ink.Canvas, size))
        {
            X = at.X - HaloSize / 2,
            Y = at.Y - HaloSize / 2,
            Width = HaloSize,
            Height = HaloSize,
        });
        _heroine = _air.Add(new LivingFigure($"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle", HeroineSize)
        {
            X = at.X,
            Y = at.Y + FeetBelow,
            CastsShadow = true,
            Deed = Explorer.IsDone ? "cheer" : "idle",
        });
        _air.Add(new Button(Surface.None, _enter) { Name = "place", X = at.X - 80, Y = at.Y - 170, Width = 160, Height = 210 });
        _bubble = _air.Add(new PlaceBubble(Explorer.Place, BubbleSpot.Beside(at, [.. _shape.Places.Take(here)]), _enter));
    }

    static void PaintHalo(SKCanvas canvas, SKSize size)
    {
        float x = size.Width / 2, y = size.Height / 2, low = y + 18;
        canvas.DrawCircle(x, y, x, Pens.Glow(Style.StarLit.WithAlpha(225), x, y, x));
        canvas.DrawOval(x, low, 74, 28, Pens.Fill(Style.Honey.WithAlpha(120)));
        canvas.DrawOval(x, low, 74, 28, Pens.Stroke(Style.White, 9));
        canvas.DrawOval(x, low, 74, 28, Pens.Stroke(Style.Honey, 5));
    }
}
