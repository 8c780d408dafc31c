namespace LanternStreet.Core.Data;

/// <summary>A mistake in the content: where it stands and what to do about it.</summary>
/// <param name="Line">Counted from 1; 0 is the file as a whole.</param>
public sealed record ContentFault(string File, int Line, string Message)
{
    public override string ToString() => Line == 0 ? $"{File}: {Message}" : $"{File}:{Line}: {Message}";
}
