namespace Tarnwick.Game.Battle;

// Her supporters strike one after the other, then rest together.
public sealed partial class Player
{
    const int NoSupporter = -1;
    const float SecondsBetween = 1, SecondsOfRest = 5;

    int _nextSupporter;
    float _nextSupporterIn;
    bool _someoneAttacked;

    /// <summary>Supporters attack, or rest afterwards.</summary>
    public bool isSubAttack { get; private set; }

    /// <summary>Seconds that the supporters still rest.</summary>
    public float cooltimeSupport { get; private set; }

    /// <summary>
    /// For each new stage. When the same normal stage goes on, the gauges stay, and supporters whom it interrupts rest as
    /// if they had finished.
    /// </summary>
    public void StopSubAttack()
    {
        RecallSupporters();
        if (EnemySpawnManager.instance is { isSameNormal: true })
        {
            if (isSubAttack && cooltimeSupport <= 0) EndRound();
            return;
        }
        isSubAttack = false;
        cooltimeSupport = 0;
        ResetGauges();
    }

    /// <summary>Sends the supporter of this slot to one of six aim points.</summary>
    partial void SendSupporter(int slot, int character, int aimPoint);

    void BeginSupport()
    {
        isSubAttack = true;
        (_nextSupporter, _nextSupporterIn, _someoneAttacked) = (0, 0, false);
        GoOnWithSupport();
    }

    void GoOnWithSupport()
    {
        if (cooltimeSupport > 0)
        {
            Rest();
            return;
        }
        _nextSupporterIn -= StepSeconds;
        if (_nextSupporterIn > Tolerance) return;
        while (_nextSupporter < _data.subCharacterEquipArr.Length)
        {
            if (!Attacks(_nextSupporter++)) continue;
            _nextSupporterIn = SecondsBetween;
            return;
        }
        EndRound();
    }

    /// <summary>Nobody attacks twice in a round, nor the leader beside herself.</summary>
    bool Attacks(int slot)
    {
        var party = _data.subCharacterEquipArr;
        int character = party[slot].Value;
        if (character == NoSupporter || character == _data.equippedCharacter.Value || Enemies.HasEnded || Enemies.currentWave.Count == 0) return false;
        for (int earlier = 0; earlier < slot; earlier++)
            if (party[earlier].Value == character) return false;
        _someoneAttacked = true;
        _show.CutIns.Add(new(character));
        _show.Sounds.Add(new("Sounds/SFX/Skill_Supporter"));
        SendSupporter(slot, character, BattleLook.All[character].FirstAimPoint + _random.Whole(0, 3));
        return true;
    }

    /// <summary>If nobody found an enemy, the gauge stays full and the next volley tries again.</summary>
    void EndRound()
    {
        if (_someoneAttacked) cooltimeSupport = SecondsOfRest;
        else isSubAttack = false;
    }

    void Rest()
    {
        cooltimeSupport -= StepSeconds;
        if (cooltimeSupport > Tolerance) return;
        cooltimeSupport = 0;
        isSubAttack = false;
        atkCurrentCount[Support] = 0;
    }
}
