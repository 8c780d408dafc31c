namespace LanternStreet.Core.Ids;

/// <summary>The effect of an action, a good or an event on the player. <c>DataManager.ChangePlayerPro</c> applies it.</summary>
public readonly record struct StatChange(
    int Money = 0, int Health = 0, int Pressure = 0, Attributes Attributes = default, int Energy = 0)
{
    /// <summary>Converts a <c>changePro</c> column of a table. A column without its nine values changes nothing.</summary>
    public static StatChange FromColumn(int[] column) =>
        column is [var money, var health, var pressure, var leader, var passion, var foresight, var social, var iq, var energy]
            ? new(money, health, pressure, new Attributes(leader, social, foresight, passion, iq), energy)
            : default;

    public static StatChange operator +(StatChange left, StatChange right) => new(
        left.Money + right.Money,
        left.Health + right.Health,
        left.Pressure + right.Pressure,
        left.Attributes + right.Attributes,
        left.Energy + right.Energy);
}
