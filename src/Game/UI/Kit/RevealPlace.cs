namespace Tarnwick.Game.UI;

/// <summary>One card on the table of a <see cref="RevealRun"/>, face down until it is turned.</summary>
sealed class RevealPlace : Button
{
    const float TurnSeconds = .4f, EdgeOn = .5f;

    /// <summary>So far has it turned when its light bursts out.</summary>
    const float Bright = .67f;

    /// <summary>The films of light were made around a card of this height.</summary>
    const float FilmHeight = 420;

    static readonly Surface Glow = new(Style.PlumDeep, Style.PlumDeep, 18, Shadow: 16);

    readonly Sprite _back;
    readonly Node _front;
    bool _isWanted, _hasShone, _isPainted;

    public RevealPlace(RevealCard card, bool isFaceUp) : base(Surface.None)
    {
        Card = card;
        Sound = null;
        LeadsOn = true;
        Keeps = true;
        Clicked += Turn;
        Add(new Node { Fills = true, Pad = new(6), Content = [new Panel(Glow with { ShadowColor = card.Light.Color }) { Fills = true }] });
        _back = Add(new Sprite { Picture = card.Light.Back, Fills = true });
        _front = Add(new Node { Fills = true, Content = [card.Front()] });
        IsOpen = isFaceUp;
        ShowSide(isFaceUp);
    }

    public RevealCard Card { get; }

    /// <summary>It lies face up.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>It has begun to turn, or will as soon as it is painted.</summary>
    public bool IsTurned => IsOpen || _isWanted;

    /// <summary>Lies askew. What is turned inside it is kept as one picture, which is much quicker to copy than to turn.</summary>
    public float Tilt
    {
        set
        {
            foreach (var side in Kids) side.Rotation = value;
        }
    }

    /// <summary>Whoever waits for it knows that it is open.</summary>
    public bool IsTold { get; set; }

    /// <summary>The size of its light, for this size of card.</summary>
    public float FilmScale => Size.Height / FilmHeight;

    /// <summary>The moment in which its light bursts out.</summary>
    public event Action<RevealPlace>? Shone;

    /// <summary>Asks for all that it will show, and tells whether it is there.</summary>
    public bool IsPainted => _isPainted || !Size.IsEmpty && (_isPainted = AsksForAll());

    /// <summary>No card turns blank: it waits for its picture.</summary>
    public void Turn()
    {
        if (IsTurned) return;
        _isWanted = true;
        Interactable = false;
    }

    protected override void OnFrame()
    {
        if (!IsPainted || !_isWanted || IsOpen) return;
        IsOpen = true;
        this.Change(TurnSeconds, Ease.InOutQuad, () => Show).Then(() => Show(1));
    }

    /// <summary>Each is asked, whether or not one before it is missing.</summary>
    bool AsksForAll()
    {
        bool isPainted = Card.Light.Film.IsPainted(Scene.Pictures, Density * FilmScale);
        foreach (var sprite in _front.Everything().OfType<Sprite>()) isPainted &= sprite.IsPainted;
        return isPainted;
    }

    void Show(float turned)
    {
        ScaleX = MathF.Max(.01f, MathF.Abs(MathF.Cos(MathF.PI * turned)));
        ShowSide(turned >= EdgeOn);
        if (turned < Bright || _hasShone) return;
        _hasShone = true;
        Shone?.Invoke(this);
    }

    void ShowSide(bool front)
    {
        _front.Alpha = front ? 1 : 0;
        _back.Alpha = front ? 0 : 1;
        Interactable = !front && !_isWanted;
    }
}
