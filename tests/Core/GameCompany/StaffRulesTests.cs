namespace LanternStreet.Tests.Core.GameCompany;

public class StaffRulesTests
{
    readonly DataManager life = TestStudio.Create();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    [Theory]
    [InlineData(1, 3, 0, 0)]
    [InlineData(1, 4, 0, 15222)]
    [InlineData(2, 4, 1, 15224)]
    [InlineData(2, 4, 2, 15222)]
    [InlineData(3, 3, 4, 0)]
    [InlineData(3, 4, 3, 15224)]
    public void An_office_takes_four_ordinary_people(int officeLevel, int ordinary, int stars, int refusal)
    {
        Company.officeLevel = officeLevel;
        Company.stationList = [7];
        Company.staffs = [.. Enumerable.Range(0, ordinary + stars)
            .Select(index => new GameCompanyStaff { rank = index < ordinary ? 1 : StaffRules.StarRank })];

        Assert.Equal(TestLife.RefusalWith(refusal), life.StaffMarket.RefusalOfHiring());
    }

    [Theory]
    [InlineData(StaffJob.Programmer, true)]
    [InlineData(StaffJob.Musician, false)]
    public void The_last_place_is_kept_for_the_missing_musician(int applicantsJob, bool isBlocked)
    {
        Company.staffs.RemoveAll(staff => staff.jobId == StaffJob.Musician);

        var applicant = life.GameData.AllStaffs.First(row => row.jobId == applicantsJob);

        Assert.Equal(isBlocked, life.StaffMarket.BlocksMissingJob(applicant));
        Company.staffs.RemoveAt(0);
        Assert.False(life.StaffMarket.BlocksMissingJob(applicant));
    }

    [Fact]
    public void Somebody_who_left_comes_back_to_the_first_free_desk_for_more_money()
    {
        var staff = Company.staffs[1];
        var (id, salary, funds) = (staff.Id, staff.salary, Company.funds);

        life.Personnel.Dismiss(staff);
        Assert.Equal((funds - salary, 1), (Company.funds, Company.stationList[0]));
        life.StaffMarket.GetStaff(life.StaffMarket.Applicants.Single(row => row.id == id));

        Assert.Equal((id, 1, salary * 3 / 2), (Company.staffs[^1].Id, Company.staffs[^1].stationId, Company.staffs[^1].salary));
    }

    [Fact]
    public void Nothing_is_given_that_would_change_nothing()
    {
        var staff = Company.staffs[0];
        var funds = Company.funds;
        Company.props.Add(new GameCompanyProp { propId = GoodsId.EnergyDrink, amount = 2 });
        (staff.hp, staff.mp, staff.loyalty) = (90, StaffRules.MaxMp, StaffRules.MaxLoyalty);

        life.Personnel.GiveDrink(staff);
        life.Personnel.GiveDrink(staff);
        life.Personnel.Give(staff, StaffReward.DeskBonus);

        Assert.Equal((StaffRules.MaxHp, 1, funds), (staff.hp, life.Fridge.GetPropAmount(), Company.funds));

        staff.ability = TrainingRules.MaxAbility;
        Assert.All(life.Training.CoursesFor(staff), course => Assert.True(course.DiligencePlus > 0));
    }

    [Fact]
    public void A_course_ends_after_its_days_and_is_not_offered_again()
    {
        var staff = life.FirstStaff();
        var course = life.Training.CoursesFor(staff).First();
        var ability = staff.ability;
        staff.salary = 0;
        var announcedSalary = PersonnelRules.HigherSalaryAfter(staff, course);
        life.Training.DevLogic(staff, course);
        Assert.Equal((9, 1_000_000 - course.Row.trainingCost), (life.PlayerData.Diamonds, Company.funds));

        life.PassDays(course.Days - 1);
        Assert.Equal(ability, staff.ability);
        life.PassDays(1);

        Assert.Equal(ability + course.AbilityPlus, staff.ability);
        Assert.Equal(announcedSalary, PersonnelRules.ExpectedSalaryOf(staff));
        Assert.DoesNotContain(course, life.Training.CoursesFor(staff));
    }

    [Fact]
    public void Two_friends_who_train_the_people_make_the_courses_shorter()
    {
        var usualDays = life.Training.CoursesFor(life.FirstStaff()).Sum(course => course.Days);
        life.PlayerData.MyNpcRelationBuffs =
        [
            .. life.GameData.AllNpcRelationBuffs
                .Where(buff => buff.type == RelationBuffType.TrainingDays)
                .Select(buff => new MyNpcRelationBuff { Id = buff.Id, status = RelationBuffStatus.Active }),
        ];

        Assert.True(life.Training.CoursesFor(life.FirstStaff()).Sum(course => course.Days) < usualDays);
    }

