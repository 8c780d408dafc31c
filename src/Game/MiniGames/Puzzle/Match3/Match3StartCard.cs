using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Opens before a level: its targets, and the boosts that the player may take along.</summary>
sealed class Match3StartCard : Sheet
{
    const float TargetSize = 84;
    const float BoostPictureSize = 84;
    const float BoostWidth = 256;

    readonly GameStage game;
    readonly Action<Match3Boost> offerClip;
    readonly bool isAnotherTry;
    readonly HashSet<BoostType> chosen = [];
    readonly Label boostsTitle;
    readonly Row boosts = new(Gap.Inner) { Justify = Alignment.Center };
    readonly Button startButton;

    /// <param name="isAnotherTry">Whether the level was just lost. Only then are boosts offered that the player does not have.</param>
    /// <param name="start">Called with the chosen boosts.</param>
    /// <param name="offerClip">Called for a boost that the player does not have.</param>
    public Match3StartCard(
        GameStage game, LevelManager level, Match3Sprites sprites, int bestStars, bool isAnotherTry,
        Action<IReadOnlyCollection<BoostType>> start, Action leave, Action<Match3Boost> offerClip)
    {
        this.game = game;
        this.isAnotherTry = isAnotherTry;
        this.offerClip = offerClip;
        Closable = false;
        FixedWidth = 860;
        Body.Padding = Gap.Wide;
        AddSection(Body);
        var title = new Row(Gap.Block) { new Label(string.Format(game.Text(MiniGameScreenTxt.Level), level.LevelData.LevelNum), TextStyle.Title) };
        if (bestStars > 0) title.Add(new Rating("star", bestStars, 3, Theme.Gold, 40));
        Add(title.AlignSelf(Alignment.Center));

        var limitText = level.LevelData.LimitType == LIMIT.MOVES ? Txt.InMoves : Txt.InSeconds;
        Add(new Label(string.Format(game.Text(limitText), level.Limit), TextStyle.Lead).Centered());
        foreach (var counter in level.TargetCounters)
        {
            Add(new Row(Gap.Edge)
            {
                new TargetPicture(counter, level.FieldData, TargetSize),
                new Label(game.Text(FieldGuide.TipOn(counter.Type)), TextStyle.Body).Grow(),
            }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight)));
        }
        Add(FieldGuide.ForStart(game, level, sprites));

        boostsTitle = AddChild(new Label(game.Text(Txt.Helpers), TextStyle.Body.Strong, Theme.Soft).Centered());
        Add(boosts);
        startButton = new Button(game.Text(SharedTxt.Start)) { Name = "match3.start" };
        startButton.Pressed = () =>
        {
            Close();
            start(chosen);
        };
        var leaveButton = new Button(game.Text(MiniGameScreenTxt.Leave)) { Kind = ButtonKind.Secondary, Name = "match3.leave" };
        leaveButton.Pressed = () =>
        {
            Close();
            leave();
        };
        Add(new Row(Gap.Block) { leaveButton.Grow(), startButton.Grow() }.Padding((0, Gap.Tight)));
        Refresh();
    }

    /// <summary>Takes a boost along that the player has just been given.</summary>
    public void Take(Match3Boost boost)
    {
        chosen.Add(boost.Type);
        Refresh();
    }

    /// <summary>Enter and Space start the level, unless another control has the focus.</summary>
    protected override bool OnKey(KeyPress key)
    {
        if (key is not { Key: Key.Enter or Key.Space, Repeated: false } || Stage.Focus != null) return base.OnKey(key);
        startButton.Pressed!();
        return true;
    }

    /// <summary>Shows how many boosts the player has now.</summary>
    void Refresh()
    {
        boosts.Clear();
        var shown = Match3Boost.BeforeLevel.Where(boost => isAnotherTry || game.DataManager.Match3.BoostCount(boost.Type) > 0);
        boosts.WithChildren(shown.Select(BoostCard));
        boostsTitle.Visible = boosts.Visible = boosts.Children.Count > 0;
    }

    Card BoostCard(Match3Boost boost)
    {
        var owned = game.DataManager.Match3.BoostCount(boost.Type);
        var isChosen = chosen.Contains(boost.Type);
        var card = new Card(gap: Gap.Tiny)
        {
            Name = $"boost.{boost.Type}",
            FixedWidth = BoostWidth,
            IsSelected = isChosen,
            TooltipText = game.Text(boost.Use),
            Pressed = () => Toggle(boost),
        };
        card.Add(new ItemPicture(boost.PicturePath, BoostPictureSize).AlignSelf(Alignment.Center));
        card.Add(new Label(game.Text(boost.Name), TextStyle.Body.Strong).Centered());
        var ownedText = string.Format(game.Text(isChosen ? Txt.Chosen : Txt.Owned), owned);
        var chip = owned > 0 ? new Chip(ownedText, Theme.Good, isChosen ? "check" : null)
            : new Chip(game.Text(Txt.GetOne), Theme.Info, "film");
        card.Add(chip.AlignSelf(Alignment.Center));
        return card;
    }

    void Toggle(Match3Boost boost)
    {
        if (game.DataManager.Match3.BoostCount(boost.Type) == 0) offerClip(boost);
        else if (!chosen.Add(boost.Type)) chosen.Remove(boost.Type);
        Refresh();
    }

    static class Txt
    {
        public const int Helpers = 130012;

        /// <summary>{0} is the number of moves or seconds.</summary>
        public const int InMoves = 776005;
        public const int InSeconds = 776006;

        /// <summary>{0} is how many the player has.</summary>
        public const int Owned = 776007;
        public const int Chosen = 776008;
        public const int GetOne = 776009;
    }
}
