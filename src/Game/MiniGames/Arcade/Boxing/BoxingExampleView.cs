using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Demonstrates boxing: a bot fights the first opponent, in a loop.</summary>
sealed class BoxingExampleView : Node
{
    const float ReactionSeconds = .2f;

    static readonly SKRect ShownArea = SKRect.Create(470, 170, 980, 735);

    readonly GameStage game;

    public BoxingExampleView(GameStage game)
    {
        this.game = game;
        Width = 560;
        Height = 420;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
    }

    protected override void OnEnterStage() => StartBout();

    void StartBout()
    {
        Clear();
        var boxer = game.GameData.AllBoxers[0];
        var match = new BoxingMatch(FighterTemplate.Of(game.PlayerData), FighterTemplate.Of(boxer), game.Random);
        var bot = new BoxingBot(match, ReactionSeconds, game.Random);
        while (match.State != BoxingGameStates.Fight) match.Step(default);
        var scale = Width / ShownArea.Width;
        var scene = AddChild(new Node { Width = Stage.Width, Height = Stage.Height, Pivot = default, Scale = scale });
        scene.X = -ShownArea.Left * scale;
        scene.Y = -ShownArea.Top * scale;
        scene.Add(new RingScenery());
        var ring = scene.AddChild(new RingView(
            match, new BoxerLook(PlayerAppearance.Of(game.PlayerData)), new BoxerLook(OpponentAppearance.Of(boxer))));
        scene.Tick(BoxingMatch.StepsPerSecond, () =>
        {
            foreach (var happened in match.Step(bot.Act())) ring.Show(happened);
            if (match.IsOver) StartBout();
        });
    }
}
