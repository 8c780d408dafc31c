using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A button that shows one choice of a trait on the player's figure.</summary>
sealed class LookTile : Pressable
{
    const float Ring = 4;
    const float BadgeSize = 28;

    public bool IsSelected { get; set => SetAndRedraw(ref field, value); }

    public LookTile(PlayerLook look, LookTrait trait)
    {
        AlignChildren = Alignment.Stretch;
        Padding = Ring + 2;
        CornerRadius = 22;
        Surface = (canvas, tile) =>
        {
            if (IsSelected || Hovered)
                canvas.Box(0, 0, tile.Width, tile.Height, IsSelected ? Theme.Main : Theme.Main.Fade(.35f), CornerRadius);
            if (IsSelected)
                canvas.Box(Ring, Ring, tile.Width - 2 * Ring, tile.Height - 2 * Ring, SKColors.White, CornerRadius - Ring);
        };
        Add(new LookPicture(look, trait).Grow());
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        base.DrawOver(canvas);
        if (!IsSelected) return;
        canvas.Dot(Width - BadgeSize / 2, BadgeSize / 2, BadgeSize / 2, Theme.Main);
        canvas.Icon("check", Width - BadgeSize / 2, BadgeSize / 2, BadgeSize * .7f, SKColors.White);
    }
}
