namespace LanternStreet.Core.Data;

/// <summary>A mistake in the content: where it stands and what to do about it.</summary>
public sealed record Fault(string File, int Line, string Message)
{
    public override string ToString() => $"{File}:{Line}: {Message}";
}
