using LanternStreet.Core.State;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.MiniGames.Arcade.Wheels;
using LanternStreet.Game.Shell;
using LanternStreet.Game.Shell.Birth;

namespace LanternStreet.Game.DevTools;

/// <summary>The stations from the fate wheel to the door of the exam hall.</summary>
static class BirthPages
{
    public static IReadOnlyList<GalleryPage> All { get; } =
    [
        new("fate-wheel", At(BirthStation.Wheel, Mode.平民, stage => new StartButton(stage))),
        new("fate-village", At(BirthStation.Fate, Mode.平民, stage => new FateStory(stage))),
        new("fate-hill", At(BirthStation.Fate, Mode.富人, stage => new FateStory(stage))),
        new("exam-choice", At(BirthStation.Choice, Mode.平民, stage => new ChooseLogic(stage))),
        new("turntable", At(BirthStation.Choice, Mode.平民, stage => new ChooseLogic(stage)), stage => new TurntableGame(stage, 35)),
    ];

    static Func<GameStage, Node> At(BirthStation station, Mode birth, Func<GameStage, Node> make) => stage =>
    {
        (stage.PlayerData.station, stage.PlayerData.mode) = (station, birth);
        return make(stage);
    };
}
