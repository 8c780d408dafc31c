using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Mirror;

/// <summary>
/// The player's five attributes as a radar chart and a list beside a mirror. This is the one place where free points are spent.
/// The player can compare the attributes with what a job needs, or what a company requires of its founder.
/// </summary>
public sealed class RadarPanel : HeaderSheet
{
    const float PanelWidth = 1800;
    const float ChartSize = 470;
    const float ListWidth = 680;
    const float FooterHeight = 140;

    static readonly SKColor HeaderColor = Colors.Rgb(0x8f6fc0);

    /// <summary>
    /// The possible values at the chart's edge. The smallest one that holds all attributes is used. They are far apart, because the shape
    /// shrinks with each step although the attributes have grown.
    /// </summary>
    static readonly int[] ChartScales = [400, 1600, 6400];

    readonly GameStage game;
    readonly MirrorView mirror;
    readonly Radar chart;
    readonly Label summary = new("", TextStyle.Lead);
    readonly Column footer = new(Gap.Inner) { FixedHeight = FooterHeight, Justify = Alignment.Center };
    readonly Column list = new(Gap.Inner);
    readonly Attributes? neededForJob;
    int companyType;
    Attributes shownAttributes;

    /// <param name="game">The stage that it opens on.</param>
    /// <param name="company">The <see cref="CompanyType"/> whose requirements are shown first.</param>
    /// <param name="neededForJob">What a job needs, if the player is spending points for one.</param>
    public RadarPanel(GameStage game, int company = CompanyType.None, Attributes? neededForJob = null)
        : base(null, game.PlayerData.name, game.Text(Txt.YourAttributes), HeaderColor)
    {
        this.game = game;
        companyType = company;
        this.neededForJob = neededForJob;
        FixedWidth = PanelWidth;
        mirror = new MirrorView(PlayerAppearance.Of(Player));
        chart = new Radar(ChartSize, Axes()) { ComparisonColor = Theme.Info };
        var hasTabs = Player.gameStatus == FirstDayStep.Over && neededForJob == null;
        Add(new Row(Gap.Wide)
        {
            new FittedBox(mirror) { CanShrink = false },
            new Column(Gap.Edge)
            {
                summary.Centered(),
                chart.AlignSelf(Alignment.Center),
                footer,
            }.Grow(),
            new Column(Gap.Inner) { hasTabs ? CompanyTabs() : null, list.Grow() }
                .FixedWidth(ListWidth)
                .AlignSelf(Alignment.Stretch),
        });
        Closed = () => game.DataManager.FirstDay.Complete(FirstDayStep.SeeAttributes);
        if (Player.gameStatus == FirstDayStep.SeeAttributes) CloseButton!.Name = "radar.close";
        shownAttributes = Player.Attributes;
        Refresh();
        Add(new StateSubscription(game, ShowChange));
    }

    PlayerData Player => game.PlayerData;

    FoundingRules Founding => game.DataManager.Founding;

