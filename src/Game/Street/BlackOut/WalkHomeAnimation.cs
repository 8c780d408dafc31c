using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The role goes home at three in the morning. So does a cat.</summary>
sealed class WalkHomeAnimation : NightStreetAnimation
{
    const float Ahead = 210;

    readonly PersonView role;
    readonly Cat cat;

    public WalkHomeAnimation(GameStage game) : base(game)
    {
        role = Join(Figure(PlayerAppearance.Of(game.PlayerData)).StandAt(Middle, Road));
        role.Play("walk");
        cat = Join(new Cat { X = Middle + Ahead, Y = Road });
    }

    protected override void Stop()
    {
        role.Play("wave", 2);
        cat.ResetVisualOffset();
    }

    sealed class Cat : Node
    {
        protected override void OnEnterStage() => Float(5, .5f);

        protected override void Draw(SKCanvas canvas) =>
            canvas.DrawArt("prop/cat", SKRect.Create(-80, -120, 160, 130), light: Light.Dusk);
    }
}
