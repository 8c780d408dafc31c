using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>What a company asks of its founder, each with a check mark or with the way to get it.</summary>
sealed class FoundingRequirementsView : Column
{
    const float IconSize = 40;

    readonly GameStage game;
    readonly int companyType;
    readonly bool isBesideChart;

    /// <param name="game">The stage.</param>
    /// <param name="companyType">A <see cref="CompanyType"/>.</param>
    /// <param name="isBesideChart">Whether a chart beside it shows the attributes with what they must be.</param>
    public FoundingRequirementsView(GameStage game, int companyType, bool isBesideChart = false) : base(Gap.Inner)
    {
        this.game = game;
        this.companyType = companyType;
        this.isBesideChart = isBesideChart;
        var isShop = companyType == CompanyType.OnlineShop;
        var capital = Amounts(Rules.AvailableCapitalFor(companyType), FoundingRules.CapitalFor(companyType));
        var isOnlyFeeMissing = Rules.RefusalOfFounding(companyType) == FoundingRules.TooFewDiamonds;
        Add(AttributesRow());
        Add(RequirementRow(
            Rules.HasLicenceFor(companyType),
            game.Text(isShop ? Txt.OnlineShopLicence : Txt.GameCompanyLicence),
            game.Text(isShop ? FoundingRules.Txt.NeedsOnlineShopLicence : FoundingRules.Txt.NeedsGameCompanyLicence)));
        Add(RequirementRow(
            Rules.HasCapitalFor(companyType),
            $"{game.Text(Txt.Capital)} {capital}",
            game.Text(isShop ? Txt.OwnMoneyOnly : Txt.WhatCounts)));
        Add(RequirementRow(
            Rules.HasFeeFor(companyType),
            $"{game.Text(SharedTxt.Diamonds)} {Amounts(game.PlayerData.Diamonds, FoundingRules.FeeFor(companyType))}",
            game.Text(isOnlyFeeMissing ? Txt.PuzzleEarnsDiamonds : Txt.PuzzleComesLast)));
    }

    FoundingRules Rules => game.DataManager.Founding;

    static string Amounts(long current, long required) => $"{current:#,0}/{required:#,0}";

    Row AttributesRow()
    {
        var required = Rules.AttributesFor(companyType) ?? default;
        var tooLow = AttributeStyle.All
            .Where(style => style.ValueOf(game.PlayerData) < required[style.Kind])
            .Select(NameOf);
        return RequirementRow(
            Rules.HasAttributesFor(companyType),
            game.Text(Txt.Attributes),
            string.Format(game.Text(Txt.StillTooLow), string.Join(game.Text(Txt.ListSeparator), tooLow)));

        string NameOf(AttributeStyle style)
        {
            var name = game.Text(style.NameTextId).Trim();
            return isBesideChart ? name : $"{name} {Amounts(style.ValueOf(game.PlayerData), required[style.Kind])}";
        }
    }

    /// <summary>A requirement with a mark and, as long as it is missing, a remark.</summary>
    static Row RequirementRow(bool isMet, string name, string remark) => new Row(Gap.Block)
    {
        new IconTile(isMet ? "check" : "close", IconSize, isMet ? Theme.Good : Theme.Bad, round: true),
        new Column
        {
            new Label(name, TextStyle.Body.Strong),
            isMet ? null : new Label(remark, TextStyle.Note, Theme.Soft),
        }.Grow(),
    };

    static class Txt
    {
        public const int GameCompanyLicence = 14176;
        public const int OnlineShopLicence = 14177;
        public const int Capital = 760509;
        public const int Attributes = 760521;
        public const int StillTooLow = 760523;
        public const int ListSeparator = 760524;
        public const int WhatCounts = 760525;
        public const int OwnMoneyOnly = 760526;
        public const int PuzzleEarnsDiamonds = 760527;
        public const int PuzzleComesLast = 760580;
    }
}
