using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.MiniGames.Arcade.Stars;

public class PopStarManagerTests
{
    const double DropInSeconds = 1.5;
    const double EndingSeconds = 8;
    const double ClipSeconds = 17;

    readonly GameStage game = TestGame.Create();
    readonly List<string> workResults = [];

    PlayerData Player => game.PlayerData;

    public PopStarManagerTests() => Player.PopStarPlayed = true;

    [Fact]
    public void Ending_the_shift_during_a_level_keeps_the_score_and_the_gains()
    {
        var starGame = Open();
        game.DataManager.workTimes = 7;
        Player.PopStarScore = 100;
        var star = StarOfLargestGroup;
        var kind = star.Attr;
        var count = BoardView.FindAffectedStars(star).Count;
        game.Press<StarView>(view => view.Star == star, thenWait: 0);
        Assert.Equal(100 + PopStarRules.ScoreOf(count), Player.PopStarScore);

        game.PressButton(MiniGamesTxt.EndShift, thenWait: .5);
        Assert.Empty(workResults);
        game.PressButton(MiniGamesTxt.EndShift, thenWait: .5); // in the confirmation

        int GainOf(AttrEnum other) => other == kind ? PopStarRules.AttributeGainOf(count) : 0;
        var gains = new Attributes(
            Leader: GainOf(AttrEnum.LEAD),
            Social: GainOf(AttrEnum.SOCIAL),
            Foresight: GainOf(AttrEnum.FORESIGHT),
            Passion: GainOf(AttrEnum.PASSION),
            Iq: GainOf(AttrEnum.IQ));
        Assert.Equal([$"7 hours, 0, {gains}, type 1"], workResults);
        Assert.False(starGame.OnStage);
        Assert.Equal((1, 0), (Player.PopStarLevel, Player.PopStarLevelsByDay));
    }

    [Theory]
    [InlineData(1, 5000, 2, true, MiniGamesTxt.NextLevel)]
    [InlineData(9, 0, 1, false, SharedTxt.TryAgain)]
    public void A_level_is_settled_with_its_last_star_and_another_one_follows(
        int level, int score, int nextLevel, bool isWon, int buttonTextId)
    {
        Player.PopStarLevel = level;
        Open();
        Player.PopStarScore = score;
        PlayToEnd();
        Assert.Equal((nextLevel, 1, isWon ? 10 : 0, isWon),
            (Player.PopStarLevel, Player.PopStarLevelsByDay, game.DataManager.workValue, Player.PopStarScore > 0));
        game.Advance(EndingSeconds);
        game.PressButton(buttonTextId, thenWait: .5);
        Assert.Equal(100, StarsLeft);
    }

    [Fact]
    public void Passing_the_target_tells_the_player_to_finish_the_board()
    {
        Player.PopStarScore = game.DataManager.PopStar.Target - 1;
        var starGame = Open();
        var hint = game.Text(PopStarManager.Txt.FinishBoard);
        Assert.DoesNotContain(hint, starGame.Texts());

        BoardView.StarClicked!(StarOfLargestGroup);
        Assert.Contains(hint, starGame.Texts());

        game.PressButton(MiniGamesTxt.EndShift, thenWait: .5);
        Assert.Contains(game.Text(PopStarManager.Txt.BoardNotFinished), game.Front().Texts());
    }

    [Fact]
    public void Points_that_are_already_enough_are_shown_before_the_first_pop_with_the_next_target()
    {
        Player.PopStarLevel = 2;
        Player.PopStarScore = 3100;
        var texts = Open().Texts();
        Assert.Contains(game.Text(PopStarManager.Txt.FinishBoard), texts);
        Assert.Contains(texts, text => text.Contains("5,160", StringComparison.Ordinal));
    }

