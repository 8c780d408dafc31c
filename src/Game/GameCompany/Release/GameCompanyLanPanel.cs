using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>The languages of a finished game: what each costs, and how many people it reaches.</summary>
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
            boxes.Add(new CheckBox(Life.Translations.NameOf(language), language.cost == 0, PriceOf(language))
            {
                Changed = _ => RefreshSummary(),
            });
        }
    }

    IReadOnlyList<GameCompanyLanguage> Languages => Game.GameData.AllGCLanguages;

    /// <summary>Whether the fans would buy more copies in other languages.</summary>
    bool IsWorthIt => Life.GameReviews.ExpectedIncomeFromFans(languages: 1) > 0;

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
        yield return allBox;
        RefreshSummary();
        yield return summary;
    }

    Row PriceOf(GameCompanyLanguage language) => new(Gap.Inner)
    {
        new Label(AudienceText(Txt.People, language.peoples), TextStyle.Note, Theme.Soft),
        language.cost == 0
            ? new Chip(Game.Text(Txt.Free), Theme.Good)
            : new Chip($"−{TranslationRules.CostOf(language):#,0}", Theme.Price, "coin"),
    };

    /// <summary>A text with a number of people, which English counts in millions and Chinese in hundred millions.</summary>
    string AudienceText(int textId, int millions) => string.Format(Game.Text(textId), $"{millions:#,0}", millions / 100.0);

    string ExpectedIncomeText(TranslationPlan plan)
    {
        var reviews = Life.GameReviews;
        return string.Format(Game.Text(Txt.ExpectedIncome), $"{reviews.ExpectedIncomeFromFans(plan.FansFactor):#,0}", reviews.ForecastScore);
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
                new Label(AudienceText(Txt.Audience, plan.Audience), TextStyle.Lead),
                new Meter(plan.FansFactor, Theme.BrightInfo, 16),
                fans == 0 ? null : new Label(string.Format(Game.Text(Txt.Fans), $"{plan.FansFactor:0%}", $"{fans:#,0}"), TextStyle.Note, Theme.Soft),
                new Label(IsWorthIt ? ExpectedIncomeText(plan) : string.Format(Game.Text(Txt.TooFewFans), GameSalesRules.LowestScoreForFans), TextStyle.Note.Strong),
            }.Grow(),
            plan.Days == 0 ? null : new Chip(string.Format(Game.Text(ReleaseTxt.Days), plan.Days), Theme.Info, "clock"),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner)));

        // Beside the button, because the list of languages leaves no room above it.
        var warnings = new Column(Gap.Tiny).WithChildren(refusal == null
            ? AbsenceLosses.LabelsOf(Game, plan.Days, plan.Cost)
            : [new Label(Game.Text(refusal), TextStyle.Body.Strong, Theme.Bad)]);
        var button = new Button(Game.Text(plan.Cost == 0 ? Txt.WithoutTranslation : Txt.Translate))
        {
            Name = "languages.ok",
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
        public const int People = 765621;
        public const int Free = 765622;
        public const int Audience = 765623;
        public const int Fans = 765624;
        public const int Translate = 765625;
        public const int WithoutTranslation = 765626;

        /// <summary>{0} is what the fans would bring, and {1} the score with which that is calculated.</summary>
        public const int ExpectedIncome = 769708;
        public const int TooFewFans = 769745;
    }

    static class GameCommonTxt
    {
        public const int Title = 43146;
        public const int All = 43158;
        public const int Working = 43160;
    }
}
