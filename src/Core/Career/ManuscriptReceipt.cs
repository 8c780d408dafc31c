namespace LanternStreet.Core.Career;

/// <summary>What a manuscript brought when it was handed in.</summary>
/// <param name="Kind">Its <see cref="NovelKind"/>.</param>
/// <param name="Closeness">The change of closeness to the editor, or null if all hearts are full.</param>
public sealed record ManuscriptReceipt(int Kind, int Words, long Fee, int Fans, CloseChange? Closeness);
