using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>One of the things that can be worn, on the player's own head.</summary>
sealed class LookTile : Pressable
{
    const float Ring = 4;
    const float BadgeSize = 28;

    /// <summary>Marked as the chosen one.</summary>
    public bool On { get; set => SetAndRedraw(ref field, value); }

    public LookTile(RoleLook look, Trait trait)
    {
        AlignChildren = Alignment.Stretch;
        Padding = Ring + 2;
        CornerRadius = 22;
        Surface = (canvas, on) =>
        {
            if (On || Hovered) canvas.Box(0, 0, on.Width, on.Height, On ? Theme.Main : Theme.Main.Fade(.35f), CornerRadius);
            if (On) canvas.Box(Ring, Ring, on.Width - 2 * Ring, on.Height - 2 * Ring, SKColors.White, CornerRadius - Ring);
        };
        Add(new LookPicture(look, trait).Grow());
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        base.DrawOver(canvas);
        if (!On) return;
        canvas.Dot(Width - BadgeSize / 2, BadgeSize / 2, BadgeSize / 2, Theme.Main);
        canvas.Icon("check", Width - BadgeSize / 2, BadgeSize / 2, BadgeSize * .7f, SKColors.White);
    }
}
