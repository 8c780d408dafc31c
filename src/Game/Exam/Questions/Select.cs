namespace LanternStreet.Game.Exam.Questions;

/// <summary>A multiple-choice question with up to four options, as texts or pictures. A click on one is the answer.</summary>
public sealed class Select : QuestionPage
{
    const int PictureAnswerType = 2; // a value of Item.itemAnswerType
    const float TextCardHeight = 120;
    const float AnswerPictureSize = 150;
    const float TopicPictureHeight = 330;
    const int ShortOptionLength = 18;
    const string Letters = "ABCD";

    /// <summary>The cards of the options.</summary>
    readonly List<AnswerCard> togs = [];

    /// <summary>The hand that guides the player through the first question.</summary>
    readonly HintHandView? hand;

    public Select(GameStage game, IQuestionHost host, int index) : base(game, host, index)
    {
        var hasPictures = Question.itemAnswerType == PictureAnswerType;
        for (var option = 0; option < Letters.Length; option++)
            if (Question.HasOption(option)) togs.Add(CreateCard(option, hasPictures));

        Add(new TopicView(Topic, Question.itemImageName, TopicPictureHeight).Grow());
        var options = new Grid(hasPictures ? togs.Count : 2, Gap.Block).WithChildren(togs);
        Add(options);
        if (index == 0) hand = AddChild(new HintHandView(options));
    }

    /// <summary>One style for all options, larger if all are short. A single larger option would look like a hint.</summary>
    TextStyle OptionStyle
    {
        get
        {
            var options = Enumerable.Range(0, Letters.Length).Select(index => Question.Option(index, Game.GameData.GameLanguage));
            return options.Max(InputLimit.GetLength) < ShortOptionLength ? TextStyle.Title : TextStyle.Head;
        }
    }

    AnswerCard CreateCard(int option, bool hasPictures)
    {
        var answer = Question.Option(option, Game.GameData.GameLanguage);
        var letter = Letters[option..(option + 1)];
        var card = hasPictures
            ? new AnswerCard(letter, AnswerCard.CreatePicture(answer, AnswerPictureSize, option), tall: true)
            : new AnswerCard(letter, new Label(answer, OptionStyle)) { FixedHeight = TextCardHeight };
        card.Pressed = () => NextTest(card);
        return card;
    }

    /// <summary>The keys 1 to 4 and A to D answer with an option.</summary>
    protected override bool OnKey(KeyPress key)
    {
        var option = key.Key switch
        {
            Key.One or Key.A => 0,
            Key.Two or Key.B => 1,
            Key.Three or Key.C => 2,
            Key.Four or Key.D => 3,
            _ => -1,
        };
        if (option < 0 || option >= togs.Count || key.Command || key.Repeated) return base.OnKey(key);
        NextTest(togs[option]);
        return true;
    }

    /// <summary>Answers with this option.</summary>
    void NextTest(AnswerCard chosen)
    {
        chosen.State = AnswerState.Wrong;
        var rightLetter = ShowRightAnswer();
        Host.NextButton(this, rightLetter, ScoreFor(chosen.Letter == rightLetter));
    }

    public override string ShowRightAnswer()
    {
        hand?.Remove();
        var answer = togs.Find(card => Question.Option(Letters.IndexOf(card.Letter)) == Question.itemAnswer)!;
        answer.State = AnswerState.Right;
        return answer.Letter;
    }
}
