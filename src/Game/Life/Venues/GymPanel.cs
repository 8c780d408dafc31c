using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The Try Again Gym: four trainings, a coach with opinions, and certificates for the patient.</summary>
public sealed class GymPanel : ServicePanel
{
    const int Building = 10;
    const int CoachOx = 26;
    const int Start = 14184;
    const int Greeting = 69251;
    const int Lesson = 69252;
    const int Certificate = 69253;
    const int Waiting = 69254;
    const int TakeIt = 69255;
    const int Stamina = 11474;
    const int Punch = 11475;
    const int CardOffer = 69256;
    const int GetCard = 69257;
    const int HasCard = 69258;
    const int NotNow = 14200;
    const float SecondsAnHour = 3;
    const float OfferHeight = 364;
    const float SignSize = 56;

    public GymPanel(GameStage game) : base(game, Building, CoachOx) { }

    protected override string Welcome => Game.Text(Greeting);

    protected override IEnumerable<Element?> Fill()
    {
        yield return ServiceCard.SideBySide(Game.DataManager.Services.At(Building).Select(OfferOf));
        yield return new Space();
        yield return Game.DataManager.Gym.CertificateToCollect is not 0 and var earned ? Diploma(earned) : GymCard();
    }

    protected override ActivityAnimation Show(Services service)
    {
        var training = Training.Of(service.id);
        var lesson = Game.DataManager.Gym.LessonsIn(service.id);
        var remark = training.First.GetValueOrDefault(lesson, training.Remarks[Game.Random.Next(training.Remarks.Length)]);
        var name = Game.DataManager.Services.GetServiceName(service);
        return new ActivityAnimation(lesson > 0 ? $"{name} · {Numbered(Lesson, lesson)}" : name, service.sprite, training.Color,
            service.costTime * SecondsAnHour)
        {
            Movement = training.Movement,
            Role = Training.Dress(Game.PlayerData),
            Place = "mat",
            Backdrop = service.id == ServiceId.DanceLesson ? new PartyLights() : null,
            Remark = Game.Text(remark),
            Answer = training.Answer == 0 ? "" : Game.Text(training.Answer),
            Air = training.Air,
            Outcomes = service.id == ServiceId.KungFuLesson ? [InTheRing(Stamina, "+5"), InTheRing(Punch, "+0.5")] : [],
        };
    }

    Outcome InTheRing(int what, string gain) => new($"{Game.Text(what).Trim()} {gain}", "medal", Theme.Gold);

    /// <summary>The coach hands over a certificate that has been earned.</summary>
    public void GetCerLogic(int cerId)
    {
        var life = Game.DataManager;
        life.Gym.CollectCertificate(cerId);
        Refresh();
        Host?.Play("cheer", 3);
        if (Game.GameData.AllCertificates.Find(cerId) is not { } earned) return;
        new GetRewardPanel(Game).ShowItem(true, life.GetCertificateName(earned), life.GetCertificateIcon(cerId));
    }

    ServiceCard OfferOf(Services service)
    {
        var life = Game.DataManager;
        var training = Training.Of(service.id);
        var role = Training.Dress(Game.PlayerData);
        var picture = new Posture(role, training.Movement, training.At, training.Color, service.sprite);
        var progress = life.Gym.LessonsForNext(service.id) is not 0 and var next
            ? new Badge($"{Game.Text(Certificate)} {life.Gym.LessonsIn(service.id)}/{next}", Theme.Gold)
            : null;
        return OfferOf(service, Game.Text(Start), picture, progress).FixedHeight(OfferHeight);
    }

    Row Diploma(int cerId) => Strip(Game.DataManager.GetCertificateIcon(cerId), Game.Text(Waiting), new Button(Game.Text(TakeIt))
    {
        Name = "gym.certificate",
        Kind = ButtonKind.Good,
        Pressed = () => GetCerLogic(cerId),
    });

    Row GymCard() => Game.PlayerData.hasGymCard
        ? Strip("ticket", Game.Text(HasCard))
        : Strip("ticket", Game.Text(CardOffer), new Button(Game.Text(GetCard))
        {
            Name = "gym.card",
            Kind = ButtonKind.Good,
            Price = $"{GymRules.CardPrice}",
            Pressed = Ask,
        });

    /// <summary>It costs something every week from then on: that is said twice.</summary>
    void Ask() => new ConfirmDialog("ticket", Theme.Gold, Game.Text(GetCard), Game.Text(CardOffer),
        new Button(Game.Text(NotNow)) { Kind = ButtonKind.Secondary },
        new Button(Game.Text(GetCard)) { Price = $"{GymRules.CardPrice}", Pressed = BuyCard }).Open(Game);

    void BuyCard()
    {
        if (!Game.DataManager.Gym.BuyCard()) return;
        Refresh();
        Host?.Play("cheer", 3);
        Host?.Burst(ParticleStyle.Confetti);
    }

    static Row Strip(string icon, string text, Button? action = null) => new Row(Gap.Block)
    {
        new IconTile(icon, SignSize, Theme.Gold),
        new Label(text, TextStyle.Body.Strong).Grow(),
        action,
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));

    string Numbered(int text, int number) => Game.Text(text).Replace("XXX", number.ToString());
}
