namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The setting of the talk with the parents: pictures behind and in front of a layer for the people.</summary>
abstract class ParentTalkBackdrop : Node
{
    protected ParentTalkBackdrop()
    {
        Width = Stage.Width;
        Height = Stage.Height;
    }

    public Node People { get; } = new();

    /// <summary>The y coordinate of the people's feet.</summary>
    public abstract float GroundY { get; }

    /// <summary>Called when a step of the talk begins. Steps are counted from 1.</summary>
    public virtual void OnStepStarted(int step) { }
}
