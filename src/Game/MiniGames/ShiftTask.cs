namespace LanternStreet.Game.MiniGames;

/// <summary>What a mini-game stands for when it is played as a shift. Its rules are the same at every employer.</summary>
/// <param name="TitleText">The text that names the task, such as "Bug Hunt".</param>
/// <param name="OpeningText">The boss's reason for the task.</param>
/// <param name="ClosingText">What a won level has done for the workplace.</param>
/// <param name="PiecesText">The text that names the star game's pieces here, such as "coins".</param>
/// <param name="BallText">The text that names what the ball escape's ball is here, such as "parcel".</param>
/// <param name="Art">The name of the employer's pictures.</param>
/// <param name="Icon">The icon on the employer's parcels.</param>
/// <param name="Color">The employer's colour.</param>
public sealed record ShiftTask(
    int TitleText, int OpeningText, int ClosingText, int PiecesText, int BallText, string Art, string Icon, SKColor Color)
{
    /// <summary>The picture of the room in which the game is played.</summary>
    public string RoomArt => $"place/{Art}";

    /// <summary>What the star game's stars lie on. Its colour <c>--c</c> is the star's.</summary>
    public string PieceArt => $"shift/piece-{Art}";
}
