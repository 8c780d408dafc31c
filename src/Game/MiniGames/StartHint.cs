namespace LanternStreet.Game.MiniGames;

/// <summary>Says in the middle of the field how a game starts, and what to do in it. Hide it once the game runs.</summary>
sealed class StartHint : Row
{
    const float IconSize = 44;

    public StartHint(string text) : base(Gap.Block)
    {
        Surface = Surfaces.Dark;
        Padding = (Gap.Wide, Gap.Block);
        Add(new Icon("hand", IconSize, SKColors.White));
        Add(new Label(text, TextStyle.Lead, SKColors.White));
    }
}
