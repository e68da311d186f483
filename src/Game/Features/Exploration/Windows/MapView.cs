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
    const float FlagSeconds = .3f, WalkSeconds = 1.2f, PartSeconds = .8f, FlagFalls = 70;

    readonly MapShape _shape;
    readonly Action _enter;
    readonly Node _air = new() { Width = MapShape.Width, Height = MapShape.Height, Pin = new(.5f, .5f) };
    MapGroundView? _ground;
    MapLayer? _clouds;
    Painting? _halo;
    LivingFigure? _heroine;
    PlaceBubble? _bubble;
    int _shownPlace = -1;

    /// <param name="enter">Opens the place where she stands.</param>
    public MapView(int map, Action enter) : base(20)
    {
        (_shape, _enter) = (MapShape.All[map], enter);
        Rim = Style.Plum;
        Fills = true;
        Add(new Panel(Style.DaySky) { Fills = true, Order = -2 });
        Add(_air);
        Add(new MapProgress(map) { Pin = _shape.LeadsLeft ? new(1, 0, -18, 18) : new(0, 0, 18, 18) });
        this.Follows([DB_PlayerGameData.Ins.exploreStageClearData, DB_PlayerGameData.Ins.equippedCharacter, Explorer.Key, DataChanged.OnLanguageChanged], Build);
    }

    /// <summary>Places won on this map.</summary>
    int Won => Math.Clamp(Explorer.Won / Explorer.StagesOfPlace - _shape.Map * Explorer.PlacesOfMap, 0, Explorer.PlacesOfMap);

    /// <summary>Where on this map she stands; nothing on a finished one that she has left.</summary>
    int? Here => Explorer.Place / Explorer.PlacesOfMap == _shape.Map ? Explorer.Place % Explorer.PlacesOfMap : null;

    protected override void OnHidden()
    {
        Scene.Pictures.Forget($"{MapPictures.Beginning}{_shape.Map}_");
        base.OnHidden();
    }

    protected override void OnFrame()
    {
        double now = Scene.Clock.RealTime;
        if (_clouds != null) _clouds.ShiftX = MathF.Round(Drift * MathF.Sin((float)(now / DriftSeconds % 1) * MathF.Tau));
        if (_halo != null) _halo.Alpha = .8f + .2f * MathF.Sin((float)(now / BreathSeconds % 1) * MathF.Tau);
    }

    void Build()
    {
        bool walks = _shownPlace >= 0 && Here is { } now && now == _shownPlace + 1;
        _ground?.Destroy();
        _air.DestroyKids();
        (_clouds, _halo, _heroine, _bubble) = (null, null, null, null);
        _ground = Add(new MapGroundView(_shape, Won, Math.Min(Won, Here ?? Won)) { Order = -1 });
        if (Here is { } here) Stand(here);
        if (walks) Walk(_shownPlace);
        _shownPlace = Here ?? -1;
    }

    void Stand(int here)
    {
        var at = _shape.Places[here];
        if (here < _shape.Places.Count - 1) _clouds = _air.Add(new MapLayer(MapPictures.Clouds(_shape.Map, here)));
        _halo = _air.Add(new Painting(static (ink, size) => PaintHalo(ink.Canvas, size)) { X = at.X - HaloSize / 2, Y = at.Y - HaloSize / 2, Width = HaloSize, Height = HaloSize });
        _heroine = _air.Add(new LivingFigure($"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle", HeroineSize) { X = at.X, Y = at.Y + 16, CastsShadow = true, Deed = Explorer.IsDone ? "cheer" : "idle" });
        _air.Add(new Button(Surface.None, _enter) { Name = "place", X = at.X - 80, Y = at.Y - 170, Width = 160, Height = 210 });
        _bubble = _air.Add(new PlaceBubble(Explorer.Place, BubbleSpot.Beside(at, [.. _shape.Places.Take(here)]), _enter));
    }

    /// <summary>A flag lands on the place that she has won, and she goes on to the next one. Nothing waits for that.</summary>
    void Walk(int from)
    {
        var clouds = _air.Add(new MapLayer(MapPictures.Clouds(_shape.Map, from)) { Order = 1 });
        clouds.FadeTo(0, PartSeconds).After(FlagSeconds + WalkSeconds).Then(clouds.Destroy);
        if (_ground!.Latest is { } flag)
        {
            flag.Flag.ShiftY = -FlagFalls;
            flag.Flag.ShiftTo(0, 0, FlagSeconds, Ease.OutBack);
        }
        foreach (var node in (Node[])[_heroine!, _halo!, _bubble!]) node.Order = 2;
        var way = _shape.Route(from, from + 1);
        var measure = new SKPathMeasure(way);
        var (x, y) = (_heroine!.X, _heroine.Y);
        _heroine.Deed = "walk";
        Put(0);
        _heroine.Change(WalkSeconds, Ease.InOutQuad, () => Put).After(FlagSeconds).Then(() =>
        {
            (_heroine.X, _heroine.Y, _heroine.Deed) = (x, y, "idle");
            measure.Dispose();
            way.Dispose();
        });
        _bubble!.Scale = 0;
        _bubble.ScaleTo(1, FlagSeconds, Ease.OutBack).After(FlagSeconds + WalkSeconds);

        void Put(float share)
        {
            var at = measure.GetPosition(share * measure.Length);
            (_heroine.X, _heroine.Y) = (at.X, at.Y + 16);
        }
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
