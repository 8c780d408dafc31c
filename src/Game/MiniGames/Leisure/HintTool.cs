using LanternStreet.Core.MiniGames.Leisure;

namespace LanternStreet.Game.MiniGames.Leisure;

/// <summary>
/// The hint button of a puzzle, with the number of hints that are left. If there are none, it offers a clip for some.
/// </summary>
sealed class HintTool : Column
{
    readonly GameStage game;
    readonly PuzzleHints hints;

    /// <summary>Whether the board can show a hint now. Otherwise a click does nothing.</summary>
    public required Func<bool> CanGiveHint { get; init; }

    /// <summary>Shows a hint that has been paid for.</summary>
    public required Action GiveHint { get; init; }

    public HintTool(GameStage game, PuzzleHints hints)
    {
        this.game = game;
        this.hints = hints;
        Refresh();
    }

    void Refresh()
    {
        var button = new Button(game.Text(MiniGamesTxt.Hint))
        {
            Name = "puzzle.hint",
            Icon = "idea",
            Kind = ButtonKind.Secondary,
            Pressed = ShowVideoTip,
        };
        var count = new Badge($"{hints.CountOf(game.PlayerData)}", Theme.Info);
        Clear();
        Add(new BadgeAnchor(button.FixedWidth(PuzzleTool.Width), count));
    }

    void ShowVideoTip()
    {
        if (!CanGiveHint()) return;
        if (hints.TrySpend(game.PlayerData)) GiveHint();
        else HintOffer.Open(game, hints, Refresh);
        Refresh();
    }
}
