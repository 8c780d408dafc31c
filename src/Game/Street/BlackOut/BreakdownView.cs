using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The picture of a breakdown: the player asleep under a blanket in a pool of light, watched by a contact.</summary>
sealed class BreakdownView : Node
{
    const float FloorY = 510;
    const float FigureScale = .9f;
    const float HelperOffset = 430;

    static readonly SKColor LightColor = Colors.Rgb(0xffd98a);

    /// <param name="helperId">The contact who stands beside the player, or null for none.</param>
    public BreakdownView(GameStage game, int? helperId)
    {
        Width = 1300;
        Height = 580;
        var sleeperX = Width / 2 + (helperId == null ? 0 : 90);
        Add(new LightPool { Width = Width, Height = Height, BitmapCacheMargin = 80 });
        var sleeper = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), FigureScale).StandAt(sleeperX, FloorY));
        sleeper.Play("sleep");
        Add(new Blanket { X = sleeperX, Y = FloorY });
        Add(new ParticleEmitter(ParticleStyle.Snores)
        {
            X = sleeperX - 200,
            Y = FloorY - 170,
            Rate = ParticleStyle.SnoresPerSecond,
        });
        if (helperId is not { } contactId) return;
        var helper = new PersonView(ContactAppearance.Of(contactId), FigureScale);
        helper.Figure.Turn = .5f;
        Add(helper.StandAt(sleeperX - HelperOffset, FloorY));
        helper.Play("think");
    }

    sealed class LightPool : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x3a3170), Colors.Rgb(0x57468c), Corner.Panel);
            canvas.Glow(Width / 2, Height * .6f, 400, 170, 50, LightColor.Fade(.22f));
            canvas.Glow(Width / 2, FloorY, 520, 34, 12, LightColor.Fade(.5f));
        }
    }

    sealed class Blanket : Node
    {
        protected override void Draw(SKCanvas canvas) => canvas.DrawArt("prop/blanket", SKRect.Create(-56, -140, 368, 144));
    }
}
