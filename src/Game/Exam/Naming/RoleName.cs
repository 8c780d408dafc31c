using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Naming;

/// <summary>The scene in the registry office, where the player enters a name. A clerk comments on what is typed.</summary>
public sealed class RoleName : Scene
{
    const string Picture = "place/registry";
    const string ClerkLook = "registrar";
    const float ClerkScale = 1.42f;
    const float CommentDelaySeconds = .7f;
    const float StampSeconds = .9f;
    const float PagePadding = 44;

    // The lengths at which the clerk calls a name short or long.
    const int MaxShortLength = 2;
    const int MinLongLength = 13;

    /// <summary>The people listed on the left page of the book, as decoration.</summary>
    static readonly int[] earlierVisitors = [ContactId.Bean, ContactId.UncleWhale, ContactId.Twins, ContactId.Hopper];

    readonly PersonView clerk;
    readonly TextField nameField = new(room: InputLimit.CHARACTER_LIMIT, weigh: InputLimit.GetLength, accepts: InputLimit.AllowsTyping)
    {
        Style = TextStyle.Title,
    };
    SpeechBubble? bubble;
    int suggestionCount;

    public RoleName(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var art = Art.Get(Picture, Light.Dusk);
        Add(new SceneryPicture(Picture, Light.Dusk, Season.Summer));
        clerk = AddChild(new PersonView(Wardrobe.Shared.GetPerson(ClerkLook), ClerkScale).StandBehind(art.Slot("host")));
        Add(new StationToolbar(game));
        nameField.Placeholder = game.Text(Txt.Placeholder);
        nameField.Changed = _ => ScheduleComment(nameField.Text);
        nameField.Submitted = ConfirmButton;
        var bookBounds = art.Slot("book");
        Add(new Row(2 * PagePadding) { LeftPage().Grow(), RightPage().Grow() }
            .AlignChildren(Alignment.Stretch)
            .WithSurface(DrawBook, (PagePadding, 30))
            .Dock(Alignment.Center, Alignment.End)
            .Margin(new Padding(0, 0, 0, 26))
            .FixedWidth(bookBounds.Width)
            .FixedHeight(bookBounds.Height));
    }

    // The second number is the limit in Chinese characters.
    string NameRule => string.Format(Game.Text(Txt.NameRule), InputLimit.CHARACTER_LIMIT, InputLimit.CHARACTER_LIMIT / 2);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Say(Txt.Greeting);
        Stage.MoveFocus(nameField);
    }

    Column LeftPage()
    {
        var heading = Paper.PrintedLabel(Game.Text(Txt.Yesterday), TextStyle.Body.Size, bold: true);
        var page = new Column(Gap.Inner) { heading, Paper.Divider() };
        foreach (var id in earlierVisitors)
        {
            var contact = Game.GameData.AllContacts.Find(id)!;
            page.Add(new Row(Gap.Block)
            {
                new Portrait(ContactAppearance.Of(id), 46),
                Paper.PrintedLabel(Game.GameData.Pick(contact.name, contact.name_cht, contact.name_eng), 24).Grow(),
                new Icon("check", 24, Theme.Good),
            });
        }
        return page;
    }

    Column RightPage() => new(Gap.Inner)
    {
        Paper.PrintedLabel(Game.Text(Txt.Today), TextStyle.Body.Size, bold: true),
        Paper.Divider(),
        nameField,
        new Label(NameRule, TextStyle.Note, Theme.Soft),
        new Space(),
        new Row(Gap.Block)
        {
            new Button(Game.Text(Txt.Suggest))
            {
                Kind = ButtonKind.Secondary,
                Icon = "dice",
                AllowsRapidPresses = true,
                Pressed = SetRandomName,
            }.Grow(),
            new Button(Game.Text(Txt.Confirm)) { Icon = "pen", Pressed = ConfirmButton }.Grow(),
        },
    };

    void SetRandomName()
    {
        nameField.Suggest(Life.Birth.SuggestName());
        nameField.Pop(.04f);
        clerk.Play("read", 1);
        Say(Txt.SuggestionComments[suggestionCount % Txt.SuggestionComments.Count]);
        suggestionCount++;
    }

    void ConfirmButton()
    {
        if (Life.Birth.SetName(nameField.Text)) StampAndLeave(Game.PlayerData.station);
        else ShowRefusal(BirthRules.RefusalOfName(nameField.Text));
    }

    void ShowRefusal(Refusal? refusal)
    {
        nameField.Refuse();
        Game.Sound.Play(Sfx.Wrong);
        Say(Game.Text(refusal));
    }

    void StampAndLeave(BirthStation next)
    {
        // Blocks keys and clicks, because the name is saved already.
        Stage.MoveFocus(null);
        Add(new Node { Width = Width, Height = Height, Touchable = true });

        Add(new NameStampView(nameField.StageBounds));
        clerk.Play("happy", 1);
        Say(Txt.Registered);
        After(StampSeconds, () => Game.GoToStation(next));
    }

    /// <summary>Lets the clerk comment on the name once the player pauses typing.</summary>
    void ScheduleComment(string name)
    {
        StopMotions(nameof(ScheduleComment));
        if (name == "") return;
        After(CommentDelaySeconds, () => Say(CommentOn(name))).Named(nameof(ScheduleComment));
    }

    string CommentOn(string name)
    {
        if (BirthRules.RefusalOfName(name) is { } refusal) return Game.Text(refusal);
        return Game.Text(InputLimit.GetLength(name) switch
        {
            <= MaxShortLength => Txt.ShortNameComment,
            >= MinLongLength => Txt.LongNameComment,
            _ => Txt.OrdinaryNameComment,
        });
    }

    void Say(int textId) => Say(Game.Text(textId));

    void Say(string text)
    {
        StopMotions(nameof(ScheduleComment));
        bubble?.Remove();
        bubble = new SpeechBubble(new Label(text, TextStyle.Lead).Centered()).ShowAbove(clerk);
        clerk.Play("speak", 1);
    }

    static void DrawBook(SKCanvas canvas, Element book)
    {
        var width = book.Width;
        var height = book.Height;
        var spineX = width / 2;
        canvas.Shadow(0, 0, width, height, 18, 16, .5f, 14);
        canvas.Box(-12, -6, width + 24, height + 18, Colors.Rgb(0x8a3f4a), 18);
        canvas.Box(0, 6, width, height, Colors.Rgb(0xd9c8a8), 12);
        canvas.GradientBox(0, 0, spineX, height, Colors.Rgb(0xfdf6e6), Colors.Rgb(0xf7ecd4), 12);
        canvas.GradientBox(spineX, 0, spineX, height, Colors.Rgb(0xfffaf0), Colors.Rgb(0xf9efd9), 12);
        canvas.Glow(spineX, height / 2, 5, height * .46f, 12, Colors.Rgb(0x6a4a2a, .5f));
        canvas.Line(spineX, 4, spineX, height - 4, Colors.Rgb(0xb89a78), 2);
    }

    static class Txt
    {
        public const int Placeholder = 11025;
        public const int Greeting = 67850;
        public const int Suggest = 67851;
        public const int Confirm = 67852;
        public const int ShortNameComment = 67853;
        public const int LongNameComment = 67854;
        public const int OrdinaryNameComment = 67855;
        public const int Registered = 67860;
        public const int Yesterday = 67861;
        public const int Today = 67862;
        public const int NameRule = 720001;
        public static readonly TextRange SuggestionComments = new(67856, 4);
    }
}
