using LanternStreet.Core.MiniGames.Blocks;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Blocks;

/// <summary>The week's parcels, which the owner of the online shop unpacks on the floor of the warehouse.</summary>
public sealed class BlockGamePanel : MiniGameScreen
{
    const double TipSeconds = 1;
    const float SecondsBeforeResult = 1.2f;
    const float SlideSeconds = .5f;
    const float PictureSize = 60;

    /// <summary>The middle of the frame in the backdrop.</summary>
    static readonly SKPoint boardCenter = new(1192, 624);

    static readonly BlockType[] specialTypes = [BlockType.BOMB, BlockType.RECOVER, BlockType.ALLUNLOCK, BlockType.NEXT];

    readonly BlockGameManager manager;
    readonly Node boardLayer;
    readonly Label healthText = new("", TextStyle.Lead.Strong) { CanShrink = false };
    readonly Meter healthMeter = new(1, Theme.Good);
    readonly Ledger pay = new();
    readonly Card payCard;
    bool isResultComing;

    /// <summary>Called when parcels have been paid for.</summary>
    public Action? Paid { get; init; }

    public override int QuitNoticeTextId => manager.HasBegun ? Txt.PaidOnQuit : 0;

    /// <summary>Leaving costs nothing before the first parcel.</summary>
    protected override string? LeaveWarning =>
        manager.HasBegun ? string.Format(Game.Text(Txt.LeaveWarning), BlockGameRules.PayFor(manager)) : null;

    public BlockGamePanel(GameStage game) : this(game, game.DataManager.Blocks.InitGame()) { }

    internal BlockGamePanel(GameStage game, BlockGameManager manager) : base(game, Txt.Title)
    {
        this.manager = manager;
        Field.Add(new SceneryPicture("blocks/floor", Light.Noon, Season.Summer));
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        LeftColumn.Add(new Card { new Row { new Label(game.Text(Txt.Health), TextStyle.Body).Grow(), healthText }, healthMeter });
        LeftColumn.Add(CreateLegend());
        payCard = new Card { pay };
        LeftColumn.Add(payCard);
        AllowsRapidPresses = true;
        ShowBoard();
        ShowFigures();
    }

    protected override MiniGameHelp CreateHelp() => new(new BlockExampleView(), Game.Text(Txt.Rules), "hand", "bolt", "coin");

    protected override void Settle()
    {
        var (parcels, health) = (manager.Points, manager.Reward);
        if (Life.Blocks.exitGame(manager) == 0) return;
        Game.Sound.Play(Sfx.Cash);
        var fans = BlockGameRules.FansFor(manager);
        var lines = $"{Game.Text(Txt.Parcels)} +{parcels:#,0}\n{ShopText(BusinessCommonTxt.HealthLeft)} +{health}\n{Game.Text(Txt.NewFans)} +{fans:#,0}";
        Game.GlobalTip.showTips(lines, TipSeconds * 2);
        Paid?.Invoke();
    }

    string ShopText(int id) => Life.GetBusinessContentById(id).Trim();

    void ShowBoard()
    {
        var isFirst = boardLayer.Children.Count == 0;
        foreach (var old in boardLayer.Children.ToList()) old.MoveTo(old.X, -Height, SlideSeconds, Ease.InQuad).Then(old.Remove);
        var view = new WorkGameGridView(manager, health => string.Format(Game.Text(Txt.HealthGained), health))
        {
            Touched = OnTouched,
            Refused = NoHealthTip,
            ClosedTouched = () => Game.GlobalTip.showTips(Game.Text(Txt.OpenNeighbourFirst), TipSeconds * 2),
        };
        view.X = boardCenter.X - view.Width / 2;
        view.Y = boardCenter.Y - view.Height / 2;
        boardLayer.Add(view);
        ShowLevel(manager.levels);
        if (isFirst) return;
        var place = view.Y;
        view.Y = Height;
        view.MoveTo(view.X, place, SlideSeconds, Ease.OutCubic).Delay(SlideSeconds);
    }

