using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class RelationBuffTests
{
    [Theory]
    [InlineData(RelationBuffStatus.Active, 107, 95, 10, 1, 22)]
    [InlineData(0, 100, 100, 0, 0, 0)]
    public void Only_active_buffs_take_effect(int status, int iq, int energy, int score, int days, int salary)
    {
        var life = CreateLife();
        foreach (var row in life.GameData.AllNpcRelationBuffs)
        {
            life.PlayerData.MyNpcRelationBuffs.Add(new MyNpcRelationBuff { Id = row.Id, status = status });
        }

        life.NpcBuffChangeAttr();

        Assert.Equal((iq, energy), (life.PlayerData.iq, life.PlayerData.energy));
        Assert.Equal(score, life.NpcBuffChangeCerScore()); // only the first buff of a type counts
        Assert.Equal((days, salary), (life.NpcBuffChangeDevdays(7), life.NpcBuffChangeSalarys(150)));
    }
}
