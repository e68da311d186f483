using Microsoft.Extensions.Hosting;

namespace Tarnwick.Server.Http;

/// <summary>The door opens and closes with its owner. The usual one would also take the system's signal to end away from the program.</summary>
sealed class PlainLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
