using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>An item in the light of its grade. An empty place shows what would lie there.</summary>
sealed class ItemStage : Node
{
    readonly Panel _ground = new(Surface.None) { Fills = true };
    readonly Rays _rays = new(Style.White.WithAlpha(90), 16) { Width = 560, Height = 560, Pin = new(.5f, .42f) };
    readonly Sprite _picture = new() { Width = 150, Height = 150, Pin = new(.5f, .36f) };
    readonly Label _grade = new(Style.BodyLight, Align.Center) { Pin = new(.5f, 1, 0, -8) };

    public ItemStage() => Content = [new RoundedView(18) { Fills = true, Content = [_ground, _rays] }, _picture, _grade];

    public void Show(ForgeItem item, ForgePlace place)
    {
        var color = item.IsThere ? item.Colour : Style.Idle;
        _ground.Surface = new(color.Shaded(.1f), color.Lit(.45f), 0);
        _rays.Active = item.IsThere;
        _picture.Picture = item.IsThere ? item.Picture : $"bx_set_1_{place.Number + 1}";
        _picture.Color = item.IsThere ? default : Style.Unseen;
        _picture.Alpha = item.IsThere ? 1 : .4f;
        _grade.Text = item.IsThere
            ? Scene.Terms.Format("Forge/GradeLevel", Scene.Terms[item.Grade.Name], item.Level)
            : $"{Scene.Terms[place.Title]}\n{Scene.Terms["Party/Empty"]}";
    }

    public void Light(string film) => _picture.Add(new FilmView(new FilmReel(film)) { Pin = new(.5f, .5f) });
}
