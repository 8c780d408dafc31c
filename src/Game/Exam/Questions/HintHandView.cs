namespace LanternStreet.Game.Exam.Questions;

/// <summary>An animated hand in the middle of the options, so that it points at none of them. It takes no input.</summary>
sealed class HintHandView : Node
{
    const float BobDistance = 8;
    const float BobSeconds = .8f;

    readonly Element options;

    public HintHandView(Element options)
    {
        this.options = options;
        Width = 64;
        Height = 78;
    }

    protected override void OnEnterStage() => Float(BobDistance, BobSeconds);

    protected override void Update(float seconds)
    {
        X = options.X + (options.Width - Width) / 2;
        Y = options.Y + (options.Height - Height) / 2;
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);
}
