using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Interface;

public class ConversationTests
{
    const string Line = "Three more pieces of beef, because you finished before my soup.";

    readonly Stage stage = new(seed: 1);
    readonly List<string> events = [];
    readonly Person player = Wardrobe.Shared.GetPerson("player-f");
    readonly Person cook = Wardrobe.Shared.GetPerson("3");

    public static TheoryData<bool> OnThePhoneOrNot => [true, false];

    [Theory, MemberData(nameof(OnThePhoneOrNot))]
    public void Next_is_requested_by_a_click_but_not_while_answers_are_shown(bool onThePhone)
    {
        var talk = Open(onThePhone);
        talk.NextRequested = () => events.Add("next");
        talk.ShowOtherLine(cook, "Ladle", Line);
        stage.Advance(5);
        RequestNext();
        Assert.Equal(["next"], events);

        talk.ShowAnswers(["On me!", "I am on a diet."], answer => events.Add($"answer {answer}"));
        stage.Advance(.5);
        Assert.DoesNotContain("next", events.Skip(1));
        stage.Click(stage.Root.Subtree().OfType<Button>().Single(button => button.Text == "I am on a diet."));
        Assert.Equal(["next", "answer 1"], events);
        Assert.Contains(stage.Root.Subtree().OfType<Label>(), label => label.Text == Line);

        void RequestNext()
        {
            if (onThePhone) stage.Click(stage.Root.Subtree().OfType<Button>().Single(button => button.Text == "…"));
            else stage.Click(new SKPoint(960, 300));
        }
    }

    [Fact]
    public void The_first_key_press_completes_the_line_and_the_second_requests_the_next()
    {
        var talk = Open(onThePhone: false);
        talk.NextRequested = () => events.Add("next");
        talk.ShowOtherLine(cook, "Ladle", Line);
        var textLabel = stage.Root.Subtree().OfType<Label>().Single(label => label.Text == Line);
        stage.Advance(.5);
        Assert.InRange(textLabel.VisibleLetters, 10, 40);
        stage.KeyPressed(new KeyPress(Key.Space));
        stage.Advance(.1);
        Assert.Equal(int.MaxValue, textLabel.VisibleLetters);
        Assert.Empty(events);
        stage.KeyPressed(new KeyPress(Key.Space));
        Assert.Equal(["next"], events);
    }

    [Fact]
    public void Enter_goes_on_with_the_talk_and_never_presses_the_settings_beside_it()
    {
        var talk = Open(onThePhone: false);
        stage.Screen.Add(new Row { new Button("Settings") { Kind = ButtonKind.Secondary, Pressed = () => events.Add("settings") } });
        talk.ShowOtherLine(cook, "Ladle", "Soup?");
        talk.ShowAnswers(["Yes", "No"], _ => events.Add("answer"));
        stage.Advance(2);
        foreach (var key in (Key[])[Key.Tab, Key.Enter]) stage.KeyPressed(new KeyPress(key));
        stage.Advance(.2);
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Equal(["answer"], events);

        talk.ShowOtherLine(cook, "Ladle", Line);
        talk.NextRequested = () => events.Add("next");
        stage.Advance(5);
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Equal(["answer", "next"], events);

        foreach (var key in (Key[])[Key.Tab, Key.Tab, Key.Enter]) stage.KeyPressed(new KeyPress(key));
        Assert.Equal(["answer", "next", "next"], events);
    }

    [Fact]
    public void A_click_meant_for_the_line_before_does_not_answer()
    {
        var answered = -1;
        var talk = Open(onThePhone: false);
        talk.ShowOtherLine(cook, "Ladle", "Soup?");
        talk.ShowAnswers(["Yes", "No"], answer => answered = answer);
        var refusal = stage.Root.Subtree().OfType<Button>().Single(button => button.Text == "No");
        stage.UpdateLayout();
        var resting = refusal.StageCenter;
        stage.PointerMoved(resting);
        Click();
        stage.Advance(.1);
        stage.Advance(.6);
        Click();
        Assert.Equal(-1, answered);

        stage.Advance(.6);
        Click();
        Assert.Equal(1, answered);

        void Click()
        {
            stage.PointerPressed(resting);
            stage.PointerReleased(resting);
        }
    }

