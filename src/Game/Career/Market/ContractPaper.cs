using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The contract in a job interview. It lists the job's requirements, and ends with a stamp or with what the player lacks.
/// </summary>
sealed class ContractPaper : Column
{
    const float SlideInSeconds = .4f;
    const float SlideInDistance = 800;
    const float SlideInDegrees = 8;

    readonly GameStage game;
    readonly Job job;
    readonly Column verdict = new(Gap.Tight) { MinHeight = 170, Justify = Alignment.Center };
    readonly Refusal? refusal;

    /// <summary>One row for each attribute. The interview reveals them one after the other.</summary>
    public IReadOnlyList<RequirementRow> Rows { get; }

    /// <summary>Create it before the player applies: it keeps the reason for a refusal from that moment.</summary>
    public ContractPaper(GameStage game, Employer employer, Job job) : base(Gap.Inner)
    {
        this.game = game;
        this.job = job;
        refusal = game.DataManager.Hiring.RefusalOf(job);
        FixedWidth = 610;
        Surface = Paper.PaperSurface;
        Padding = (40, 40);
        Rows = [.. AttributeRequirement.Of(game.PlayerData, job).Select(requirement => new RequirementRow(game, requirement))];
        Add(Paper.PrintedLabel(game.Text(Txt.Title), TextStyle.Title.Size, bold: true).Centered());
        var position = $"{employer.Name(game)} · {game.DataManager.GetJobName(job)}";
        Add(Paper.PrintedLabel(position, TextStyle.Note.Size).Centered());
        Add(Paper.Divider());
        foreach (var row in Rows) Add(row);
        Add(RequiredCertificates.Chips(game, job));
        Add(Paper.Divider());
        Add(verdict);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Stage.Sound.Play(Sfx.Drop);
        SlideIn(0);
        Animate(SlideInSeconds, SlideIn, Ease.OutCubic);
    }

    /// <summary>Stamps the contract, or lists what the player lacks.</summary>
    public void ShowVerdict(bool hired)
    {
        verdict.Clear();
        if (hired)
        {
            var stamp = new DocumentStamp(game.Text(Txt.Hired));
            verdict.Add(stamp.AlignSelf(Alignment.Center));
            stamp.StampOn(this);
            return;
        }
        var reason = refusal == HiringRules.CreditTooLow ? game.Text(refusal) : game.Text(SharedTxt.StillMissing);
        verdict.Add(new Label(reason, TextStyle.Body.Strong).Centered());
        verdict.Add(new Flow(Gap.Tight).WithChildren(MissingChips()).AlignSelf(Alignment.Center));
    }

    void SlideIn(float progress)
    {
        var remaining = 1 - progress;
        VisualOffset = new VisualOffset(X: -SlideInDistance * remaining, Rotation: -SlideInDegrees * remaining);
    }

    IEnumerable<Chip> MissingChips()
    {
        foreach (var requirement in AttributeRequirement.Of(game.PlayerData, job).Where(requirement => !requirement.IsMet))
        {
            yield return new Chip($"{requirement.Name(game)} {requirement.ProgressText}", Theme.Bad, requirement.Icon);
        }
        foreach (var certificate in RequiredCertificates.Of(game, job).Where(certificate => !certificate.IsHeld))
        {
            yield return new Chip(certificate.Name, Theme.Bad, "diploma");
        }
    }

    static class Txt
    {
        public const int Hired = 68971;
        public const int Title = 68976;
    }
}
