namespace Tarnwick.Game.UI;

/// <summary>
/// The place where a heroine belongs, as far as the view reaches, and what drifts there before her. It is painted on
/// another thread, once and small, since it lies out of focus.
/// </summary>
public sealed class HomeView : Node
{
    const float Softness = .5f;

    readonly Veil _behind, _before;

    /// <param name="she">Stands between what lies behind her and what drifts before her.</param>
    /// <param name="floor">How far down she stands, as a share of the height.</param>
    public HomeView(Node she, float floor = .935f)
    {
        _behind = Add(new Veil("_Home", floor, Softness) { Fills = true });
        Add(she);
        _before = Add(new Veil("_Air", floor, 1) { Fills = true });
    }

    /// <summary>Whose home; none shows nothing.</summary>
    public int Heroine { get; private set; } = -1;

    /// <summary>What covers the right edge: she stands in the middle of the rest.</summary>
    public float Right { set => _behind.Right = _before.Right = value; }

    /// <summary>Frees the images of a home that is no longer shown.</summary>
    public static void Forget(PictureShelf pictures, int heroine)
    {
        pictures.Forget($"{heroine}_Home");
        pictures.Forget($"{heroine}_Air");
    }

    public void Show(int heroine)
    {
        Heroine = heroine;
        _behind.Heroine = _before.Heroine = heroine;
    }

    sealed class Veil(string kind, float floor, float sharpness) : Node
    {
        public int Heroine { get; set => Change(ref field, value); } = -1;

        public float Right { get; set => Change(ref field, value); }

        protected override void Draw(SKCanvas canvas)
        {
            string name = Heroine + kind;
            if (Heroine < 0 || Size.IsEmpty || Scene.Pictures.Find(name) is not { } picture) return;
            float middle = (Size.Width - Right) / 2, feet = Size.Height * floor;
            float zoom = Covering(picture, middle, feet);
            if (Scene.Pictures.Get(name, Density * zoom * sharpness) is not { } image) return;
            canvas.Save();
            canvas.Translate(middle, feet);
            canvas.Scale(zoom / image.Scale);
            canvas.DrawImage(image.Image, -image.Pivot.X, -image.Pivot.Y, new SKSamplingOptions(SKFilterMode.Linear));
            canvas.Restore();
        }

        /// <summary>So large that no edge of the land shows; what drifts only needs the height.</summary>
        float Covering(Picture picture, float middle, float feet)
        {
            float high = Math.Max(feet / -picture.Box.Top, (Size.Height - feet) / picture.Box.Bottom);
            return sharpness < 1 ? Math.Max(high, Math.Max(middle, Size.Width - middle) / picture.Box.Right) : high;
        }

        void Change<T>(ref T place, T value)
        {
            if (EqualityComparer<T>.Default.Equals(place, value)) return;
            place = value;
            Repaint();
        }
    }
}