    [Fact]
    public void After_the_third_level_no_more_can_be_played_today()
    {
        Player.PopStarLevelsByDay = 2;
        Open();
        PlayToEnd();
        game.Advance(EndingSeconds);
        Assert.DoesNotContain(game.Front().All<Button>(),
            button => button.Text == game.Text(MiniGamesTxt.NextLevel) || button.Text == game.Text(SharedTxt.TryAgain));
        game.PressButton(MiniGamesTxt.EndShift, thenWait: .5);
        Assert.Single(workResults);

        Open();
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Closing_the_window_ends_the_shift_once_with_the_levels_won()
    {
        Open();
        Player.PopStarScore = 5000;
        PlayToEnd();
        game.Advance(EndingSeconds);

        game.SaveProgress();
        game.SaveProgress();

        Assert.StartsWith($"0 hours, {PopStarRules.PointsPerLevel},", Assert.Single(workResults));
    }

    [Fact]
    public void A_rocket_costs_a_diamond_and_clears_the_column_that_is_clicked()
    {
        var starGame = Open();
        Player.Diamonds = 1;
        starGame.CostDiamond(StarTool.Column);
        starGame.CostDiamond(StarTool.Bomb);
        ClickBottomStar(column: 3);
        Assert.Equal((0, 90), (Player.Diamonds, StarsLeft));

        starGame.CostDiamond(StarTool.Bomb);
        Assert.Equal(90, StarsLeft);
        Assert.IsType<ConfirmDialog>(game.Popups.Top);
    }

    [Fact]
    public void A_clip_pays_for_a_bomb()
    {
        var starGame = Open();
        starGame.ShowVideoTip(StarTool.Bomb);
        game.PressClipButton(thenWait: .5);
        game.Advance(ClipSeconds);
        ClickBottomStar(column: 0);
        Assert.Equal(96, StarsLeft);
    }

    [Fact]
    public void The_board_can_be_shuffled_only_before_the_first_pop()
    {
        var starGame = Open();
        Player.Diamonds = 5;
        starGame.CostDiamond(StarTool.Refresh);
        Assert.Equal((4, 100), (Player.Diamonds, StarsLeft));
        game.Advance(DropInSeconds);
        Assert.DoesNotContain(starGame.All<Button>(), button => button.Disabled);
        BoardView.StarClicked!(StarOfLargestGroup);
        Assert.Single(starGame.All<Button>(), button => button.Disabled);
        starGame.CostDiamond(StarTool.Refresh);
        Assert.Equal(4, Player.Diamonds);
        Assert.Contains(game.Text(PopStarManager.Txt.TooLateToShuffle), game.Notices.All<Label>().Select(label => label.Text));
    }

    [Fact]
    public void A_brush_gives_a_star_another_kind()
    {
        var starGame = Open();
        Player.Diamonds = 1;
        starGame.CostDiamond(StarTool.Change);
        var star = ClickBottomStar(column: 5);
        var before = star.Attr;
        game.Press(game.Front().All<Pressable>().First(), thenWait: 0);
        Assert.NotEqual(before, star.Attr);
        Assert.Equal(100, StarsLeft);
    }

    [Fact]
    public void The_keyboard_alone_pops_stars_and_ends_the_shift()
    {
        Open();
        game.PressKey(Key.Right, thenWait: 0);
        for (var tries = 0; StarsLeft == 100 && tries < 20; tries++)
        {
            game.PressKey(Key.Enter, thenWait: 0);
            game.PressKey(tries == 9 ? Key.Up : Key.Right, thenWait: 0);
        }
        Assert.True(StarsLeft < 100);
        Assert.IsType<StarView>(game.Focus);
        game.PressKey(Key.Escape);
        Assert.Empty(workResults);
        foreach (var key in new[] { Key.Tab, Key.Enter }) game.PressKey(key);
        Assert.Single(workResults);
    }

    [Fact]
    public void The_rules_open_by_themselves_only_the_first_time()
    {
        Player.PopStarPlayed = false;
        Open();
        Assert.IsType<RulesCard>(game.Popups.Top);
        game.Popups.CloseAll();
        Open();
        Assert.IsType<PopStarManager>(game.Popups.Top);
    }

    StarBoardView BoardView => game.Root.All<StarBoardView>().First();

    int StarsLeft => BoardView.Board.StarList.Count;

    PopStarManager Open()
    {
        var starGame = new PopStarManager(game)
        {
            WorkResult = (hours, workValue, gains, gameType) =>
                workResults.Add($"{hours} hours, {workValue}, {gains}, type {gameType}"),
        };
        starGame.StartGame();
        game.Advance(DropInSeconds);
        return starGame;
    }

    Star StarOfLargestGroup => BoardView.Board.StarList.MaxBy(star => BoardView.FindAffectedStars(star).Count)!;

    Star ClickBottomStar(int column)
    {
        var view = BoardView.All<StarView>().First(view => (view.Star.Column, view.Star.Row) == (column, 0));
        game.Press(view, thenWait: 0);
        return view.Star;
    }

    /// <summary>Pops groups until none is left, without waiting for the animations.</summary>
    void PlayToEnd()
    {
        var board = BoardView.Board;
        while (!board.gameOver) BoardView.StarClicked!(board.StarList.First(star => BoardView.FindAffectedStars(star).Count > 0));
    }
}
