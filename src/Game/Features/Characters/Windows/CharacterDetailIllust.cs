using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A heroine over the whole canvas and nothing else; a click anywhere leads back.</summary>
public sealed class CharacterDetailIllust() : PopupObjectParent(WindowKind.Overlay)
{
    HeroineStage? _stage;

    public override void PopupStart()
    {
        base.PopupStart();
        _stage!.Show(myArgs as int? ?? DB_PlayerGameData.Ins.equippedCharacter.Value);
    }

    protected override Node Build() => _stage = new HeroineStage(Leave, .97f, corners: 0) { Fills = true };
}
