namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>The way to a buyer who wants nothing that the player has, told in one line.</summary>
sealed class WastedTripScene(GameStage game, string text) : TipScene(game, "news/goat")
{
    protected override void OnAppear()
    {
        Talk.ShowNarration(text);
        End([]);
    }
}
