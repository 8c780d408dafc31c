namespace LanternStreet.Core.Data;

/// <summary>An error in the content: where it is and how to correct it.</summary>
/// <param name="Line">Counted from 1. 0 means the whole file.</param>
public sealed record ContentFault(string File, int Line, string Message)
{
    public override string ToString() => Line == 0 ? $"{File}: {Message}" : $"{File}:{Line}: {Message}";
}
