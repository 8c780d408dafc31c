/*
 * Shows a single ring and a double ring side by side, each with a button in its centre. The single
 * ring runs to a random cell on each press, while the double ring is started and stopped by hand.
 * Each ring also queues its opening result through After.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>The lamp ring and the double ring. Both show a win at first.</summary>
static class LampRingPage
{
    const float RingSize = 760;
    const int OuterCount = 20;
    const int InnerCount = 16;
    const float Speed = 1.25f;

    static readonly string[] Prizes = ["coin", "heart", "gem", "food", "book", "gift", "star", "clover", "ticket", "bolt"];
    /// <summary>
    /// Keys are outer cells, below OuterCount, and values are inner cells, below InnerCount: outer
    /// cell 5 goes with inner cell 12.
    /// </summary>
    static readonly Dictionary<int, int> Pairs = new() { [1] = 0, [5] = 12, [9] = 9, [13] = 6, [17] = 3 };

    public static Node Make(GameStage game) => KitSamples.Board(game.Say("灯笼圈", "燈籠圈", "Lamp rings"),
        new Column(Gap.Edge) { SingleRing(game).AlignSelf(Alignment.Center) },
        new Column(Gap.Edge) { DoubleRing(game).AlignSelf(Alignment.Center) });

    static LampRing SingleRing(GameStage game)
    {
        var ring = new LampRing(RingSize, [.. Enumerable.Range(0, Prizes.Length).Select(Face)]);
        ring.Center.Add(new Button(game.Say("抽一次", "抽一次", "Draw"))
        {
            Pressed = () => ring.RunTo(game.Random.Next(Prizes.Length)),
        });
        // Cell 2 is the gem. RunTo must come first, as it sets the run that Skip then cuts short.
        ring.After(0, () =>
        {
            ring.RunTo(2);
            ring.Skip();
        });
        return ring;
    }

    static DoubleLampRing DoubleRing(GameStage game)
    {
        var ring = new DoubleLampRing(RingSize, [.. Enumerable.Range(0, OuterCount).Select(Face)], InnerCount, Pairs);
        ring.Center.Add(new Button(game.Say("开始／停", "開始／停", "Start or stop"))
        {
            Pressed = () =>
            {
                // One button does both jobs, so the ring's own state decides what a press means.
                if (ring.IsRunning) ring.Stop();
                else ring.Start(Speed);
            },
        });
        // The inner cell is looked up, so the opening result stays a pair if the table changes.
        // Key 5 must remain in it, or the lookup throws.
        ring.After(0, () => ring.StopAt(5, Pairs[5]));
        return ring;
    }

    /// <summary>
    /// Prizes repeat every ten cells but hues every eight. Cell 12 shows the gem like cell 2, yet
    /// in Hues[4] instead of Hues[2].
    /// </summary>
    static LampFace Face(int cell)
    {
        var color = KitSamples.Hue(cell);
        return new LampFace(color, size => new Icon(Prizes[cell % Prizes.Length], size * .8f, color.ForText()));
    }
}
