using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Shell;

/// <summary>A place that fills the screen: the title, the exam hall, the street, a room.</summary>
public abstract class Scene : Node
{
    readonly int senceID;

    protected GameStage Game { get; }

    /// <param name="game">Where it is shown.</param>
    /// <param name="senceID">Its row in the table of places, by which rules ask where the role is.</param>
    protected Scene(GameStage game, int senceID)
    {
        (Game, this.senceID) = (game, senceID);
        (Width, Height) = (Stage.Width, Stage.Height);
    }

    protected override void Entered()
    {
        Game.DataManager.senceNow = Game.GameData.AllSences.Find(senceID)
            ?? throw new InvalidOperationException($"The table Sences has no row {senceID} for {GetType().Name}.");
    }
}
