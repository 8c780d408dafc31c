namespace LanternStreet.Core.GameCompany;

/// <summary>The engines that the company's games can be made with.</summary>
public sealed class EngineDesignRules(DataManager life)
{
    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Adds the two engines of other makers to a new company.</summary>
    internal void AddBuiltInEngines()
    {
        if (Company.gameEngines.Count > 0) return;
        Company.gameEngines =
        [
            new GameEngine { id = 1, name = "Orvel", icon = "ge_1", qualityList = [10, 20, 20, 10, 10], commision = 15, cost = 20_000 },
            new GameEngine { id = 2, name = "KX", icon = "ge_2", qualityList = [10, 10, 10, 10, 10], commision = 10, cost = 80_000 },
        ];
    }
}
