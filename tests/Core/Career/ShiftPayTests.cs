namespace LanternStreet.Tests.Core.Career;

/// <summary>The job is from 9:00 to 17:00, for a wage of 240. The friend's buff is 10 %.</summary>
public class ShiftPayTests
{
    const int SalaryBuff = 1;

    readonly DataManager life = TestLife.CreateLifeWith(null,
        ("NpcRelationBuff", $$"""{"Id":{{SalaryBuff}},"type":{{RelationBuffType.Salary}},"values":[10]}"""));

    [Theory]
    [InlineData(7, 1.0, false, false, 240, 0, 0, 0)] // coming early pays nothing extra
    [InlineData(9, 1.0, true, false, 240, 0, 240, 0)]
    [InlineData(9, 1.0, false, true, 240, 0, 0, 0)] // the buff needs a won game
    [InlineData(11, 1.5, true, true, 180, 90, 180, 18)]
    public void Every_bonus_is_a_share_of_the_salary_for_the_hours_worked(
        int arrivalHour, double payRatio, bool wonGame, bool hasBuff, int salary, int studyBonus, int gameBonus, int friendBonus)
    {
        var job = new Job { money = 240, StartWorkHour = 9, EndWorkHour = 17 };
        life.Hiring.Employ(job);
        life.PlayerData.payRatio = payRatio;
        if (hasBuff) life.PlayerData.MyNpcRelationBuffs = [new() { Id = SalaryBuff, status = RelationBuffStatus.Active }];

        var pay = ShiftPay.Calculate(life, ShiftPay.HoursWorked(job, arrivalHour), wonGame);

        Assert.Equal(new ShiftPay(salary, studyBonus, gameBonus, friendBonus), pay);
    }
}
