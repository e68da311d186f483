/*
 * Checks the event module: listeners are called in the order they joined, those that belong to a
 * Node end with it, and one is removed by its event and id together. Where calls matter, listeners
 * write to _heard, so comparing that list proves both who was called and in which order.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

public class EventTests : CoreTest
{
    readonly List<string> _heard = [];

    sealed class Listener(string name, List<string> heard) : Node
    {
        public void Hear(object? args) => heard.Add(name);

        public void HearEach(int times)
        {
            for (int i = 0; i < times; i++)
            {
                int number = i;
                // Each round captures its own number; with i itself both listeners would report 2.
                // The captured variables also make a closure the delegate's target instead of the
                // node, and the module must still trace it to the node.
                GlobalEventModule.AddEvent(DataChanged.OnFateChanged, _ => heard.Add($"{name} {number} of {times}"));
            }
        }
    }

    [Fact]
    public void Listeners_hear_in_order_until_they_are_destroyed()
    {
        var first = new Listener("first", _heard);
        GlobalEventModule.AddEvent(DataChanged.OnGoodsChanged, first.Hear);
        GlobalEventModule.AddEvent(DataChanged.OnGoodsChanged, new Listener("second", _heard).Hear);
        GlobalEventModule.AddEvent(PlayerStat.OnPowerChanged, new Listener("other", _heard).Hear);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        first.Destroy();
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        Assert.Equal(["first", "second", "second"], _heard);
    }

    [Fact]
    public void Listeners_that_keep_variables_end_with_their_node_too()
    {
        var node = new Listener("node", _heard);
        node.HearEach(2);
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        node.Destroy();
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        Assert.Equal(["node 0 of 2", "node 1 of 2"], _heard);
    }

    [Fact]
    public void Who_joins_during_an_event_is_called_and_who_leaves_makes_the_next_one_miss_it()
    {
        int leaving = 0;
        // The lambda needs its own id, which is known only after AddEvent returns, so it reads the
        // variable when the event is emitted.
        leaving = GlobalEventModule.AddEvent(DataChanged.OnMailChanged, _ =>
        {
            GlobalEventModule.RemoveEvent(DataChanged.OnMailChanged, leaving);
            GlobalEventModule.AddEvent(DataChanged.OnMailChanged, _ => _heard.Add("joined"));
        });
        GlobalEventModule.AddEvent(DataChanged.OnMailChanged, _ => _heard.Add("missed"));
        GlobalEventModule.EmitEvent(DataChanged.OnMailChanged);
        // Once the first listener has left, "missed" moves up into its place and is passed over,
        // while "joined", added behind it, is still reached in the same emission.
        Assert.Equal(["joined"], _heard);
    }

    [Fact]
    public void An_id_belongs_to_one_event()
    {
        int id = GlobalEventModule.AddEvent(PlayerStat.OnStatChanged, _ => { });
        // Ids are counted across events, so the next one follows even under another name.
        Assert.Equal(id + 1, GlobalEventModule.AddEvent(DataChanged.OnExpChanged, _ => { }));
        Assert.False(GlobalEventModule.RemoveEvent(DataChanged.OnExpChanged, id));
        Assert.True(GlobalEventModule.RemoveEvent(PlayerStat.OnStatChanged, id));
        Assert.False(GlobalEventModule.RemoveEvent(PlayerStat.OnStatChanged, id));
    }
}
