using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>Home again, with a certificate.</summary>
public sealed class Graduation : Scene
{
    public Graduation(GameStage game) : base(game, senceID: 24) =>
        Add(new Scenery(Family.Of(game.PlayerData.mode).Home, Light.Dusk, Season.Summer));

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        new GraduationPaper(Game, taken: () => Game.Lead(BirthStation.Parents)).Open(Game);
        Game.Sound.Play(44);
        After(.4f, () => this.Burst(ParticleStyle.Confetti, 120));
    }
}
