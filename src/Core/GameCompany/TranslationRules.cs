namespace LanternStreet.Core.GameCompany;

/// <summary>The languages of a finished game. Each brings more of the company's fans to its first day of sales.</summary>
public sealed class TranslationRules(DataManager life)
{
    /// <summary>The days that a translation takes, whatever the number of languages.</summary>
    public const int WorkingDays = 5;

    const int CostUnit = 1000;

    /// <summary>The audience of all languages together, in millions.</summary>
    const float WorldAudience = 2000;

    MyGameProject Game => life.PlayerData.gameCompanyBase.myGameProject;

    public string NameOf(GameCompanyLanguage language) => life.GetGameCommonById(language.nameId);

    public static long CostOf(GameCompanyLanguage language) => (long)language.cost * CostUnit;

    public static TranslationPlan Plan(IReadOnlyCollection<GameCompanyLanguage> languages)
    {
        var audience = languages.Sum(language => language.peoples);
        var cost = languages.Sum(CostOf);
        return new TranslationPlan(cost > 0 ? WorkingDays : 0, cost, audience / WorldAudience);
    }

    /// <summary>The reason why these languages cannot be chosen, or null.</summary>
    public Refusal? RefusalOf(IReadOnlyCollection<GameCompanyLanguage> languages)
    {
        var cost = Plan(languages).Cost;
        return cost == 0 || life.StudioAccount.CanPay(cost) ? null : StudioAccountRules.NotEnoughFunds;
    }

    /// <summary>Pays for the languages, and lets the days of the translation pass.</summary>
    public void Translate(IReadOnlyCollection<GameCompanyLanguage> languages)
    {
        if (Game.hasLanguages || RefusalOf(languages) != null) return;
        var plan = Plan(languages);
        Game.hasLanguages = true;
        Game.lanBuff = plan.FansFactor;
        Game.allLan = plan.Cost > 0 && languages.Count == life.GameData.AllGCLanguages.Count;
        if (plan.Cost > 0) life.StudioAccount.Pay(plan.Cost, month => ref month.devCost);
        if (plan.Days > 0) life.Studio.PassDays(plan.Days);
    }
}
