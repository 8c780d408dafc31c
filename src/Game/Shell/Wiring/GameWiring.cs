namespace LanternStreet.Game.Shell.Wiring;

/// <summary>
/// The ways in which Shell and the features reach code that they must not depend on. App implements them, and
/// <see cref="GameStage"/> exposes each as a property.
/// </summary>
public sealed record GameWiring(ISceneFactory Scenes, IDoors Doors, IViewFactory Views, IDarkPanel DarkPanel, IEvents Events);
