using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>A round button of the dock. Its mark counts what waits behind it.</summary>
sealed class DockButton : Pressable
{
    const int Most = 99;
    const float Size = 58;

    readonly GameStage game;
    readonly Func<int> waiting;
    readonly IconTile face;
    readonly Label count = new("", TextStyle.Tiny.Strong, SKColors.White);
    readonly Row mark;

    /// <summary>Asks for attention until it is pressed.</summary>
    public bool Blinks
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) face.Swing(12, .8f);
            else face.ResetVisualOffset();
        }
    }

    public DockButton(GameStage game, string icon, SKColor color, string name, Func<int>? waiting = null)
    {
        this.game = game;
        this.waiting = waiting ?? (() => 0);
        TooltipText = name;
        CornerRadius = Size / 2;
        face = new IconTile(icon, Size, color, round: true);
        mark = new Row { Justify = Alignment.Center, MinWidth = 24, MinHeight = 24 }.WithSurface(Surfaces.Pill(Theme.Main), (7, 0));
        mark.Add(count);
        Add(new BadgeAnchor(face, mark));
        Add(new StateSubscription(game, Refresh));
    }

    public void Refresh()
    {
        var things = waiting();
        mark.Visible = things > 0;
        count.Text = things > Most ? $"{Most}+" : things.ToString();
    }
}
