namespace LanternStreet.Core.Life;

/// <summary>The look that the player has chosen for their figure.</summary>
public sealed class AppearanceRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>Stores a new look. It costs neither money nor time.</summary>
    /// <param name="dress">The chosen hair, face, nose, eyebrows, eyes, clothes and glasses.</param>
    /// <param name="body">The chosen body, skin, hair colour and clothes colour.</param>
    public void ChangeLook(IEnumerable<int> dress, IEnumerable<int> body)
    {
        Player.dressData = [.. dress];
        Player.bodyData = [.. body];
    }
}
