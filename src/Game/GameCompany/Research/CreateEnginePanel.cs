using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Research;

/// <summary>Names a new engine and spends its points on the techniques that the company knows.</summary>
public sealed class CreateEnginePanel : OfficeSheet
{
    const int FirstIcon = 3;
    const int IconCount = 5;
    const float IconSize = 76;
    const float ValueWidth = 110;
    const float ListWidth = 560;
    const int NameLength = 16;
    const float IconSizeInQuestion = 110;

    readonly EngineDesign design;
    readonly TextField nameField;

    // Kept over a refresh, so that the list stays where the player has scrolled it.
    readonly Column techList = new(Gap.Tiny);
    readonly ScrollArea techScroll;
    int icon = FirstIcon;
    EnginePart part = EnginePart.All[0];

    public CreateEnginePanel(GameStage game) : base(game, "gear", Colors.Rgb(0x2f69b8), game.StudioText(GameCommonTxt.Title))
    {
        design = Life.EngineDesign.NewDesign();
        techScroll = new ScrollArea(techList) { FixedWidth = ListWidth };
        nameField = new TextField("", NameLength, InputLimit.GetLength, InputLimit.AllowsInTitle)
        {
            Name = "engine.name",
            Placeholder = game.Text(Txt.NamePlaceholder),
        };
        CloseButton!.Pressed = AskToLeave;
    }

