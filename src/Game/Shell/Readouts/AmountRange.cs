namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Writes an amount that lies between two others.</summary>
static class AmountRange
{
    /// <summary>An amount without a sign, such as "42–52".</summary>
    public static string Of(long min, long max) => min == max ? $"{min:#,0}" : $"{min:#,0}–{max:#,0}";

    /// <summary>A change, such as "−42 to −52". A dash would look like another minus sign.</summary>
    public static string OfChange(GameStage game, long from, long to) =>
        from == to ? WithSign(from) : string.Format(game.Text(Txt.FromTo), WithSign(from), WithSign(to));

    static string WithSign(long change) => $"{change:+#,0;−#,0;0}";

    static class Txt
    {
        public const int FromTo = 714374;
    }
}
