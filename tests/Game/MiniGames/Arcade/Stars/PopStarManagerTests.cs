using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Tests.MiniGames.Arcade.Stars;

public class PopStarManagerTests
{
    const int CallItADay = 69214;
    const int NextLevel = 14036;
    const int Again = 101001;
    const int Watch = 67110;
    const int TooLate = 15287;
    const double TimeToRain = 1.5;
    const double TimeToEnd = 6;
    const double TimeToWatch = 17;

    readonly GameStage stage = TestGame.Create();
    readonly List<string> heard = [];

    public PopStarManagerTests() => stage.PlayerData.PopStarPlayed = true;

    [Fact]
    public void Whoever_calls_it_a_day_in_the_middle_keeps_what_was_reached()
    {
        var game = Open();
        stage.DataManager.workTimes = 7;
        stage.PlayerData.PopStarScore = 100;
        var star = Largest;
        var kind = star.Attr;
        var count = Field.Aim(star).Count;
        stage.Click(Field.Subtree().OfType<StarView>().First(view => view.Star == star));
        Assert.Equal(100 + Popped.ScoreOf(count), stage.PlayerData.PopStarScore);

        stage.PressButton(CallItADay, thenWait: .5);
        int Gain(AttrEnum each) => each == kind ? new Popped(kind, count).Gain : 0;
        var gains = new Attributes(
            Gain(AttrEnum.LEAD), Gain(AttrEnum.SOCIAL), Gain(AttrEnum.FORESIGHT), Gain(AttrEnum.PASSION), Gain(AttrEnum.IQ));
        Assert.Equal([$"7 hours, 0, {gains}, game 1"], heard);
        Assert.False(game.OnStage);
        Assert.Equal((1, 0), (stage.PlayerData.PopStarLevel, stage.PlayerData.PopStarLevelsByDay));
    }

    [Theory]
    [InlineData(1, 5000, 2, true, NextLevel)]
    [InlineData(9, 0, 1, false, Again)]
    public void A_level_is_settled_with_its_last_star_and_another_one_follows(int level, int score, int next, bool isWon, int button)
    {
        stage.PlayerData.PopStarLevel = level;
        Open();
        stage.PlayerData.PopStarScore = score;
        PlayOn();
        Assert.Equal((next, 1, isWon ? 10 : 0, isWon),
            (stage.PlayerData.PopStarLevel, stage.PlayerData.PopStarLevelsByDay, stage.DataManager.workValue, stage.PlayerData.PopStarScore > 0));
        stage.Advance(TimeToEnd);
        stage.PressButton(button, thenWait: .5);
        Assert.Equal(100, Left);
    }

    [Fact]
    public void After_three_levels_the_day_is_over()
    {
        stage.PlayerData.PopStarLevelsByDay = 2;
        Open();
        PlayOn();
        stage.Advance(TimeToEnd);
        Assert.DoesNotContain(stage.Front().All<Button>(),
            button => button.Text == stage.Text(NextLevel) || button.Text == stage.Text(Again));
        stage.PressButton(CallItADay, thenWait: .5);
        Assert.Single(heard);

        Open();
        Assert.Null(stage.Popups.Top);
    }

    [Fact]
    public void A_rocket_costs_a_diamond_and_clears_the_column_that_is_touched()
    {
        var game = Open();
        stage.PlayerData.Diamonds = 1;
        game.CostDiamond(StarTool.Column);
        game.CostDiamond(StarTool.Bomb);
        Touch(column: 3);
        Assert.Equal((0, 90), (stage.PlayerData.Diamonds, Left));

        game.CostDiamond(StarTool.Bomb);
        Assert.Equal(90, Left);
        Assert.IsType<ConfirmDialog>(stage.Popups.Top);
    }

    [Fact]
    public void A_firecracker_can_be_had_for_a_clip()
    {
        var game = Open();
        game.ShowVideoTip(StarTool.Bomb);
        stage.PressButton(Watch, thenWait: .5);
        stage.Advance(TimeToWatch);
        Touch(column: 0);
        Assert.Equal(96, Left);
    }

    [Fact]
    public void The_stars_are_dealt_again_only_before_the_first_pop()
    {
        var game = Open();
        stage.PlayerData.Diamonds = 5;
        game.CostDiamond(StarTool.Refresh);
        Assert.Equal((4, 100), (stage.PlayerData.Diamonds, Left));
        stage.Advance(TimeToRain);
        Field.Touched!(Largest);
        game.CostDiamond(StarTool.Refresh);
        Assert.Equal(4, stage.PlayerData.Diamonds);
        Assert.Contains(stage.Notices.Subtree().OfType<Label>(), label => label.Text == stage.Text(TooLate));
    }

    [Fact]
    public void A_brush_gives_a_star_another_kind()
    {
        var game = Open();
        stage.PlayerData.Diamonds = 1;
        game.CostDiamond(StarTool.Change);
        var star = Touch(column: 5);
        var before = star.Attr;
        stage.Click(stage.Popups.Top!.Subtree().OfType<Pressable>().First());
        Assert.NotEqual(before, star.Attr);
        Assert.Equal(100, Left);
    }

    [Fact]
    public void The_keyboard_alone_pops_stars_and_finds_the_way_out()
    {
        Open();
        stage.KeyPressed(new KeyPress(Key.Right));
        for (var tries = 0; Left == 100 && tries < 20; tries++)
        {
            stage.KeyPressed(new KeyPress(Key.Enter));
            stage.KeyPressed(new KeyPress(tries == 9 ? Key.Up : Key.Right));
        }
        Assert.True(Left < 100);
        Assert.IsType<StarView>(stage.Focus);
        stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.Empty(heard);
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Single(heard);
    }

    [Fact]
    public void The_first_shift_explains_itself_once()
    {
        stage.PlayerData.PopStarPlayed = false;
        Open();
        Assert.IsType<InfoPanel>(stage.Popups.Top);
        stage.Popups.CloseAll();
        Open();
        Assert.IsType<PopStarManager>(stage.Popups.Top);
    }

    StarField Field => stage.Root.Subtree().OfType<StarField>().First();

    int Left => Field.Board.StarList.Count;

    PopStarManager Open()
    {
        var game = new PopStarManager(stage)
        {
            WorkResult = (hours, value, gains, kind) => heard.Add($"{hours} hours, {value}, {gains}, game {kind}"),
        };
        game.StartGame();
        stage.Advance(TimeToRain);
        return game;
    }

    Star Largest => Field.Board.StarList.MaxBy(star => Field.Aim(star).Count)!;

    Star Touch(int column)
    {
        var view = Field.Subtree().OfType<StarView>().First(view => (view.Star.Column, view.Star.Row) == (column, 0));
        stage.Click(view);
        return view.Star;
    }

    /// <summary>Pops whatever can be popped, without looking.</summary>
    void PlayOn()
    {
        while (!Field.Board.gameOver) Field.Touched!(Field.Board.StarList.First(star => Field.Aim(star).Count > 0));
    }
}
