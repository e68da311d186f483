using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>One of two items that are compared. Where it is the better one it is larger than its frame, unless that is high.</summary>
sealed class VersusSide : Node
{
    /// <summary>Where the pictures stand in the whole comparison, whoever has more room.</summary>
    public const float MiddleOfWorn = 117, MiddleOfNew = 555;

    const float Edge = 14, Large = 190, Even = 144, Small = 108;

    /// <summary>The height that those sizes are made for, and what the words below the picture take of it.</summary>
    const float UsualHeight = 222, WordsHeight = 54, MostGrowth = 1.25f;

    readonly bool _isNew;
    readonly Sprite _picture = new();
    readonly Panel _tag;
    readonly Label _state, _name, _about;
    float _size = Even;

    public VersusSide(bool isNew)
    {
        _isNew = isNew;
        var align = isNew ? Align.End : Align.Start;
        _state = Words.Term("Kit/Equipped", isNew ? Style.BodyLight : Style.NoteLight);
        _tag = isNew
            ? new Panel(Style.Ribbon with { Radius = 16 }) { Height = 36, Pad = new(14, 0), Content = [_state] }
            : new Panel(Style.Pill with { Radius = 14 }) { Height = 30, Pad = new(12, 0), Content = [_state] };
        _name = new Label(Style.HeadingLight, align) { Name = "name" };
        _about = new Label(Style.NoteLight, align);
        Content = [_picture, _tag, _name, _about];
    }

    /// <summary>Where it comes from; a term.</summary>
    public string Tag { set => _state.Term = value; }

    public void Show(ForgeItem item, bool isBetter, bool isWeaker)
    {
        _size = isBetter ? Large : isWeaker ? Small : Even;
        _picture.Picture = item.Picture;
        Tip = SetTip.With(item);
        _name.Style = isBetter ? Style.TitleLight : isWeaker ? Style.BodyLight : Style.HeadingLight;
        _about.Style = isBetter ? Style.BodyLight : Style.NoteLight;
        _name.Text = item.ShortName;
        _about.Text = Scene.Terms.Format("Forge/GradeLevel", Scene.Terms[item.Grade.Name], item.Level);
        Relayout();
    }

    /// <summary>How far down the middle of a picture lies.</summary>
    public static float HeartOf(float height) => (height - WordsHeight) / 2;

    protected override void LayOut(SKRect room)
    {
        const float nameHeight = 40, aboutHeight = 26, besideMedal = 46;
        bool isAlone = _isNew && X == 0;
        float middle = isAlone ? room.MidX : _isNew ? MiddleOfNew - X : MiddleOfWorn;
        float words = room.Width - Edge - (isAlone ? Edge : besideMedal);
        float size = _size * Math.Min(MostGrowth, room.Height / UsualHeight), centre = HeartOf(room.Height);
        bool isHigh = room.Height > UsualHeight * MostGrowth;
        _picture.Arrange(middle - size / 2, _size == Large && !isHigh ? Math.Min(-22, centre - size / 2) : centre - size / 2, size, size);
        var tag = _tag.Measure(room.Size);
        // only a small picture leaves the corner free of its horns and wings
        float besidePicture = _isNew ? 62 : middle + size / 2;
        _tag.Arrange(isAlone || !_isNew && _size == Small ? Edge : besidePicture, Edge - 2, tag.Width, tag.Height);
        float left = _isNew ? room.Width - Edge - words : Edge;
        _name.Arrange(left, room.Bottom - nameHeight - aboutHeight - 8, words, nameHeight);
        _about.Arrange(left, room.Bottom - aboutHeight - 8, words, aboutHeight);
    }
}
