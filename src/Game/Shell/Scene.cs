using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Shell;

/// <summary>A place that fills the screen: the title, the exam hall, the street, a room.</summary>
public abstract class Scene : Node
{
    const int Home = 1;
    const int Street = 17;
    const int Cafe = 18;
    const int OnlineShop = 20;
    const int GameCompany = 21;
    const int Funfair = 23;
    const int School = 24;
    const int StreetMusic = 1;

    readonly int senceID;

    protected GameStage Game { get; }

    /// <summary>The scene's HUD, or null if it has none.</summary>
    public virtual Node? Hud => null;

    /// <param name="game">Where it is shown.</param>
    /// <param name="senceID">Its row in the table of places, by which rules ask where the role is.</param>
    protected Scene(GameStage game, int senceID)
    {
        Game = game;
        this.senceID = senceID;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    protected override void OnEnterStage()
    {
        Game.DataManager.senceNow = Game.GameData.AllSences.Find(senceID)
            ?? throw new InvalidOperationException($"The table Sences has no row {senceID} for {GetType().Name}.");
        if (IsLivedIn(senceID)) Run(HearTheHour());
    }

    /// <summary>Where a life goes on by itself, and can be saved and left.</summary>
    public static bool IsLivedIn(int senceID) => senceID is Home or Street or Cafe or OnlineShop or GameCompany;

    /// <summary>Where a life is on its way to the street. It is saved beside the others, and goes on there.</summary>
    public static bool IsStation(int senceID) => senceID is Funfair or School;

    /// <summary>The street sounds different in the evening and at night.</summary>
    IEnumerable<Wait> HearTheHour()
    {
        while (true)
        {
            var hour = Game.PlayerData.hour;
            Game.Sound.PlayMusic(StreetMusic, hour);
            yield return Wait.Until(() => Game.PlayerData.hour != hour);
        }
    }

    /// <summary>At home, in the street and in the café the Escape key opens the settings, which close with it.</summary>
    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || senceID is not (Home or Street or Cafe) || Game.DataManager.inNetBar) return base.OnKey(key);
        new Option(Game).Open(Game);
        return true;
    }
}