    [Fact]
    public void A_course_that_ends_during_a_bonus_keeps_its_whole_gain()
    {
        var staff = life.FirstStaff();
        (staff.ability, staff.devDays, staff.abilityPlus) = (950, 1, 20);
        life.PlayerData.iq = 1000;
        life.StudioBoosts.UpStaffAbility();

        life.PassDays(6);

        Assert.Equal(970, staff.ability);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 1)]
    [InlineData(32, 2)]
    public void The_salaries_of_the_next_days_are_known(int days, int payDays)
    {
        life.PlayerData.SetDate(month: 1, day: 25, hour: 10);
        var due = life.Personnel.PayDueIn(days);

        life.ChangeDate(0, 0, days, 0, 0);

        Assert.Equal(payDays * life.Personnel.MonthlyPay, due);
        Assert.Equal(due, Company.FundFlus.Sum(month => month.staffCost));
    }

    [Fact]
    public void Underpaid_people_lose_loyalty_on_pay_day()
    {
        var (content, underpaid) = (Company.staffs[0], Company.staffs[1]);
        underpaid.ability = 500;
        var total = Company.staffs.Sum(staff => staff.salary);
        life.PlayerData.SetDate(month: 2, day: 28, hour: 10);

        life.PassDays(1);

        Assert.Equal((100, 3), (content.loyalty, life.PlayerData.month));
        Assert.InRange(underpaid.loyalty, 80, 90);
        Assert.Equal(total, Company.FundFlus[2].staffCost);
    }

    [Fact]
    public void One_press_pays_everybody_what_they_expect()
    {
        foreach (var staff in Company.staffs) staff.salary = PersonnelRules.ExpectedSalaryOf(staff);
        Company.staffs[0].ability += 100;
        Company.staffs[1].ability += 200;
        var (pay, content) = (life.Personnel.MonthlyPay, Company.staffs[2].salary);
        var raise = life.Personnel.RaiseForUnderpaid;

        life.Personnel.RaiseUnderpaid();

        Assert.Empty(life.Personnel.Underpaid);
        Assert.Equal((pay + raise, content), (life.Personnel.MonthlyPay, Company.staffs[2].salary));
    }

    [Fact]
    public void A_new_day_in_the_office_keeps_a_running_bonus_to_the_mood()
    {
        life.PlayerData.passion = 1000;
        life.StudioBoosts.UpStaffMp();
        life.PassDays(3);
        life.Staff.BeginWorkingDay();
        Assert.All(Company.staffs, staff => Assert.True(staff.mp >= 90));

        life.PassDays(2);
        Assert.All(Company.staffs, staff => Assert.InRange(staff.mp, 40, 100));
    }

    [Theory]
    [InlineData(1, 50, 0)]
    [InlineData(6, 50, 0)]
    [InlineData(7, 50, 766105)]
    [InlineData(1, 49, 15267)]
    public void A_bonus_to_the_ability_needs_points_to_spare_and_a_day_to_work_on(int weekday, int spare, int refusal)
    {
        life.PlayerData.week = weekday;
        life.PlayerData.iq = life.GetPlayerAttrsInCompany()!.Value.Iq + spare;

        Assert.Equal(TestLife.RefusalWith(refusal), life.StudioBoosts.RefusalOfAbility());
        life.StudioBoosts.UpStaffAbility();
        Assert.Equal(refusal == 0 ? 7 - weekday : 0, Company.staffAbilityDays);
    }

    [Theory]
    [InlineData(1000, 1000, 0)]
    [InlineData(0, 950, 2)]
    public void After_the_last_working_day_ability_is_sold_only_for_research_that_lacks_it(int teamAbility, int iqLeft, int days)
    {
        (life.PlayerData.week, life.PlayerData.iq) = (5, 1000);
        Company.visitWeek = StudioWeekState.Over;
        Company.staffs.ForEach(staff => staff.ability = teamAbility);

        life.StudioBoosts.UpStaffAbility();

        Assert.Equal((iqLeft, days), (life.PlayerData.iq, Company.staffAbilityDays));
    }

    [Fact]
    public void A_game_in_the_spotlight_costs_the_boss_50_points_and_stays_there_until_the_week_ends()
    {
        (life.PlayerData.week, life.PlayerData.social) = (3, 1000);
        var game = new OnSaleProject();
        Company.onSaleProjects = [game];

        life.StudioBoosts.UpSales(game);

        Assert.Equal((950, 4), (life.PlayerData.social, game.AttrDays));
    }

    [Fact]
    public void The_boss_spends_nothing_on_people_who_are_not_there()
    {
        (life.PlayerData.iq, life.PlayerData.passion) = (1000, 1000);
        Company.staffs.Clear();

        life.StudioBoosts.UpStaffAbility();
        life.StudioBoosts.UpStaffMp();

        Assert.Equal((1000, 1000), (life.PlayerData.iq, life.PlayerData.passion));
    }
}
