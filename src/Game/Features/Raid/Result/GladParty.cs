using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>The party on the upper edge of a window: one after the other hops onto it, and after a record they cheer again and again.</summary>
sealed class GladParty : Node
{
    const float Between = .06f, Hopping = .25f, Jump = 60, CheersEvery = 4, Cheering = 1.4f;

    /// <summary>Beside a boss there is less room for them.</summary>
    const float BesideBoss = -170;

    /// <summary>The leader, then those who go with her, from the middle outwards.</summary>
    static readonly (float X, float Zoom)[] Places = [(0, .52f), (-118, .4f), (110, .4f), (-222, .4f), (214, .4f)];

    readonly LivingFigure[] _figures;
    readonly bool _cheers;
    float _time;

    /// <param name="cheers">A boss stands beside them who has been beaten.</param>
    public GladParty(int[] party, bool cheers)
    {
        _cheers = cheers;
        Width = Height = 0;
        Pin = new(.5f, 0, cheers ? BesideBoss : 0, 3);
        _figures = [.. party.Where(static who => who >= 0).Zip(Places, static (who, place) => new LivingFigure($"{who}_idle", place.Zoom) { X = place.X })];
        foreach (var figure in _figures.Reverse()) Add(figure);
    }

    public void Hop(Moment moment, float at)
    {
        for (int i = 0; i < _figures.Length; i++)
        {
            var she = _figures[i];
            moment.Play(at + i * Between, Hopping, t => (she.ShiftY, she.Alpha) = (-Jump * MathF.Sin(MathF.PI * t), t > 0 ? 1 : 0));
        }
    }

    protected override void OnFrame()
    {
        if (!_cheers) return;
        _time += Scene.Clock.RealDelta;
        string deed = _time % CheersEvery < Cheering ? "cheer" : "idle";
        foreach (var figure in _figures)
            if (figure.Deed != deed) figure.Deed = deed;
    }
}
