namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Ids of the texts that several classes of the star game show.</summary>
public static class PopStarTxt
{
    /// <summary>{0} is the score that wins the level.</summary>
    public const int Target = 14018;
}
