/*
 * Lays out one lantern for each save slot, side by side under a title row, and loads the slot
 * whose lantern is pressed. The width of the sheet follows from the number of lanterns.
 */
using LanternStreet.Core.Save;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>The saved lives: lanterns on a rope, and one burns for each of them.</summary>
public sealed class LoadPanel : Sheet
{
    const int Loaded = 0, NoData = 1;
    const float TipSeconds = 1.3f, LanternWidth = 250;

    readonly GameStage game;

    public LoadPanel(GameStage game)
    {
        this.game = game;
        Surface = Evening;
        Body.Padding = new Padding(Gap.Wide, 0, Gap.Wide, Gap.Wide);
        // The surface of this row paints nothing; On serves only to give it padding, so the
        // evening sky shows through.
        AddPart(new Row(Gap.Block)
        {
            new Label(game.Text(11029), TextStyle.Title, SKColors.White).Wide(),
            Closer(new RoundButton("close")),
        }.On((_, _) => { }, (Gap.Wide, Gap.Edge)));
        AddPart(Body);

        // A life that is still on its way to the street has no slot yet. It comes first.
        var first = game.DataManager.Slots?.IsTaken(SaveSlots.Cradle) == true ? SaveSlots.Cradle : SaveSlots.Cradle + 1;
        // The length Count + 1 - first makes the last slot SaveSlots.Count, whichever slot comes
        // first.
        var slots = Enumerable.Range(first, SaveSlots.Count + 1 - first).ToArray();
        FixedWidth = slots.Length * LanternWidth + 2 * Gap.Wide;
        Add(new Grid(slots.Length, Gap.Block).Holding(slots.Select(slot => new SlotLantern(game, slot) { Pressed = () => Load(slot) })));
    }

    void Load(int slot)
    {
        var result = game.DataManager.LoadByJson(slot);
        // Any result other than Loaded and NoData gets text 15006, so a new kind of failure is
        // reported too.
        if (result == Loaded) game.LoadingPanel.CheckToSence();
        else game.GlobalTip.showTips(game.Text(result == NoData ? 15005 : 15006), TipSeconds);
    }

    /// <summary>
    /// The fractions of i * .6180 and i * .7548 scatter the stars without a random generator. Star
    /// 2 gets .236 of the width between the margins, a height of 16 + .51 * 200 = 118 and a radius
    /// of 2.2.
    /// </summary>
    static readonly Surface Evening = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Panel, 26, .42f, 18);
        canvas.Grad(0, 0, on.Width, on.Height, Colors.Rgb(0x2a2a66), Colors.Rgb(0x8a669f), Corner.Panel);
        canvas.Frame(2, 2, on.Width - 4, on.Height - 4, SKColors.White.Fade(.16f), Corner.Panel - 2, 2);
        // Stars, the same ones in every frame.
        for (var i = 0; i < 46; i++)
            canvas.Dot(20 + i * .6180f % 1 * (on.Width - 40), 16 + i * .7548f % 1 * 200, 1 + i % 3 * .6f, SKColors.White.Fade(.6f));
    };
}
