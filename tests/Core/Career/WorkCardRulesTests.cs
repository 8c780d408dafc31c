/*
 * Checks the cards that follow a shift: which are dealt, what an answer is announced to do, and
 * what it then does to the player. `Deal` picks a card without applying a question's effects,
 * `CertainEffectOf` previews an answer, and `Answer` changes the player and returns the card to
 * show next. Tests of selection, preview and pictures build a life with their own card table,
 * while the others use the two cards of `life`.
 */
namespace LanternStreet.Tests.Core.Career;

/// <summary>The first card asks a question. Its second answer leads to another card.</summary>
public class WorkCardRulesTests
{
    const int QuestionCard = 1;
    const int FollowUpCard = 2;
    /// <summary>
    /// The first number changes money and the third pressure, so this answer costs 20 coins and
    /// adds 5 pressure. A next id of 0 ends the chain.
    /// </summary>
    const string FirstAnswer = """ "changePro_1":[-20,0,5,0,0,0,0,0,0],"nextEvent_1":[0] """;
    const string SecondAnswer = """ "changePro_2":[0,0,2,0,0,0,0,0,0],"nextEvent_2":[2] """;

    /// <summary>
    /// Only card 1 carries `head`, and the tests that deal expect it. Card 2 is reached through
    /// `nextEvent_2`.
    /// </summary>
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

    /// <summary>
    /// A card fits if it names no career line, if it names the line of the job, or if its `mode`
    /// holds the id of the job. The last row is dealt to a bank job only because 7 is among its
    /// modes.
    /// </summary>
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

    /// <summary>
    /// The answer's own change is added to each outcome first, and only then are the outcomes
    /// compared. For "2,3" money ends at -20 or -15, so -15 is certain, while energy of -3 or +2
    /// leaves 0. For "2,4" it ends at -20 or +35, and so nothing is certain.
    /// </summary>
    [Theory]
    [InlineData("0", -5, 0, 0, 0)]
    [InlineData("2", -20, -3, 4, 2)]
    [InlineData("2,3", -15, 0, 1, 1)] // only what every outcome costs or brings
    [InlineData("2,4", 0, 0, 0, 0)]
    [InlineData("4", 35, 0, 0, 0)]
    [InlineData("5", -5, 0, 0, 0)] // a further question shows its own effects
    public void An_answer_announces_what_it_is_certain_to_cost_and_to_bring(string nextIds, int money, int energy, int pressure, int iq)
    {
        var cards = TestLife.CreateLifeWith(null, ("RandomEvent", $$"""
            {"id":1,"type":1,"options":[10,11],"changePro_1":[-5,0,0,0,0,0,0,0,0],"nextEvent_1":[{{nextIds}}]}
            {"id":2,"changePro_1":[-15,0,4,0,0,0,0,2,-3]}
            {"id":3,"changePro_1":[-10,0,1,0,0,0,0,1,2]}
            {"id":4,"changePro_1":[40,0,0,0,0,0,0,0,0]}
            {"id":5,"type":1,"options":[10,11],"changePro_1":[-99,0,0,0,0,0,0,0,0]}
            """));
        // Enough cash for the dearest outcome, because the preview stops at what the player owns.
        cards.PlayerData.money = 100;
        var question = new WorkCard(cards.GameData.AllRandomEvents.Find(QuestionCard)!, Effect: default);

        var effect = new StatChange(money, Pressure: pressure, Attributes: new Attributes(Iq: iq), Energy: energy);
        Assert.Equal(effect, cards.WorkCards.CertainEffectOf(question, 0));
    }

    /// <summary>
    /// Lost money or added pressure makes a setback, but a single gain beside it cancels that. No
    /// change at all is not a setback.
    /// </summary>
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

    /// <summary>
    /// The answer would cost 20 coins, but only 8 are there. Preview, reported effect and real
    /// payment must agree on -8, or the card would announce a different price from the one taken.
    /// </summary>
    [Fact]
    public void An_answer_takes_no_more_than_the_cash_and_says_so()
    {
        Player.money = 8;
        var question = life.WorkCards.Deal()!;
        Assert.Equal(-8, life.WorkCards.CertainEffectOf(question, 0).Money);
        Assert.Equal(-8, life.WorkCards.AnswerWithFirstOptions(question).Effect.Money);
        Assert.Equal(0, Player.money);
    }

    [Theory]
    [InlineData(0, QuestionCard, 980, 45, "-20 0 5")]
    [InlineData(1, FollowUpCard, 1060, 43, "60 0 3")] // the effects of the answer and of the next card are added
    public void An_answer_applies_its_effect_once(int answer, int shownCard, int money, int pressure, string effect)
    {
        var card = life.WorkCards.Deal()!;
        // Dealing a question must leave the money alone, since its effect belongs to the answer.
        Assert.Equal((true, 1000), (card.AwaitsAnswer, (int)Player.money));

        card = life.WorkCards.Answer(card, answer);

        // The second answer adds 2 pressure and card 2 brings 60 coins and 1 pressure, so 1000 and
        // 40 become 1060 and 43. The returned effect holds the sum of both.
        Assert.Equal((shownCard, false), (card.Card.id, card.AwaitsAnswer));
        Assert.Equal((money, pressure), ((int)Player.money, Player.press));
        Assert.Equal(effect, $"{card.Effect.Money} {card.Effect.Health} {card.Effect.Pressure}");
    }

    [Theory]
    [InlineData("", "film/snail")]
    [InlineData("city/dog", "city/dog")]
    public void A_picture_stays_until_a_card_names_another(string nextPicture, string shown)
    {
        // The first answer leads to card 2, so `Answer` returns that card, with the picture of the
        // question if it brings none.
        var cards = TestLife.CreateLifeWith(null, ("RandomEvent", $$"""
            {"id":1,"type":1,"options":[10,11],"changePro_1":[0,0,0,0,0,0,0,0,0],"nextEvent_1":[2],"picture":"film/snail"}
            {"id":2,"changePro_1":[0,0,0,0,0,0,0,0,0],"picture":"{{nextPicture}}"}
            """));
        var question = new WorkCard(cards.GameData.AllRandomEvents.Find(QuestionCard)!, Effect: default);

        Assert.Equal(shown, cards.WorkCards.Answer(question, 0).Picture);
    }
}
