using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Exam.Naming;
using LanternStreet.Game.Exam.Prologue;
using LanternStreet.Game.MiniGames.Arcade.Wheels;

namespace LanternStreet.Game.DevTools;

/// <summary>The steps from the fate wheel to the street, without the exam and the university.</summary>
sealed class BirthPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("fate-wheel", AtStation(BirthStation.Wheel, Mode.平民, game => new StartButton(game))),
        new("fate-village", AtStation(BirthStation.Fate, Mode.平民, game => new ChildhoodScene(game))),
        new("fate-hill", AtStation(BirthStation.Fate, Mode.富人, game => new ChildhoodScene(game))),
        new("exam-choice", AtStation(BirthStation.Choice, Mode.平民, game => new ChooseLogic(game))),
        new("exam-skip", GalleryClick.OnText(ChooseLogic.Txt.Skip,
            AtStation(BirthStation.Choice, Mode.富人, game => new ChooseLogic(game)))),
        new("turntable", AtStation(BirthStation.Choice, Mode.平民, game => new ChooseLogic(game)),
            game => new TurntableGame(game, 35)),
        new("four-years", AtStation(BirthStation.Classroom, Mode.平民, game => new ClassroomScene(game))),
        new("graduation", AtStation(BirthStation.Graduation, Mode.平民, game => new GraduationScene(game))),
        new("parents-village", AtStation(BirthStation.Parents, Mode.平民, game => new afterExamDialogue(game))),
        new("parents-goodbye", AtStation(BirthStation.Parents, Mode.平民, Goodbye)),
        new("parents-answers", AtStation(BirthStation.Parents, Mode.平民, game => AtStep(game, 1))),
        new("parents-tin", AtStation(BirthStation.Parents, Mode.平民, game => AtStep(game, 4))),
        new("parents-money", AtStation(BirthStation.Parents, Mode.平民, game => AtStep(game, 5))),
        new("parents-hill", AtStation(BirthStation.Parents, Mode.富人, game => new afterExamDialogue(game))),
        new("parents-hill-answers", AtStation(BirthStation.Parents, Mode.富人, game => AtStep(game, 1))),
        new("start-money", AtStation(BirthStation.StartMoney, Mode.平民, game => new StartMoneyScene(game))),
        new("start-money-hill", AtStation(BirthStation.StartMoney, Mode.富人, game => new StartMoneyScene(game))),
        new("four-seasons", AtStation(BirthStation.Seasons, Mode.平民, game => new FourSeasonsScene(game))),
        new("naming", game => new RoleName(game)),
        new("look", game => new CreateRolePanel(game)),
        new("try-on", game => new RoleSkinPanel(game)),
        new("slots", game => new CreateRolePanel(game), game => new CreatePlayerUI(game)),
    ];

    static afterExamDialogue Goodbye(GameStage game)
    {
        var scene = new afterExamDialogue(game);
        scene.After(.7f, () => scene.ShowStep(scene.StepCount));
        // Sped up, so that the bus has come when the screenshot is taken.
        scene.TimeScale = 10;
        return scene;
    }

    /// <summary>All lines of a step, counted from 1.</summary>
    static afterExamDialogue AtStep(GameStage game, int step)
    {
        var scene = new afterExamDialogue(game);
        scene.After(.7f, () => scene.ShowStep(step));
        return scene;
    }

    static Func<GameStage, Node> AtStation(BirthStation station, Mode birth, Func<GameStage, Node> createScene) => game =>
    {
        var player = game.PlayerData;
        var data = game.GameData;
        player.station = station;
        player.mode = birth;
        player.startMoney = 3600;

        // The exam assigns a university, and cannot end for a life that already has one.
        var isBeforeExam = station is BirthStation.Wheel or BirthStation.Fate or BirthStation.Choice;
        player.universities = isBeforeExam ? [] : [data.AllUniversities[0]];
        player.professions = isBeforeExam ? [] : [data.AllProfessions[0]];
        return createScene(game);
    };
}
