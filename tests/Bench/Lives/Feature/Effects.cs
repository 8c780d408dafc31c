namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The nine numbers in which tables write what something does to the role.</summary>
static class Effects
{
    public static void Apply(DataManager life, int[] changes) =>
        life.ChangePlayerPro(changes[0], changes[1], changes[2],
            changes[3], changes[4], changes[5], changes[6], changes[7], changes[8]);
}
