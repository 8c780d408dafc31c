namespace LanternStreet.Core.Companies;

/// <summary>
/// The price of what the owner can do for the company: points of an attribute beyond those that it asks of its founder. The
/// effects themselves belong to each kind of company.
/// </summary>
public sealed class BossBoostRules(DataManager life)
{
    /// <summary>The points of one attribute that an effect costs.</summary>
    public const int Cost = 50;

    internal static readonly Refusal WeekIsOver = Refusal.Of(Txt.WeekIsOver);

    /// <summary>The points that the owner lacks to spend this attribute, or 0.</summary>
    public int MissingPointsOf(AttributeKind attribute)
    {
        var required = life.GetPlayerAttrsInCompany() ?? default;
        return Math.Max(required[attribute] + Cost - life.PlayerData.Attributes[attribute], 0);
    }

    /// <summary>The reason why this attribute cannot be spent, or null.</summary>
    public Refusal? RefusalOf(AttributeKind attribute) => MissingPointsOf(attribute) > 0 ? Refusal.Of(Txt.NotEnoughToSpare) : null;

    /// <summary>As <see cref="RefusalOf"/>, for an effect that ends with the week. Its last day is refused.</summary>
    public Refusal? RefusalForThisWeek(AttributeKind attribute) =>
        life.DaysLeftInWeek == 0 ? Refusal.Of(Txt.NoEffectToday) : RefusalOf(attribute);

    internal void Pay(AttributeKind attribute) =>
        life.ChangePlayerPro(new StatChange(Attributes: Attributes.From(kind => kind == attribute ? -Cost : 0)));

    static class Txt
    {
        public const int NotEnoughToSpare = 15267;
        public const int WeekIsOver = 766100;
        public const int NoEffectToday = 766105;
    }
}
