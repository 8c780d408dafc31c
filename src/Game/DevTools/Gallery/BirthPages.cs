using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Exam.Naming;
using LanternStreet.Game.Exam.Prologue;
using LanternStreet.Game.MiniGames.Arcade.Wheels;

namespace LanternStreet.Game.DevTools;

/// <summary>The stations from the fate wheel to the street, without the exam itself.</summary>
sealed class BirthPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("fate-wheel", At(BirthStation.Wheel, Mode.平民, stage => new StartButton(stage))),
        new("fate-village", At(BirthStation.Fate, Mode.平民, stage => new FateStory(stage))),
        new("fate-hill", At(BirthStation.Fate, Mode.富人, stage => new FateStory(stage))),
        new("exam-choice", At(BirthStation.Choice, Mode.平民, stage => new ChooseLogic(stage))),
        new("turntable", At(BirthStation.Choice, Mode.平民, stage => new ChooseLogic(stage)), stage => new TurntableGame(stage, 35)),
        new("four-years", At(BirthStation.Classroom, Mode.平民, stage => new FourYears(stage))),
        new("graduation", At(BirthStation.Graduation, Mode.平民, stage => new Graduation(stage))),
        new("parents-village", At(BirthStation.Parents, Mode.平民, stage => new afterExamDialogue(stage))),
        new("parents-hill", At(BirthStation.Parents, Mode.富人, stage => new afterExamDialogue(stage))),
        new("start-money", At(BirthStation.StartMoney, Mode.平民, stage => new StartMoney(stage))),
        new("four-seasons", At(BirthStation.Seasons, Mode.平民, stage => new FourSeasons(stage))),
        new("naming", stage => new RoleName(stage)),
        new("look", stage => new CreateRolePanel(stage)),
        new("try-on", stage => new RoleSkinPanel(stage)),
        new("slots", stage => new CreateRolePanel(stage), stage => new CreatePlayerUI(stage)),
    ];

    static Func<GameStage, Node> At(BirthStation station, Mode birth, Func<GameStage, Node> make) => stage =>
    {
        var life = stage.PlayerData;
        var data = stage.GameData;
        life.station = station;
        life.mode = birth;
        life.startMoney = 3600;

        // The exam assigns a university, and cannot end for a life that already has one.
        var isBeforeExam = station is BirthStation.Wheel or BirthStation.Fate or BirthStation.Choice;
        life.universities = isBeforeExam ? [] : [data.AllUniversities[0]];
        life.professions = isBeforeExam ? [] : [data.AllProfessions[0]];
        return make(stage);
    };
}
