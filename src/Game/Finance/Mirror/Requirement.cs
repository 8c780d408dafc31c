using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Mirror;

/// <summary>Something that the founder of a company must have: so much of it, or simply it.</summary>
sealed record Requirement(string Icon, string Text)
{
    const int OnlineShop = 1;

    /// <summary>What a role still lacks for a company, in plain words: 1 sells online, 2 makes games.</summary>
    public static IEnumerable<Requirement> Missing(GameStage game, int companyType)
    {
        var life = game.PlayerData;
        var least = game.GameData.AllCompanyAttrs.Find(companyType)?.RequiredAttributes ?? default;
        foreach (var talent in Talent.All.Where(talent => talent.Of(life) < least[talent.Kind]))
            yield return new(talent.Icons[0], $"{game.Text(talent.Name).Trim()} {least[talent.Kind]}");

        var (licence, name) = companyType == OnlineShop ? (52, 14177) : (51, 14176);
        if (!game.DataManager.CheckCerById(licence)) yield return new("diploma", game.Text(name));

        // Friends put money into a game company; an online shop is one's own risk.
        var (capital, has) = companyType == OnlineShop
            ? (2_000_000, life.money + life.bankAccount)
            : (Core.Rules.DataManager.funds, game.DataManager.getCompanyInvest());
        if (has < capital) yield return new("coin", $"{game.Text(68369).Trim()} {capital:#,0}");
    }
}
