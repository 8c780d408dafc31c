/*
 * Checks which step `WayToWork.Next` proposes, where it leads, how long the way takes and why it
 * may be refused. A test first calls `Begin`, which writes company, job and clock into the shared
 * `life`, and then reads the proposal without travelling. An open company comes before a job, and
 * a job takes over when the company is closed or its day has ended. xUnit builds a new instance
 * for each case, so changes to `life` do not carry over.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Career;

/// <summary>Where the buttons for work lead. The job is at the bank, from 9:00 to 17:00. The bar opens with its shift at 16:00.</summary>
public class WayToWorkTests
{
    const int None = CompanyType.None;
    const int Studio = CompanyType.GameCompany;
    const int Closed = EntryRules.Txt.ClosedAtWeekends;
    const int Over = WorkRules.Txt.ShiftIsOver;

    /// <summary>
    /// Times are hours times 100 plus minutes, so 900 is 9:00 and 2400 is midnight. At 7:00 the way
    /// to the bank takes 120 minutes: 30 for the ride and 90 until the door opens.
    /// </summary>
    readonly DataManager life = CreateLifeWith(null, ("Sences", $$"""
        {"id":{{PlaceId.JobMarket}},"senceStartTime":900,"senceEndTime":1900}
        {"id":{{PlaceId.Bank}},"senceStartTime":900,"senceEndTime":1700}
        {"id":{{PlaceId.Bar}},"senceStartTime":1600,"senceEndTime":2400}
        {"id":{{PlaceId.GameCompany}},"senceEndTime":2400}
        """));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(None, 0, 1, 10, WorkStep.FirstJob, PlaceId.JobMarket, 30, 0)]
    [InlineData(None, 0, 1, 20, WorkStep.FirstJob, PlaceId.JobMarket, 0, 0)] // closed: the door says so
    [InlineData(None, PlaceId.Bank, 1, 10, WorkStep.Shift, PlaceId.Bank, 30, 0)]
    [InlineData(None, PlaceId.Bank, 6, 10, WorkStep.Shift, PlaceId.Bank, 30, 0)]
    [InlineData(None, PlaceId.Bank, 1, 7, WorkStep.Shift, PlaceId.Bank, 120, 0)] // with the wait at the door
    [InlineData(None, PlaceId.Bank, 1, 18, WorkStep.Shift, PlaceId.Bank, 0, Over)]
    [InlineData(None, PlaceId.Bar, 1, 8, WorkStep.EarlyShift, PlaceId.Bar, 0, WayToWorkRules.Txt.TooEarly)]
    [InlineData(Studio, 0, 1, 10, WorkStep.RunCompany, PlaceId.GameCompany, 30, 0)]
    [InlineData(Studio, 0, 1, 18, WorkStep.RunCompany, PlaceId.GameCompany, 0, Over)]
    [InlineData(Studio, 0, 6, 10, WorkStep.RunCompany, PlaceId.GameCompany, 0, Closed)]
    [InlineData(Studio, PlaceId.Bank, 1, 10, WorkStep.RunCompany, PlaceId.GameCompany, 30, 0)]
    [InlineData(Studio, PlaceId.Bank, 6, 10, WorkStep.Shift, PlaceId.Bank, 30, 0)] // the company is closed
    [InlineData(Studio, PlaceId.Bar, 1, 19, WorkStep.Shift, PlaceId.Bar, 30, 0)] // its working day is over
    public void The_next_work_is_at_the_open_company_then_at_the_job_then_at_the_market(
        int company, int workplace, int weekday, int hour, WorkStep step, int placeId, int minutes, int refusal)
    {
        Begin(company, workplace, weekday, hour);

        var way = life.WayToWork.Next;

        Assert.Equal((step, placeId, minutes, RefusalWith(refusal)), (way.Step, way.PlaceId, way.Cost.Minutes, way.Refusal));
    }

    /// <summary>
    /// The theory expects `RunCompany` from the same studio without staff when funds are left
    /// alone. The 1000 coins set here are what turns the step into `Hire`, and one employee for
    /// each required job turns it back.
    /// </summary>
    [Fact]
    public void An_owner_without_people_is_led_to_the_market_first()
    {
        Begin(Studio, workplace: 0, weekday: 1, hour: 10);
        Player.gameCompanyBase.funds = 1000;
        Assert.Equal((WorkStep.Hire, PlaceId.JobMarket), (life.WayToWork.Next.Step, life.WayToWork.Next.PlaceId));

        foreach (var job in StudioRules.RequiredJobs) Player.gameCompanyBase.staffs.Add(new GameCompanyStaff { jobId = job });
        Assert.Equal((WorkStep.RunCompany, PlaceId.GameCompany), (life.WayToWork.Next.Step, life.WayToWork.Next.PlaceId));
    }

    /// <summary>
    /// Illness does not hand the step over to the job, unlike a weekend or the end of the company's
    /// day. The job itself is still open to the player, so the refusal must come from the company.
    /// </summary>
    [Fact]
    public void An_ill_owner_is_not_led_to_the_job_from_before()
    {
        Begin(Studio, PlaceId.Bank, weekday: 1, hour: 10);
        (Player.isSick, Player.sick) = (true, new Sick());

        Assert.Equal(Refusal.Of(EntryRules.Txt.Ill), life.WayToWork.Next.Refusal);
        Assert.Null(life.WayToWork.ToJob!.Refusal);
    }

    void Begin(int company, int workplace, int weekday, int hour)
    {
        (Player.gameStatus, Player.energy, Player.healthy) = (FirstDayStep.Over, 100, 100);
        (Player.myCompanyType, Player.UnlockGameCompany) = (company, UnlockState.Open);
        // The bar's shift runs from 16 to 24, which matches its opening hours, and the bank's from
        // 9 to 17. A workplace of 0 hires nobody and leaves the player without a job.
        var startHour = workplace == PlaceId.Bar ? 16 : 9;
        if (workplace != 0) life.Hiring.Employ(new Job { sceneId = workplace, money = 100, StartWorkHour = startHour, EndWorkHour = startHour + 8 });
        (Player.week, Player.hour, Player.minute) = (weekday, hour, 0);
    }
}
