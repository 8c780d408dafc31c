using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Work;

namespace LanternStreet.Game.DevTools;

/// <summary>The pictures of all event cards after a shift, with their texts. A follow-up that keeps the picture before it is left out.</summary>
sealed class WorkCardPages : IGalleryPageSet
{
    const int PageCount = 16;
    const int Columns = 4;
    const float PictureWidth = 414;

    public IEnumerable<GalleryPage> Pages =>
        Enumerable.Range(0, PageCount).Select(page => new GalleryPage($"work-cards-{page + 1}", game => Show(game, page)));

    static Node Show(GameStage game, int page)
    {
        RandomEvent[] cards = [.. game.GameData.AllRandomEvents.Where(card => card.BeginsChain || card.picture != "")];
        var cardsPerPage = (cards.Length + PageCount - 1) / PageCount;
        var shown = cards.Skip(page * cardsPerPage).Take(cardsPerPage).Select(card => Sample(game, card));
        return KitSamples.Board($"RandomEvent {page + 1}/{PageCount}", new Grid(Columns, Gap.Edge).WithChildren(shown));
    }

    static Column Sample(GameStage game, RandomEvent card)
    {
        var employer = Employer.Of(game.GameData.AllJobs.First(card.IsFor).jobType);
        return new Column(Gap.Tight)
        {
            new WorkCardPicture(game, employer, new WorkCard(card, card.EffectOf(0)), PictureWidth),
            new Label(game.DataManager.WorkCards.GetDes(card), TextStyle.Note, SKColors.White),
        };
    }
}
