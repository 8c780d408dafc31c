namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// The colours of share prices that rise and fall. Chinese readers expect red for a rise and green for a fall, as at their exchanges;
/// English readers expect the reverse.
/// </summary>
static class SharePriceColors
{
    static readonly SKColor GreenOnDark = Colors.Rgb(0x5fe0a0);
    static readonly SKColor RedOnDark = Colors.Rgb(0xff8a8a);

    public static SKColor Of(GameStage game, bool rises) => IsGreen(game, rises) ? Theme.Good : Theme.Bad;

    /// <summary>The colour on a dark screen.</summary>
    public static SKColor OnDark(GameStage game, bool rises) => IsGreen(game, rises) ? GreenOnDark : RedOnDark;

    /// <summary>Overrides for the named colours of pictures that show prices. They are drawn in the English colours.</summary>
    public static string InArt(GameStage game) => IsGreen(game, rises: true) ? "" : "--rise:#ff7d8c;--fall:#5fe0a0;";

    static bool IsGreen(GameStage game, bool rises) => rises == (game.Language == Language.English);
}
