namespace LanternStreet.Game.Exam.Questions;

/// <summary>A gap to fill: with the keyboard, or by pressing the figures or characters below it.</summary>
public sealed class Blank : QuestionPage
{
    const string Figures = "0123456789";
    const float FieldWidth = 440;
    const float FieldHeight = 76;
    const float PictureHeight = 420;
    const int LongestAnswer = 16;

    readonly TextField field;
    readonly Button next;

    public Blank(GameStage game, IQuestionHost host, int index) : base(game, host, index)
    {
        var tray = Question.Tray(game.GameData.GameLanguage);
        var isNumber = tray == "";
        field = new TextField(room: LongestAnswer, accepts: isNumber ? Figures.Contains : null)
        {
            FixedWidth = FieldWidth,
            FixedHeight = FieldHeight,
            Style = TextStyle.Title,
            Changed = _ => Look(),
            Submitted = NextTest,
        };
        next = new Button(game.Text(67650)) { Kind = ButtonKind.Locked, Icon = "send", Pressed = NextTest };
        // In order, since the first ones in the row are those of the answer.
        var keys = isNumber ? Figures.AsEnumerable() : tray.Distinct().Order();
        Add(new TopicView(Topic, Question.itemImageName, PictureHeight).Grow());
        Add(new Row(Gap.Block)
        {
            field,
            new IconButton("left", Erase, Theme.Soft, FieldHeight) { TooltipText = game.Text(67657) },
            new Space(),
            next,
        });
        Add(new Flow(Gap.Inner).WithChildren(keys.Select(sign => new SignKey(sign) { Pressed = () => Write(field.Text + sign) })));
    }

    /// <summary>The first letter may be written small or large.</summary>
    public static string ToUpper(string? str) =>
        str is [>= 'a' and <= 'z', ..] ? char.ToUpperInvariant(str[0]) + str[1..] : str ?? "";

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Stage.MoveFocus(field);
    }

    void Write(string text)
    {
        if (text.Length <= LongestAnswer) field.Text = text;
        Look();
    }

    void Erase() => Write(field.Text == "" ? "" : field.Text[..^1]);

    void Look() => next.Kind = field.Text == "" ? ButtonKind.Locked : ButtonKind.Main;

    void NextTest()
    {
        if (field.Text == "") return;
        var answer = Question.Answer(Game.GameData.GameLanguage);
        next.Opacity = 0;
        Host.NextButton(this, answer, ScoreFor(ToUpper(field.Text) == answer));
    }
}
