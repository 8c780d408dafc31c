using LanternStreet.Core.State;
using LanternStreet.Engine.Interface;

namespace LanternStreet.Game.Shell.Birth;

/// <summary>Stands in for a station whose screen is being built.</summary>
sealed class Waypoint : Scene
{
    public Waypoint(GameStage game, BirthStation station) : base(game, senceID: 24)
    {
        var next = station == BirthStation.Look ? BirthStation.Born : station + 1;
        Add(new Button(station.ToString()) { Pressed = () => game.Lead(next) }.Docked(Place.Middle, Place.Middle));
    }
}
