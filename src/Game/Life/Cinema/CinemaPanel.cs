using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Cinema;

/// <summary>The cinema's foyer: the posters of the films on offer, and the ticket for the selected one.</summary>
public sealed class CinemaPanel(GameStage game) : ServiceMenuPanel(game, PlaceId.Cinema, ContactId.Projectionist)
{
    const float PosterHeight = 440;
    const float StillWidth = 250;

    protected override IReadOnlyList<Services> Menu => field ??= Life.Cinema.DrawProgramme();

    protected override ServiceMenuStyle Style => new(Menu.Count, ShowsNames: false, Txt.Greetings, Txt.BuyTicket, Txt.Note);

    protected override Element CreateTilePicture(Services service) =>
        new FilmPoster(FilmScript.Of(service), Life.Services.GetServiceName(service)).FixedHeight(PosterHeight);

    protected override Element CreateCardPicture(Services service) =>
        new FilmPoster(FilmScript.Of(service), title: "").FixedWidth(StillWidth);

    protected override void Serve(Services service)
    {
        var result = Life.Services.Serve(service);
        Game.Sound.Play(Sfx.Buy);
        Game.Popups.Open(new AuditoriumView(Game, service, [.. EffectCaption.OfResult(Game, result.Effect)]), closed: ReturnToFoyer);

        void ReturnToFoyer()
        {
            if (!OnStage) return;
            ShowHostLineOn(service);
            ShowClosenessChange(result.HostCloseness);
        }
    }

    static class Txt
    {
        public const int BuyTicket = 735530;
        public const int Note = 735532;

        public static readonly int[] Greetings = [735531, 737425, 737426, 737427, .. new TextRange(737550, 8).Ids];
    }
}
