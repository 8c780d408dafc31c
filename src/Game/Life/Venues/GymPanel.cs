using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The gym's sheet: the trainings, the membership card, and certificates ready to collect.</summary>
public sealed class GymPanel(GameStage game) : ServicePanel(game, PlaceId.Gym, ContactId.Coach)
{
    const float SecondsPerHour = 3;
    const float PictureWidth = 190;
    const float IconSize = 56;
    const int CardsThatFit = 4;

    /// <summary>Whether a certificate was collected on this visit. The card is not offered then, where the player may still be clicking.</summary>
    bool hasCollected;

    protected override string WelcomeLine() => Greet(Txt.Greetings);

    protected override IEnumerable<Element?> Fill()
    {
        yield return CreateMenu(Life.Services.At(PlaceId.Gym).Select(TrainingCard), CardsThatFit).Grow();
        if (Life.Gym.CertificateToCollect is { } earned) yield return CertificateRow(earned);
        else if (!hasCollected) yield return MembershipRow();
    }

    protected override void Serve(Services service)
    {
        var result = Life.Services.Serve(service);
        Game.Sound.Play(Sfx.Buy);
        var animation = CreateAnimation(service);
        animation = animation with { Effects = [.. EffectCaption.OfResult(Game, result.Effect), .. animation.Effects] };
        PlayActivity(animation, () => ShowClosenessChange(result.HostCloseness));
    }

    ActivityAnimation CreateAnimation(Services service)
    {
        var style = TrainingStyle.Of(service.id);
        var lesson = Life.Gym.LessonsIn(service.id);
        return new ActivityAnimation(TitleOf(service, lesson), service.sprite, style.Color, service.costTime * SecondsPerHour)
        {
            AnimationName = style.Animation,
            PlayerFigure = TrainingStyle.InSportswear(Game.PlayerData),
            Slot = "mat",
            Backdrop = service.id == ServiceId.DanceLesson ? new PartyLightsView() : null,
            HostLine = style.LinesByLesson.TryGetValue(lesson, out var lessonLine)
                ? Game.Text(lessonLine)
                : Life.Services.DrawHostLine(service, Game.Random),
            PlayerLine = style.PlayerLine is { } playerLine ? Game.Text(playerLine) : "",
            Particles = style.Particles,
            Effects = service.id == ServiceId.KungFuLesson && lesson < GymRules.MaxKungFuLessons ? BoxingGains() : [],
        };
    }

    /// <summary>Collects an earned certificate and shows it as a reward.</summary>
    public void GetCerLogic(int cerId)
    {
        Life.Gym.CollectCertificate(cerId);
        hasCollected = true;
        Refresh();
        Host?.Play("cheer", 3);
        if (Game.GameData.AllCertificates.Find(cerId) is not { } earned) return;
        new GetRewardPanel(Game).ShowItem(true, Life.GetCertificateName(earned), Life.GetCertificateIcon(cerId));
    }

    ServiceCard TrainingCard(Services service)
    {
        var style = TrainingStyle.Of(service.id);
        var person = TrainingStyle.InSportswear(Game.PlayerData);
        var picture = new PosePicture(person, style.Animation, style.PoseSeconds, style.Color, service.sprite);
        return CreateCard(service, Game.Text(SharedTxt.Start), picture.FixedWidth(PictureWidth), ProgressBadge(service));
    }

    /// <summary>The progress towards the next certificate of a training, or null if none is left.</summary>
    Badge? ProgressBadge(Services service)
    {
        var needed = Life.Gym.LessonsForNext(service.id);
        if (needed == 0) return null;
        return new Badge(string.Format(Game.Text(Txt.Certificate), Life.Gym.LessonsIn(service.id), needed), Theme.Gold);
    }

    Row CertificateRow(int certificateId) =>
        NoticeRow(Life.GetCertificateIcon(certificateId), Game.Text(Txt.CertificateWaits), new Button(Game.Text(Txt.TakeIt))
        {
            Name = "gym.certificate",
            Kind = ButtonKind.Good,
            Pressed = () => GetCerLogic(certificateId),
        });

    Row MembershipRow()
    {
        if (Game.PlayerData.hasGymCard) return NoticeRow("ticket", WithCardPrice(Txt.HasCard));
        return NoticeRow("ticket", WithCardPrice(Txt.CardOffer), new Button(Game.Text(Txt.GetCard))
        {
            Name = "gym.card",
            Kind = ButtonKind.Secondary,
            Price = PriceOfWeek,
            RefusalText = Game.Text(Life.Gym.RefusalOfCard(), GymRules.CardPrice),
            Pressed = ConfirmCard,
        });
    }

    string PriceOfWeek => string.Format(Game.Text(Txt.PriceOfWeek), GymRules.CardPrice);

    /// <summary>Asks before buying the card, because it has a weekly fee.</summary>
    void ConfirmCard()
    {
        var terms = $"{WithCardPrice(Txt.CardTerms)}\n{OverspendingWarning.Of(Game, GymRules.CardPrice)}".TrimEnd();
        var cost = new Chip(string.Format(Game.Text(Txt.PriceOfWeek), $"−{GymRules.CardPrice}"), Theme.Bad, "coin");
        new ConfirmDialog("ticket", Theme.Gold, Game.Text(Txt.GetCard), terms, cost,
            new Button(Game.Text(Txt.GetCard)) { Name = "gym.card.buy", Kind = ButtonKind.Secondary, Pressed = BuyCard },
            new Button(Game.Text(SharedTxt.NotNow))).Open(Game);
    }

    /// <summary>Fills in the price of the card, and how many trainings a week repay it.</summary>
    string WithCardPrice(int textId) => string.Format(
        Game.Text(textId), GymRules.CardPrice, Life.Gym.TrainingsToRepayCard, Life.Services.GetServiceName(Life.Gym.DearestTraining));

    void BuyCard()
    {
        if (!Life.Gym.BuyCard()) return;
        Game.Sound.Play(Sfx.Buy);
        Refresh();
        Host?.Play("cheer", 3);
        Host?.Burst(ParticleStyle.Confetti);
    }

    static Row NoticeRow(string icon, string text, Button? action = null) => new Row(Gap.Block)
    {
        new IconTile(icon, IconSize, Theme.Gold),
        new Label(text, TextStyle.Body.Strong).Grow(),
        action,
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));

    /// <summary>The name of a training, with the number of the lesson if its lessons are counted.</summary>
    string TitleOf(Services service, int lesson)
    {
        var name = Life.Services.GetServiceName(service);
        if (lesson <= 0) return name;
        return string.Format(Game.Text(Txt.NameAndLesson), name, lesson);
    }

    /// <summary>What a kung fu lesson adds to the player's values in the boxing game.</summary>
    EffectCaption[] BoxingGains() =>
    [
        new(string.Format(Game.Text(Txt.Stamina), GymRules.StaminaPerKungFuLesson), "medal", Theme.Price),
        new(string.Format(Game.Text(Txt.Punch), GymRules.PunchPerKungFuLesson), "medal", Theme.Price),
    ];

    static class Txt
    {
        public const int Stamina = 735012;
        public const int Punch = 735013;
        public const int NameAndLesson = 69252;
        public const int Certificate = 69253;
        public const int CertificateWaits = 69254;
        public const int TakeIt = 69255;
        public const int CardOffer = 69256;
        public const int GetCard = 69257;
        public const int HasCard = 69258;
        public const int CardTerms = 735011;
        public const int PriceOfWeek = 739667;
        public static readonly int[] Greetings = [69251, 737410, 737411, 737412, .. new TextRange(737530, 8).Ids];
    }
}
