using LanternStreet.Game.Finance.Stocks;
using LanternStreet.Game.Life.NetCafe;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Home;

/// <summary>The monitor of the computer at home. It shows the desktop with the programs, or the browser.</summary>
sealed class ComputerPanel : Sheet
{
    const ComputerPlace Place = ComputerPlace.Home;
    const float MonitorWidth = 950;
    const float MonitorHeight = 780;
    const float TopMargin = 150;
    const float WallpaperHeight = 150;

    readonly GameStage game;
    readonly int computerId;
    readonly Column screen = new(Gap.Inner) { Padding = Gap.Block };
    readonly ProgramMenu programs = new(ProgramMenu.FewCards) { Grow = 1 };
    BrowserView? browser;

    SKColor CaseColor => Colors.Rgb(computerId switch
    {
        GoodsId.BeigeComputer => 0xe6d3acu,
        GoodsId.QuietComputer => 0xd5d1e8u,
        _ => 0x4b4570u,
    });

    public ComputerPanel(GameStage game)
    {
        this.game = game;
        computerId = game.DataManager.Computers.computerId;
        // The room is not dimmed, so that the player sees the figure at the desk and the light changing.
        BackdropDimming = 0;
        FixedWidth = MonitorWidth;
        FixedHeight = MonitorHeight;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, TopMargin, Gap.Edge, 0);
        Surface = DrawCase;
        screen.Surface = DrawScreen;

        var ink = computerId == GoodsId.TowerComputer ? SKColors.White : Theme.Text;
        var switchOff = new Button(game.Text(Txt.SwitchOff), small: true)
        {
            Name = "computer.close",
            Icon = "plug",
            Kind = ButtonKind.Secondary,
        };
        AddSection(Body);
        Add(screen.Grow());
        Add(new Row(Gap.Block)
        {
            new Label(game.DataManager.GetPropName(computerId), TextStyle.Body.Strong, ink).Grow(),
            new Label(string.Format(game.Text(Txt.DailyCost), LivingCostRules.InternetCost), TextStyle.Note, ink),
            AsCloseButton(switchOff),
        });
        AddSection(new StateSubscription(game, RefreshDesktop));
    }

    /// <summary>Starts browsing.</summary>
    public void webBtnLogic(BrowsingKind kind)
    {
        browser = new BrowserView(game, Place, kind) { Stopped = Rest };
        screen.Clear();
        screen.Add(browser);
        screen.Redraw();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || browser == null) return base.OnKey(key);
        Rest();
        return true;
    }

    void Rest()
    {
        browser = null;
        RefreshDesktop();
    }

    void RefreshDesktop()
    {
        if (browser != null) return;
        Chip[] stockChips = [new(game.Text(Txt.TakesNoTime), Theme.Info, "clock")];
        ProgramCard[] cards =
        [
            .. Enum.GetValues<BrowsingKind>().Select(kind => ProgramCard.ForBrowsing(game, Place, kind, () => webBtnLogic(kind))),
            new("stocks", game.Text(Txt.Stocks), stockChips, stockBtnLogic) { CoverColors = SharePriceColors.InArt(game) },
            .. ComputerGame.At(Place).Select(entry => ProgramCard.ForGame(game, Place, entry, _ => RefreshDesktop())),
        ];
        screen.Clear();
        if (cards.Length <= ProgramMenu.FewCards) screen.Add(new Row().FixedHeight(WallpaperHeight));
        programs.Show(cards);
        screen.Add(programs);
        screen.Redraw();
    }

    void stockBtnLogic() => StockPanel.OpenAsSheet(game);

    void DrawCase(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Panel, 26, .4f, 14);
        canvas.GradientBox(0, 0, Width, Height, CaseColor, Colors.Mix(CaseColor, Theme.Shadow, .12f), Corner.Panel);
        canvas.Frame(2, 2, Width - 4, Height - 4, SKColors.White.Fade(.35f), Corner.Panel - 2, 2);
    }

    void DrawScreen(SKCanvas canvas, Element element)
    {
        canvas.Box(-5, -5, element.Width + 10, element.Height + 10, Theme.Dark, Corner.Card + 5);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(element.Bounds, Corner.Card), antialias: true);
        if (browser == null) canvas.DrawArt($"computer/wallpaper_{computerId}", element.Bounds, cover: true);
        else canvas.Box(0, 0, element.Width, element.Height, Theme.Paper);
        canvas.Restore();
    }

    static class Txt
    {
        public const int Stocks = 736511;
        public const int TakesNoTime = 736512;
        public const int SwitchOff = 736515;
        public const int DailyCost = 736516;
    }
}