    [Fact]
    public void Answers_look_alike_and_keep_away_from_the_box_that_the_player_clicks_on()
    {
        var talk = Open(onThePhone: false);
        talk.ShowOtherLine(cook, "Ladle", Line);
        talk.ShowAnswers(["Pay 500", "Not now", "Ask the duck", "Leave"], _ => { });
        stage.Advance(5);

        var box = stage.Root.Subtree().Single(node => node.GetType().Name == "DialogueBox").StageBounds;
        var answers = stage.Root.Subtree().OfType<Button>().ToArray();
        Assert.Equal(4, answers.Length);
        Assert.All(answers, answer => Assert.True(answer.StageBounds.Bottom < box.Top && answer.Kind == ButtonKind.Secondary));
    }

    [Fact]
    public void The_arrow_stands_in_the_lower_right_corner_from_the_first_line_on()
    {
        var talk = Open(onThePhone: false);
        talk.ShowOtherLine(cook, "Ladle", Line);
        stage.Advance(5);

        var arrow = stage.Root.Subtree().Single(node => node.GetType().Name == "NextArrow").StageCenter;

        Assert.InRange(arrow.X, 1700, 1750);
        Assert.InRange(arrow.Y, 980, 1030);
    }

    [Theory]
    [InlineData(.1, true)]
    [InlineData(5, false)]
    public void People_come_to_rest_while_no_line_is_shown(double secondsWithoutLine, bool stillMove)
    {
        var talk = stage.Screen.AddChild(new FaceToFaceTalk(player, "You"));
        talk.ShowOtherLine(cook, "Ladle", Line);
        talk.Act(otherAnimation: "happy", playerAnimation: "happy");
        stage.Advance(1);
        talk.ShowsLine = false;
        stage.Advance(secondsWithoutLine);
        Assert.All(People(), person => Assert.Equal(stillMove, Moves(person)));

        talk.ShowsLine = true;
        stage.Advance(5);
        Assert.All(People(), person => Assert.True(Moves(person)));

        PersonView[] People() => [.. talk.Subtree().OfType<PersonView>()];

        bool Moves(PersonView person)
        {
            var wrist = person.Figure.Wrist(1);
            stage.Advance(.2);
            return wrist != person.Figure.Wrist(1);
        }
    }

    [Fact]
    public void People_at_rest_reach_to_the_lower_edge()
    {
        var talk = stage.Screen.AddChild(new FaceToFaceTalk(player, "You"));
        talk.ShowPlayerLine(Line);
        talk.ShowsLine = false;
        // A layer that keeps still is soon shown as a bitmap.
        for (var frame = 0; frame < 20; frame++)
        {
            stage.Advance(.3);
            stage.Screenshot(new SKSizeI(1280, 720)).Dispose();
        }

        using var picture = stage.Screenshot(new SKSizeI(1280, 720));
        using var bitmap = SKBitmap.FromImage(picture);
        Assert.True(Enumerable.Range(0, bitmap.Width).Select(x => bitmap.GetPixel(x, bitmap.Height - 2)).Distinct().Count() > 1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_price_that_changes_after_the_answer_is_ignored(bool onThePhone)
    {
        var talk = Open(onThePhone);
        talk.ShowPlayerLine("How much?");
        stage.Advance(5);
        talk.ShowAnswers(["Invest", "No"], _ => { });
        talk.ShowPrice(answer: 0, "500");
        var button = stage.Root.Subtree().OfType<Button>().Single(button => button.Price == "500");

        stage.Click(button);
        talk.ShowPrice(answer: 0, "600");
        Assert.Equal("500", button.Price);
    }

    IConversation Open(bool onThePhone)
    {
        if (!onThePhone) return stage.Screen.AddChild(new FaceToFaceTalk(player, "You"));
        var chat = new PhoneChat(player, "…");
        new PhoneSheet("22:47", "Ladle", Theme.Main) { chat }.Open(stage);
        stage.Advance(1);
        return chat;
    }
}
