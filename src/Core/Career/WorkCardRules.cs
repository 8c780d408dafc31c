namespace LanternStreet.Core.Career;

/// <summary>The random event card after a shift. Some cards ask a question, and the answer may lead to another card.</summary>
public sealed class WorkCardRules(DataManager life)
{
    /// <summary>Deals a card for the player's job and applies it. The job's cards take turns. Null if it has none.</summary>
    public WorkCard? Deal()
    {
        if (life.PlayerData.job is not { } job) return null;
        var cards = life.GameData.AllRandomEvents.Where(card => card.BeginsChain && card.IsFor(job));
        int[] ids = [.. cards.Select(card => card.id)];
        if (ids.Length == 0) return null;
        var drawn = life.Random.DrawInTurn(ids, life.PlayerData.dealtWorkCards);
        var dealt = Apply(life.GameData.AllRandomEvents.Find(drawn)!, effectSoFar: default);
        life.AutoSave();
        return dealt;
    }

    /// <summary>The lowest and the highest change of a value on the cards for a job.</summary>
    public (int Min, int Max) RangeIn(Job job, Func<StatChange, int> value)
    {
        int[] changes = [.. life.GameData.AllRandomEvents.Where(card => card.IsFor(job)).Select(card => value(card.EffectOf(0)))];
        return changes is [] ? default : (changes.Min(), changes.Max());
    }

    /// <summary>
    /// What an answer is certain to cost and to bring, whichever card follows it. It never takes more than the cash.
    /// </summary>
    public StatChange CertainEffectOf(WorkCard card, int answer)
    {
        var outcomes = card.Card.NextEventsOf(answer)
            .Select(id => life.GameData.AllRandomEvents.Find(id))
            .Select(next => next is null or { AsksQuestion: true } ? default : next.EffectOf(0))
            .DefaultIfEmpty()
            .Select(followUp => card.Card.EffectOf(answer) + followUp)
            .ToArray();
        return new StatChange(
            Money: (int)Math.Max(Certain(outcome => outcome.Money), -life.PlayerData.money),
            Health: Certain(outcome => outcome.Health),
            Pressure: Certain(outcome => outcome.Pressure),
            Attributes: Attributes.From(kind => Certain(outcome => outcome.Attributes[kind])),
            Energy: Certain(outcome => outcome.Energy));

        int Certain(Func<StatChange, int> value) => Math.Max(outcomes.Min(value), 0) + Math.Min(outcomes.Max(value), 0);
    }

    /// <summary>Applies an answer, counted from 0, and returns the card that follows it.</summary>
    public WorkCard Answer(WorkCard card, int answer)
    {
        life.PlayerData.unansweredWorkCard = 0;
        var effect = life.ApplyEventEffect(card.Card.EffectOf(answer));
        var nextIds = card.Card.NextEventsOf(answer);
        var next = nextIds.Length == 0 ? null : life.GameData.AllRandomEvents.Find(nextIds[life.Random.Next(nextIds.Length)]);

        // If no card follows, the same card shows the result and asks no more.
        var nextCard = next == null ? new WorkCard(card.Card with { type = RandomEvent.Statement }, effect) : Apply(next, effect);
        life.AutoSave();
        return nextCard.Picture == "" ? nextCard with { Picture = card.Picture } : nextCard;
    }

    /// <summary>Gives the first answer to a card and to every question that follows it. Returns the last card.</summary>
    public WorkCard AnswerWithFirstOptions(WorkCard card)
    {
        while (card.AwaitsAnswer) card = Answer(card, 0);
        return card;
    }

    /// <summary>Answers the card that was open when the program was closed.</summary>
    internal void AnswerInterrupted()
    {
        if (life.GameData.AllRandomEvents.Find(life.PlayerData.unansweredWorkCard) is { } row)
            life.Progress.RecordQuitSettlement(textId: 0, () => AnswerWithFirstOptions(new WorkCard(row, Effect: default)));
    }

    /// <summary>The text of a card in the player's language.</summary>
    public string GetDes(RandomEvent card) => life.GameData.Pick(card.des, card.des_cht, card.des_eng);

    /// <summary>Applies the effect of a card, unless the card waits for an answer.</summary>
    WorkCard Apply(RandomEvent row, StatChange effectSoFar)
    {
        var card = new WorkCard(row, effectSoFar);
        if (card.AwaitsAnswer)
        {
            life.PlayerData.unansweredWorkCard = row.id;
            return card;
        }
        var effect = life.ApplyEventEffect(row.EffectOf(0));
        return card with { Effect = effectSoFar + effect };
    }
}
