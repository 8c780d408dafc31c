using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// A shift as a game: on a roof above the street the player picks stars, up to three boards a day. Whoever has had enough
/// calls it a day at any time, and keeps what was reached.
/// </summary>
public sealed partial class PopStarManager : Node
{
    const int InfoText = 11022;
    const int ExitText = 69214;
    const int NoMoreToday = 69216;
    const float SideWidth = 400;
    const float PlayerSize = .86f;
    const float PlayerX = 232;
    const float Ground = 1046;
    const float SkySize = 1.7f;
    const float SkyX = -900;

    readonly GameStage game;
    readonly int[] gains = new int[Enum.GetValues<AttrEnum>().Length];
    readonly Node frame;
    readonly ScoreCard card;
    readonly ToolShelf shelf;
    readonly PersonView me;
    readonly Button exit;
    readonly Row hint;
    StarBoard board;
    StarField field;

    /// <summary>
    /// Hears the end of the shift: its hours, what the won levels are worth, what was learned, and that it was this game.
    /// </summary>
    public required Action<int, int, Attributes, int> WorkResult { get; init; }

    public PopStarManager(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        // One picture, so that it is painted once.
        var roof = AddChild(new Node { Width = Width, Height = Height, BitmapCacheMargin = 0 });
        roof.Add(new Scenery("city/sky", Light.Night, Season.Summer) { Pivot = default, Scale = SkySize, X = SkyX, BitmapCacheMargin = null });
        roof.Add(new Scenery("stars/terrace", Light.Dusk, Season.Summer) { BitmapCacheMargin = null });
        me = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerSize).StandAt(PlayerX, Ground));
        frame = AddChild(new Node { Width = Width, Height = Height });
        card = new ScoreCard(game, gains);
        Add(card.FixedWidth(SideWidth).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
        shelf = new ToolShelf(game, CostDiamond, ShowVideoTip);
        Add(shelf.FixedWidth(SideWidth).Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
        exit = new Button(game.Text(ExitText)) { Icon = "exit", Kind = ButtonKind.Secondary, Pressed = ExitGame };
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(InfoText)) { Icon = "help", Kind = ButtonKind.Secondary, Pressed = ShowInfoPanel }.Grow(),
            exit.Grow(),
        }.FixedWidth(SideWidth).Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));
        hint = AddChild(new Row { new Label("", TextStyle.Body.Strong, SKColors.White) }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner))
            .Dock(Alignment.Center, Alignment.End).Margin(Gap.Tiny));
        InitGame();
    }

    /// <summary>Begins the shift above whatever screen there is. Whoever has played three boards today is told to rest.</summary>
    public void StartGame()
    {
        if (game.DataManager.PopStar.CanPlay) game.Popups.Open(this);
        else game.GlobalTip.showTips(game.Text(NoMoreToday), 2);
    }

    /// <summary>How it is played, in one picture.</summary>
    public void ShowInfoPanel()
    {
        game.DataManager.PopStar.MarkRulesShown();
        new InfoPanel(game).Open(game);
    }

    /// <summary>Ends the shift, wherever the game is.</summary>
    public void ExitGame()
    {
        Remove();
        var learned = new Attributes(
            Leader: gains[(int)AttrEnum.LEAD],
            Social: gains[(int)AttrEnum.SOCIAL],
            Foresight: gains[(int)AttrEnum.FORESIGHT],
            Passion: gains[(int)AttrEnum.PASSION],
            Iq: gains[(int)AttrEnum.IQ]);
        WorkResult(game.DataManager.workTimes, game.DataManager.workValue, learned, WorkRules.GameWithGains);
    }

    protected override void OnEnterStage()
    {
        if (!game.PlayerData.PopStarPlayed) After(0, ShowInfoPanel);
    }

    protected override void OnPress(Touch touch) => Hurry();

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        switch (key.Key)
        {
            case Key.Left or Key.Right or Key.Up or Key.Down when Stage.Focus == null:
                field.TakeFocus();
                return true;
            // It shows the way out, but a shift does not end by mistake.
            case Key.Escape:
                Stage.MoveFocus(exit);
                return true;
            default:
                return false;
        }
    }
}
