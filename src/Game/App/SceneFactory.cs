/*
 * Builds the scene for a name or for the player's birth station. The two lookups call each other:
 * the names Choose and Exam lead to the station lookup, and a station without a scene of its own
 * leads back to the map. This cannot loop, because the map's name is resolved directly.
 */
using LanternStreet.Game.Ecommerce;
using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Naming;
using LanternStreet.Game.Exam.Prologue;
using LanternStreet.Game.Exam.Result;
using LanternStreet.Game.Exam.University;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Life.Travel;
using LanternStreet.Game.Shell.Wiring;
using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.App;

/// <summary>Says which scene has which name, and which belongs to which birth station.</summary>
sealed class SceneFactory(GameStage game) : ISceneFactory
{
    /// <summary>
    /// Choose and Exam give the same result, since only the station counts: with station Wheel,
    /// both return a StartButton. An unknown name throws.
    /// </summary>
    public Scene Create(string name) => name switch
    {
        SceneName.Title => new TitleScreen(game),
        SceneName.Choose or SceneName.Exam => CreateForStation(),
        SceneName.Map => ResumingTrip(new MapScene(game)),
        SceneName.Home => ResumingTrip(new HomeScene(game)),
        SceneName.GameCompany => new StudioScene(game),
        SceneName.OnlineShop => new ShopScene(game),
        _ => throw new ArgumentException($"There is no scene named \"{name}\"."),
    };

    /// <summary>
    /// Reads the station at the moment of the call, so it must be set in PlayerData beforehand. An
    /// unlisted value is no error here and opens the map.
    /// </summary>
    public Scene CreateForStation() => game.PlayerData.station switch
    {
        BirthStation.Wheel => new StartButton(game),
        BirthStation.Fate => new ChildhoodScene(game),
        BirthStation.Choice => new ChooseLogic(game),
        BirthStation.Exam => ExamHallScene.Create(game),
        BirthStation.Retake => new SelectRepeatPanel(game),
        BirthStation.Champion => new ChampionPanel(game),
        BirthStation.Offer => new AdmissionLetterScene(game),
        BirthStation.Naming => new RoleName(game),
        BirthStation.University => new UniversityEvent(game),
        BirthStation.Classroom => new ClassroomScene(game),
        BirthStation.Graduation => new GraduationScene(game),
        BirthStation.Parents => new afterExamDialogue(game),
        BirthStation.StartMoney => new StartMoneyScene(game),
        BirthStation.Seasons => new FourSeasonsScene(game),
        BirthStation.Look => new CreateRolePanel(game),
        _ => Create(SceneName.Map),
    };

    /// <summary>Returns the scene. If the life was saved during a trip of the travel club, the trip opens above it.</summary>
    Scene ResumingTrip(Scene scene)
    {
        // The scene was passed in as an argument, so its constructor has already finished when the
        // trip is resumed.
        Traveling.Resume(game);
        return scene;
    }
}