    IReadOnlyList<GameEngineTechs> Techs => Game.PlayerData.gameCompanyBase.gameEngineTechs;

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Row(Gap.Block)
        {
            IconChoice(),
            new LabeledField(Game.StudioText(GameCommonTxt.Name), nameField).Grow(),
        };
        yield return PartChoice();
        FillTechList();
        yield return new Row(Gap.Edge)
        {
            techScroll,
            new Column(Gap.Inner)
            {
                Comparison(),
                new Space(),
                Life.EngineDesign.IsFirstEngine ? GuideNote() : null,
                PointsMeter(),
            }.Grow(),
        }.Grow().AlignChildren(Alignment.Stretch);
        yield return OrderRow();
    }

    Options IconChoice()
    {
        var options = new Options(IconCount, Gap.Tight) { Changed = index => icon = FirstIcon + index };
        for (var i = 0; i < IconCount; i++)
        {
            options.Add(IconPicture(FirstIcon + i, IconSize));
            options[i].TooltipText = Game.StudioText(GameCommonTxt.FirstIconName + i);
        }
        options.SelectedIndex = icon - FirstIcon;
        return options.FixedWidth(IconCount * (IconSize + 36));
    }

    static Picture IconPicture(int icon, float size) => new($"studio/ge_{icon}", size, size) { Radius = 0, CropsToFill = false };

    Tabs PartChoice()
    {
        var values = design.Values;
        var tabs = new Tabs(EnginePart.All.Select(each => each.Name(Game)))
        {
            SelectedIndex = part.Type - 1,
            Changed = index => ShowPart(EnginePart.All[index]),
        };
        for (var i = 0; i < values.Length; i++) tabs.ShowCount(i, values[i]);
        return tabs;
    }

    void ShowPart(EnginePart chosen)
    {
        part = chosen;
        techScroll.ScrollTo(0, atOnce: true);
        Refresh();
    }

    void FillTechList()
    {
        techList.Clear();
        var techs = Techs.Where(tech => tech.type == part.Type).ToList();
        var first = 0;
        foreach (var (headingId, count) in part.Sections)
        {
            var section = techs.GetRange(first, count);
            first += count;
            techList.Add(SectionHeading(Game.StudioText(headingId), section));
            foreach (var tech in section) techList.Add(TechRow(tech));
        }
    }

    Row SectionHeading(string name, List<GameEngineTechs> section)
    {
        var known = section.Where(tech => tech.unlock == 1).ToList();
        var hasAll = known.Count > 0 && known.TrueForAll(design.Contains);
        return new Row(Gap.Tight)
        {
            new Label(name, TextStyle.Lead).Grow(),
            known.Count == 0 ? null : new Button(Game.Text(hasAll ? Txt.TakeNone : Txt.TakeAll), small: true)
            {
                Kind = ButtonKind.Secondary,
                Pressed = () => Change(() => design.SetAll(known, !hasAll)),
            },
        }.Padding(new Padding(0, Gap.Tight, 0, 0));
    }

    Element TechRow(GameEngineTechs tech)
    {
        var name = Game.StudioText(tech.nameId);
        var points = new Label($"{tech.costPoints:#,0}", TextStyle.Body.Strong, tech.unlock == 1 ? Theme.Price : Theme.Soft) { CanShrink = false };
        if (tech.unlock == 1)
        {
            return new CheckBox(name, design.Contains(tech), points)
            {
                Name = $"engine.tech.{tech.TechId}",
                Disabled = !design.CanToggle(tech),
                Changed = _ => Change(() => design.Toggle(tech)),
            };
        }
        return new Row(Gap.Inner)
        {
            new Icon("lock", 34, Theme.Soft.Fade(.6f)),
            new Label(name, TextStyle.Body, Theme.Soft).Grow(),
            points,
        }.FixedHeight(Pressable.MinTargetSize);
    }

    void Change(Action change)
    {
        change();
        Refresh();
    }

    /// <summary>What the new engine adds to a game and takes from its sales, beside the best one that the company has.</summary>
    Column Comparison()
    {
        var best = Life.EngineDesign.BestEngine;
        var lines = new Column(Gap.Tight) { Line(Game.Text(Txt.Effects), Game.Text(Txt.NewEngine), best?.name, Theme.Soft) };
        foreach (var (index, value) in design.Values.Index())
        {
            var color = value >= (best?.qualityList[index] ?? 0) ? Theme.Good : Theme.Bad;
            lines.Add(Line(EnginePart.All[index].Name(Game), $"+{value}%", best == null ? null : $"+{best.qualityList[index]}%", color));
        }
        lines.Add(Line(Game.Text(Txt.TakenFromSales), "0%", best == null ? null : $"{best.commision}%", Theme.Good));
        return lines;

        static Row Line(string name, string own, string? other, SKColor color) => new(Gap.Tight)
        {
            new Label(name, TextStyle.Note, Theme.Soft).Grow(),
            new Label(own, TextStyle.Body.Strong, color) { TextAlign = Align.Right }.FixedWidth(ValueWidth),
            other == null ? null : new Label(other, TextStyle.Body, Theme.Soft) { TextAlign = Align.Right }.FixedWidth(ValueWidth),
        };
    }

    /// <summary>Says what to do next in the player's first engine.</summary>
    Row GuideNote()
    {
        var text = design.PointsSpent < EngineDesignRules.MinPoints
            ? string.Format(Game.Text(Txt.SpendPoints), EngineDesignRules.MinPoints)
            : Game.Text(Txt.GiveName);
        return new Row(Gap.Inner) { new IconTile("idea", 44, Theme.Gold, round: true), new Label(text, TextStyle.Note.Strong).Grow() }
            .WithSurface(Surfaces.Warm, (Gap.Inner, Gap.Tight));
    }

    Column PointsMeter() => new(Gap.Tiny)
    {
        new Row(Gap.Tight)
        {
            new Label(Game.StudioText(GameCommonTxt.PointsLeft), TextStyle.Body.Strong).Grow(),
            new Label($"{design.PointsLeft:#,0}", TextStyle.Figure, Theme.Main),
            new Label($"/ {Life.EngineDesign.Points:#,0}", TextStyle.Lead, Theme.Soft),
        },
        new Meter((float)design.PointsLeft / Life.EngineDesign.Points, Theme.BrightMain),
    };

    /// <summary>The price and the time of the engine, and what keeps the player from making it.</summary>
    Row OrderRow()
    {
        var refusal = Life.EngineDesign.RefusalOfCreating(design);
        var isLocked = refusal is { IsFinal: true };
        return new Row(Gap.Block)
        {
            new Column(Gap.Tiny)
            {
                new Row(Gap.Tight)
                {
                    new Chip($"−{design.Cost:N0}", Theme.Price, CompanyStyle.FundsIcon),
                    new Chip(string.Format(Game.Text(Txt.Days), design.WorkingDays), Theme.Info, "clock"),
                    isLocked ? new Chip($"{EngineDesignRules.Diamonds}", Theme.Gem, "gem") : null,
                },
                isLocked ? new Label(Game.Text(refusal), TextStyle.Note.Strong, Theme.Bad) : null,
            }.Grow(),
            new Button(Game.Text(Txt.Create))
            {
                Name = "engine.create",
                Kind = isLocked ? ButtonKind.Locked : ButtonKind.Gem,
                Price = isLocked ? null : $"{EngineDesignRules.Diamonds}",
                Pressed = ConfirmEngine,
            },
        };
    }

    void ConfirmEngine()
    {
        var name = nameField.Text;
        if (Game.GlobalTip.ShowIfRefused(NamingRules.RefusalOfTitle(name)))
        {
            nameField.Refuse();
            return;
        }
        if (Game.GlobalTip.ShowIfRefused(Life.EngineDesign.RefusalOfCreating(design))) return;
        new ConfirmDialog(
            IconPicture(icon, IconSizeInQuestion), InputLimit.JoinWords(name),
            string.Format(Game.Text(Txt.Question), design.WorkingDays),
            new Column(Gap.Inner)
            {
                DuesCheck.LabelOf(Game, design.Cost),
                new Chip($"−{design.Cost:N0}", Theme.Price, CompanyStyle.FundsIcon).AlignSelf(Alignment.Center),
            },
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Create))
            {
                Name = "engine.confirm",
                Kind = ButtonKind.Gem,
                Price = $"{EngineDesignRules.Diamonds}",
                Pressed = () => Create(name),
            }).Open(Game);
    }

    void AskToLeave()
    {
        if (design.PointsSpent > 0) DropPlanDialog.Create(Game, Close).Open(Game);
        else Close();
    }

    void Create(string name)
    {
        Life.EngineDesign.Create(name, $"ge_{icon}", design);
        Game.Sound.Play(Sfx.Cash);
        Close();
    }

    static class Txt
    {
        public const int Days = 766149;
        public const int Question = 766174;
        public const int NamePlaceholder = 766190;
        public const int Effects = 766191;
        public const int TakeAll = 766192;
        public const int TakeNone = 766193;
        public const int Create = 766194;
        public const int SpendPoints = 766198;
        public const int GiveName = 766199;
        public const int NewEngine = 769857;
        public const int TakenFromSales = 769858;
    }

    static class GameCommonTxt
    {
        public const int Name = 43007;
        public const int Title = 43170;
        public const int PointsLeft = 43172;
        public const int FirstIconName = 43266;
    }
}
