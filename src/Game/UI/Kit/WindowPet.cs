namespace Tarnwick.Game.UI;

/// <summary>The player's pet sits on the corner of a window and is glad with her. Whoever has none sees nobody.</summary>
public sealed class WindowPet : Node
{
    const int FirstWithKinds = 9;
    const float HopSeconds = .16f, HopHeight = 34;

    readonly LivingFigure _pet = new(zoom: .42f);

    public WindowPet()
    {
        Pin = new(0, 0, 50, 6);
        Add(_pet);
    }

    /// <summary>The picture of a pet or its egg; "" for none. From the tenth grade on the player chooses among several.</summary>
    public static string PictureOf(int grade, int kind) =>
        grade < PetGrade.Egg || kind < 0 ? ""
        : grade < FirstWithKinds ? $"BX_pet_0{grade + 1}"
        : kind == 0 ? $"BX_pet_{grade + 1}" : $"BX_pet_11_{kind}";

    public void Hop() => _pet.ShiftTo(0, -HopHeight, HopSeconds, Ease.OutQuad).Then(() => _pet.ShiftTo(0, 0, HopSeconds, Ease.InQuad));

    protected override void OnShown() => _pet.Who = PictureOf(DB_PlayerGameData.Ins.petGrade.Value, DB_PlayerGameData.Ins.petEquip.Value);
}
