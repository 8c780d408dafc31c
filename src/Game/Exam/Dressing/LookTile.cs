using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>One of the things that can be worn, on the player's own head.</summary>
sealed class LookTile : Pressable
{
    const float Ring = 4;
    const float BadgeSize = 28;

    /// <summary>Marked as the chosen one.</summary>
    public bool On { get; set => Set(ref field, value); }

    public LookTile(RoleLook look, Trait trait)
    {
        Align = Place.Fill;
        Padding = Ring + 2;
        Rounding = 22;
        Surface = (canvas, on) =>
        {
            if (On || Over) canvas.Box(0, 0, on.Width, on.Height, On ? Role.Main : Role.Main.Fade(.35f), Rounding);
            if (On) canvas.Box(Ring, Ring, on.Width - 2 * Ring, on.Height - 2 * Ring, SKColors.White, Rounding - Ring);
        };
        Add(new LookPicture(look, trait).Wide());
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        base.DrawOver(canvas);
        if (!On) return;
        canvas.Dot(Width - BadgeSize / 2, BadgeSize / 2, BadgeSize / 2, Role.Main);
        canvas.Icon("check", Width - BadgeSize / 2, BadgeSize / 2, BadgeSize * .7f, SKColors.White);
    }
}
