using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Interface;

public class ConversationTests
{
    const string Line = "Three more pieces of beef, because you finished before my soup.";

    readonly Stage stage = new();
    readonly List<string> diary = [];
    readonly Person player = Wardrobe.Shared.Who("player-f"), cook = Wardrobe.Shared.Who("3");

    public static TheoryData<bool> Ways => [true, false];

    [Theory, MemberData(nameof(Ways))]
    public void The_player_reads_on_until_there_is_a_question(bool onThePhone)
    {
        var talk = Open(onThePhone);
        talk.Next = () => diary.Add("next");
        talk.Hear(cook, "Ladle", Line);
        stage.Advance(5);
        GoOn();
        Assert.Equal(["next"], diary);

        talk.Ask(["On me!", "I am on a diet."], answer => diary.Add($"answer {answer}"));
        stage.Advance(.5);
        Assert.DoesNotContain("next", diary.Skip(1));
        stage.Click(stage.Root.Tree().OfType<Button>().Single(button => button.Text == "I am on a diet."));
        Assert.Equal(["next", "answer 1"], diary);
        Assert.Contains(stage.Root.Tree().OfType<Label>(), label => label.Text == Line);

        void GoOn()
        {
            if (onThePhone) stage.Click(stage.Root.Tree().OfType<Button>().Single(button => button.Text == "…"));
            else stage.Click(new SKPoint(960, 300));
        }
    }

    [Fact]
    public void The_first_touch_finishes_the_sentence_and_the_second_goes_on()
    {
        var talk = Open(onThePhone: false);
        talk.Next = () => diary.Add("next");
        talk.Hear(cook, "Ladle", Line);
        var words = stage.Root.Tree().OfType<Label>().Single(label => label.Text == Line);
        stage.Advance(.5);
        Assert.InRange(words.Written, 10, 40);
        stage.KeyPressed(new KeyPress(Key.Space));
        stage.Advance(.1);
        Assert.Equal(int.MaxValue, words.Written);
        Assert.Empty(diary);
        stage.KeyPressed(new KeyPress(Key.Space));
        Assert.Equal(["next"], diary);
    }

    IConversation Open(bool onThePhone)
    {
        if (!onThePhone) return stage.Screen.Put(new FaceToFace(player, "You"));
        var chat = new PhoneChat(player, "…");
        new Phone("22:47", "Ladle", Role.Main) { chat }.Open(stage);
        stage.Advance(1);
        return chat;
    }
}
