namespace LanternStreet.Core.Career;

/// <summary>Decides where the next work is, for all buttons that lead there.</summary>
public sealed class WayToWorkRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>
    /// The way to the player's own company while it lets the player in, otherwise to the job, or to the job market. An owner whose company
    /// needs people first is led to the market. One who is ill has to see the doctor first, and is not led to a job from before.
    /// </summary>
    public WayToWork Next
    {
        get
        {
            if (Player.myCompanyType == CompanyType.None)
                return ToJob ?? WayTo(Player.job == null ? WorkStep.FirstJob : WorkStep.NextJob, PlaceId.JobMarket);
            var company = CompanyType.PlaceOf(Player.myCompanyType);
            var refusal = life.Entry.RefusalOf(company) ?? (Player.hour < SleepRules.EveningHour ? null : Refusal.Of(WorkRules.Txt.ShiftIsOver));
            if (refusal == null && life.StaffMarket.ComesFirst) return WayTo(WorkStep.Hire, PlaceId.JobMarket);
            var toJob = refusal == null || life.Hospital.Illness != null ? null : ToJob;
            return toJob ?? WayTo(WorkStep.RunCompany, company, refusal);
        }
    }

    /// <summary>The way to the shift of the player's job, or null without a job.</summary>
    public WayToWork? ToJob
    {
        get
        {
            if (Player.CurrentJob is not { } job) return null;
            if (!life.Work.HasShiftToday) return WayTo(WorkStep.Shift, job.sceneId, Refusal.Of(WorkRules.Txt.ShiftIsOver));
            if (life.Work.PayIfLeavingNow == 0) return WayTo(WorkStep.Shift, job.sceneId, Refusal.Of(Txt.OverOnArrival));
            var step = life.Work.IsTooEarlyToLeave ? WorkStep.EarlyShift : WorkStep.Shift;
            return step == WorkStep.Shift || life.Trips.WouldGetIn(job.sceneId)
                ? new WayToWork(step, job.sceneId, life.Work.CostOfLeavingNow, Refusal: null)
                : WayTo(step, job.sceneId, Refusal.Of(Txt.TooEarly).With($"{job.StartWorkHour}:00"));
        }
    }

    WayToWork WayTo(WorkStep step, int placeId, Refusal? refusal = null) =>
        new(step, placeId, refusal == null ? life.Trips.CostOfHeadingFor(placeId) : default, refusal);

    public static class Txt
    {
        public const int TooEarly = 69050;
        public const int OverOnArrival = 734302;
    }
}