    /// <summary>The attributes that the player's are compared with, or null.</summary>
    Attributes? Required => neededForJob ?? Founding.AttributesFor(companyType);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        game.DataManager.SeePoints();
        mirror.Reflection.Play("wave", 1);
    }

    /// <summary>The id of the sentence that describes a person with these attributes.</summary>
    static int SummaryOf(Attributes attributes)
    {
        var best = Attributes.Kinds.MaxBy(kind => attributes[kind]);

        // An all-rounder's weakest attribute has at least four fifths of the best one.
        var isAllRounder = Attributes.Kinds.All(kind => attributes[kind] * 5 >= attributes[best] * 4);
        return isAllRounder ? Txt.AllRounder : Txt.BestAt[best - AttributeKind.Leader];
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
        Refresh();
    }

    string NameOf(AttributeStyle talent) => game.Text(talent.NameTextId).Trim();

    RadarAxis[] Axes()
    {
        var current = Player.Attributes;
        var required = Required;
        var maxValue = Attributes.Kinds.Max(kind => Math.Max(current[kind], required?[kind] ?? 0));
        float scale = ChartScales.FirstOrDefault(scale => scale >= maxValue, ChartScales[^1]);
        return [.. AttributeStyle.All.Select(AxisOf)];

        RadarAxis AxisOf(AttributeStyle talent)
        {
            var value = current[talent.Kind];
            return new RadarAxis(NameOf(talent), ShareOf(value), $"{value:#,0}", required is { } values ? ShareOf(values[talent.Kind]) : null);
        }

        // The root keeps small attributes visible beside a large one.
        float ShareOf(int value) => MathF.Sqrt(Math.Min(1, value / scale));
    }

    void Refresh()
    {
        var hasCompany = companyType != CompanyType.None;
        summary.Text = hasCompany ? game.DataManager.DescribeCompanyType(companyType) : game.Text(SummaryOf(Player.Attributes));
        summary.Style = hasCompany ? TextStyle.Body : TextStyle.Lead;
        list.Clear();
        list.WithChildren(AttributeStyle.All.Select(talent => CardOf(talent).Grow()));
        footer.Clear();
        footer.WithChildren(hasCompany ? OtherRequirements() : PointsNote());
    }

    /// <summary>An attribute, with the comparison, and with the buttons that spend points unless a company is selected.</summary>
    AttributeCard CardOf(AttributeStyle talent)
    {
        var comparison = Required is { } required
            ? ComparisonChip(Player.Attributes[talent.Kind], required[talent.Kind])
            : PromotionChip(talent.Kind);
        if (companyType != CompanyType.None) return new AttributeCard(game, talent, detail: null, comparison);
        var buttons = Player.point > 0 ? new SpendPointsButtons(game, talent.Kind, $"radar.spend.{talent.Kind}") : null;
        return new AttributeCard(game, talent, comparison?.AlignSelf(Alignment.Start), buttons);
    }

    /// <summary>Marks an attribute that the next promotion asks for; null for the others.</summary>
    Chip? PromotionChip(AttributeKind kind)
    {
        var required = game.DataManager.Career.AttributesForPromotion[kind];
        if (required == 0) return null;
        var value = Player.Attributes[kind];
        return RequirementChip(string.Format(game.Text(Txt.ForPromotion), value, required), isMet: value >= required);
    }

    static Chip ComparisonChip(int value, int required) =>
        RequirementChip($"{value:#,0} / {required:#,0}", isMet: value >= required);

    /// <summary>The free points and a button that spends all of them, or else where attributes grow.</summary>
    IEnumerable<Element> PointsNote()
    {
        if (Player.point <= 0)
        {
            yield return new Label(game.Text(Txt.WhereToGrow), TextStyle.Body, Theme.Soft).Centered();
            yield break;
        }
        yield return new Label(string.Format(game.Text(Txt.PointsLeft), Player.point), TextStyle.Lead, Theme.Price).Centered();
        // Whoever spends for a job needs single attributes.
        if (neededForJob == null) yield return SpendPointsButtons.CreateEvenButton(game).AlignSelf(Alignment.Center);
    }

    /// <summary>Whether the player can found the selected company, and its requirements besides the attributes.</summary>
    IEnumerable<Element> OtherRequirements()
    {
        if (Player.myCompanyType == companyType)
        {
            yield return new Label(string.Format(game.Text(Txt.OwnCompany), Player.myCompanyName), TextStyle.Lead, Theme.Good).Centered();
            yield break;
        }
        var hasLicence = Founding.HasLicenceFor(companyType);
        var hasCapital = Founding.HasCapitalFor(companyType);
        var hasAll = Founding.MissingFor(companyType) == 0;
        var licence = game.Text(companyType == CompanyType.OnlineShop ? Txt.OnlineShopLicence : Txt.GameCompanyLicence);
        var capital = string.Format(game.Text(Txt.Capital), $"{FoundingRules.CapitalFor(companyType):#,0}");
        var fee = string.Format(game.Text(Txt.Diamonds), FoundingRules.FeeFor(companyType));

        yield return new Label(game.Text(hasAll ? Txt.NothingMissing : SharedTxt.StillMissing), TextStyle.Lead).Centered();
        yield return RequirementChip(licence, hasLicence).AlignSelf(Alignment.Center);
        yield return new Row(Gap.Tight)
        {
            RequirementChip(capital, hasCapital),
            RequirementChip(fee, Founding.HasFeeFor(companyType)),
        }.AlignSelf(Alignment.Center);
    }

    static Chip RequirementChip(string text, bool isMet) => new(text, isMet ? Theme.Good : Theme.Bad, isMet ? "check" : "close");

    void ShowChange()
    {
        if (Player.Attributes == shownAttributes) return;
        shownAttributes = Player.Attributes;
        chart.Burst(ParticleStyle.Stars, 14);
        chart.AnimateTo(Axes());
        chart.Pop(.04f);
        mirror.Reflection.Play("cheer", 1);

        // Whoever has moved to a button goes on spending with the new one in its place.
        var focusedName = Stage.Focus?.Name;
        Refresh();
        if (focusedName != null && Find(focusedName) is { Visible: true } button) Stage.MoveFocus(button);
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
        public const int Diamonds = 750029;
        public const int ForPromotion = 734555;
        public const int WhereToGrow = 750045;
        public const int OwnCompany = 750046;

        /// <summary>One for each <see cref="AttributeKind"/>.</summary>
        public static readonly TextRange BestAt = new(68360, 5);
    }
}
