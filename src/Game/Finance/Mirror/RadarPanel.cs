using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Mirror;

/// <summary>
/// The player's five attributes as a radar chart beside a mirror. The player spends talent points here, and can compare the
/// attributes with what a company requires of its founder.
/// </summary>
public sealed class RadarPanel : HeaderSheet
{
    const float ChartSize = 540;
    const float FooterHeight = 150;
    const float TalentIconSize = 52;

    static readonly SKColor HeaderColor = Colors.Rgb(0x8f6fc0);

    /// <summary>The possible values at the chart's edge. The smallest one that holds all attributes is used.</summary>
    static readonly int[] ChartScales = [150, 200, 300, 400, 600, 800, 1000, 1500, 2000, 3000];

    readonly GameStage game;
    readonly MirrorView mirror;
    readonly Radar chart;
    readonly Column footer = new(Gap.Inner) { FixedHeight = FooterHeight, Justify = Alignment.Center };
    int companyType;

    /// <param name="game">The stage that it opens on.</param>
    /// <param name="company">The <see cref="CompanyType"/> whose requirements are shown first.</param>
    public RadarPanel(GameStage game, int company = CompanyType.None)
        : base(null, game.PlayerData.name, game.Text(Txt.YourAttributes), HeaderColor)
    {
        this.game = game;
        companyType = company;
        mirror = new MirrorView(PlayerAppearance.Of(Player));
        chart = new Radar(ChartSize, Axes()) { ComparisonColor = Theme.Info };
        Add(new Row(Gap.Wide)
        {
            new FittedBox(mirror) { CanShrink = false },
            new Column(Gap.Inner)
            {
                new Label(game.Text(SummaryOf(Player.Attributes)), TextStyle.Head).Centered(),
                Player.gameStatus == FirstDayStep.Over ? CompanyTabs() : null,
                chart.AlignSelf(Alignment.Center),
                footer,
            }.Grow(),
        });
        Closed = () => game.DataManager.FirstDay.Complete(FirstDayStep.SeeAttributes);
        if (Player.gameStatus == FirstDayStep.SeeAttributes) CloseButton!.Name = "radar.close";
        RefreshFooter();
    }

    PlayerData Player => game.PlayerData;

    FoundingRules Founding => game.DataManager.Founding;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        mirror.Reflection.Play("wave", 1);
    }

    /// <summary>The id of the sentence that describes a person with these attributes.</summary>
    static int SummaryOf(Attributes attributes)
    {
        var best = Attributes.Kinds.MaxBy(kind => attributes[kind]);
        var secondBestValue = Attributes.Kinds.Where(kind => kind != best).Max(kind => attributes[kind]);

        // An attribute stands out if it is more than 10 % above every other one.
        var standsOut = attributes[best] * 10 > secondBestValue * 11;
        return standsOut ? Txt.BestAt[best - AttributeKind.Leader] : Txt.AllRounder;
    }

    // The index of a tab is its company type.
    Tabs CompanyTabs() => new(game.Text(Txt.YourAttributes), game.Text(Txt.OnlineShop), game.Text(Txt.GameCompany))
    {
        SelectedIndex = companyType,
        Changed = SelectCompany,
    };

    void SelectCompany(int type)
    {
        companyType = type;
        chart.AnimateTo(Axes());
        RefreshFooter();
    }

    string NameOf(AttributeStyle talent) => game.Text(talent.NameTextId).Trim();

    RadarAxis[] Axes()
    {
        var current = Player.Attributes;
        var required = Founding.AttributesFor(companyType);
        var maxValue = Attributes.Kinds.Max(kind => Math.Max(current[kind], required?[kind] ?? 0));
        float scale = ChartScales.FirstOrDefault(scale => scale >= maxValue, ChartScales[^1]);
        return [.. AttributeStyle.All.Select(AxisOf)];

        RadarAxis AxisOf(AttributeStyle talent)
        {
            var value = current[talent.Kind];
            return new RadarAxis(NameOf(talent), Math.Min(1, value / scale), value.ToString(), required?[talent.Kind] / scale);
        }
    }

    void RefreshFooter()
    {
        footer.Clear();
        if (companyType != CompanyType.None) ShowRequirements();
        else if (Player.point > 0) ShowTalentPoints();
    }

    void ShowRequirements()
    {
        Chip[] missing = [.. MissingRequirements()];
        footer.Add(missing.Length == 0
            ? new Label(game.Text(Txt.NothingMissing), TextStyle.Lead, Theme.Good).Centered()
            : new Label(game.Text(SharedTxt.StillMissing), TextStyle.Lead).Centered());
        footer.Add(new Flow(Gap.Tight).WithChildren(missing).AlignSelf(Alignment.Center));
    }

    IEnumerable<Chip> MissingRequirements()
    {
        var required = Founding.AttributesFor(companyType) ?? default;
        foreach (var talent in AttributeStyle.All.Where(talent => Player.Attributes[talent.Kind] < required[talent.Kind]))
            yield return new Chip($"{NameOf(talent)} {required[talent.Kind]}", Theme.Info, talent.Icons[0]);

        if (!Founding.HasLicenceFor(companyType))
        {
            var licenceName = companyType == CompanyType.OnlineShop ? Txt.OnlineShopLicence : Txt.GameCompanyLicence;
            yield return new Chip(game.Text(licenceName), Theme.Info, "diploma");
        }
        if (!Founding.HasCapitalFor(companyType))
        {
            var capital = FoundingRules.CapitalFor(companyType);
            yield return new Chip($"{game.Text(Txt.Capital).Trim()} {capital:#,0}", Theme.Info, "coin");
        }
    }

    void ShowTalentPoints()
    {
        footer.Add(new Label(string.Format(game.Text(Txt.PointsLeft), Player.point), TextStyle.Lead, Theme.Price).Centered());
        footer.Add(new Grid(AttributeStyle.All.Count, Gap.Inner).WithChildren(AttributeStyle.All.Select(SpendCard)));
    }

    Card SpendCard(AttributeStyle talent)
    {
        var points = Math.Min(Player.point, DataManager.MaxPointsPerSpend);
        var card = new Card(gap: Gap.Tiny) { Padding = Gap.Tight };
        card.Add(new IconTile(talent.Icons[0], TalentIconSize, talent.Color, round: true).AlignSelf(Alignment.Center));
        card.Add(new Label($"{NameOf(talent)} +{points}", TextStyle.Note.Strong).Centered().ShrinkToFit());
        card.Pressed = () => SpendPoints(talent.Kind, card);
        return card;
    }

    void SpendPoints(AttributeKind kind, Card card)
    {
        game.DataManager.ChangePro(kind);
        card.Burst(ParticleStyle.Stars, 14);
        game.Sound.Play(Sfx.TaskDone);
        chart.AnimateTo(Axes());
        chart.Pop(.04f);
        mirror.Reflection.Play("cheer", 1);
        RefreshFooter();
    }

    static class Txt
    {
        public const int OnlineShop = 11486;
        public const int GameCompany = 11487;
        public const int YourAttributes = 11491;
        public const int GameCompanyLicence = 14176;
        public const int OnlineShopLicence = 14177;
        public const int AllRounder = 68365;
        public const int PointsLeft = 68366;
        public const int NothingMissing = 68368;
        public const int Capital = 68369;

        /// <summary>One for each <see cref="AttributeKind"/>.</summary>
        public static readonly TextRange BestAt = new(68360, 5);
    }
}
