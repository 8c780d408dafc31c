using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Naming;

/// <summary>The registry: every name of the street lies in its drawers, and the registrar has an opinion on each.</summary>
public sealed class RoleName : Scene
{
    const float ClerkSize = 1.42f;
    const float ReadingTime = .7f;
    const float SealTime = 1.5f;
    const float PageEdge = 44;

    const int Hint = 11025;
    const int Next = 67850;
    const int DrawOne = 67851;
    const int StampIt = 67852;
    const int Short = 67853;
    const int Long = 67854;
    const int Plain = 67855;
    const int Registered = 67860;
    const int Yesterday = 67861;
    const int Today = 67862;
    static readonly int[] praise = [67856, 67857, 67858, 67859];
    static readonly int[] yesterdaysPeople = [2, 62, 61, 1];

    readonly PersonView clerk;
    readonly Element book;
    readonly TextField name = new(room: InputLimit.CHARACTER_LIMIT, weigh: InputLimit.GetLength) { Style = TextStyle.Title };
    SpeechBubble? opinion;
    int praised;

    public RoleName(GameStage game) : base(game, senceID: 24)
    {
        var room = Art.Get("place/registry", Light.Dusk);
        Add(new Scenery("place/registry", Light.Dusk, Season.Summer));
        clerk = AddChild(new PersonView(Wardrobe.Shared.GetPerson("registrar"), ClerkSize).StandBehind(room.Slot("host")));
        Add(new StationTools(game));
        name.Placeholder = game.Text(Hint);
        name.Changed = _ => ThinkAbout(name.Text);
        name.Submitted = ConfirmButton;
        book = AddChild(new Row(2 * PageEdge) { LeftPage().Grow(), RightPage().Grow() }.AlignChildren(Alignment.Stretch)
            .WithSurface(OpenBook, (PageEdge, 30)).Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 26)));
        var place = room.Slot("book");
        book.FixedWidth(place.Width).FixedHeight(place.Height);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Say(Next);
        Stage.MoveFocus(name);
    }

    Column LeftPage()
    {
        var page = new Column(Gap.Inner) { Paper.PrintedLabel(Game.Text(Yesterday), 23, bold: true), Paper.Divider() };
        foreach (var id in yesterdaysPeople)
        {
            var person = Game.GameData.AllContacts.Find(id)!;
            page.Add(new Row(Gap.Block)
            {
                new Portrait(Wardrobe.Shared.GetPerson(id.ToString()), 46),
                Paper.PrintedLabel(Game.GameData.Pick(person.name, person.name_cht, person.name_eng), 24).Grow(),
                new Icon("check", 24, Theme.Good),
            });
        }
        return page;
    }

    Column RightPage() => new(Gap.Block)
    {
        Paper.PrintedLabel(Game.Text(Today), 23, bold: true),
        Paper.Divider(),
        new Space(),
        name,
        new Space(),
        new Row(Gap.Block)
        {
            new Button(Game.Text(DrawOne)) { Kind = ButtonKind.Secondary, Icon = "dice", Pressed = SetRandomName }.Grow(),
            new Button(Game.Text(StampIt)) { Icon = "pen", Pressed = ConfirmButton }.Grow(),
        },
    };

    void SetRandomName()
    {
        name.Text = Game.DataManager.Birth.SuggestName();
        name.Pop(.04f);
        clerk.Play("read", 1);
        Say(praise[praised++ % praise.Length]);
    }

    void ConfirmButton()
    {
        var answer = BirthRules.RefusalOfName(name.Text);
        if (answer != 0)
        {
            name.Shake();
            Stage.Sound.Play("wrong");
            Say(answer);
            return;
        }

        Game.DataManager.Birth.SetName(name.Text);
        Celebrate(Game.PlayerData.station);
    }

    void Celebrate(BirthStation next)
    {
        // Written is written: nothing in the book can be touched any more.
        Stage.MoveFocus(null);
        Add(new Node { Width = Width, Height = Height, Touchable = true });
        Add(new Seal(name.StageBounds));
        clerk.Play("happy", 1);
        Say(Registered);
        After(SealTime, () => Game.Lead(next));
    }

    /// <summary>The registrar reads what was written as soon as the pen rests.</summary>
    void ThinkAbout(string written)
    {
        StopMotions(nameof(ThinkAbout));
        if (written == "") return;
        After(ReadingTime, () => Say(BirthRules.RefusalOfName(written) switch
        {
            0 => InputLimit.GetLength(written) switch { <= 2 => Short, >= 13 => Long, _ => Plain },
            var refused => refused,
        })).Named(nameof(ThinkAbout));
    }

    void Say(int text)
    {
        StopMotions(nameof(ThinkAbout));
        opinion?.Remove();
        opinion = new SpeechBubble(new Label(Game.Text(text), TextStyle.Lead).Centered()).ShowAbove(clerk);
        clerk.Play("speak", 1);
    }

    static readonly Surface OpenBook = (canvas, on) =>
    {
        var width = on.Width;
        var height = on.Height;
        var middle = on.Width / 2;
        canvas.Shadow(0, 0, width, height, 18, 16, .5f, 14);
        canvas.Box(-12, -6, width + 24, height + 18, Colors.Rgb(0x8a3f4a), 18);
        canvas.Box(0, 6, width, height, Colors.Rgb(0xd9c8a8), 12);
        canvas.GradientBox(0, 0, middle, height, Colors.Rgb(0xfdf6e6), Colors.Rgb(0xf7ecd4), 12);
        canvas.GradientBox(middle, 0, middle, height, Colors.Rgb(0xfffaf0), Colors.Rgb(0xf9efd9), 12);
        canvas.Glow(middle, height / 2, 5, height * .46f, 12, Colors.Rgb(0x6a4a2a, .5f));
        canvas.Line(middle, 4, middle, height - 4, Colors.Rgb(0xb89a78), 2);
    };
}
