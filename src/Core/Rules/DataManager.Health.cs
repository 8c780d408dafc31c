namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    // The table of illnesses holds a light group and, after it, a heavy one.
    const int LightIllnesses = 5;

    void LiveThroughNight()
    {
        if (PlayerData is { isSick: true, sick: { } sick }) ChangePlayerPro(0, sick.healthyByDay, press: sick.pressByDay);
        else CatchIllness();
        changeHealthyByHouse();
    }

    // Three chances in as many as the role has health: the weaker, the more often.
    void CatchIllness()
    {
        var illness = random.Next(Math.Max(PlayerData.healthy, 1)) switch
        {
            0 => 0,
            1 => random.Next(LightIllnesses),
            2 => LightIllnesses + random.Next(LightIllnesses),
            _ => -1,
        };
        if (illness < 0 || illness >= GameData.AllSicks.Count) return;
        PlayerData.sick = GameData.AllSicks[illness];
        PlayerData.isSick = true;
        SickBlink = true;
        ChangePlayerPro(0, PlayerData.sick.healthyByDay);
        ResetSickRemind();
    }

    /// <summary>A good home heals, a bad one does not, every few days lived there.</summary>
    void changeHealthyByHouse()
    {
        var home = PlayerData.myHouse;
        if (GameData.AllHouses.Find(home.id)?.healthyEffect is not [var days, var change]) return;
        if (++home.liveDays < days) return;
        home.liveDays = 0;
        ChangePlayerPro(0, change);
    }
}
