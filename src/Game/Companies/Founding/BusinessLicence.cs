using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>The business licence of a new company. It is stamped shortly after it opens.</summary>
sealed class BusinessLicence : Paper
{
    const float PaperWidth = 1060;
    const float PortraitSize = 190;
    const float StampDelaySeconds = .5f;

    readonly DocumentStamp stamp;

    public BusinessLicence(GameStage game, FoundedCompany company) : base(PaperWidth)
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        Body.Spacing = Gap.Edge;
        stamp = new DocumentStamp(game.Text(Txt.Stamp));

        Add(PrintedLabel(game.Text(Txt.Title), TextStyle.Title.Size).Centered());
        Add(Divider(4));
        Add(PrintedLabel(player.myCompanyName, TextStyle.Figure.Size, bold: true).Centered());
        Add(new Row(Gap.Wide)
        {
            new Portrait(PlayerAppearance.Of(player), PortraitSize),
            new Column(Gap.Inner)
            {
                Line(Txt.Kind, life.GetMyCompanyTypeName(company.CompanyType)),
                Line(Txt.Owner, player.name),
                Line(Txt.Capital, $"{FoundingRules.CapitalFor(company.CompanyType):#,0}"),
                Line(Txt.Scope, game.Text(CompanyStyle.Of(company.CompanyType).ScopeTextId)),
            }.Grow(),
        });
        Add(Divider());
        Add(new Row(Gap.Wide) { PrintedLabel(game.Text(Txt.SmallPrint), TextStyle.Body.Size).Grow(), stamp });
        Add(new Button(game.Text(Txt.HangUp)) { Name = "licence.hang", Icon = "hammer", Pressed = Close }.AlignSelf(Alignment.Center));

        Row Line(int nameId, string value) => new(Gap.Block)
        {
            PrintedLabel(game.Text(nameId), TextStyle.Body.Size).FixedWidth(170),
            PrintedLabel(value, TextStyle.Lead.Size, bold: true).Grow(),
        };
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(StampDelaySeconds, () => stamp.StampOn(this));
    }

    static class Txt
    {
        public const int Capital = 760509;
        public const int Title = 760529;
        public const int Kind = 760530;
        public const int Owner = 760531;
        public const int Scope = 760532;
        public const int SmallPrint = 760533;
        public const int Stamp = 760534;
        public const int HangUp = 760535;
    }
}
