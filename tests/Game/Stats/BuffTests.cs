/*
 * Checks how the shared buff manager numbers, sums, removes and clears buffs, and how a scene node
 * holds one for a limited time.
 */
namespace Tarnwick.Game.Stats;

public class BuffTests : StatTest
{
    static PlayerStatBuffManager Buffs => PlayerStatBuffManager.instance;

    [Fact]
    public void Buffs_of_a_kind_add_up_and_end_one_by_one()
    {
        int first = Buffs.AddBuff(BuffTypes.Accuracy, .3f);
        int second = Buffs.AddBuff(BuffTypes.Accuracy, -.1f);
        int other = Buffs.AddBuff_Plus(BuffTypes.Accuracy, 5);
        // Ids count from 0 within a kind, and the plus buffs have a count of their own, so the
        // third is 0 again.
        Assert.Equal((0, 1, 0), (first, second, other));
        Assert.Equal(.2f, Buffs.GetBuffValue(BuffTypes.Accuracy), 1e-6f);

        Buffs.RemoveBuff(BuffTypes.Accuracy, first);
        // Removing the same id twice must not touch the other buff.
        Buffs.RemoveBuff(BuffTypes.Accuracy, first);
        Buffs.RemoveBuff(BuffTypes.Accuracy, second);
        Assert.Equal((0f, 5f), (Buffs.GetBuffValue(BuffTypes.Accuracy), Buffs.GetBuffValue_Plus(BuffTypes.Accuracy)));
    }

    [Fact]
    public void After_a_clear_an_old_id_belongs_to_nobody_else()
    {
        int old = Buffs.AddBuff(BuffTypes.Damage, 1);
        Buffs.ClearBuff();
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.Damage));

        Buffs.AddBuff(BuffTypes.Damage, 2);
        // The new buff must not have been given the old id, or this would remove it and leave 0
        // instead of 2.
        Buffs.RemoveBuff(BuffTypes.Damage, old);
        Assert.Equal(2, Buffs.GetBuffValue(BuffTypes.Damage));
    }

    [Fact]
    public void A_timed_buff_starts_anew_when_it_appears_again_and_ends_although_hidden()
    {
        var scene = new Scene();
        var node = new PlayerSubAttackBuff();
        node.Setting(BuffTypes.AttackSpeed, .5f, 2);
        scene.Root.Add(node);
        Pass(1.5);

        node.Active = false;
        node.Setting(BuffTypes.MoveSpeed, .2f, 2);
        // Appearing again drops the first buff and starts a full 2 seconds for the new one, not
        // the half second that was left.
        node.Active = true;
        Assert.Equal((0f, .2f), (Buffs.GetBuffValue(BuffTypes.AttackSpeed), Buffs.GetBuffValue(BuffTypes.MoveSpeed)));

        node.Active = false;
        Pass(1.5);
        Assert.Equal(.2f, Buffs.GetBuffValue(BuffTypes.MoveSpeed));
        // Hidden time counts: 1.5 and .6 make 2.1 seconds, just past the end.
        Pass(.6);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.MoveSpeed));

        void Pass(double seconds)
        {
            // The scene makes 60 steps a second, so 1.5 seconds are 90 steps.
            for (int i = 0; i < seconds * 60; i++) scene.Step();
        }
    }
}
