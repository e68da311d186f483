/*
 * Plays with buttons in a scene through a simulated mouse and counts what they report. The plain
 * button is tried for clicks, the holdable one for acts that repeat while it is held, and the
 * draggable one for what it tells others of its group. PlayedScene passes the pointer and the time
 * on, and the fields count clicks and acts, starting from zero for each test.
 */
namespace Tarnwick.Engine;

public class ButtonTests
{
    readonly PlayedScene _player = new();
    int _clicks, _acts;

    [Fact]
    public void Clicks_only_when_it_may_and_the_mouse_is_still_on_it()
    {
        var sounds = new List<string>();
        _player.Scene.Sounded += sounds.Add;
        var button = _player.Put(new Button("OK", PlainLook.Light, PlainLook.Buy, () => _clicks++) { Width = 200, Height = 60 });
        _player.Click(button);
        // The pointer goes down on the button but comes up 400 further right, beyond its width of
        // 200, so neither a click nor a sound follows.
        _player.Drag(_player.MiddleOf(button), new(400, 0));
        button.Interactable = false;
        _player.Click(button);
        Assert.Equal((1, 1), (_clicks, sounds.Count));
    }

    [Theory]
    [InlineData(.1, 1)]
    [InlineData(.29, 1)]
    [InlineData(.4, 2)]
    [InlineData(.6, 3)]
    [InlineData(3, 127)]
    public void Held_it_acts_faster_and_faster_and_clicks_once(double seconds, int acts)
    {
        int clicks = 0;
        _player.Scene.Sounded += _ => clicks++;
        var button = PutHoldable();
        _player.Down(button);
        _player.Run(seconds);
        // The first act comes with the press, the second between .29 and .4 seconds; 127 acts in 3
        // seconds show how the pace grows.
        Assert.Equal(acts, _acts);
        _player.Scene.Input.PointerUp(_player.MiddleOf(button));
        _player.Run(1);
        // A second after the release nothing may have been added, and the many acts made one
        // sound.
        Assert.Equal((acts, 1), (_acts, clicks));
    }

    [Fact]
    public void A_hold_ends_when_the_goods_run_out_or_the_mouse_leaves()
    {
        var button = PutHoldable();
        int released = 0;
        // The third action disables the button on its third act, as 3 < 3 is false. That alone
        // must end the hold and call the release once.
        button.SetActions(null, () => released++, () => button.Interactable = ++_acts < 3);
        _player.Down(button);
        _player.Run(2);
        Assert.Equal((3, 1, false), (_acts, released, button.IsHeld));

        button.Interactable = true;
        // Starting far below 3 keeps the button enabled, so only the pointer leaving can end this
        // hold: one act at the press gives -99.
        _acts = -100;
        _player.Down(button);
        _player.Scene.Input.PointerMoved(new(900, 900));
        _player.Run(2);
        Assert.Equal((-99, 2), (_acts, released));
    }

    [Fact]
    public void Dropped_on_one_of_its_group_it_tells_so()
    {
        var heard = new List<string>();
        var buttons = new[] { "team", "team", "bag" }.Select((group, i) => new DraggableButton(PlainLook.Card, () => _clicks++)
        {
            DraggableGroupId = group, ButtonIndex = i, X = i * 200, Width = 100, Height = 100, Ghost = static () => new Node { Width = 80, Height = 80, Name = "ghost" },
        }).ToArray();
        foreach (var button in buttons)
        {
            _player.Put(button);
            button.DroppedOn += target => heard.Add($"{button.ButtonIndex} on {target.ButtonIndex}");
            button.DragEntered += from => heard.Add($"{from.ButtonIndex} over {button.ButtonIndex}");
            button.DragLeft += from => heard.Add($"{from.ButtonIndex} off {button.ButtonIndex}");
        }
        _player.Drag(new(50, 50), new(200, 0));
        // Twenty frames let the pointer pass over button 1 on its way. Button 2 belongs to "bag",
        // so neither entering nor dropping there is told.
        _player.Drag(new(50, 50), new(400, 0), frames: 20);
        Assert.Equal(["0 over 1", "0 off 1", "0 on 1", "0 over 1", "0 off 1"], heard);
        // A drag isn't a click, and the three kids left are the buttons, so both ghosts are gone.
        Assert.Equal((0, 3), (_clicks, _player.Scene.Root.Kids.Count));
    }

    HoldableButton PutHoldable() => _player.Put(new HoldableButton(PlainLook.Buy, () => _acts++) { Width = 200, Height = 60 });
}
