using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.Career.Writing;

/// <summary>The start of a writing session: the manuscript so far, and the choice of how long to write.</summary>
public sealed class writingPanel : HeaderSheet
{
    static readonly Lazy<IReadOnlyList<TileLayout>> LoadedLayouts =
        new(() => TileLayout.LoadAll(ContentFolder.PathOf(TileLayout.Folder)));

    readonly GameStage game;
    readonly Action? onSessionEnd;
    readonly Slider slider;
    readonly Flow costChips = new(Gap.Tight);
    readonly Label earnings = new("", TextStyle.Body.Strong);

    /// <summary>The levels of the tile game.</summary>
    public static IReadOnlyList<TileLayout> Layouts => LoadedLayouts.Value;

    WritingRules Writing => game.DataManager.Writing;

    int Units => (int)MathF.Round(slider.Value);

    writingPanel(GameStage game, Action? onSessionEnd) : base(null, game.Text(WritingTxt.Writing), "", Theme.Info)
    {
        this.game = game;
        this.onSessionEnd = onSessionEnd;
        FixedWidth = 960;
        slider = new Slider(1, 1, Writing.MaxUnits, step: 1)
        {
            Name = "writing.hours",
            Visible = Writing.MaxUnits > 1,
            Changed = _ => changeByValue(),
        };
        var startButton = new Button(game.Text(WritingTxt.StartWriting))
        {
            Name = "writing.start",
            IsCostly = true,
            Icon = "pen",
            Pressed = ReadyGame,
        };

        Add(new ManuscriptCard(game, NovelLook.AttributeGains(game, game.PlayerData.WritingType)));
        Add(new Label(game.Text(slider.Visible ? Txt.HowLong : Txt.OnlyTwoHours), TextStyle.Lead));
        Add(new Label(game.Text(Txt.HowWordsAreCounted), TextStyle.Body, Theme.Soft));
        Add(slider);
        Add(earnings);
        Add(new Row(Gap.Block) { costChips.Grow(), startButton });
        changeByValue();
    }

    /// <summary>Opens the panel, or tells the player that it is too late or that no energy is left.</summary>
    /// <param name="onSessionEnd">Called when a session that was started here has ended.</param>
    public static void InitPanel(GameStage game, Action? onSessionEnd = null)
    {
        var writing = game.DataManager.Writing;
        if (game.GlobalTip.ShowIfRefused(writing.RefusalOfSession(units: 0))) return;
        writing.MarkHintSeen();
        new writingPanel(game, onSessionEnd).Open(game);
    }

    /// <summary>Shows the cost of the chosen length, and what it can earn.</summary>
    void changeByValue()
    {
        var hours = Units * WritingRules.HoursPerUnit;
        var endTime = $"{game.PlayerData.hour + hours}:{game.PlayerData.minute:00}";
        costChips.Clear();
        costChips.WithChildren(JobText.CostChips(game, hours, -WritingRules.EnergyOf(Units)));
        costChips.Add(new Label(string.Format(game.Text(Txt.Until), endTime), TextStyle.Body, Theme.Soft));
        earnings.Text = EarningsIn(hours);
        earnings.Visible = earnings.Text != "";
    }

    /// <summary>
    /// What the words of some hours are worth at the player's best pace. Before the first session, it is what 1,000 words are, unless the
    /// manuscript's card says so.
    /// </summary>
    string EarningsIn(int hours)
    {
        var manuscripts = game.DataManager.Manuscripts;
        var words = game.PlayerData.WritingBestScore * hours;
        if (words > 0) return string.Format(game.Text(Txt.EarningsAtBestPace), words, manuscripts.FeeFor(words));
        return game.PlayerData.WritingType == NovelKind.None ? "" : string.Format(game.Text(Txt.Fee), manuscripts.FeePerThousandWords);
    }

    void ReadyGame()
    {
        if (Writing.StartSession(Units, Layouts) is not { } session)
        {
            game.GlobalTip.ShowIfRefused(Writing.RefusalOfSession(Units));
            return;
        }
        Close();
        new WritingGameScreen(game, session) { Ended = onSessionEnd }.Open();
    }

    static class Txt
    {
        public const int HowLong = 11443;
        public const int OnlyTwoHours = 731008;
        public const int HowWordsAreCounted = 731009;
        public const int Until = 731010;
        public const int Fee = 731012;

        /// <summary>{0} is the number of words, and {1} what the editor pays for them.</summary>
        public const int EarningsAtBestPace = 731013;
    }
}
