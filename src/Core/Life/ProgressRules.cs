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
