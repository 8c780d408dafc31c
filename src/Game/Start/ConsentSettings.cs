namespace LanternStreet.Game.Start;

/// <summary>The player's consent to storing data, as it is kept in the settings.</summary>
static class ConsentSettings
{
    const string Privacy = nameof(Privacy);

    // Values of the setting. It is 0 before the consent.
    const int Agreed = 1;
    const int HasBegun = 2;

    public static bool HasConsent(this GameStage game) => game.Settings.GetInt(Privacy) >= Agreed;

    public static void StoreConsent(this GameStage game)
    {
        if (!game.HasConsent()) game.Settings.Set(Privacy, Agreed);
    }

    /// <summary>Returns true at the first call after the consent, and false at all later ones.</summary>
    public static bool TakeFirstStart(this GameStage game)
    {
        if (game.Settings.GetInt(Privacy) != Agreed) return false;
        game.Settings.Set(Privacy, HasBegun);
        return true;
    }
}
