using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class RelationBuffTests
{
    [Theory]
    [InlineData(2, 107, 95, 10, 1, 22)]
    [InlineData(0, 100, 100, 0, 0, 0)] // a friend who was never asked
    public void Good_friends_help(int status, int iq, int energy, int score, int days, int salary)
    {
        var life = CreateLife();
        foreach (var row in life.GameData.AllNpcRelationBuffs)
        {
            life.PlayerData.MyNpcRelationBuffs.Add(new MyNpcRelationBuff { Id = row.Id, status = status });
        }

        life.NpcBuffChangeAttr();

        Assert.Equal((iq, energy), (life.PlayerData.iq, life.PlayerData.energy));
        Assert.Equal(score, life.NpcBuffChangeCerScore()); // only the first friend of a kind counts
        Assert.Equal((days, salary), (life.NpcBuffChangeDevdays(7), life.NpcBuffChangeSalarys(150)));
    }
}
