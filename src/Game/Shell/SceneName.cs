namespace LanternStreet.Game.Shell;

/// <summary>The names that <see cref="GameStage.LoadScene"/> accepts. The table Sences uses the same names.</summary>
public static class SceneName
{
    public const string Title = "Title";
    public const string Map = "Map";
    public const string Home = "Home";
    public const string GameCompany = "GameCompany";
    public const string OnlineShop = "BusinessCompany";

    // Both load the scene of the player's current birth station.
    public const string Choose = "Choose";
    public const string Exam = "Exam";
}
