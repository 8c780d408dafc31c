using InvestRow = LanternStreet.Core.Data.Invest;

namespace LanternStreet.Game.Finance.Invest;

/// <summary>An investment as a plant: the longer it is held the larger it is, until it can be sold.</summary>
sealed class InvestCard : Card
{
    // Invest.sellType
    const int FromTheList = 1;
    const int OnceFromThePaper = 2;
    const int Dividend = 1; // Invest.type
    const int Unsold = 1; // MyInvest.state
    const int PaysIn = 68390;
    const int RipeIn = 68391;
    const int Ripe = 68392;
    const int NeedsTip = 68393;
    const int Kept = 68394;
    const int PaysTomorrow = 68396;
    const int RipeTomorrow = 68397;
    const float PlantWidth = 212;
    const float PlantHeight = 240;
    const float SillHeight = 256;
    const float Seedling = .55f;

    public InvestCard(GameStage game, MyInvest invest) : base(gap: Gap.Tight)
    {
        var row = game.GameData.AllInvests.Find(invest.id) ?? new InvestRow();
        var size = row.sellDay == 0 ? 1 : float.Lerp(1, Seedling, Math.Clamp((float)invest.sellDays / row.sellDay, 0, 1));
        Padding = Gap.Inner;
        Add(new Column
        {
            new Space(),
            new Picture($"plant/{Math.Clamp(row.type, 1, 4)}", PlantWidth * size, PlantHeight * size)
            {
                Light = Light.Noon, Radius = 0, CropsToFill = false,
            }.AlignSelf(Alignment.Center),
        }.WithSurface(Sill, new Padding(0, 0, 0, Gap.Tight)).FixedHeight(SillHeight));
        Add(new Label(game.DataManager.GetInvestName(invest.id), TextStyle.Lead).Centered().ShrinkToFit());
        Add(new Chip($"{invest.cost:#,0}", Theme.Price, "coin").AlignSelf(Alignment.Center));
        Add(new Label(Prospect(game, invest, row), TextStyle.Note, Theme.Soft).Centered());
        // Cards stand beside each other, whether they have much to say or little.
        Add(new Space());
    }

    /// <summary>What could be sold from here and found no buyer has nothing to wait for.</summary>
    public static bool IsShown(GameStage game, MyInvest invest) =>
        invest.state != Unsold || game.GameData.AllInvests.Find(invest.id)?.sellType != FromTheList;

    static string Prospect(GameStage game, MyInvest invest, InvestRow row)
    {
        var sale = row.sellType switch
        {
            OnceFromThePaper when invest.state == Unsold => game.Text(Kept),
            0 or OnceFromThePaper => game.Text(NeedsTip),
            _ => invest.sellDays switch
            {
                <= 0 => game.Text(Ripe),
                1 => game.Text(RipeTomorrow),
                var days => string.Format(game.Text(RipeIn), days),
            },
        };
        if (row.type != Dividend) return sale;
        var bonus = (int)((float)row.per * invest.cost);
        var pay = invest.rewardDayTemp > 1
            ? string.Format(game.Text(PaysIn), invest.rewardDayTemp, bonus)
            : string.Format(game.Text(PaysTomorrow), bonus);
        return $"{pay}\n{sale}";
    }

    /// <summary>A window with the sky in it, and a board to stand on.</summary>
    static readonly Surface Sill = (canvas, on) =>
    {
        canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Rgb(0xc4e6fa), Colors.Rgb(0xfff0dc), Corner.Picture);
        canvas.Line(on.Width / 2, 0, on.Width / 2, on.Height - 20, SKColors.White.Fade(.7f), 8);
        canvas.Line(0, on.Height * .42f, on.Width, on.Height * .42f, SKColors.White.Fade(.7f), 8);
        canvas.Box(0, on.Height - 22, on.Width, 22, Colors.Rgb(0xd9a070), Corner.Chip);
        canvas.Box(0, on.Height - 22, on.Width, 7, SKColors.White.Fade(.35f), 4);
    };
}
