using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The platforms of this year, with their fees and the type of game that their players like most.</summary>
sealed class PlatformChooser : Column
{
    const int CostUnit = 1000;
    const long LongestAmount = 999_999;

    public PlatformChooser(GameStage game, GamePlan plan, Action<GamingPlatform> choose) : base(Gap.Inner)
    {
        var rules = game.DataManager.GamePlans;
        Add(new Label(game.Text(Txt.Explanation), TextStyle.Body, Theme.Soft));
        foreach (var platform in rules.Platforms)
        {
            var forecast = rules.Preview(plan with { Platform = platform });
            var favourite = string.Format(
                game.StudioText(GameCommonTxt.Favourite), game.DataManager.IndustryNews.NameOfTech(platform.popularTypeId));
            Add(new OptionCard(
                new Picture($"studio/platform-{platform.id}", OptionCard.PictureSize, OptionCard.PictureSize) { Radius = 0, CropsToFill = false },
                platform.name,
                [
                    new Label(favourite, TextStyle.Body),
                    forecast is { PlatformIncome: > 0 and var income } ? IncomeChip(income).AlignSelf(Alignment.Start) : null,
                ],
                new OptionNumber(game.Text(Txt.FeePerGame), Format(forecast?.LicenceFee ?? 0)))
            {
                Name = $"plan.option.{platform.id}",
                TooltipText = string.Format(game.Text(Txt.Owners), platform.per, platform.cost * CostUnit),
                IsSelected = platform == plan.Platform,
                Pressed = () => choose(platform),
            });
        }

        Chip IncomeChip(long income) => new(string.Format(game.Text(Txt.Income), Format(income / CostUnit * CostUnit)), Theme.Good, "like");

        string Format(long amount) => amount > LongestAmount ? WalletView.FormatShort(game, amount) : $"{amount:#,0}";
    }

    static class Txt
    {
        public const int FeePerGame = 769710;
        public const int Explanation = 769711;
        public const int Owners = 769725;
        public const int Income = 769726;
    }

    static class GameCommonTxt
    {
        public const int Favourite = 43087;
    }
}
