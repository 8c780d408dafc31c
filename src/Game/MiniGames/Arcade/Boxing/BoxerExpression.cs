namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>The face of a <see cref="BoxerFigure"/>.</summary>
enum BoxerExpression
{
    Calm,
    Fierce,
    Hurt,
    Dizzy,
}
