using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.MiniGames.Arcade.Boxing;

namespace LanternStreet.Game.DevTools;

/// <summary>The boxing ring behind the travel club: the opponents in different moments, the rules and both results.</summary>
sealed class BoxingPages : IGalleryPageSet
{
    const float SecondsToResult = 3;

    const int WayToRing = 11440;

    const int TinyFists = 1;
    const int Qiang = 2;
    const int FirstTwin = 3;
    const int SecondTwin = 4;
    const int Master = 5;
    const int Grandmother = 6;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("boxing-lobby", game => Lobby(game, TinyFists)),
        new("boxing-lobby-twin", game => Lobby(game, FirstTwin)),
        new("boxing-lobby-last", game => Lobby(game, Grandmother)),
        new("boxing-way", game => new BoxingBlackScreen(game, WayToRing, "surprised", () => { })),
        new("boxing-start", game => Box(game, TinyFists, match => match.State == BoxingGameStates.StartRound)),
        new("boxing-windup", game => Box(game, Qiang, match => match.Opponent is { IsCharging: true, Progress: > .8f })),
        new("boxing-hit", game => Box(game, FirstTwin, match => match.Opponent is { IsHurt: true, Progress: > .2f })),
        new("boxing-block", game => Box(game, SecondTwin, match => match.Opponent.State == CombatStates.Blocking)),
        new("boxing-socks", game => Box(game, SecondTwin, match => match.Socks!.Position?.X < 2)),
        new("boxing-punch", game => Box(game, Master, match => match.Opponent is { IsThrowing: true, Progress: > .6f })),
        new("boxing-groggy", game =>
        {
            // Enough health for the bot to last until then.
            game.PlayerData.healthy = 1000;
            return Box(game, Master, match => match.Opponent is { State: CombatStates.Groggy, Progress: > .3f });
        }),
        new("boxing-shadow", game => Box(game, Grandmother, match => match.Opponent.IsHurt)),
        new("boxing-rules", game =>
        {
            var screen = Box(game, TinyFists, match => match.State == BoxingGameStates.Fight);
            screen.After(0, screen.ShowRules);
            return screen;
        }),
        new("boxing-won", game => Result(game, TinyFists)),
        new("boxing-lost", game => Result(game, Grandmother)),
    ];

    static BoxingReadyPanel Lobby(GameStage game, int opponentId)
    {
        game.PlayerData.boxingPoints = 80;
        game.PlayerData.learnkongfu = 12;
        game.PlayerData.Diamonds = 6;
        var lobby = new BoxingReadyPanel(game);
        lobby.InitBoxerData(opponentId - 1);
        return lobby;
    }

    static BoxingGameBehaviour Result(GameStage game, int opponentId)
    {
        game.PlayerData.money = 1500;
        game.PlayerData.press = 40;
        var screen = Box(game, opponentId, match => match.IsOver);
        screen.TimeScale = 30;
        screen.After(SecondsToResult, () => screen.TimeScale = 1);
        return screen;
    }

    /// <summary>Lets a bot box until a moment, and stops there unless the bout is over.</summary>
    static BoxingGameBehaviour Box(GameStage game, int opponentId, Predicate<BoxingMatch> isReached)
    {
        var boxer = game.GameData.AllBoxers.Find(opponentId)!;
        game.PlayerData.boxingPoints = boxer.pointRange[0];
        game.PlayerData.Diamonds = 20;
        var bout = game.DataManager.Boxing.EnterLogic(boxer)!;
        var bot = new BoxingBot(bout.Match, reactionSeconds: .2f, game.Random);
        while (!isReached(bout.Match) && !bout.Match.IsOver) bout.Match.Step(bot.Act());
        game.DataManager.Boxing.Settle(bout);
        return new BoxingGameBehaviour(game, bout, () => { })
        {
            ShowsRulesAtFirstPlay = false,
            IsPaused = bout.Match.State == BoxingGameStates.Fight,
        };
    }
}
