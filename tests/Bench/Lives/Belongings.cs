namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What a player has, or a change of it.</summary>
/// <param name="Money">Cash, savings, and investments at their cost.</param>
/// <param name="Points">Attributes and free points together.</param>
readonly record struct Belongings(long Money, int Diamonds, int Points)
{
    public static Belongings Of(PlayerData player) => new(
        player.money + player.bankAccount + player.myInvests.Sum(invest => (long)invest.cost),
        player.Diamonds,
        LifeStatistics.PointsOf(player));

    public static Belongings operator +(Belongings a, Belongings b) =>
        new(a.Money + b.Money, a.Diamonds + b.Diamonds, a.Points + b.Points);

    public static Belongings operator -(Belongings a, Belongings b) =>
        new(a.Money - b.Money, a.Diamonds - b.Diamonds, a.Points - b.Points);
}
