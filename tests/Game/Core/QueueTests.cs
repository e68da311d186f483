/*
 * Checks small helpers that don't depend on each other: a named queue of actions, a list ordered
 * by priority, a row open at both ends, a lookup by path and two text conversions. Each test
 * builds its own data and reads the results back in order, as order is what most of these helpers
 * promise.
 */
namespace Tarnwick.Game.Core;

public class QueueTests : CoreTest
{
    [Fact]
    public void Steps_follow_each_other_and_the_end_runs_once()
    {
        var done = new List<string>();
        ActionQueueManager.AddOnActionEndCallback("start", () => done.Add("end"));
        ActionQueueManager.DoAction("start");
        ActionQueueManager.OnActionEnd("start");
        // With no action queued, neither starting nor ending the queue runs the end callback.
        Assert.Empty(done);

        ActionQueueManager.AddActionQueue("start", () => done.Add("one"));
        ActionQueueManager.AddActionQueue("start", () => done.Add("two"));
        ActionQueueManager.DoAction("start");
        // That is more ends than two actions need, and the callback still runs only once.
        for (int i = 0; i < 3; i++) ActionQueueManager.OnActionEnd("start");
        Assert.Equal(["one", "two", "end"], done);
    }

    [Fact]
    public void Equal_priorities_keep_the_order_in_which_they_came()
    {
        var list = new PriorityList<string>();
        list.Enqueue(5, "a");
        list.Enqueue(1, "b");
        list.Enqueue(5, "c");
        // The lower number comes first. Of the two entries with priority 5, "a" came earlier, so
        // "c" is the last.
        Assert.Equal(("b", "c"), (list.PeekFirst(), list.PeekLast()));
        Assert.Equal("b", list.Dequeue());
        list.Enqueue(7, "a");
        // The list is now a, c, a with priorities 5, 5 and 7. Only the first match goes, which
        // leaves c, a.
        list.RemoveValue("a");
        Assert.Equal(["c", "a"], Enumerable.Range(0, list.Count).Select(i => list[i]));
    }

    [Fact]
    public void A_row_grows_and_shrinks_at_both_ends()
    {
        var row = new DirectionStack<int>();
        row.PushFront(1);
        Assert.Equal(1, row.PopBack());
        Assert.Throws<InvalidOperationException>(() => row.PopFront());
        row.PushBack(2);
        row.PushBack(3);
        row.PushFront(1);
        Assert.Equal([1, 2, 3], row.Cast<int>());
        // The index counts from one, so 3 is the last entry. The tuple is evaluated from left to
        // right: the count is taken after the pop and is therefore 2.
        Assert.Equal((3, 1, 2), (row.GetContentByIndex(3), row.PopFront(), row.Count()));
    }

    [Fact]
    public void A_path_leads_through_maps_lists_and_objects()
    {
        // Each part of a path fits its level: a key for the map, an index for the list, a field
        // name for the object. An index past the end gives null instead of an exception.
        var tree = new Dictionary<string, object> { ["a"] = new List<object> { 0, new Place() } };
        Assert.Equal(7, GetByStackStringManager.GetValue(tree, "a.1.b"));
        Assert.Null(GetByStackStringManager.GetValue(tree, "a.5.b"));
    }

    [Fact]
    public void Escaped_characters_come_back()
    {
        Assert.Equal("YWJj", Encoder.EncodeBase64("abc"));
        Assert.Equal("A엘.", Encoder.ReplaceAllUnicodeToChar(@"\u0041\uc5d8."));
    }

    sealed class Place
    {
        public int b = 7;
    }
}
