using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>
/// The plan of a new game. Every choice fills in the game's box and leads to the next one, and any of them can be changed. What the
/// game will cost and bring stands below the box.
/// </summary>
sealed class CreateGamePanel : OfficeSheet
{
    public const float RefusalSeconds = 2;

    const float LeftWidth = 372;
    const float BoxHeight = 484;
    const float PlatformSize = 140;
    const int StepColumns = 4;

    const string OptionPrefix = "plan.option.";

    static readonly SKColor HeaderColor = Colors.Rgb(0xd9622b);

    readonly GameBoxPicture box = new(new GameCover("", 0, 0, 0), BoxHeight);
    readonly Column summary = new Column(Gap.Block).FixedWidth(LeftWidth);
    readonly Grid steps = new(StepColumns, Gap.Tight);
    readonly GameNamePage namePage;
    GamePlan plan;
    PlanStep step;
    Pointer? pointer;

    public CreateGamePanel(GameStage game) : base(game, "box", HeaderColor, game.StudioText(GameCommonTxt.Title))
    {
        plan = Life.GamePlans.CreatePlan();
        namePage = new GameNamePage(game, Rename, Begin);
        step = FirstOpenStep;
        CloseButton!.Pressed = AskToLeave;
    }

    /// <summary>The first choice that the player has not made yet. The name is the last one.</summary>
    PlanStep FirstOpenStep => Enum.GetValues<PlanStep>().First(candidate => candidate == PlanStep.Name || ChoiceOf(candidate) == "");

