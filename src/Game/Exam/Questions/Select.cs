namespace LanternStreet.Game.Exam.Questions;

/// <summary>Multiple choice: up to four answers, in words or in pictures. Choose one, then hand the sheet over.</summary>
public sealed class Select : QuestionPage
{
    const int Pictures = 2; // itemAnswerType
    const string Nothing = "0";
    const float WordsHeight = 120;
    const float AnswerPicture = 150;
    const float TopicPicture = 330;
    const string Letters = "ABCD";

    readonly List<AnswerCard> togs = [];
    readonly HintHand effect = new();
    readonly Button next;
    int chosen = -1;

    public Select(GameStage game, IQuestionHost host, int index) : base(game, host, index)
    {
        var pictures = Question.itemAnswerType == Pictures;
        for (var place = 0; place < Letters.Length; place++)
            if (Question.Option(place) is not (Nothing or "")) togs.Add(Option(place, pictures));

        next = new Button(game.Text(67650)) { Kind = ButtonKind.Locked, Icon = "send", Pressed = NextTest };
        Add(new TopicView(Topic, Question.itemImageName, TopicPicture).Grow());
        Add(new Grid(pictures ? togs.Count : 2, Gap.Block).WithChildren(togs));
        Add(next.AlignSelf(Alignment.End));
        if (index == 0) effect.PointAt(togs[0]);
    }

    AnswerCard Option(int place, bool pictures)
    {
        var answer = Question.Option(place, Game.GameData.GameLanguage);
        var card = pictures
            ? new AnswerCard(Letters[place..(place + 1)], AnswerCard.Drawing(answer, AnswerPicture, place), tall: true)
            : new AnswerCard(Letters[place..(place + 1)], AnswerCard.Words(answer)) { FixedHeight = WordsHeight };
        card.Pressed = () => OnToggleValueChanged(togs.IndexOf(card));
        return card;
    }

    /// <summary>The keys 1 to 4 and A to D choose, Enter hands over.</summary>
    protected override bool OnKey(KeyPress key)
    {
        var place = key.Key switch
        {
            Key.One or Key.A => 0,
            Key.Two or Key.B => 1,
            Key.Three or Key.C => 2,
            Key.Four or Key.D => 3,
            _ => -1,
        };
        if (key is { Key: Key.Enter, Repeated: false } && chosen >= 0) NextTest();
        else if (place >= 0 && place < togs.Count && !key.Command) OnToggleValueChanged(place);
        else return base.OnKey(key);
        return true;
    }

    void OnToggleValueChanged(int place)
    {
        chosen = place;
        for (var i = 0; i < togs.Count; i++) togs[i].State = i == place ? AnswerState.Chosen : AnswerState.Open;
        next.Kind = ButtonKind.Main;
        if (effect.Parent != null) effect.PointAt(next);
    }

    void NextTest()
    {
        var answer = togs.FindIndex(card => Question.Option(Letters.IndexOf(card.Letter)) == Question.itemAnswer);
        var right = chosen == answer;
        effect.Remove();
        next.Opacity = 0;
        togs[chosen].State = right ? AnswerState.Right : AnswerState.Wrong;
        if (answer >= 0) togs[answer].State = AnswerState.Right;
        Host.NextButton(this, answer < 0 ? Nothing : togs[answer].Letter, ScoreFor(right));
    }
}
