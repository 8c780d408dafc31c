using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The scene that shows the graduation certificate in the great hall of the university.</summary>
public sealed class GraduationScene : Scene
{
    const string HallPicture = "place/great-hall";

    /// <summary>The distance from the sides of the stage, which keeps the confetti off the certificate's text.</summary>
    const float ConfettiInset = 170;

    public GraduationScene(GameStage game) : base(game, PlaceId.ExamHall) =>
        Add(new SceneryPicture(HallPicture, Light.Dusk, Season.Summer));

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        new GraduationPaper(Game, onClosed: () => Game.GoToStation(BirthStation.Parents)).Open(Game);
        Game.Sound.Play(Sfx.ExamResult);
        After(.4f, () =>
        {
            BurstConfettiAt(ConfettiInset);
            BurstConfettiAt(Width - ConfettiInset);
        });
    }

    void BurstConfettiAt(float x) => AddChild(new Node { X = x, Y = Height / 2 }).Burst(ParticleStyle.Confetti, 80);
}
