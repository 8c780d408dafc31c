namespace LanternStreet.Game.Life.NetCafe;

/// <summary>The cards of a computer's programs. A few fill the free space. More of them scroll, also while they are refreshed.</summary>
/// <param name="columns">The number of cards in a row, if they are few.</param>
sealed class ProgramMenu(int columns) : Column(Gap.Inner)
{
    public const int FewCards = 3;

    readonly Grid grid = new(FewCards, Gap.Inner);
    ScrollArea? scrollArea;

    public void Show(IReadOnlyList<ProgramCard> cards)
    {
        Clear();
        if (cards.Count <= FewCards)
        {
            this.WithChildren(cards.Chunk(columns).Select(CreateRow));
            return;
        }
        foreach (var card in cards) card.AlignToTop();
        grid.Clear();
        grid.WithChildren(cards);
        Add(scrollArea ??= new ScrollArea(grid));

        static Row CreateRow(ProgramCard[] row) =>
            new Row(Gap.Inner).WithChildren(row.Select(card => card.Grow())).AlignChildren(Alignment.Stretch).Grow();
    }
}
