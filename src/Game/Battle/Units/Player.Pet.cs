namespace Tarnwick.Game.Battle;

// Her pet strikes beside her in every mode, once it has hatched.
public sealed partial class Player
{
    const float SecondsBetweenLeaps = 1;

    float _petStrikesIn = SecondsBetweenLeaps;

    /// <summary>Grows with every strike of the pet, for those who show them.</summary>
    public int petStrikes { get; private set; }

    void StepPet()
    {
        if (PetGrade.Present is not { Strike: > 0 and var share })
        {
            _petStrikesIn = SecondsBetweenLeaps;
            return;
        }
        _petStrikesIn -= StepSeconds;
        if (_petStrikesIn > Tolerance) return;
        _petStrikesIn += SecondsBetweenLeaps;
        if (Enemies.HasEnded || Enemies.currentWave is not [var enemy, ..]) return;
        petStrikes++;
        _show.Sounds.Add(new("Sounds/SFX/Pet_SFX", Rewinds: true));
        enemy.Hit(Stats.GetDamage() * share * Stats.GetSkillDamage(), 1, isSkill: true, isTrueDamage: false, isPet: true);
    }
}
