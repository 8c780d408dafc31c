namespace LanternStreet.Core.Life;

/// <summary>Saving on the player's request and before leaving the game. What is saved depends on the current scene.</summary>
public sealed class ProgressRules(DataManager life)
{
    /// <summary>Whether the current scene belongs to the main game, in which the life has a save slot of its own.</summary>
    public bool IsInMainGame => life.senceNow.id is PlaceId.Home or PlaceId.Street or PlaceId.OnlineShop or PlaceId.GameCompany;

    /// <summary>Whether the life has had a bad ending. Its last save is then kept until a life is loaded or begun.</summary>
    public bool HasEnded { get; internal set; }

    bool IsAtBirthStation => life.senceNow.id is PlaceId.FateWheel or PlaceId.ExamHall;

    public void EndLife() => HasEnded = true;

    /// <summary>
    /// Ends a life whose online shop has failed. Its slot is changed at once, so that it does not matter how the player then leaves the game.
    /// </summary>
    public void EndLifeWithShop()
    {
        if (HasEnded) return;
        EndLife();
        life.ReturnToCheckpoint();
    }

    /// <summary>Runs <paramref name="settle"/> for a player who quits, and records what it has paid and charged.</summary>
    /// <param name="textId">The text that says what happens. With 0, nothing is recorded unless an amount changes.</param>
    /// <param name="settle">Ends what is still open.</param>
    public void RecordQuitSettlement(int textId, Action settle)
    {
        var player = life.PlayerData;
        var (money, diamonds) = (player.money, player.Diamonds);
        settle();
        if (textId == 0 && (money, diamonds) == (player.money, player.Diamonds)) return;
        var settlement = player.quitSettlement ??= new QuitSettlement();
        if (textId != 0) settlement.textId = textId;
        settlement.money += player.money - money;
        settlement.diamonds += player.Diamonds - diamonds;
    }

    /// <summary>Returns what was settled when the player last quit, once. Null if there was nothing.</summary>
    public QuitSettlement? TakeQuitSettlement()
    {
        var settlement = life.PlayerData.quitSettlement;
        life.PlayerData.quitSettlement = null;
        return settlement;
    }

    /// <summary>
    /// Saves to the life's own slot in the main game, and to the birth slot at a birth station. Other scenes, such as the title,
    /// have nothing to save, and neither has a life that has ended. Returns false if saving failed.
    /// </summary>
    public bool Save()
    {
        if (HasEnded) return true;
        // While the birth slot is loading, the current scene is still that of the previous life.
        if (IsInMainGame && life.PlayerData.station == BirthStation.Born) return life.SaveByJson(SaveLabel.Date);
        if (IsAtBirthStation) return life.SaveAtStation(life.PlayerData.station);
        return true;
    }
}
