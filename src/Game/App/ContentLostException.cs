namespace LanternStreet.Game.App;

/// <summary>Thrown when the game's files have disappeared while it was running.</summary>
/// <param name="isSaved">Whether the life was saved.</param>
sealed class ContentLostException(bool isSaved) : Exception
{
    public bool IsSaved => isSaved;
}
