namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>The way to the buyer in the newspaper, told in one line.</summary>
sealed class BuyerVisitScene(GameStage game, string picture, string text, params Chip[] costs) : TipScene(game, picture)
{
    protected override void OnAppear()
    {
        Talk.ShowNarration(text);
        End(costs);
    }
}
