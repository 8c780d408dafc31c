namespace LanternStreet.Game.Exam.Questions;

/// <summary>A fill-in question. The answer is typed, or entered with the digit or character keys below the field.</summary>
public sealed class Blank : QuestionPage
{
    const string Digits = "0123456789";
    const float FieldWidth = 440;
    const float FieldHeight = 76;
    const float PictureHeight = 420;
    const int MaxAnswerLength = 16;

    readonly TextField field;
    readonly Button submitButton;

    public Blank(GameStage game, IQuestionHost host, int index) : base(game, host, index)
    {
        Touchable = true;
        var offeredCharacters = Question.Tray(game.GameData.GameLanguage);
        var isNumber = offeredCharacters == "";
        field = new TextField(room: MaxAnswerLength, accepts: isNumber ? Digits.Contains : null)
        {
            FixedWidth = FieldWidth,
            FixedHeight = FieldHeight,
            Style = TextStyle.Title,
            Changed = _ => UpdateSubmitButton(),
            Submitted = NextTest,
        };
        submitButton = new Button(game.Text(ExamTxt.SubmitAnswer))
        {
            Kind = ButtonKind.Locked,
            Icon = "send",
            Pressed = NextTest,
        };
        // Sorted, since the table lists the characters of the answer first.
        var keys = isNumber ? Digits.AsEnumerable() : offeredCharacters.Distinct().Order();
        Add(new TopicView(Topic, Question.itemImageName, PictureHeight).Grow());
        Add(new Row(Gap.Block)
        {
            field,
            new Button(game.Text(Txt.Erase))
            {
                Kind = ButtonKind.Secondary,
                Icon = "left",
                AllowsRapidPresses = true,
                Pressed = Erase,
            },
            new Space(),
            submitButton,
        });
        var keyButtons = keys.Select(character =>
            new CharacterButton(character) { Pressed = () => SetText(field.Text + character) });
        Add(new Flow(Gap.Inner).WithChildren(keyButtons));
    }

    /// <summary>Capitalises the first letter, so that an answer may start in either case.</summary>
    public static string ToUpper(string? str) =>
        str is [>= 'a' and <= 'z', ..] ? char.ToUpperInvariant(str[0]) + str[1..] : str ?? "";

    public override void StartTyping() => Stage.MoveFocus(field);

    /// <summary>A click beside the field does not end the typing.</summary>
    protected override void OnPress(Touch touch) => StartTyping();

    /// <summary>Backspace also works while one of the keys below the field has the focus.</summary>
    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Backspace) return base.OnKey(key);
        Erase();
        return true;
    }

    void SetText(string text)
    {
        if (text.Length <= MaxAnswerLength) field.Text = text;
        // A click on a key has taken the focus from the field. The keyboard keeps it on the key.
        if (Stage.Focus == null) StartTyping();
        UpdateSubmitButton();
    }

    void Erase() => SetText(field.Text == "" ? "" : field.Text[..^1]);

    void UpdateSubmitButton() => submitButton.Kind = field.Text == "" ? ButtonKind.Locked : ButtonKind.Main;

    /// <summary>Submits the answer, unless the field is empty.</summary>
    void NextTest()
    {
        if (field.Text == "") return;
        var answer = ShowRightAnswer();
        Host.NextButton(this, answer, ScoreFor(ToUpper(field.Text) == answer));
    }

    public override string ShowRightAnswer()
    {
        submitButton.Opacity = 0;
        return Question.Answer(Game.GameData.GameLanguage);
    }

    static class Txt
    {
        public const int Erase = 67657;
    }
}
