namespace LanternStreet.Game.Exam.Questions;

/// <summary>A hand that taps on what to press next, and lets every touch through.</summary>
sealed class HintHand : Node
{
    const float Reach = 8;
    const float Beat = .8f;
    const float Inside = 30;

    public HintHand()
    {
        Width = 64;
        Height = 78;
    }

    /// <summary>Goes to the lower right corner of a node.</summary>
    public void PointAt(Node target)
    {
        target.Add(this);
        Follow();
    }

    protected override void OnEnterStage() => Float(Reach, Beat);

    protected override void Update(float seconds) => Follow();

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);

    void Follow()
    {
        if (Parent is { } target)
        {
            X = target.Width - Width;
            Y = target.Height - Inside;
        }
    }
}
