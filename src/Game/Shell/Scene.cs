using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Shell;

/// <summary>
/// The base of everything that fills the screen: the title, the exam hall, the map, the home. One scene is shown at a time;
/// panels open above it.
/// </summary>
public abstract class Scene : Node
{
    readonly int senceID;

    protected GameStage Game { get; }
    protected DataManager Life => Game.DataManager;

    /// <summary>The scene's HUD, or null if it has none.</summary>
    public virtual Node? Hud => null;

    /// <summary>Whether the player's figure is in the middle of an activity, such as resting, and answers no call.</summary>
    public virtual bool RoleIsBusy => false;

    bool EscapeOpensSettings =>
        senceID is PlaceId.Home or PlaceId.Street ? !Life.inNetBar : Subtree().Any(node => node is SettingBtn { Visible: true });

    /// <param name="senceID">A <see cref="PlaceId"/>. While the scene is shown, the rules take it as the player's place.</param>
    protected Scene(GameStage game, int senceID)
    {
        Game = game;
        this.senceID = senceID;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    protected override void OnEnterStage()
    {
        Life.senceNow = Game.GameData.AllSences.Find(senceID)
            ?? throw new InvalidOperationException($"The table Sences has no row {senceID} for {GetType().Name}.");
        if (Life.Progress.IsInMainGame) Run(UpdateStreetMusic());
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || !EscapeOpensSettings) return base.OnKey(key);
        new Option(Game).Open(Game);
        return true;
    }

    /// <summary>Plays the street's music, and requests it again every hour because it has evening and night versions.</summary>
    IEnumerable<Wait> UpdateStreetMusic()
    {
        while (true)
        {
            var hour = Game.PlayerData.hour;
            Game.PlayStreetMusic();
            yield return Wait.Until(() => Game.PlayerData.hour != hour);
        }
    }
}
