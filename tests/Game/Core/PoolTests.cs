/*
 * Checks that a pool hands out returned nodes again and refuses those it did not make. The
 * constructor registers the template for the path first, since the pool builds its nodes from it.
 */
namespace Tarnwick.Game.Core;

public class PoolTests
{
    readonly HeadlessGame _game = new();
    readonly ResourceObjectPooler _pool;

    public PoolTests()
    {
        RunningGame.Current.Get<ResourceTemplates>().Add("Effects/Hit", () => new Node());
        _pool = _game.Scene.Root.Add(new ResourceObjectPooler());
    }

    [Fact]
    public void What_comes_back_is_handed_out_again()
    {
        var first = _pool.Instantiate("Effects/Hit")!;
        var second = _pool.Instantiate("Effects/Hit")!;
        Assert.NotSame(first, second);

        Assert.True(_pool.ReturnThePrefab(first));
        // A second return must be refused. Otherwise the node would lie in the pool twice and go
        // to two users at once, which the last line of this test would notice.
        Assert.False(_pool.ReturnThePrefab(first));
        Assert.False(first.IsLive);
        Assert.Same(first, _pool.Instantiate("Effects/Hit"));
        Assert.True(first.Active);
        // The node comes back active but without a parent, so whoever takes it has to place it in
        // a scene.
        Assert.Null(first.Parent);
        Assert.NotSame(first, _pool.Instantiate("Effects/Hit"));
    }

    [Fact]
    public void Unknown_things_stay_as_they_are()
    {
        var stranger = _game.Scene.Root.Add(new Node());
        Assert.False(_pool.ReturnThePrefab(stranger));
        Assert.True(stranger.IsLive);
        Assert.Null(_pool.Instantiate("Effects/None"));
    }
}
