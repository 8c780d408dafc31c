namespace LanternStreet.Game.Exam.Naming;

/// <summary>The red stamp that drops onto the name when it is accepted.</summary>
sealed class NameStampView : Node
{
    const float Size = 190;
    const float TiltDegrees = -12;
    static readonly SKColor InkColor = Colors.Rgb(0xd8402e);

    /// <param name="fieldBounds">The bounds of the name field on the stage.</param>
    public NameStampView(SKRect fieldBounds)
    {
        Width = Size;
        Height = Size;
        X = fieldBounds.Right - Size * .8f;
        Y = fieldBounds.MidY - Size / 2;
        Rotation = TiltDegrees;
    }

    protected override void OnEnterStage()
    {
        Scale = 2.6f;
        Opacity = 0;
        FadeTo(.92f, .12f);
        ScaleTo(1, .2f, Ease.InCubic).Then(OnLanded);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawCircle(Size / 2, Size / 2, Size * .46f, Ink.Stroke(InkColor, 9));
        canvas.DrawCircle(Size / 2, Size / 2, Size * .38f, Ink.Stroke(InkColor, 3));
        canvas.Icon("lantern", Size / 2, Size / 2, Size * .5f, InkColor);
    }

    void OnLanded()
    {
        Stage.Sound.Play(Sfx.Stamp);
        Parent!.Tremble(6, .3f);
        this.Burst(ParticleStyle.Stars, 16);
    }
}