    bool HasChoices => !plan.IsContract && plan.TypeId != 0 || plan.Dimensions != null;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        PrepareStep();
    }

    protected override IEnumerable<Element?> Fill()
    {
        RefreshSummary();
        RefreshSteps();
        if (step == PlanStep.Name) namePage.Show(plan);
        yield return new Row(Gap.Edge)
        {
            summary,
            new Column(Gap.Inner)
            {
                steps,
                plan.IsContract ? new Label(Game.StudioText(GameCommonTxt.ContractNote), TextStyle.Note, Theme.Info) : null,
                new Label(QuestionOf(step), TextStyle.Head),
                CreateChooser(),
            }.Grow(),
        }.AlignChildren(Alignment.Start);
    }

    void RefreshSteps()
    {
        steps.Clear();
        steps.WithChildren(Enum.GetValues<PlanStep>().Select(CreateStepButton));
    }

    void RefreshSummary()
    {
        box.Cover = PlanFigures.CoverOf(plan);
        summary.Clear();
        summary.Add(CreateBox());
        summary.Add(new PlanFigures(Game, plan));
        if (plan.IsFast || Life.GamePlans.Preview(plan) is not { } forecast) return;
        var fasterDays = Life.GamePlans.Preview(plan with { IsFast = true })!.Days;
        var gain = string.Format(Game.Text(Txt.FasterWithClip), forecast.Days, fasterDays);
        summary.Add(ClipButton.Create(Game, gain, WatchClip, ClipReward.DevelopmentTime));
    }

    void WatchClip() => Game.ZumoVideo.LoadRewardAd(ClipReward.DevelopmentTime, () =>
    {
        plan = plan with { IsFast = true };
        GoTo(step);
    });

    /// <summary>The game's box beside the machine that it is made for.</summary>
    ZStack CreateBox()
    {
        var stack = new ZStack { box.AlignSelf(Alignment.Center) };
        if (plan.Platform is { } platform)
        {
            var machine = new Picture($"studio/platform-{platform.id}", PlatformSize, PlatformSize) { Radius = 0, CropsToFill = false };
            stack.Add(new Column { new Space(), machine.AlignSelf(Alignment.Start) }.AlignSelf(Alignment.Stretch));
        }
        return stack;
    }

    PlanStepButton CreateStepButton(PlanStep target)
    {
        var isFixed = plan.IsContract && target is PlanStep.Type or PlanStep.Content or PlanStep.Platform;
        return new PlanStepButton(CaptionOf(target), ChoiceOf(target))
        {
            Name = $"plan.{target}",
            IsSelected = target == step,
            Disabled = isFixed,
            Pressed = () => GoTo(target),
        };
    }

    Element CreateChooser() => step switch
    {
        PlanStep.Type => new TechChooser(Game, plan, ResearchKind.GameType, id => Choose(plan with { TypeId = id })),
        PlanStep.Content => new TechChooser(Game, plan, ResearchKind.GameContent, id => Choose(plan with { ContentId = id })),
        PlanStep.Dimensions => new PresetChooser(Game, plan, GamePresetKind.Dimensions, row => Choose(plan with { Dimensions = row })),
        PlanStep.Style => new PresetChooser(Game, plan, GamePresetKind.Style, row => Choose(plan with { Style = row })),
        PlanStep.Size => new SizeChooser(Game, plan, row => Choose(plan with { Size = row })),
        PlanStep.Platform => new PlatformChooser(Game, plan, platform => Choose(plan with { Platform = platform })),
        PlanStep.Engine => new EngineChooser(Game, plan, engine => Choose(plan with { Engine = engine })),
        _ => namePage,
    };

    void Choose(GamePlan changed)
    {
        plan = changed;
        box.Pop(.06f);
        GoTo(FirstOpenStep);
    }

    void GoTo(PlanStep target)
    {
        step = target;
        Refresh();
        if (OnStage) PrepareStep();
    }

    /// <summary>Lets the player type at once. The plan of the first game points at an option that suits the chosen type.</summary>
    void PrepareStep()
    {
        if (step == PlanStep.Name) Stage.MoveFocus(namePage.NameField);
        if (!Life.GamePlans.IsFirstGame) return;
        var options = Subtree().OfType<Card>()
            .Where(card => !card.Disabled && card.Name?.StartsWith(OptionPrefix, StringComparison.Ordinal) == true)
            .ToList();
        var option = options.Find(card => card.Name == $"{OptionPrefix}{BestOption}") ?? options.FirstOrDefault();

        // The box of a size, because its card leaves the hand no room. The name with its rule, through which the ring would cut.
        var target = (Node?)option?.Subtree().OfType<GameBoxPicture>().FirstOrDefault() ?? option ?? namePage.NameField.Parent!;
        pointer?.Remove();
        pointer = new Pointer(target, Game.Text(Txt.Guide[(int)step]));
        pointer.Show(Game);
    }

    /// <summary>The id of the popular type, or of what suits the chosen type best. Null in the other steps.</summary>
    int? BestOption => step switch
    {
        PlanStep.Type => Life.GamePlans.FindPopularType(),
        PlanStep.Content => Life.GamePlans.FindBestContent(plan.TypeId)?.TechId,
        PlanStep.Platform => Life.GamePlans.FindBestPlatform(plan.TypeId)?.id,
        _ => null,
    };

    /// <summary>Takes over a name while it is typed. The page stays as it is.</summary>
    void Rename(string name)
    {
        plan = plan with { Name = name };
        box.Cover = PlanFigures.CoverOf(plan);
        RefreshSteps();
    }

    void Begin()
    {
        Life.GamePlans.BeginGame(plan);
        Game.Sound.Play(Sfx.Cash);
        Close();
    }

    void AskToLeave()
    {
        if (HasChoices) DropPlanDialog.Create(Game, Close).Open(Game);
        else Close();
    }

    string CaptionOf(PlanStep target) => Game.StudioText(GameCommonTxt.Captions[(int)target]);

    string QuestionOf(PlanStep target) => target switch
    {
        PlanStep.Type => Game.StudioText(GameCommonTxt.ChooseType),
        PlanStep.Content => Game.StudioText(GameCommonTxt.ChooseContent),
        PlanStep.Dimensions => Game.Text(Txt.ChooseDimensions),
        PlanStep.Style => Game.Text(Txt.ChooseStyle),
        PlanStep.Size => Game.Text(Txt.ChooseSize),
        PlanStep.Platform => Game.StudioText(GameCommonTxt.ChoosePlatform),
        PlanStep.Engine => Game.StudioText(GameCommonTxt.ChooseEngine),
        _ => Game.StudioText(GameCommonTxt.ReadyQuestion),
    };

    /// <summary>The name of what is chosen, or an empty text.</summary>
    string ChoiceOf(PlanStep target) => target switch
    {
        PlanStep.Type => Life.IndustryNews.NameOfTech(plan.TypeId),
        PlanStep.Content => Life.IndustryNews.NameOfTech(plan.ContentId),
        PlanStep.Dimensions => NameOf(plan.Dimensions),
        PlanStep.Style => NameOf(plan.Style),
        PlanStep.Size => NameOf(plan.Size),
        PlanStep.Platform => plan.Platform?.name ?? "",
        PlanStep.Engine => plan.Engine?.name ?? "",
        _ => plan.Name,
    };

    string NameOf(GameProjectPre? row) => row == null ? "" : Game.StudioText(row.nameId);

    static class Txt
    {
        public const int ChooseDimensions = 765100;
        public const int ChooseStyle = 765101;
        public const int ChooseSize = 765102;
        public const int FasterWithClip = 765113;

        /// <summary>In the order of <see cref="PlanStep"/>.</summary>
        public static readonly TextRange Guide = new(104001, 8);
    }

    static class GameCommonTxt
    {
        public const int Title = 43006;
        public const int ChooseType = 43038;
        public const int ChooseContent = 43039;
        public const int ContractNote = 43078;
        public const int ChoosePlatform = 43084;
        public const int ChooseEngine = 43163;
        public const int ReadyQuestion = 50082;

        /// <summary>In the order of <see cref="PlanStep"/>.</summary>
        public static readonly int[] Captions = [43009, 43010, 43105, 43106, 43107, 43008, 43036, 43007];
    }
}
