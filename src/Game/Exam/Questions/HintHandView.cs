namespace LanternStreet.Game.Exam.Questions;

/// <summary>An animated hand at the right end of its parent, which shows that it can be pressed. It takes no input.</summary>
sealed class HintHandView : Node
{
    const float BobDistance = 8;
    const float BobSeconds = .8f;

    public HintHandView()
    {
        Width = 64;
        Height = 78;
    }

    protected override void OnEnterStage() => Float(BobDistance, BobSeconds);

    protected override void Update(float seconds)
    {
        X = Parent!.Width - Width - Gap.Tiny;
        Y = (Parent.Height - Height) / 2;
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);
}
