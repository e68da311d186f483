using System.Runtime.ExceptionServices;

namespace Tarnwick.Engine;

/// <summary>
/// The tree of one running game and its steps. A step runs in this order: input and finished requests, due fixed
/// steps, frames, timed tasks, tweens, late frames, refreshers.
/// </summary>
public sealed class Scene
{
    /// <summary>More than this is not caught up: it is time away.</summary>
    const double MostToCatchUp = .25;

    /// <summary>So long nobody must have drawn a picture, of another size or of a closed window, before it is freed.</summary>
    const double SecondsToRest = 2;

    readonly StepList _frames = new(), _fixedSteps = new(), _lateFrames = new();
    readonly List<Node> _starting = [];
    readonly List<Node> _layouts = [];
    readonly RefreshList _refreshers = new();
    readonly Queue<Action> _arrived = [], _afterStep = [];
    double _owed, _owedFixed, _restsAt = double.MaxValue;
    float _density = 1;
    bool _isStepping;

    public Scene()
    {
        Tasks = new(this);
        Input = new(this);
        Text = new(() => Pictures);
        Terms.LanguageChanged += TellLanguage;
        Root = new Node { Name = "root" };
        Root.Join(this);
        Root.RefreshLife();
        View.Changed += TakeSize;
    }

    public GameClock Clock { get; } = new();
    public Tweens Tweens { get; } = new();
    public TimedTasks Tasks { get; }
    public UserInput Input { get; }
    public View View { get; } = new();
    public Node Root { get; }

    /// <summary>The pictures that nodes draw, by name.</summary>
    public PictureShelf Pictures
    {
        get;
        set
        {
            field = value;
            value.Arrived += ShowArrivals;
            value.Failed += e => Failed?.Invoke(e);
        }
    } = new([]);

    /// <summary>
    /// Takes a failure of one node, task, tween or picture, so that the rest goes on. Without it, failures end the step:
    /// what tests want.
    /// </summary>
    public Action<Exception>? Failed { get; set; }

    /// <summary>The texts that labels show by term.</summary>
    public TextTable Terms { get; } = new();
    public TextSetter Text { get; }

    /// <summary>A control wants to be heard; whoever has the sounds plays the one of this name.</summary>
    public event Action<string>? Sounded;

    public void Sound(string? name)
    {
        if (name != null) Sounded?.Invoke(name);
    }

    /// <summary>Raised when pictures that nobody draws any more have been freed.</summary>
    public event Action? Tidied;

    /// <summary>Raised with the seconds that passed while the game didn't run.</summary>
    public event Action<double>? WasAway;

    /// <summary>Advances by the time that passed on the machine, in whole steps.</summary>
    public void Advance(double seconds)
    {
        if (seconds > MostToCatchUp)
        {
            WasAway?.Invoke(seconds - MostToCatchUp);
            seconds = MostToCatchUp;
        }
        _owed += seconds;
        while (_owed >= GameClock.StepSeconds - 1e-9)
        {
            _owed -= GameClock.StepSeconds;
            Step();
        }
    }

    public void Step()
    {
        _isStepping = true;
        try
        {
            RunStep();
        }
        finally
        {
            _isStepping = false;
            while (_afterStep.TryDequeue(out var action)) Guard(action);
        }
    }

    /// <summary>Frees the pictures that nobody draws in the next seconds: closed windows hold theirs.</summary>
    public void Tidy()
    {
        _restsAt = Clock.RealTime + SecondsToRest;
        Pictures.BeginRound();
        Root.DropPictures();
    }

    /// <summary>Waits for the end of the present step, when nothing is half done; between two steps it runs at once.</summary>
    public void AfterStep(Action action)
    {
        if (_isStepping) _afterStep.Enqueue(action);
        else action();
    }

    /// <summary>Hands over a result of another thread; it is taken at the start of the next step.</summary>
    public void Post(Action arrival)
    {
        lock (_arrived) _arrived.Enqueue(arrival);
    }