    void OnTouched(WorkGameBlock block)
    {
        ShowFigures();
        if (block.blockType == BlockType.NEXT) ShowBoard();
        if (!manager.IsOver || isResultComing) return;
        isResultComing = true;
        After(SecondsBeforeResult, ShowEnd);
    }

    void NoHealthTip() => Game.GlobalTip.showTips(ShopText(BusinessCommonTxt.NoHealth), TipSeconds);

    void ShowFigures()
    {
        // Without the number that it began with, because some parcels raise it above that.
        healthText.Text = $"{manager.health}";
        healthMeter.Value = (float)manager.health / BlockGameManager.healthMax;
        pay.Clear();
        FillPay(pay);

        // Nothing is paid before the first parcel.
        payCard.Visible = manager.HasBegun;
    }

    void FillPay(Ledger ledger)
    {
        ledger.Add(Game.Text(Txt.Parcels), $"{manager.Points:#,0}");
        ledger.Add(ShopText(BusinessCommonTxt.HealthLeft), $"{manager.Reward}");
        ledger.WithTotal(Game.Text(Txt.Pay), $"{BlockGameRules.PayFor(manager):#,0}");
        var fans = $"{Game.PlayerData.businessCompanyBase.fans:#,0} + {BlockGameRules.FansFor(manager):#,0}";
        ledger.Add(Game.Text(Txt.NewFans), fans, Theme.Good);
    }

    /// <summary>Shows the pay when no parcel can be touched any more.</summary>
    internal void ShowEnd()
    {
        var result = new MiniGameResultPanel(isWon: true, "box", Game.Text(Txt.AllDone));
        var ledger = new Ledger();
        FillPay(ledger);
        result.Add(ledger);
        result.AddChoice(new Button(Game.Text(Txt.TakePay)) { Name = "blocks.done", Icon = "coin", Pressed = Close });
        ShowResult(result);
    }

    /// <summary>Explains what each kind of parcel takes and gives.</summary>
    Card CreateLegend()
    {
        var legend = new Card();
        foreach (var type in new[] { BlockType.YELLOW, BlockType.GREEN, BlockType.BLUE })
        {
            legend.Add(new Row(Gap.Tight)
            {
                new Picture(BlockPicture.PathOf(type), PictureSize, PictureSize),
                new Chip($"−{WorkGameBlock.CostOf(type)}", Theme.Bad, "bolt"),
                new Chip($"+{WorkGameBlock.PointsOf(type)}", Theme.Good, "coin"),
            });
        }
        foreach (var (index, type) in specialTypes.Index())
        {
            var health = WorkGameBlock.RecoveryOf(type) - WorkGameBlock.CostOf(type);
            legend.Add(new Row(Gap.Tight)
            {
                new Picture(BlockPicture.PathOf(type), PictureSize, PictureSize),
                new Chip(health > 0 ? $"+{health}" : $"−{-health}", health > 0 ? Theme.Good : Theme.Bad, "bolt"),
                new Label(Game.Text(Txt.Specials[index]), TextStyle.Note).Grow(),
            });
        }
        return legend;
    }

    public static class Txt
    {
        public const int Title = 779000;
        public const int Rules = 779002;
        public const int Health = 779003;
        public const int HealthGained = 779004;
        public const int Parcels = 779005;
        public const int Pay = 779006;
        public const int LeaveWarning = 779007;
        public const int PaidOnQuit = 779008;
        public const int AllDone = 779009;
        public const int TakePay = 779010;
        public const int NewFans = 779016;
        public const int OpenNeighbourFirst = 779600;
        public static readonly int[] Specials = [779011, 779012, 779013, 779014];
    }

    static class BusinessCommonTxt
    {
        public const int HealthLeft = 10098;
        public const int NoHealth = 20003;
    }
}
