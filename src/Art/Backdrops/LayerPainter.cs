/*
 * Make lists five layers, and Layer wraps the paint method of each in a picture clipped to its own
 * box. The sky is painted directly by PaintSky; the other four pass through Graded, which applies
 * the hour's colour filter and, for far and middle, a haze. Bands of land go through Grow, which
 * picks places, and Stand, which draws a prop and repeats it across the seam of the tile. Places
 * are drawn from seeds made of index alone, so they stay put from hour to hour, while turn selects
 * the landmark and is handed to the hills of Far and Middle.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>
/// Makes the layers of one land at one hour. Nothing here has an outline: outlines belong to what the player
/// watches. What lies far fades towards the colour of the horizon.
/// </summary>
public sealed class LayerPainter(Land land, Hour hour, int index, int turn)
{
    const float Width = Backdrop.Width, Shore = 686, FadeOfLight = 120;

    SKColor SkyTop => Between(land.SkyTop, hour.SkyTop);
    SKColor SkyMiddle => Between(land.SkyMiddle, hour.SkyMiddle);
    SKColor SkyLow => Between(land.SkyLow, hour.SkyLow);

    public Backdrop Make() => new(
    [
        Layer("sky", Sky.Width, 0, 650, .03f, true, PaintSky),
        Layer("far", Width, 60, 650, .12f, false, canvas => Graded(canvas, .44f, 420, 640, PaintFar)),
        Layer("middle", Width, 200, 690, .3f, false, canvas => Graded(canvas, .2f, 480, 690, PaintMiddle)),
        Layer("road", Width, Shore, Backdrop.Height, 1, true, canvas => Graded(canvas, 0, 0, 0, PaintRoad)),
        Layer("near", Width, 150, 722, .6f, false, canvas => Graded(canvas, 0, 0, 0, PaintNear)),
    ]);

    /// <summary>
    /// Spreads the landmarks of different indices over 420 to 1519 without chance, for an index of
    /// zero or more: index 3 gives 1401 % 1100 = 301, hence 721.
    /// </summary>
    public static float LandmarkX(int index) => 420 + index * 467 % 1100;

    BackdropLayer Layer(string name, float width, float top, float bottom, float speed, bool opaque, Action<SKCanvas> paint)
    {
        var box = new SKRect(0, top, width, bottom);
        return new($"backdrop/{index}/{name}", new Picture(box, new SKPoint(0, top), canvas =>
        {
            canvas.Save();
            canvas.ClipRect(new SKRect(0, top, width + 4, bottom + 4));
            paint(canvas);
            canvas.Restore();
        }), speed, top, opaque);
    }

    /// <summary>
    /// A plain hour keeps the land's own colour untouched. Otherwise the weight grows with Open: 1
    /// gives .96, the cave's .3 gives .372, and even 0 would leave .12 of the hour.
    /// </summary>
    SKColor Between(uint own, uint other) =>
        hour.IsPlain ? Colors.Hex(own) : Colors.Mix(Colors.Hex(own), Colors.Hex(other), land.Open * .84f + .12f);

    void PaintSky(SKCanvas canvas)
    {
        SKColor[] colors = [SkyTop, SkyMiddle, SkyLow];
        using (var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 630), colors, [0, .56f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = shader })
            canvas.DrawRect(0, 0, Sky.Width + 8, 660, paint);

        var sky = new Sky(new Ink(canvas) { Line = 0, Relief = 0 }, SkyMiddle, SkyLow, Colors.Hex(hour.Light), index * 7 + 1);
        if (land.Open > .5f)
        {
            PaintHeaven(sky);
            // a taller canvas shows the sky's own colour above the tile, and no light may end there
            canvas.DrawRect(0, 0, Sky.Width + 8, FadeOfLight, Pens.Ramp(SkyTop, SkyTop.WithAlpha(0), 0, FadeOfLight));
        }
        bool rains = hour.Rain && land.Open > .5f;
        if (rains) sky.Banks(SkyTop);
        // The land's own sky is drawn into one layer, so filter and opacity act on it as a whole.
        // In rain it drops to 120 of 255, which lets the cloud banks painted before it show
        // through.
        using (var grade = hour.Grade())
        using (var light = new SKPaint { ColorFilter = grade, Color = SKColors.White.WithAlpha((byte)(rains ? 120 : 255)) })
        {
            canvas.SaveLayer(light);
            land.Sky(sky);
            canvas.Restore();
        }
        if (rains) sky.Rain();
    }

    void PaintHeaven(Sky sky)
    {
        bool own = hour.IsPlain;
        // The land decides at a plain hour or when it allows no light at all; in the remaining
        // cases the hour does. None matches no case of the switch below, though stars and aurora
        // may still appear.
        var heaven = own || land.Heaven == Heaven.None ? land.Heaven : hour.Heaven;
        if (hour.Stars || heaven == Heaven.Moon) sky.Stars();
        if (hour.Aurora) sky.Aurora();
        float x = 700 + index * 373 % 1000;
        switch (heaven)
        {
            case Heaven.Sun: sky.Sun(x, 180 + index * 31 % 90, 56); break;
            case Heaven.LowSun: sky.Sun(x, 420, 104); break;
            case Heaven.Moon: sky.Moon(x, 190, 70); break;
        }
    }

    void PaintFar(Ink ink)
    {
        Stretch(ink, land.Far, 628, 1);
        Stand(ink, land.Landmarks[turn % land.Landmarks.Length], LandmarkX(index), 636, .92f, Colors.Hex(land.Middle.Color).Lit(.1f));
        Terrain.Hill(ink, Ridges.Rolling, 628, 24, Colors.Mix(Colors.Hex(land.Far.Color), Colors.Hex(land.Middle.Color), .6f), .37f);
    }

    void PaintMiddle(Ink ink)
    {
        Stretch(ink, land.Middle, 648, 2);
        Terrain.Hill(ink, Ridges.Flat, 660, 18, Colors.Hex(land.Middle.Color).Shaded(.04f), .41f);
    }

    void PaintNear(Ink ink)
    {
        Grow(ink, land.Near, Shore - 14, 3);
        Terrain.Hill(ink, land.Near.Ridge, Shore - 2, land.Near.Rise, Colors.Hex(land.Near.Color), .2f, 20);
    }

    void Stretch(Ink ink, Band band, float foot, int salt)
    {
        Terrain.Hill(ink, band.Ridge, foot - band.Rise * .1f, band.Rise, Colors.Hex(band.Color), turn * .13f);
        Grow(ink, band, foot, salt);
    }

    void Grow(Ink ink, Band band, float foot, int salt)
    {
        // The fixed seed makes a repaint give the same scenery. One generator serves the whole
        // band, so a changed count also moves the growths listed after it.
        var dice = new Random(index * 31 + salt * 101);
        var color = Colors.Hex(band.Color);
        var places = new List<(float X, float Y, float Scale, Prop Prop)>();
        foreach (var growth in band.Growths)
            for (int i = 0; i < growth.Count; i++)
                places.Add(growth.Even ? ((i + .5f) * Width / growth.Count, foot, growth.Scale, growth.Prop) : Grown(growth, i));
        // Sorted so that what stands lower, and thus nearer, covers what stands higher up.
        foreach (var (x, y, scale, prop) in places.OrderBy(place => place.Y))
            Stand(ink, prop, x, y, scale, color);

        (float X, float Y, float Scale, Prop Prop) Grown(Growth growth, int i)
        {
            // Each prop stays within the middle .7 of its own slot, so neighbours keep apart: with
            // Count 4 the first lands between .0375 and .2125 of the width. Its foot lies up to 14
            // above the band's.
            float x = (i + .15f + dice.NextSingle() * .7f) * Width / growth.Count, y = foot - 14 + dice.NextSingle() * 14;
            return (x, y, growth.Scale * (.82f + dice.NextSingle() * .4f), growth.Prop);
        }
    }

    /// <summary>What crosses an end of the tile appears at the other end too.</summary>
    static void Stand(Ink ink, Prop prop, float x, float y, float scale, SKColor color)
    {
        void Draw(float left) => ink.At(left, y, 0, scale, () => prop(ink, color));
        Draw(x);
        // The 480 is the reach allowed to a prop; one that extends farther from its centre would
        // be cut at the seam.
        if (x < 480) Draw(x + Width);
        if (x > Width - 480) Draw(x - Width);
    }

    void PaintRoad(Ink ink)
    {
        SKColor grass = Colors.Hex(land.Floor.Grass), road = Colors.Hex(land.Floor.Road);
        const float Top = 738, Bottom = 876;
        ink.Canvas.DrawRect(0, Shore, Width + 8, 404, Pens.Ramp(grass.Lit(.1f), grass, Shore, Top));
        Terrain.Ribbon(ink, Top - 5, Bottom + 14, road.Shaded(.24f));
        Terrain.Ribbon(ink, Top + 2, Bottom, road);
        ink.Canvas.Save();
        ink.Canvas.ClipRect(new SKRect(0, Top + 6, Width + 8, Bottom - 4));
        land.Floor.Paving(ink, road, Top, Bottom);
        ink.Canvas.Restore();
        Terrain.Meadow(ink, grass, Bottom + 20);
        Roadside(ink, grass);
    }

    void Roadside(Ink ink, SKColor grass)
    {
        var dice = new Random(index * 13 + 5);
        for (int i = 0; i < 30; i++)
        {
            bool above = i % 2 == 0;
            float x = (i + dice.NextSingle() * .8f) * Width / 30, y = above ? 728 + dice.Next(6) : 912 + dice.Next(120);
            float scale = above ? .62f + dice.NextSingle() * .2f : .9f + (y - 912) / 200;
            // Halving i gives both sides of the road the same sequence of details. With i itself
            // and two details, one kind would stand only above the road and the other only below.
            var detail = land.Floor.Details[i / 2 % land.Floor.Details.Length];
            Pavings.Wrapped(x, left => ink.At(left, y, 0, scale, () => detail(ink, grass)));
        }
    }

    /// <summary>Lays the light of the hour and the haze of the distance over what is drawn.</summary>
    void Graded(SKCanvas canvas, float haze, float hazeTop, float hazeBottom, Action<Ink> draw)
    {
        using var grade = hour.Grade();
        using var light = new SKPaint { ColorFilter = grade };
        // The outer layer keeps the drawing apart from the canvas, because the haze blends with
        // SrcATop and should colour only what was drawn, not the empty air around it. The inner
        // layer carries the filter and is closed before the haze, whose colours already follow the
        // hour.
        canvas.SaveLayer();
        canvas.SaveLayer(light);
        draw(new Ink(canvas) { Line = 0, Relief = 5 });
        canvas.Restore();
        if (haze > 0) Haze(canvas, haze, hazeTop, hazeBottom);
        canvas.Restore();
    }

    void Haze(SKCanvas canvas, float haze, float top, float bottom)
    {
        var air = Colors.Mix(SkyLow, SkyMiddle, .5f);
        SKColor[] colors = [air.WithAlpha((byte)(haze * 190)), SkyLow.WithAlpha((byte)(haze * 255))];
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.SrcATop };
        canvas.DrawRect(0, 0, Width + 8, Backdrop.Height, paint);
    }
}
