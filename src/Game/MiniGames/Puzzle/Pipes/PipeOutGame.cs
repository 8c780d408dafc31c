using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The pipe puzzle as others open it: a screen of its own, or one above theirs. It plays the level that the player has reached,
/// pays for a solved one, tells its opener how it went, and goes.
/// </summary>
public sealed class PipeOutGame : Node
{
    const int ClipSlot = 14;
    const int HintsAreOut = 15253;
    const int Watch = 67110;
    const int NoThanks = 67111;
    const float RopeFromEdge = 110;
    static readonly SKSize Room = new(1130, 1010);

    readonly GameStage game;
    readonly PipeLevelCatalog book = new();
    readonly Node table;
    readonly PipeOutTools tools;
    PipeBoard? board;

    /// <summary>Diamonds for a solved level.</summary>
    public int addDiamond { get; init; } = PipeOutRules.DefaultDiamonds;

    /// <summary>Free points for a solved level.</summary>
    public int addTalent { get; init; } = PipeOutRules.DefaultPoints;

    /// <summary>Hears of a win at once, before anything of it is seen.</summary>
    public Action? Won { get; set; }

    /// <summary>Hears the end in the university years and in events: 1 for solved, 0 for left.</summary>
    public Action<int>? endAction { get; set; }

    /// <summary>Hears the end everywhere else.</summary>
    public Action? ExitAction { get; set; }

    public PipeOutType enterType { get; private set; }

    /// <summary>How many times over the last win was paid: a sponsor's clip makes it three.</summary>
    public int num { get; private set; } = 1;

    PipeOutRules Rules => game.DataManager.PipeOut;

    PipeOutReward Reward => new(addDiamond, addTalent);

    public PipeOutGame(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Add(new Scenery("pipes/workshop", Light.Dusk, Season.Autumn));
        table = AddChild(new Node { Width = Width, Height = Height });
        tools = AddChild(new PipeOutTools(game, book) { Undo = () => board?.Undo(), Hint = GiveHint, Leave = Leave });
    }

    /// <summary>Lays the level that the player has reached.</summary>
    public void InitGame(PipeOutType type)
    {
        enterType = type;
        num = 1;
        var level = book.GetLevel(Rules.StartLevel());
        board = new PipeBoard(game, level, Room) { Solved = GameWin, Celebrated = ShowEnd };
        board.X = MathF.Round((Width - board.Width) / 2);
        board.Y = MathF.Round((Height - board.Height) / 2);
        table.Clear();
        foreach (var x in new[] { board.X + RopeFromEdge, board.X + board.Width - RopeFromEdge })
            table.Add(new Polyline(new SKPoint(x, 0), new(x, board.Y + Gap.Tight)) { Color = Theme.Dark, Thickness = 6 });
        table.Add(board);
        tools.Show(level.MessagePopupIndex);
    }

    /// <summary>What the win changes is changed at once: whoever quits during the fireworks has lost nothing.</summary>
    void GameWin()
    {
        Rules.SettleWin(enterType, Reward);
        Won?.Invoke();
    }

    void ShowEnd()
    {
        var isLast = enterType == PipeOutType.Certificate && game.PlayerData.cer == null;
        var end = new PipeOutEnd(game, enterType, addDiamond, addTalent, isLast)
        {
            Again = () => InitGame(enterType),
            Leave = () => End(1),
        };
        end.Clip = () => game.ZumoVideo.LoadRewardAd("AD_DiamondReward", 0, ClipSlot, () => Multiply(end));
        end.Open(game);
    }

    void Multiply(PipeOutEnd end)
    {
        Rules.PayClipBonus(Reward, timesPaid: num);
        num = PipeOutRules.ClipMultiplier;
        end.Multiply(num);
    }

    void GiveHint()
    {
        if (board is not { IsGameOver: false }) return;
        if (!Rules.HasHints)
        {
            OfferHints();
            return;
        }
        // A hint that finds nothing wrong costs nothing.
        if (board.GiveHint()) Rules.SpendHint();
        tools.Refresh();
    }

    void OfferHints()
    {
        var watch = new Button(game.Text(Watch)) { Icon = "film" };
        watch.Pressed = () => game.ZumoVideo.LoadRewardAd("AD_PipeOutTip", 0, ClipSlot, AddHints);
        var no = new Button(game.Text(NoThanks)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog("idea", Theme.Gold, game.Text(HintsAreOut), "", no, watch).Open(game);
    }

    void AddHints()
    {
        Rules.AddHintsForClip();
        tools.Refresh();
    }

    /// <summary>Whoever goes during the fireworks has solved it all the same.</summary>
    void Leave() => End(board is { IsGameOver: true } ? 1 : 0);

    void End(int solved)
    {
        Remove();
        if (enterType is PipeOutType.University or PipeOutType.Event) endAction?.Invoke(solved);
        else ExitAction?.Invoke();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        switch (key.Key)
        {
            case Key.Z or Key.Backspace:
                board?.Undo();
                return true;
            case Key.Left or Key.Right or Key.Up or Key.Down when Stage.Focus == null:
                board?.TakeFocus();
                return true;
            // Where there is no second chance, nobody leaves by mistake.
            case Key.Escape when enterType is not (PipeOutType.University or PipeOutType.Event):
                Leave();
                return true;
            default:
                return false;
        }
    }
}
