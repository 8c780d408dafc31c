using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>A button of the dock: a round icon above its name, with a badge that shows the number of pending items.</summary>
sealed class DockButton : Pressable
{
    const int MaxCount = 99;
    const float Size = 56;
    const float MinButtonWidth = 80;

    readonly GameStage game;
    readonly Func<int> getCount;
    readonly IconTile tile;
    readonly Label countLabel = new("", TextStyle.Tiny.Strong, SKColors.White);
    readonly Row badge;

    /// <summary>Whether the icon swings to attract attention.</summary>
    public bool Blinks
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) tile.Swing(12, .8f);
            else tile.ResetVisualOffset();
        }
    }

    public DockButton(GameStage game, string icon, SKColor color, string name, Func<int>? getCount = null)
    {
        this.game = game;
        this.getCount = getCount ?? (() => 0);
        MinWidth = MinButtonWidth;
        Padding = (Gap.Tiny, 0);
        tile = new IconTile(icon, Size, color, round: true);
        badge = new Row { Justify = Alignment.Center, MinWidth = 28, MinHeight = 28 }
            .WithSurface(Surfaces.Pill(Theme.Main), (7, 0));
        badge.Add(countLabel);
        Add(new Column(Gap.Tiny)
        {
            new BadgeAnchor(tile, badge),
            new Label(name, TextStyle.Tiny.Strong, SKColors.White).Centered(),
        });
        Add(new StateSubscription(game, Refresh));
    }

    public void Refresh()
    {
        var count = getCount();
        badge.Visible = count > 0;
        countLabel.Text = count > MaxCount ? $"{MaxCount}+" : count.ToString();
    }
}