    /// <summary>Works on another thread; a failure there is told as one of a node.</summary>
    public void WorkElsewhere(Action work) => ThreadPool.QueueUserWorkItem(_ =>
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            Post(() => ExceptionDispatchInfo.Throw(e));
        }
    });

    /// <summary>Brings all layouts up to date.</summary>
    public void Settle()
    {
        for (int i = 0; i < _layouts.Count; i++) Guard(static node => node.SettleLayout(), _layouts[i]);
        _layouts.Clear();
    }

    public void Draw(SKCanvas canvas)
    {
        Paint(canvas);
        Tasks.FrameDrawn();
    }

    internal bool Bears(Exception e)
    {
        Failed?.Invoke(e);
        return Failed != null;
    }

    internal void Guard(Action action) => Guard(static action => action(), action);

    /// <summary>What fails doesn't stop the rest of the step.</summary>
    internal void Guard<T>(Action<T> action, T what)
    {
        try
        {
            action(what);
        }
        catch (Exception e) when (Bears(e))
        {
        }
    }

    internal void Enter(Node node, NodeTraits traits, bool started)
    {
        if (!started) _starting.Add(node);
        if (traits.Frames) _frames.Add(node);
        if (traits.FixedSteps) _fixedSteps.Add(node);
        if (traits.LateFrames) _lateFrames.Add(node);
    }

    internal void Leave(Node node, NodeTraits traits)
    {
        if (traits.Frames) _frames.Remove(node);
        if (traits.FixedSteps) _fixedSteps.Remove(node);
        if (traits.LateFrames) _lateFrames.Remove(node);
        Tasks.StopThoseOf(node);
        Input.Forget(node);
    }

    internal void LayOutLater(Node node) => _layouts.Add(node);

    internal void RefreshLater(Refresher refresher) => _refreshers.Add(refresher);

    void Paint(SKCanvas canvas)
    {
        Settle();
        canvas.Save();
        canvas.Scale(View.Density);
        Root.Render(canvas);
        canvas.Restore();
    }

    void EndTidying()
    {
        _restsAt = double.MaxValue;
        // a minimised window draws nothing, and yet it comes back whole
        using (var nowhere = SKSurface.CreateNull((int)(View.Width * _density), (int)(View.Height * _density))) Paint(nowhere.Canvas);
        Pictures.ForgetUnasked();
        Tidied?.Invoke();
    }

    void TakeSize()
    {
        Root.Relayout();
        if (View.Density == _density) return;
        _density = View.Density;
        Tidy();
    }

    /// <summary>What was kept before its pictures were finished is drawn again.</summary>
    void ShowArrivals() => Root.ShowArrivals();

    void TellLanguage()
    {
        Text.Language = Terms.Language;
        foreach (var label in Root.Everything().OfType<Label>()) label.Retell();
    }

    void RunStep()
    {
        Clock.Step();
        TakeArrivals();
        Input.Step();
        RunFixedSteps();
        StartNewcomers();
        _frames.Run(static node => node.OnFrame(), this);
        Tasks.Step();
        Tweens.Step(this);
        _lateFrames.Run(static node => node.OnLateFrame(), this);
        _refreshers.Run(this);
        if (Clock.RealTime >= _restsAt) EndTidying();
    }

    void TakeArrivals()
    {
        while (true)
        {
            Action arrival;
            lock (_arrived)
            {
                if (!_arrived.TryDequeue(out arrival!)) return;
            }
            Guard(arrival);
        }
    }

    void RunFixedSteps()
    {
        _owedFixed += Clock.Delta;
        while (_owedFixed >= GameClock.FixedStepSeconds)
        {
            _owedFixed -= GameClock.FixedStepSeconds;
            StartNewcomers();
            _fixedSteps.Run(static node => node.OnFixedStep(), this);
            Tasks.FixedStepDone();
        }
    }

    void StartNewcomers()
    {
        for (int i = 0; i < _starting.Count; i++) Guard(static node => node.StartOnce(), _starting[i]);
        _starting.Clear();
    }
}
