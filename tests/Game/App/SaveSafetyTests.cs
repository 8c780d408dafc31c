using LanternStreet.Core.Save;
using LanternStreet.Game.App;
using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Tests.App;

/// <summary>What the player sees, and what the save file holds, when closing the window or starting goes wrong.</summary>
public sealed class SaveSafetyTests : IDisposable
{
    readonly DataFolder folder = new(Directory.CreateTempSubdirectory("lantern").FullName);
    readonly GameStage game;
    readonly ExitHandler exit;

    public SaveSafetyTests()
    {
        game = TestGame.Create(slots: NewSlots());
        exit = new ExitHandler(game);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.name = "Saved";
        game.DataManager.saveNum = 1;
        game.DataManager.SaveByJson(SaveLabel.Date);
        game.LoadScene(SceneName.Map);
        game.PlayerData.name = "Unsaved";
    }

    string NameInFile => NewSlots().Read(1)!.name;

    public void Dispose() => Directory.Delete(folder.Path, recursive: true);

    [Fact]
    public void Closing_the_window_asks_if_the_life_cannot_be_saved()
    {
        var obstacle = Directory.CreateDirectory(folder["dat1.dat.new"]);
        exit.RequestClose();
        game.PressButton(SaveFailedDialog.Txt.Stay);
        exit.RequestClose();
        game.PressButton(SaveFailedDialog.Txt.Stay);
        Assert.False(game.QuitRequested);

        obstacle.Delete();
        exit.RequestClose();
        Assert.Equal((true, "Unsaved"), (game.QuitRequested, NameInFile));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("You lose this level.")]
    public void A_double_click_on_the_close_button_answers_nothing_and_a_running_game_goes_on(string? warning)
    {
        var running = new RunningGame(warning);
        game.Popups.Open(running);
        Directory.CreateDirectory(folder["dat1.dat.new"]);

        exit.RequestClose();
        game.Advance(.2);
        exit.RequestClose();
        Assert.False(game.QuitRequested);
        game.PressButton(SaveFailedDialog.Txt.Stay);

        Assert.False(running.IsSettled);
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData("You lose this level.", false)]
    public void Closing_the_window_asks_once_if_something_would_be_lost(string? warning, bool quitsAtOnce)
    {
        game.Popups.Open(new RunningGame(warning));
        exit.RequestClose();
        game.Advance(1);
        Assert.Equal((quitsAtOnce, !quitsAtOnce), (game.QuitRequested, game.Front().Texts().Contains("You lose this level.")));

        exit.RequestClose();
        Assert.True(game.QuitRequested);
    }

    [Fact]
    public void A_new_life_whose_slot_cannot_be_written_is_offered_another()
    {
        Directory.CreateDirectory(folder["dat2.dat.new"]);
        CreatePlayerUI.Show(game);

        game.Press("slot 2");
        game.Press("slot.other");
        game.Press("slot 3");

        Assert.Equal("Unsaved", NewSlots().Read(3)!.name);
    }

    [Fact]
    public void The_question_waits_for_the_end_of_the_loading_screen()
    {
        Directory.CreateDirectory(folder["dat1.dat.new"]);
        var refusals = 0;
        exit.CloseRefused += () => refusals++;
        game.LoadingPanel.readyLoading(SceneName.Map);
        game.Advance(.5);
        exit.RequestClose();
        exit.RequestClose();
        Assert.Equal((false, 2), (game.QuitRequested, refusals));

        game.Advance(5);
        Assert.Single(game.Popups.All<ConfirmDialog>());
        game.PressButton(SaveFailedDialog.Txt.Leave);
        Assert.True(game.QuitRequested);
    }

    [Fact]
    public void Closing_the_window_while_the_birth_slot_is_loading_asks_nothing()
    {
        game.DataManager.initPlayerData();
        game.DataManager.SaveAtStation(BirthStation.Choice);
        game.DataManager.LoadByJson(SaveSlots.BirthSlot);
        game.LoadingPanel.CheckToSence();
        exit.RequestClose();
        Assert.Equal((true, "Saved"), (game.QuitRequested, NameInFile));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_after_a_bad_ending_keeps_the_last_save(bool canRevive)
    {
        if (canRevive) game.DarkPanel.showDarkPanelWithVideo("The end.");
        else game.DarkPanel.showDarkPanelNoTip("The end.", BlackOutKind.EndGame);
        game.DataManager.ChangeDate(0, 0, 2, 0, 0);
        exit.RequestClose();
        Assert.Equal("Saved", NameInFile);

        // The street is still the current scene behind the loading screen.
        game.PressButton(MenuTxt.BackToTitle, thenWait: .5);
        exit.RequestClose();
        Assert.Equal("Saved", NameInFile);

        game.DataManager.LoadByJson(1);
        game.PlayerData.name = "Continued";
        exit.RequestClose();
        Assert.Equal("Continued", NameInFile);
    }

    sealed class RunningGame(string? warning) : Node, ISettlesOnQuit
    {
        public string? QuitWarning => warning;
        public bool IsSettled { get; private set; }
        public void SettleOnQuit() => IsSettled = true;
    }

    SaveSlots NewSlots() => new(folder.Path, new MemorySettings());
}
