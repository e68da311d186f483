/*
 * Shows the picture and name of the grade after the one passed to Show. Both are read at grade +
 * 1, so callers pass the pet's present grade.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>What a young pet dreams of: itself, one grade further.</summary>
sealed class PetDream : Column
{
    readonly IconView _next = new("", 200);
    readonly Label _name = new(Style.HeadingText, Align.Center) { Name = "dream" };

    public PetDream()
    {
        (Width, Height) = (350, 260);
        Items = Align.Center;
        Along = Align.Center;
        Content = [_next, _name];
    }

    public void Show(int grade)
    {
        _next.Picture = WindowPet.PictureOf(grade + 1, 0);
        _name.Term = PetGrade.Of(grade + 1).Name;
    }
}
