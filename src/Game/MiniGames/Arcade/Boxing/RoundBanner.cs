/*
 * Moves one label through the opening of a round, driven by the match state passed to Show. The
 * names appear in place, the round slides in from the left, and the start of the fight sends the
 * banner out to the right. Other states leave it as it is.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Announces the boxers and the round in the middle of the ring.</summary>
sealed class RoundBanner : Node
{
    const float SlideSeconds = .4f;
    const float ShownY = 455;

    static readonly float ShownX = RingCamera.Project(Vector2.Zero).X;

    readonly string versus;
    readonly string round;
    readonly Label label = new("", TextStyle.Figure, SKColors.White);
    BoxingGameStates? shownState;

    public RoundBanner(string versus, string round)
    {
        this.versus = versus;
        this.round = round;
        Width = 520;
        Height = 130;
        X = ShownX - Width / 2;
        Y = ShownY;
        Add(new Column { label.Centered() }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Edge)).Dock(Alignment.Center, Alignment.Center));
        Visible = false;
    }

    public void Show(BoxingGameStates state)
    {
        // Show may be called again and again with the same state. Without this check the gong
        // would sound and the slide start over at each call.
        if (state == shownState) return;
        shownState = state;
        switch (state)
        {
            case BoxingGameStates.InitCombat:
                label.Text = versus;
                Visible = true;
                break;
            case BoxingGameStates.StartRound:
                label.Text = round;
                Visible = true;
                Opacity = 1;
                // Starts just outside the left edge, wherever the banner was before.
                X = -Width;
                MoveTo(ShownX - Width / 2, ShownY, SlideSeconds);
                break;
            case BoxingGameStates.Fight:
                Stage.Sound.Play(Sfx.Gong);
                // Hidden only after the slide has ended, or the way out wouldn't be seen.
                MoveTo(Stage.Width, ShownY, SlideSeconds, Ease.InQuad).Then(() => Visible = false);
                break;
        }
    }
}
