using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>The lottery, the games in the internet café, the match-3 game, and boxing.</summary>
static class PastimeActions
{
    const float BoxingReactionSeconds = .25f;

    /// <summary>Buys a ticket, and makes a prize draw if one is due. Returns false if no ticket can be bought.</summary>
    public static bool PlayLottery(DataManager life)
    {
        if (life.Lottery.BuyTicket() is not { } ticket) return false;
        ticket.Collect();
        life.Lottery.Draw()?.Collect();
        return true;
    }

    /// <summary>Rides to the café and plays a run that passes this many chimneys. Returns false if it is refused.</summary>
    public static bool PlayBirdGame(DataManager life, int chimneys)
    {
        if (life.Computers.RefusalOfGame(ComputerPlace.NetCafe) != null) return false;
        TripActions.GoTo(life, PlaceId.NetCafe);
        life.BirdGame.Settle(chimneys);
        life.Computers.FinishCafeGame(TaskId.Guided.PlayBirdGame, dailyTask: 0);
        return true;
    }

    /// <summary>Rides to the café and solves a level of a puzzle. Returns false if it is refused.</summary>
    public static bool PlayPuzzle(DataManager life, LeisurePuzzle puzzle, int guidedAction = 0)
    {
        if (life.Computers.RefusalOfGame(ComputerPlace.NetCafe) != null) return false;
        TripActions.GoTo(life, PlaceId.NetCafe);
        var visit = new LeisureVisit(life);
        visit.CompleteLevel(puzzle);
        visit.Settle();
        life.Computers.FinishCafeGame(guidedAction, dailyTask: 0);
        return true;
    }

    /// <summary>Rides to the travel club and boxes against the opponent who accepts the player. Returns false if it is refused.</summary>
    public static bool Box(DataManager life)
    {
        if (!TripActions.CanArriveInTime(life, PlaceId.TravelClub) || life.Boxing.RefusalOfEntrance() != null) return false;
        TripActions.GoTo(life, PlaceId.TravelClub);
        if (life.Boxing.RefusalOfEntrance() != null) return false;
        life.Boxing.PayEntrance();
        var bout = life.Boxing.EnterLogic(life.Boxing.Opponents.First(boxer => life.Boxing.RefusalOfBout(boxer) == null))!;
        var bot = new BoxingBot(bout.Match, BoxingReactionSeconds, life.Random);
        while (!bout.Match.IsOver) bout.Match.Step(bot.Act());
        life.Boxing.Settle(bout);
        return true;
    }

    /// <summary>Rides to the café and plays a run of the colour reflex game. Returns false if it is refused.</summary>
    public static bool PlayColourReflex(DataManager life, int hits)
    {
        if (life.Computers.RefusalOfGame(ComputerPlace.NetCafe) != null) return false;
        TripActions.GoTo(life, PlaceId.NetCafe);
        var visit = new LeisureVisit(life);
        new ZeroGameRules(life, new MemorySettings()).FinishRun(hits);
        visit.Add(ZeroGameRules.AwardFor(hits));
        visit.Settle();
        life.Computers.FinishCafeGame(TaskId.Guided.PlayColourReflex, TaskId.Daily.PlayColourReflex);
        return true;
    }

    /// <summary>Plays the next level of the match-3 game. Returns false if the game is not open yet.</summary>
    public static bool PlayMatch3(DataManager life)
    {
        if (life.FirstDay.IsRunning) return false;
        var levels = new LoadingManager(ContentFolder.PathOf("levels/match3"));
        var game = new LevelManager(levels.Load(life.Match3.Level), life.Random);
        Match3Bot.Play(game);
        if (game.GameStatus == GameState.Win) life.Match3.Win(game.Score);
        else life.Match3.Lose();
        return true;
    }
}
