namespace LanternStreet.Game.Exam.Naming;

/// <summary>The red lantern of the registry, which comes down on a name and stays there.</summary>
sealed class Seal : Node
{
    const float Size = 190;
    const float Tilt = -12;
    static readonly SKColor Cinnabar = Colors.Rgb(0xd8402e);

    /// <param name="written">Where the name stands on the stage.</param>
    public Seal(SKRect written)
    {
        Width = Size;
        Height = Size;
        X = written.Right - Size * .8f;
        Y = written.MidY - Size / 2;
        Rotation = Tilt;
    }

    protected override void OnEnterStage()
    {
        Scale = 2.6f;
        Opacity = 0;
        FadeTo(.92f, .12f);
        ScaleTo(1, .2f, Ease.InCubic).Then(Land);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawCircle(Size / 2, Size / 2, Size * .46f, Ink.Stroke(Cinnabar, 9));
        canvas.DrawCircle(Size / 2, Size / 2, Size * .38f, Ink.Stroke(Cinnabar, 3));
        canvas.Icon("lantern", Size / 2, Size / 2, Size * .5f, Cinnabar);
    }

    void Land()
    {
        Stage.Sound.Play("knock");
        Parent!.Tremble(6, .3f);
        this.Burst(ParticleStyle.Stars, 16);
    }
}
