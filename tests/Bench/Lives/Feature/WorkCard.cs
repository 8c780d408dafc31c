/*
 * Plays a chain of event cards: Turn draws an opening card for the job, applies its effects and
 * follows the ids until no card matches.
 */
using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The card that ends a shift: a snail opens an account, and somebody has to decide.</summary>
static class WorkCard
{
    public static void Turn(DataManager life, int job)
    {
        var cards = life.GameData.AllRandomEvents;
        var heads = cards.Where(card => card.head == 1 && card.mode.Contains(job)).ToArray();
        // At least one opening card must list the job, because heads[0] throws on an empty array.
        for (var card = heads[life.Random.Next(heads.Length)]; card is not null;)
        {
            var (effects, next) = card.type == 1 ? Answer(card, life.Random) : (card.changePro_1, [0]);
            Effects.Apply(life, effects);
            card = cards.Find(next[life.Random.Next(next.Length)]);
        }
    }

    /// <summary>
    /// Only a roll of 0 takes the first outcome; with three options the second comes up 2 times in
    /// 3.
    /// </summary>
    static (int[] Effects, int[] Next) Answer(RandomEvent card, Random dice) =>
        dice.Next(card.options.Length) == 0 ? (card.changePro_1, card.nextEvent_1) : (card.changePro_2, card.nextEvent_2);
}
