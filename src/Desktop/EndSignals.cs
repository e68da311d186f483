using System.Runtime.InteropServices;

namespace Tarnwick.Desktop;

/// <summary>
/// When the system, Ctrl+C or a closed terminal ends the program, the player's progress is saved as if she had closed the
/// window.
/// </summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] _heard;

    public EndSignals(Scene scene, Action close) =>
        _heard = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(ending => PosixSignalRegistration.Create(ending, signal =>
        {
            signal.Cancel = true;
            scene.Post(close);
        }))];

    public void Dispose() => Array.ForEach(_heard, static signal => signal.Dispose());
}
