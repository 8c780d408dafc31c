/*
 * Shows an icon with a count that a callback supplies. The button listens for changes of the
 * player only while it is on the stage, and asks the callback again at each one.
 */
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Hud;

/// <summary>A round button of the dock. Its mark counts what waits behind it.</summary>
sealed class DockButton : Pressable
{
    const float Size = 58;

    readonly GameStage game;
    readonly Func<int> waiting;
    readonly Label count = new("", TextStyle.Tiny.Strong, SKColors.White);
    readonly Row mark;

    public DockButton(GameStage game, string icon, SKColor color, string name, Func<int> waiting)
    {
        (this.game, this.waiting) = (game, waiting);
        Tip = name;
        Rounding = Size / 2;
        mark = new Row { Justify = Place.Middle, MinWidth = 24, MinHeight = 24 }.On(Surfaces.Pill(Role.Main), (7, 0));
        mark.Add(count);
        Add(new Marked(new Tile(icon, Size, color, round: true), mark));
    }

    protected override void Entered()
    {
        base.Entered();
        game.DataManager.changePlayerEvent += Refresh;
        // Changes made while the button was off the stage did not reach it, so the count is read
        // once on entering.
        Refresh();
    }

    protected override void Gone() => game.DataManager.changePlayerEvent -= Refresh;

    public void Refresh()
    {
        var things = waiting();
        // At 0 the mark disappears; 99 is still written out, and 100 becomes "99+" to keep the
        // pill narrow.
        mark.Visible = things > 0;
        count.Text = things > 99 ? "99+" : things.ToString();
    }
}
