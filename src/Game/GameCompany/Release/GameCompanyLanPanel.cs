using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>The languages of a finished game, and what each should earn after its price.</summary>
sealed class GameCompanyLanPanel : OfficeSheet
{
    const int Columns = 2;
    const float SecondsOfWork = 2.5f;
    const float PictureWidth = 620;
    const float PictureHeight = 360;
    const float Hurry = 10;

    static readonly SKColor HeaderColor = Colors.Rgb(0x2f8f8a);

    readonly List<CheckBox> boxes = [];
    readonly CheckBox allBox;
    readonly Column summary = new(Gap.Block);
    bool isWorking;

    public GameCompanyLanPanel(GameStage game) : base(game, "globe", HeaderColor, game.StudioText(GameCommonTxt.Title))
    {
        FitsContents = true;
        allBox = new CheckBox(game.StudioText(GameCommonTxt.All)) { Name = "languages.all", Changed = SelectAll };
        foreach (var language in Languages)
        {
            // What costs nothing is chosen already.
            boxes.Add(new CheckBox(Life.Translations.NameOf(language), language.cost == 0, ProfitChip(language))
            {
                Changed = _ => RefreshSummary(),
            });
        }
    }

    IReadOnlyList<GameCompanyLanguage> Languages => Game.GameData.AllGCLanguages;

    /// <summary>Whether any language should earn more than it costs.</summary>
    bool IsWorthIt => Languages.Any(language => language.cost > 0 && ProfitOf([.. FreeLanguages, language]) > 0);

    GameCompanyLanguage[] FreeLanguages => [.. Languages.Where(language => language.cost == 0)];

    GameCompanyLanguage[] Chosen => [.. Languages.Where((_, index) => boxes[index].Checked)];

    protected override IEnumerable<Element?> Fill()
    {
        if (isWorking)
        {
            var picture = new Picture("release/translation", PictureWidth, PictureHeight) { Light = Light.Noon };
            yield return new Working(picture.AlignSelf(Alignment.Center), Game.StudioText(GameCommonTxt.Working));
            yield break;
        }
        yield return new Label(string.Format(Game.Text(Txt.Explanation), TranslationRules.WorkingDays), TextStyle.Body, Theme.Soft);
        yield return new Grid(Columns, Gap.Edge).WithChildren(boxes);
        yield return new Row(Gap.Block) { allBox.Grow(), HomeButton() };
        RefreshSummary();
        yield return summary;
    }

    Chip ProfitChip(GameCompanyLanguage language) =>
        language.cost == 0 ? new Chip(Game.Text(Txt.Free), Theme.Good) : ProfitChip(ProfitOf([.. FreeLanguages, language]));

    static Chip ProfitChip(long profit) => new($"{profit:+#,0;−#,0;0}", profit > 0 ? Theme.Good : Theme.Bad, CompanyStyle.FundsIcon);

    /// <summary>What a choice should earn after its price, compared with a game that is not translated.</summary>
    long ProfitOf(GameCompanyLanguage[] languages)
    {
        var plan = TranslationRules.Plan(languages);
        var untranslated = TranslationRules.Plan(FreeLanguages);
        return Life.GameReviews.ExpectedIncomeFromFans(plan.FansFactor)
            - Life.GameReviews.ExpectedIncomeFromFans(untranslated.FansFactor) - plan.Cost;
    }

    /// <summary>Says whether the choice pays or, without one, whether any language would.</summary>
    Element? Advice(TranslationPlan plan)
    {
        if (plan.Cost == 0)
        {
            return IsWorthIt ? null : new Label(string.Format(Game.Text(Txt.TooFewFans), GameSalesRules.LowestScoreForFans), TextStyle.Note.Strong);
        }
        var profit = ProfitOf(Chosen);
        return new Row(Gap.Tight)
        {
            ProfitChip(profit),
            new Label(string.Format(Game.Text(profit > 0 ? Txt.Profit : Txt.Loss), Life.GameReviews.ForecastScore), TextStyle.Note.Strong).Grow(),
        };
    }

    void SelectAll(bool isOn)
    {
        for (var i = 0; i < boxes.Count; i++) boxes[i].Checked = isOn || Languages[i].cost == 0;
        RefreshSummary();
    }

    void RefreshSummary()
    {
        var plan = TranslationRules.Plan(Chosen);
        var refusal = Life.Translations.RefusalOf(Chosen);
        var fans = Game.PlayerData.gameCompanyBase.fans;
        allBox.Checked = boxes.TrueForAll(box => box.Checked);
        summary.Clear();
        summary.Add(new Row(Gap.Block)
        {
            new IconTile("people", 52, Theme.BrightInfo, round: true),
            new Column(Gap.Tiny)
            {
                fans == 0 ? null : new Label(string.Format(Game.Text(Txt.Fans), $"{plan.FansFactor:0%}", $"{fans:#,0}"), TextStyle.Lead),
                fans == 0 ? null : new Meter(plan.FansFactor, Theme.BrightInfo, 16),
                Advice(plan),
            }.Grow(),
            plan.Days == 0 ? null : new Chip(string.Format(Game.Text(ReleaseTxt.Days), plan.Days), Theme.Info, "clock"),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner)));

        // Beside the button, because the list of languages leaves no room above it.
        var warnings = new Column(Gap.Tiny).WithChildren(refusal == null
            ? AbsenceLosses.LabelsOf(Game, plan.Days, plan.Cost)
            : [new Label(Game.Text(refusal), TextStyle.Body.Strong, Theme.Bad)]);
        warnings.Add(WayToRewards(plan.Cost + Life.Personnel.PayDueIn(plan.Days)));
        var button = new Button(Game.Text(plan.Cost == 0 ? Txt.WithoutTranslation : Txt.Translate))
        {
            Name = "languages.ok",
            IsCostly = true,
            Large = true,
            Price = plan.Cost == 0 ? null : $"{plan.Cost:#,0}",
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = Translate,
        };
        summary.Add(warnings.Children.Count == 0
            ? button.AlignSelf(Alignment.Center)
            : new Row(Gap.Block) { warnings.Grow(), button });
    }

    void Translate()
    {
        var days = TranslationRules.Plan(Chosen).Days;
        Life.Translations.Translate(Chosen);
        if (days == 0)
        {
            Close();
            return;
        }
        Game.Sound.Play(Sfx.Cash);
        isWorking = true;
        Refresh();
        Subtree().OfType<Working>().Single().FillOver(SecondsOfWork).Then(Close);
    }

    protected override void OnPress(Touch touch)
    {
        if (isWorking) TimeScale = Hurry;
    }

    static class Txt
    {
        public const int Explanation = 765620;
        public const int Free = 765622;
        public const int Fans = 765624;
        public const int Translate = 765625;
        public const int WithoutTranslation = 765626;

        // {0} is the score with which it is calculated.
        public const int Profit = 769708;
        public const int Loss = 769900;

        public const int TooFewFans = 769745;
    }

    static class GameCommonTxt
    {
        public const int Title = 43146;
        public const int All = 43158;
        public const int Working = 43160;
    }
}
