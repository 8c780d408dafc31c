using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Market;

/// <summary>How much of an attribute a job asks for, beside how much of it there is.</summary>
readonly record struct Demand(Talent Talent, int Has, int Asked)
{
    public bool IsMet => Has >= Asked;

    public float Share => Math.Min(1, (float)Has / Math.Max(1, Asked));

    public static IEnumerable<Demand> Of(PlayerData life, Job job) =>
        Talent.All.Select(talent => new Demand(talent, talent.Of(life), job.RequiredAttributes[talent.Kind]));
}
