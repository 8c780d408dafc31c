namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>One kind of thing that people do with their days. Everybody does it, in their own measure.</summary>
interface IDeed
{
    void Do(SimulatedPlayer who);
}
