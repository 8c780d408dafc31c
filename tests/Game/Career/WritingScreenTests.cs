using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Career.Writing;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.MiniGames.Puzzle.Tiles;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Game.Career;

public class WritingScreenTests
{
    const int FirstLevelScore = 360;

    readonly GameStage game = TestGame.Create();

    public WritingScreenTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.sentLetter.Clear();
        Player.libraryHour = 10;
        game.DataManager.changNpcSayHello(ContactId.Librarian);
        game.DataManager.GetNpcById(ContactId.Librarian)!.Level = 1;
        game.ShowScene(() => new HomeScene(game));
    }

    PlayerData Player => game.PlayerData;

    TileBoardView Board => game.Root.All<TileBoardView>().Single(board => board.IsInteractive);

    [Theory]
    [InlineData(DataManager.TiredBelowEnergy + 8, false)]
    [InlineData(DataManager.TiredBelowEnergy + 7, true)]
    public void The_cost_of_writing_includes_the_health_lost_by_tiring(int energy, bool costsHealth)
    {
        Player.energy = energy;
        writingPanel.InitPanel(game);
        game.Advance(1);

        var lostHealth = EffectCaption.ForVitals(game, energy: 0, health: -1, pressure: 0).Single().Text;
        Assert.Equal(costsHealth, game.Front().Texts().Contains(lostHealth));
    }

    [Fact]
    public void The_cost_of_writing_includes_the_pay_that_it_takes_from_the_shift()
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        Player.hour = Player.job!.StartWorkHour;

        writingPanel.InitPanel(game);
        game.Advance(1);

        var lostPay = DurationText.LostPayChips(game, game.DataManager.Work.PayLostIn(WritingRules.HoursPerUnit)).Single().Texts().Single();
        Assert.Contains(lostPay, game.Front().Texts());
    }

    [Fact]
    public void A_novel_is_commissioned_written_and_handed_in_at_the_library()
    {
        new LibraryPanel(game).Open();
        game.Press("library.writing");
        game.Press($"commission.{NovelKind.Game}");
        game.Press("library.write");
        ((Slider)game.Get("writing.hours")).Value = 3;
        game.Press("writing.start");
        game.Press("rules.close", thenWait: 2);
        ClearLevel();
        game.Press("game.leave");
        game.Press("game.leave.confirm");
        Assert.Equal((6 * FirstLevelScore, 15), (Player.WritingNumber, Player.hour));

        var money = Player.money;
        game.Press("library.hand-in");
        game.Press("manuscript.done");
        game.Press("leave");
        game.Press("hud.fans");

        Assert.Equal((money + 21, 2), (Player.money, Player.writingFans[1]));
        Assert.IsType<HomeFansPanel>(game.Popups.Top);
    }

    [Fact]
    public void A_full_tray_offers_a_rewrite_and_a_clip_that_doubles_the_points()
    {
        (Player.day, Player.weeks) = (10, 1);
        game.Shell.Refresh();
        StartWriting("hud.writing");
        FillBar();
        game.Press("writing.replay", thenWait: 2);
        Assert.Equal(writingPanel.Layouts[0].Positions.Count, Board.FieldTiles.Count());

        ClearLevel();
        FillBar();
        game.PressClipButton(thenWait: ZumoVideo.Seconds + 2);
        var points = Player.point;
        game.Press("writing.keep");

        var triples = Player.WritingNumber / WritingRules.HoursPerUnit / MatchGame.ScorePerTriple;
        Assert.InRange(Player.WritingNumber, 2 * FirstLevelScore, int.MaxValue);
        Assert.Equal(points + 2 * triples, Player.point);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Quitting_keeps_the_words_once()
    {
        game.DataManager.Manuscripts.TakeCommission(NovelKind.Shop);
        game.ShowScene(() => new HomeScene(game));
        StartWriting("home.writing");
        ClearLevel();

        game.SaveProgress();
        game.SaveProgress();

        Assert.Equal((2 * FirstLevelScore, 11, WritingHint.Seen), (Player.WritingNumber, Player.hour, Player.WritingTip));
    }

    void StartWriting(string button)
    {
        Player.WritingPlayed = true;
        game.Press(button);
        game.Press("writing.start", thenWait: 2);
    }

    // Clicks faster than the tiles fly.
    void ClearLevel()
    {
        var match = Board.Match;
        while (match.lv == 1 && !match.IsOver)
        {
            var next = TileBot.Attentive.Choose(match);
            game.Press(Board.FieldTiles.Single(tile => tile.Item == next), thenWait: .05);
        }
        game.Advance(2);
    }

    // Takes the highest tile each time, which loses sooner or later.
    void FillBar()
    {
        while (game.Root.Find("writing.replay") == null)
        {
            if (Board.FieldTiles.LastOrDefault() is { } tile) Board.Take(tile);
            game.Advance(.1);
        }
    }
}
