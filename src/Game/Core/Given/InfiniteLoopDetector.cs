using System.Runtime.CompilerServices;

namespace Tarnwick.Game.Core;

/// <summary>Ends a loop that would never end: each pass calls <see cref="Run"/>.</summary>
public sealed class InfiniteLoopDetector
{
    const int DetectionThreshold = 100_000;

    (string File, int Line, string Function) _prevPoint;
    int _detectionCount;

    /// <summary>Fails once one place has called it far too often without any other place in between.</summary>
    public static void Run([CallerMemberName] string mn = "", [CallerFilePath] string fp = "", [CallerLineNumber] int ln = 0) =>
        RunningGame.Current.Get<InfiniteLoopDetector>().Count((fp, ln, mn));

    void Count((string File, int Line, string Function) point)
    {
        _detectionCount = point == _prevPoint ? _detectionCount + 1 : 0;
        if (_detectionCount > DetectionThreshold)
            throw new InvalidOperationException($"Infinite Loop Detected: \n{point.File}:{point.Line}, {point.Function}()\n\n");
        _prevPoint = point;
    }
}
