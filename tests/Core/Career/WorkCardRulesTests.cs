using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Career;

/// <summary>The first card asks a question. Its second answer leads to another card.</summary>
public class WorkCardRulesTests
{
    const int QuestionCard = 1;
    const int FollowUpCard = 2;
    const string FirstAnswer = """ "changePro_1":[-20,0,5,0,0,0,0,0,0],"nextEvent_1":[0] """;
    const string SecondAnswer = """ "changePro_2":[0,0,2,0,0,0,0,0,0],"nextEvent_2":[2] """;

    readonly DataManager life = TestLife.CreateLifeWith(null, ("RandomEvent", $$"""
        {"id":1,"type":1,"mode":[1],"head":1,"options":[10,11],{{FirstAnswer}},{{SecondAnswer}}}
        {"id":2,"mode":[1],"changePro_1":[60,0,1,0,0,0,0,0,0],"nextEvent_1":[0]}
        """));

    PlayerData Player => life.PlayerData;

    public WorkCardRulesTests()
    {
        life.Hiring.Employ(new Job { id = 1 });
        Player.press = 40;
        Player.money = 1000;
    }

    [Fact]
    public void Settling_a_shift_deals_its_card() =>
        Assert.Equal(QuestionCard, life.Work.SettleShift(8, 0, default, WorkRules.NoGame).Card!.Card.id);

    [Theory]
    [InlineData("", true)]
    [InlineData(""" "jobType":[1], """, true)]
    [InlineData(""" "jobType":[2],"mode":[6], """, false)]
    [InlineData(""" "jobType":[2],"mode":[6,7], """, true)]
    public void A_new_job_gets_the_cards_of_its_career_line(string jobs, bool isDealt)
    {
        var cards = TestLife.CreateLifeWith(null, ("RandomEvent", $$"""{"id":1,{{jobs}}"head":1,"changePro_1":[0,0,0,0,0,0,0,0,0]}"""));
        cards.Hiring.Employ(new Job { id = 7, jobType = JobLine.Bank });

        Assert.Equal(isDealt, cards.WorkCards.Deal() != null);
    }

    [Theory]
    [InlineData("0", 5, 0, 0)]
    [InlineData("2", 20, 3, 4)]
    [InlineData("2,3", 15, 0, 1)] // only what every outcome costs
    [InlineData("2,4", 0, 0, 0)]
    [InlineData("5", 5, 0, 0)] // a further question shows its own prices
    public void An_answer_announces_what_it_is_certain_to_cost(string nextIds, int coins, int energy, int pressure)
    {
        var cards = TestLife.CreateLifeWith(null, ("RandomEvent", $$"""
            {"id":1,"type":1,"options":[10,11],"changePro_1":[-5,0,0,0,0,0,0,0,0],"nextEvent_1":[{{nextIds}}]}
            {"id":2,"changePro_1":[-15,0,4,0,0,0,0,0,-3]}
            {"id":3,"changePro_1":[-10,0,1,0,0,0,0,0,2]}
            {"id":4,"changePro_1":[40,0,0,0,0,0,0,0,0]}
            {"id":5,"type":1,"options":[10,11],"changePro_1":[-99,0,0,0,0,0,0,0,0]}
            """));
        var question = new WorkCard(cards.GameData.AllRandomEvents.Find(QuestionCard)!, Effect: default);

        Assert.Equal(new StatChange(-coins, Pressure: pressure, Energy: -energy), cards.WorkCards.CertainCostOf(question, 0));
    }

    [Fact]
    public void Nobody_lends_coins_that_they_lack()
    {
        var question = life.WorkCards.Deal()!;

        Player.money = 20;
        Assert.Null(life.WorkCards.RefusalOfAnswer(question, 0));

        Player.money = 19;
        Assert.Equal(Refusal.NoMoney, life.WorkCards.RefusalOfAnswer(question, 0));
        Assert.Null(life.WorkCards.RefusalOfAnswer(question, 1));
        Assert.Equal(FollowUpCard, life.WorkCards.AnswerWithFirstOptions(question).Card.id);
    }

    [Fact]
    public void Every_question_has_an_answer_that_costs_no_coins()
    {
        var cards = EventLife.Create().WorkCards;
        var questions = EventLife.Tables.AllRandomEvents.Where(card => card.AsksQuestion).Select(card => new WorkCard(card, Effect: default));

        Assert.All(questions, question =>
            Assert.Contains(Enumerable.Range(0, question.Card.options.Length), answer => cards.CertainCostOf(question, answer).Money == 0));
    }

    [Theory]
    [InlineData(0, 4, 0, true)]
    [InlineData(-15, 0, 0, true)]
    [InlineData(-15, -2, 0, false)] // less pressure is a gain
    [InlineData(0, 4, 2, false)]
    [InlineData(0, 0, 0, false)]
    public void A_setback_is_a_loss_without_any_gain(int money, int pressure, int iq, bool isSetback)
    {
        var effect = new StatChange(money, Pressure: pressure, Attributes: new Attributes(Iq: iq));

        Assert.Equal(isSetback, new WorkCard(new RandomEvent(), effect).IsSetback);
    }

    [Fact]
    public void A_card_reports_only_the_coins_that_it_could_take()
    {
        Player.money = 8;
        Assert.Equal(-8, life.WorkCards.Answer(life.WorkCards.Deal()!, 0).Effect.Money);
    }

    [Theory]
    [InlineData(0, QuestionCard, 980, 45, "-20 0 5")]
    [InlineData(1, FollowUpCard, 1060, 43, "60 0 3")] // the effects of the answer and of the next card are added
    public void An_answer_applies_its_effect_once(int answer, int shownCard, int money, int pressure, string effect)
    {
        var card = life.WorkCards.Deal()!;
        Assert.Equal((true, 1000), (card.AwaitsAnswer, (int)Player.money));

        card = life.WorkCards.Answer(card, answer);

        Assert.Equal((shownCard, false), (card.Card.id, card.AwaitsAnswer));
        Assert.Equal((money, pressure), ((int)Player.money, Player.press));
        Assert.Equal(effect, $"{card.Effect.Money} {card.Effect.Health} {card.Effect.Pressure}");
    }

    [Theory]
    [InlineData("", "film/snail")]
    [InlineData("city/dog", "city/dog")]
    public void A_picture_stays_until_a_card_names_another(string nextPicture, string shown)
    {
        var cards = TestLife.CreateLifeWith(null, ("RandomEvent", $$"""
            {"id":1,"type":1,"options":[10,11],"changePro_1":[0,0,0,0,0,0,0,0,0],"nextEvent_1":[2],"picture":"film/snail"}
            {"id":2,"changePro_1":[0,0,0,0,0,0,0,0,0],"picture":"{{nextPicture}}"}
            """));
        var question = new WorkCard(cards.GameData.AllRandomEvents.Find(QuestionCard)!, Effect: default);

        Assert.Equal(shown, cards.WorkCards.Answer(question, 0).Picture);
    }
}
