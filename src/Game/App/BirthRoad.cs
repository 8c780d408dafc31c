using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Naming;
using LanternStreet.Game.Exam.Prologue;
using LanternStreet.Game.Exam.Result;
using LanternStreet.Game.Exam.University;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.App;

/// <summary>The way from the fate wheel to the street. Each station shows one screen, and leads to the next when it is done.</summary>
public static class BirthRoad
{
    /// <summary>The screen of the station where the life stands.</summary>
    public static Scene Station(GameStage game) => game.PlayerData.station switch
    {
        BirthStation.Wheel => new StartButton(game),
        BirthStation.Fate => new FateStory(game),
        BirthStation.Choice => new ChooseLogic(game),
        BirthStation.Exam => ExamHall.Enter(game),
        BirthStation.Retake => new SelectRepeatPanel(game),
        BirthStation.Champion => new ChampionPanel(game),
        BirthStation.Offer => new AdmissionLetterScene(game),
        BirthStation.Naming => new RoleName(game),
        BirthStation.University => new UniversityEvent(game),
        BirthStation.Classroom => new FourYears(game),
        BirthStation.Graduation => new Graduation(game),
        BirthStation.Parents => new afterExamDialogue(game),
        BirthStation.StartMoney => new StartMoney(game),
        BirthStation.Seasons => new FourSeasons(game),
        BirthStation.Look => new CreateRolePanel(game),
        _ => new MapScene(game),
    };

    /// <summary>
    /// Goes on to a station. The change to the life is complete and saved before the curtain falls.
    /// </summary>
    public static void Lead(this GameStage game, BirthStation station)
    {
        game.DataManager.MoveTo(station);
        game.Curtain.Between(() => game.Show(() => Station(game)));
    }
}
