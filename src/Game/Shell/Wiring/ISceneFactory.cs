namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Creates scenes for callers that do not know their classes.</summary>
public interface ISceneFactory
{
    /// <summary>Creates the scene that has a name from <see cref="SceneName"/>.</summary>
    Scene Create(string name);

    /// <summary>Creates the scene of the current <see cref="BirthStation"/>, or the map after the last station.</summary>
    Scene CreateForStation();
}
