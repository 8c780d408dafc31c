namespace LanternStreet.Game.Shopping;

/// <summary>The bag on the counter into which everything is packed that was bought.</summary>
sealed class PaperBag : Node
{
    public PaperBag()
    {
        Width = 112;
        Height = 146;
        Pivot = new SKPoint(.5f, 1);
    }

    /// <summary>Something has landed in it.</summary>
    public void Take()
    {
        Pop(.18f);
        this.Burst(ParticleStyle.Stars, 8);
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("prop/paper-bag", Bounds);
}
