namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    // What an active relation buff does.
    const int AttributeBuff = 1;
    const int TestScoreBuff = 2;
    const int HospitalBuff = 3;
    const int TrainingBuff = 4;
    const int SalaryBuff = 6;

    /// <summary>The row of a relation buff.</summary>
    public NpcRelationBuff? GetNpcBuffById(int id) => GameData.AllNpcRelationBuffs.Find(id);

    /// <summary>What good friends change in the role every day.</summary>
    public void NpcBuffChangeAttr()
    {
        foreach (var mine in PlayerData.MyNpcRelationBuffs)
        {
            if (mine.status != 2 || GetNpcBuffById(mine.Id) is not { type: AttributeBuff, values: { Length: >= 8 } v }) continue;
            ChangePlayerPro(0, healthy: v[0], press: v[1], leader: v[2], passion: v[3], foresight: v[4], social: v[5], iq: v[6],
                energy: v[7]);
        }
    }

    /// <summary>Points that a friend's help adds to a certificate or job test.</summary>
    public int NpcBuffChangeCerScore() => BuffValue(TestScoreBuff);

    /// <summary>Hours that a friend adds to a treatment; a negative number shortens it.</summary>
    public int NpcBuffChangeHospitalTime() => BuffValue(HospitalBuff);

    /// <summary>Days that a friend adds to a staff training.</summary>
    public int NpcBuffChangeDevdays(int days) => Percent(days, BuffValue(TrainingBuff));

    /// <summary>Pay that a friend adds to a work shift.</summary>
    public int NpcBuffChangeSalarys(int salary) => Percent(salary, BuffValue(SalaryBuff));

    // Only the first buff of a kind counts.
    int BuffValue(int type)
    {
        foreach (var mine in PlayerData.MyNpcRelationBuffs)
        {
            if (mine.status != 2 || GetNpcBuffById(mine.Id) is not { values: [var value, ..] } buff) continue;
            if (buff.type == type) return value;
        }
        return 0;
    }

    static int Percent(int amount, int percent) => (int)(amount * percent * 0.01f);
}
