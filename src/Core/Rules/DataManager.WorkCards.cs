namespace LanternStreet.Core.Rules;

/// <summary>A card on the table, and what it has done to the role.</summary>
/// <param name="Card">What happens.</param>
/// <param name="Effect">Money, health, pressure, leadership, passion, foresight, social, IQ and energy.</param>
public sealed record WorkCard(RandomEvent Card, IReadOnlyList<int> Effect)
{
    /// <summary>Whether the role has to decide what to do.</summary>
    public bool Asks => Card is { type: 1, options.Length: > 0 };
}

/// <summary>The card that ends a shift: a snail opens an account, and somebody has to decide.</summary>
public sealed partial class DataManager
{
    static readonly int[] NoEffect = new int[9];

    /// <summary>Draws what happens at the end of a shift, and lets it happen. Null where nothing ever does.</summary>
    public WorkCard? DealWorkCard()
    {
        var job = PlayerData.job?.id ?? 0;
        var heads = GameData.AllRandomEvents.Where(card => card.head == 1 && card.mode.Contains(job)).ToArray();
        return heads.Length == 0 ? null : Play(heads[random.Next(heads.Length)], NoEffect);
    }

    /// <summary>Decides what to do, by the place of the answer from 0. What follows from it happens at once.</summary>
    public WorkCard AnswerWorkCard(WorkCard card, int answer)
    {
        var (effect, next) = answer switch
        {
            0 => (card.Card.changePro_1, card.Card.nextEvent_1),
            1 => (card.Card.changePro_2, card.Card.nextEvent_2),
            _ => (card.Card.changePro_3, card.Card.nextEvent_3),
        };
        Feel(effect);
        var follows = next.Length == 0 ? null : GameData.AllRandomEvents.Find(next[random.Next(next.Length)]);
        // Where nothing follows, the card tells its own end.
        return follows == null ? new WorkCard(card.Card with { type = 0 }, effect) : Play(follows, effect);
    }

    /// <summary>What a card says.</summary>
    public string GetDes(RandomEvent card) => GameData.Pick(card.des, card.des_cht, card.des_eng);

    WorkCard Play(RandomEvent row, IReadOnlyList<int> before)
    {
        var card = new WorkCard(row, before);
        if (card.Asks) return card;
        Feel(row.changePro_1);
        return card with { Effect = [.. before.Zip(row.changePro_1, (first, second) => first + second)] };
    }

    void Feel(int[] change) => ChangePlayerPro(change[0], change[1], press: change[2], leader: change[3], passion: change[4],
        foresight: change[5], social: change[6], iq: change[7], energy: change[8]);
}
