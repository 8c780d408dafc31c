using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>The meeting with the buyer whom the newspaper names, at the café. The sales happen in front of it.</summary>
sealed class BuyerVisitScene : TipScene
{
    const string Place = "cafe";
    const float WheelX = 1190;
    const float WheelScale = 1.18f;

    readonly IReadOnlyList<int> wanted;
    readonly Chip[] costs;

    /// <param name="game">The stage.</param>
    /// <param name="wanted">The ids of the investments that the buyer wants.</param>
    /// <param name="costs">What the way has cost.</param>
    public BuyerVisitScene(GameStage game, IReadOnlyList<int> wanted, params Chip[] costs)
        : base(game, Place, Wardrobe.Shared.GetPerson(game.DataManager.Newspaper.Buyer))
    {
        this.wanted = wanted;
        this.costs = costs;
        Room.Add(new SceneryPicture("prop/sale-wheel", Light, Season.Summer).StandAt(WheelX, GroundY, WheelScale));
    }

    protected override void OnAppear()
    {
        Talk.ShowNarration(Game.Text(Txt.FoundBuyer));
        End(costs, ShowList);
    }

    void ShowList() => InvestPanel.showPanel2(Game, wanted).Closed += Close;

    static class Txt
    {
        public const int FoundBuyer = 15085;
    }
}
