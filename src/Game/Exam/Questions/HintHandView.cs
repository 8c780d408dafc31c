namespace LanternStreet.Game.Exam.Questions;

/// <summary>An animated hand that points at what can be pressed. It takes no input.</summary>
sealed class HintHandView : Node
{
    const float BobDistance = 8;
    const float BobSeconds = .8f;
    const float SecondsAtOption = 1.2f;

    IReadOnlyList<Node> options = [];
    float secondsPointing;

    public HintHandView()
    {
        Width = 64;
        Height = 78;
    }

    /// <summary>
    /// Points at several nodes in turn, so that none looks like the right answer. The hand is at their right end, where no sibling
    /// covers it.
    /// </summary>
    public void PointAtEachOf(IReadOnlyList<Node> nodes)
    {
        options = nodes;
        secondsPointing = 0;
        Follow();
    }

    protected override void OnEnterStage() => Float(BobDistance, BobSeconds);

    protected override void Update(float seconds)
    {
        secondsPointing += seconds;
        Follow();
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);

    void Follow()
    {
        var target = options[(int)(secondsPointing / SecondsAtOption) % options.Count];
        if (Parent != target) target.Add(this);
        X = target.Width - Width - Gap.Tiny;
        Y = (target.Height - Height) / 2;
    }
}
