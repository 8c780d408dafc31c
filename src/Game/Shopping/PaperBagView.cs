namespace LanternStreet.Game.Shopping;

/// <summary>The paper bag on the shop's counter. Bought goods fly into it.</summary>
sealed class PaperBagView : Node
{
    public PaperBagView()
    {
        Width = 112;
        Height = 146;
        Pivot = new SKPoint(.5f, 1);
    }

    /// <summary>Plays the effect for a good that has landed in the bag.</summary>
    public void Bounce()
    {
        Pop(.18f);
        this.Burst(ParticleStyle.Stars, 8);
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("prop/paper-bag", Bounds);
}
