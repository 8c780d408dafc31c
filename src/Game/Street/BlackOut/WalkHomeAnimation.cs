/*
 * Puts the walking player on the night street of the base class, with a floating cat 210 to the
 * right. On arrival the player changes from walking to waving twice, and the cat's visual offset
 * is reset.
 */
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The player walks home at night behind a cat.</summary>
sealed class WalkHomeAnimation : NightStreetAnimation
{
    const float CatOffset = 210;

    readonly PersonView playerView;
    readonly CatView cat;

    public WalkHomeAnimation(GameStage game) : base(game)
    {
        playerView = AddToStreet(CreatePerson(PlayerAppearance.Of(game.PlayerData)).StandAt(CenterX, RoadY));
        playerView.Play("walk");
        cat = AddToStreet(new CatView { X = CenterX + CatOffset, Y = RoadY });
    }

    protected override void OnArrived()
    {
        playerView.Play("wave", 2);
        cat.ResetVisualOffset();
    }

    sealed class CatView : Node
    {
        protected override void OnEnterStage() => Float(5, .5f);

        /// <summary>
        /// The rectangle reaches 120 above the origin and 10 below it, so setting Y to the road's
        /// height stands the cat on the road.
        /// </summary>
        protected override void Draw(SKCanvas canvas) =>
            canvas.DrawArt("prop/cat", SKRect.Create(-80, -120, 160, 130), light: Light.Dusk);
    }
}
