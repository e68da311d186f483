/*
 * Checks Node.Follows, which has a node's writing action run in a scene step after something it
 * follows has changed. The constructor puts _label into _window under the scene's root and counts
 * its writings in _written. WrittenBy clears that count, makes a change, runs one step and returns
 * what was written.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

public class FollowingTests : CoreTest
{
    readonly Scene _scene = new();
    readonly Node _window = new(), _label = new();
    int _written;

    public FollowingTests()
    {
        _label.Follows([DataChanged.OnGoodsChanged, PlayerStat.OnStatChanged], () => _written++);
        _window.Add(_label);
        _scene.Root.Add(_window);
    }

    [Fact]
    public void What_a_node_shows_is_written_once_a_step_and_only_while_it_shows()
    {
        // The first step writes without any change, as the label has not been written yet; the
        // second has nothing to do.
        Assert.Equal(1, WrittenBy(static () => { }));
        Assert.Equal(0, WrittenBy(static () => { }));
        // Three emissions lead to one writing, because they fall into the same step.
        Assert.Equal(1, WrittenBy(ChangeAll));
        Assert.Equal(0, WrittenBy(() => _window.Active = false));
        Assert.Equal(0, WrittenBy(ChangeAll));
        Assert.Equal(1, WrittenBy(() => _window.Active = true));
        _label.Destroy();
        Assert.Equal(0, WrittenBy(ChangeAll));
    }

    [Fact]
    public void Saved_values_are_followed_like_events()
    {
        _label.Follows([Data.diamond, GoodsKind.Of(GoodsType.Gold).Changes], () => _written++);
        // Takes the first writing out of the way, so that the counts below come from the changes
        // alone.
        _scene.Step();
        Assert.Equal(1, WrittenBy(static () => Data.diamond.Value = Data.diamond.Value + 1));
        Assert.Equal(1, WrittenBy(static () => new GoodsAmount(GoodsType.Gold, 5).Give()));
        Assert.Equal(0, WrittenBy(static () => Data.playerLevel.Value = 5));
    }

    [Fact]
    public void What_appears_while_others_are_written_is_written_in_the_same_step()
    {
        var late = _window.Add(new Node { Active = false });
        late.Follows([], () => _written += 10);
        _window.Follows([DataChanged.OnExpChanged], () => late.Active = true);
        // The label's first writing adds 1 and the late node's adds 10, so 11 proves that both ran
        // in this step.
        Assert.Equal(11, WrittenBy(static () => { }));
    }

    [Fact]
    public void Who_changes_what_it_follows_is_written_again_a_step_later()
    {
        int left = 2;
        _label.Follows([DataChanged.OnExpChanged], () =>
        {
            if (left-- > 0) GlobalEventModule.EmitEvent(DataChanged.OnExpChanged);
        });
        _scene.Step();
        // The first writing emitted once, taking left from 2 to 1. The next step emits again and
        // leaves 0, the one after only counts down to -1, and the remaining three write nothing.
        Assert.Equal(1, left);
        for (int i = 0; i < 5; i++) _scene.Step();
        Assert.Equal(-1, left);
    }

    static void ChangeAll()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
    }

    int WrittenBy(Action change)
    {
        _written = 0;
        change();
        _scene.Step();
        return _written;
    }
}
