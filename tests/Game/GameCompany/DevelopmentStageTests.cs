using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.GameCompany;

public class DevelopmentStageTests
{
    // The people of the sample studio.
    const string Programmer = "stage.staff.10001";
    const string Designer = "stage.staff.10002";
    const string Artist = "stage.staff.10003";
    const string Musician = "stage.staff.10004";

    readonly GameStage game = TestGame.Create();

    MyGameProject Project => game.PlayerData.gameCompanyBase.myGameProject;

    public DevelopmentStageTests()
    {
        var company = SampleStudio.New(game);
        company.myGameProject = new MyGameProject { id = 10001, dayValue = 30, stagePoint = [1, 6, 8], name_size = GameSize.Small.Id };
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
        game.Press("studio.next");
        game.Press("schedule.begin", thenWait: 3);
    }

    [Fact]
    public void Three_presses_seat_people_where_they_are_wanted_and_the_next_stage_asks_by_itself()
    {
        foreach (var person in new[] { Musician, Musician, Programmer, Designer, Artist }) game.Press(person);
        GivePoints(station: 0, 5);
        game.PressKey(Key.Escape);
        game.Press("studio.next");
        GivePoints(station: 1, 4);
        game.MoveFocus(game.Get(Designer));
        Assert.Contains("100-10", game.Get("stage.info").Texts());
        game.Press("stage.start", thenWait: 0);

        Assert.Equal((6, 1), (Project.step_job[0], Project.step_unlock[0]));
        Assert.Equal([5, 4, 1], Project.points.Take(3));
        game.PlayerData.gameCompanyBase.isTriggerStaffEvent = true; // nobody has an idea
        game.WaitUntil(() => Project.steps == 2 && game.Root.Find("stage.start") != null);
    }

    [Fact]
    public void The_next_stage_waits_for_the_player_while_somebody_has_an_idea()
    {
        foreach (var person in new[] { Designer, Programmer, Artist }) game.Press(person);
        GivePoints(station: 2, 8);
        game.PlayerData.gameCompanyBase.staffs[0].bubbleNormalDays = 2;
        game.Press("stage.start", thenWait: 0);

        game.WaitUntil(() => Project.steps == 2);
        game.Advance(3);
        Assert.Null(game.Popups.Top);
        game.Press("studio.next");
        Assert.True(game.DataManager.Events.IsPlaying); // the idea comes first
    }

    [Fact]
    public void The_search_for_bugs_waits_for_the_player_while_somebody_has_an_idea()
    {
        game.PressKey(Key.Escape);
        game.PlayerData.gameCompanyBase.staffs[0].bubbleNormalDays = 2;
        (Project.steps, Project.bugs) = (StudioRules.LastStage + 1, 14);

        game.Advance(3);
        Assert.Null(game.Popups.Top);
        game.Press("studio.next");
        Assert.True(game.DataManager.Events.IsPlaying); // the idea comes first
    }

    [Fact]
    public void The_player_can_go_home_instead_of_searching_for_bugs()
    {
        game.PressKey(Key.Escape);
        (Project.steps, Project.bugs) = (StudioRules.LastStage + 1, 14);
        game.WaitUntil(() => game.Root.Find("sheet.home") != null);

        game.Press("sheet.home");

        game.WaitUntil(() => game.DataManager.senceNow.id != PlaceId.GameCompany);
        Assert.Equal(14, Project.bugs);
    }

    [Fact]
    public void People_can_be_dragged_to_a_seat_from_the_list_and_from_another_seat()
    {
        game.Press(Designer);
        game.Drag(game.Get(Artist), game.Get("stage.seat.0.0"));
        game.Advance(1);
        game.Drag(game.Get("stage.seat.0.0"), game.Get("stage.seat.2.0"));
        game.Advance(1);

        // The designer went back to the list, and sits down again at the seat that is free.
        foreach (var person in new[] { Designer, Programmer }) game.Press(person);
        GivePoints(station: 2, 8);
        game.Press("stage.start", thenWait: 0);

        Assert.Equal(6, Project.step_job[0]);
        Assert.Equal([16, 2, 2, 0], game.PlayerData.gameCompanyBase.staffs.Select(staff => staff.costHp).OrderDescending());
    }

    [Fact]
    public void A_seat_that_is_pressed_after_a_person_is_taken_by_that_person()
    {
        // The stations of the programmer, the designer, the artist and the musician after these presses.
        AssertSeats([-1, 0, -1, -1], Designer, "stage.seat.0.0");
        AssertSeats([-1, -1, -1, -1], "stage.seat.0.0");
        AssertSeats([-1, 2, -1, -1], Designer, "stage.seat.2.0");
        AssertSeats([1, -1, -1, -1], Programmer, "stage.seat.2.0");
        AssertSeats([1, 0, 2, -1], Designer, Artist);
        AssertSeats([1, 0, -1, 2], Musician, "stage.seat.2.0");

        // An empty seat that is pressed first is for the next person.
        AssertSeats([1, -1, -1, -1], "stage.seat.0.0", "stage.seat.2.0");
        AssertSeats([1, -1, 0, -1], "stage.seat.0.0", Artist);
        AssertSeats([1, -1, 0, 2], "stage.seat.2.0", Musician);

        void AssertSeats(int[] stations, params string[] presses)
        {
            foreach (var name in presses) game.Press(name);
            var setup = game.DataManager.Studio.Visit.StageSetup;
            Assert.Equal(stations, game.PlayerData.gameCompanyBase.staffs.Select(setup.StationOf));
        }
    }

    [Fact]
    public void A_person_who_is_pressed_after_a_seat_takes_it_and_nobody_else_moves()
    {
        foreach (var name in new[] { "stage.seat.2.0", Designer, "stage.seat.0.0", Musician, "stage.seat.1.0", Artist }) game.Press(name);

        var setup = game.DataManager.Studio.Visit.StageSetup;
        Assert.Equal([-1, 2, 1, 0], game.PlayerData.gameCompanyBase.staffs.Select(setup.StationOf));
    }

    [Fact]
    public void Somebody_who_was_dismissed_takes_no_seat()
    {
        foreach (var person in new[] { Artist, Musician, Programmer, Designer }) game.Press(person);
        var setup = game.DataManager.Studio.Visit.StageSetup;
        var dismissed = game.PlayerData.gameCompanyBase.staffs.Single(staff => setup.StationOf(staff) < 0);
        game.PressKey(Key.Escape);
        game.DataManager.Personnel.Dismiss(dismissed);

        game.Press("studio.next");
        game.Press("stage.seat.0.0");

        Assert.Equal(-1, setup.StationOf(dismissed));
    }

    [Fact]
    public void Giving_up_a_game_leads_back_to_new_work()
    {
        game.Press("stage.giveup");
        game.Press("stage.giveup.confirm");

        Assert.Equal((0, StudioStep.ChooseWork), (Project.id, game.DataManager.Studio.Visit.Next));
    }

    void GivePoints(int station, int points)
    {
        game.MoveFocus(game.Get($"stage.points.{station}"));
        game.PressKey(Key.One + points - 1);
    }
}
