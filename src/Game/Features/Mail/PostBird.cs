using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Mail;

/// <summary>She carries the mail, and sleeps while there is none.</summary>
sealed class PostBird : Node
{
    const string Bird = "BX_pet_11_6";

    public PostBird(bool sleeps = false)
    {
        float size = sleeps ? 1.5f : 1;
        Width = 110 * size;
        Height = 92 * size;
        Add(new LivingFigure(Bird, .6f * size) { Pin = new(.6f, .92f), Deed = sleeps ? "sleep" : "idle", CastsShadow = sleeps });
        if (!sleeps) Add(new IconView(Icon.Mail, 40) { Rotation = 10 }.Placed(86, 12));
    }
}
