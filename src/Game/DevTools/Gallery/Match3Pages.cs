using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.MiniGames.Puzzle.Match3;

namespace LanternStreet.Game.DevTools;

/// <summary>The match-3 game: the start of a level, fields with each kind of block, the largest blast, and results.</summary>
sealed class Match3Pages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("match3-start", game => Match3(game, level: 1)),
        new("match3-targets", game => Match3(game, level: 30)),
        new("match3", game => Started(game, level: 11)),
        new("match3-blocks", game => Started(game, level: 30)),
        new("match3-honey", game => Started(game, level: 28)),
        new("match3-steamers", game => Started(game, level: 29)),
        new("match3-flow", game => Started(game, level: 22)),
        new("match3-fields", game => Started(game, level: 24)),
        new("match3-separators", game => Started(game, level: 32)),
        new("match3-teleports", game => Started(game, level: 35)),
        new("match3-teleport-fall", game => Started(game, level: 35, PlayBestMove)),
        new("match3-long-way", game => Started(game, level: 36)),
        new("match3-notes", PlayedBefore),
        new("match3-points", game => Match3(game, level: 39)),
        new("match3-playing-on", game => Started(game, level: 39, PlayUntilTargetIsReached)),
        new("match3-scroll", game => Started(game, level: 45)),
        new("match3-scrolled", game => Started(game, level: 40, PlayUntilScrolled)),
        new("match3-two-flows", game => Started(game, level: 44)),
        new("match3-cascade", game => Started(game, level: 9, PlayBestMove)),
        new("match3-rules", game => Started(game, level: 30, screen => screen.ShowRules())),
        new("match3-won", game => Started(game, level: 6, Win)),
        new("match3-failed", game => Started(game, level: 12, screen => screen.ShowPreFailed())),
        new("match3-lost", game => Started(game, level: 18, screen => screen.ShowLoss())),
        new("match3-another-try", game => Started(game, level: 18, TryAgain)),
        new("match3-leave", game => Started(game, level: 20, AskToLeave)),
    ];

    static Match3Game Match3(GameStage game, int level, bool showsStartCard = true)
    {
        game.PlayerData.Match3Level = level;
        game.PlayerData.Match3_Bombs = 4;
        game.PlayerData.Match3_Stripes = 2;
        return new Match3Game(game) { ShowsRulesAtFirstPlay = false, ShowsStartCard = showsStartCard };
    }

    /// <summary>The start of a level that was won in an earlier life.</summary>
    static Match3Game PlayedBefore(GameStage game)
    {
        const int Level = 45;
        new Match3Records(game.CoreSettings).Save(Level, stars: 2, score: 3600);
        return Match3(game, Level);
    }

    static Node Started(GameStage game, int level, Action<Match3Game>? then = null)
    {
        var screen = Match3(game, level, showsStartCard: false);
        if (then != null) screen.After(.2f, () => then(screen));
        return screen;
    }

    static void Win(Match3Game screen)
    {
        Match3Bot.Play(screen.Level!);
        screen.ShowWin();
    }

    /// <summary>In level 9, this swaps the two pieces that hit every square.</summary>
    static void PlayBestMove(Match3Game screen) =>
        screen.Subtree().OfType<Match3FieldView>().First().SwapRequested!(screen.Level!.FindMove()!.Value);

    /// <summary>Opens the start card of a level that was just lost.</summary>
    static void TryAgain(Match3Game screen)
    {
        screen.ShowsStartCard = true;
        screen.ShowLoss();
        screen.Stage.Popups.Top!.Subtree().OfType<Button>().Last().Pressed!();
    }

    /// <summary>Before the first move, the game can be left without a question.</summary>
    static void AskToLeave(Match3Game screen)
    {
        PlayBestMove(screen);
        screen.AskToLeave();
    }

    /// <summary>Lets the bot play until only points are left to collect.</summary>
    static void PlayUntilTargetIsReached(Match3Game screen)
    {
        var level = screen.Level!;
        while (!level.IsPlayingOn && level.FindMove() is { } move)
        {
            if (level.Limit == 1) level.AddExtraMoves();
            level.Swap(move);
        }
        screen.ShowField(slidesIn: false);
        screen.EndTurn();
    }

    /// <summary>Lets the bot play until new rows have come from below, and then shows the move that brings the next.</summary>
    static void PlayUntilScrolled(Match3Game screen)
    {
        var level = screen.Level!;
        while (level.Field.FirstRow == 0 && level.FindMove() is { } move) level.Swap(move);
        screen.ShowField(slidesIn: false);
    }
}
