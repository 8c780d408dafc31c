using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>A tile of the cloth. It takes a dye when the roller reaches it.</summary>
sealed class ClothTile : Node
{
    int lastPress;

    public DyeColor Dye { get; private set; }

    /// <summary>Whether the tile is marked as different from the pattern.</summary>
    public bool IsMarked { get; set => SetAndRedraw(ref field, value); }

    public ClothTile(float size, DyeColor dye)
    {
        Width = size;
        Height = size;
        Dye = dye;
        BitmapCacheMargin = 8;
    }

    /// <summary>Shows a dye, unless a later roller has been here already.</summary>
    /// <param name="press">The number of the press. Rollers that overlap can arrive in another order.</param>
    public void Show(DyeColor dye, int press)
    {
        if (press < lastPress) return;
        lastPress = press;
        IsMarked = false;
        Dye = dye;
        Redraw();
        this.Burst(ParticleStyle.Sparks with { Colors = [DyeStyle.ColorOf(dye).Lighten(.3f)], Speed = (80, 260) }, 3);
    }

    protected override void Draw(SKCanvas canvas)
    {
        DyeStyle.DrawTile(canvas, Bounds, Dye);
        if (!IsMarked) return;
        canvas.Frame(5, 5, Width - 10, Height - 10, SKColors.White, 8, 10);
        canvas.Frame(5, 5, Width - 10, Height - 10, Theme.Bad, 8, 5);
    }
}
