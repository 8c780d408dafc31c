namespace LanternStreet.Game.Exam.Questions;

/// <summary>An animated hand that points at what to press next. It takes no input.</summary>
sealed class HintHandView : Node
{
    const float BobDistance = 8;
    const float BobSeconds = .8f;

    public HintHandView()
    {
        Width = 64;
        Height = 78;
    }

    /// <summary>Attaches the hand to the right end of a node, where no sibling covers it.</summary>
    public void PointAt(Node target)
    {
        target.Add(this);
        Follow();
    }

    protected override void OnEnterStage() => Float(BobDistance, BobSeconds);

    protected override void Update(float seconds) => Follow();

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);

    void Follow()
    {
        if (Parent is { } target)
        {
            X = target.Width - Width - Gap.Tiny;
            Y = (target.Height - Height) / 2;
        }
    }
}
