/*
 * Plays a real BugDodge game with a bot at the controls and shows it scaled down in a clipped
 * frame. Each tick steers once and steps once; when the game is over, StartGame builds a new game,
 * bot and page.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Bugs;

/// <summary>Demonstrates the search for bugs: a bot steers the duck on the upper part of the page, in a loop.</summary>
sealed class BugExampleView : Node
{
    const float PageScale = .7f;
    const float PageHeight = 1000;
    const float ReactionSeconds = .05f;
    const int FirstShownStep = 3 * BugDodge.StepsPerSecond;
    const int BugsInExample = 90;

    readonly Random random;

    public BugExampleView(Random random)
    {
        this.random = random;
        Width = BugPageView.PageWidth * PageScale;
        Height = 390;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
    }

    protected override void OnEnterStage() => StartGame();

    void StartGame()
    {
        var game = new BugDodge(BugsInExample, random);
        var bot = new BugDodgeBot(game, ReactionSeconds);
        // Three seconds are played unseen, so the picture opens in the middle of a game.
        for (var step = 0; step < FirstShownStep; step++) game.Step(bot.Steer());
        // The page of the last game must go before the new one is added, or the two would lie on
        // top of each other.
        Clear();
        var page = AddChild(new BugPageView(game, PageHeight) { Pivot = default, Scale = PageScale });
        page.Tick(BugDodge.StepsPerSecond, () =>
        {
            game.Step(bot.Steer());
            if (game.IsOver) StartGame();
        });
    }
}
