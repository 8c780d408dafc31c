namespace LanternStreet.Core.Ids;

/// <summary>How far the guide through the player's first game is: values of <see cref="GameCompanyBase.developedGameSteps"/>.</summary>
public static class GameGuideStep
{
    public const int FirstStage = 12;
    public const int Finished = 15;

    /// <summary>A later company of the player needs no guide.</summary>
    public const int Skipped = 1000;
}
