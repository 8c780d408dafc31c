namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>One part of a simulated day. The player's <see cref="PlayStyle"/> decides how often and how much.</summary>
interface IDailyRoutine
{
    void Run(SimulatedPlayer sim);
}
