using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Venues;

// The three pages of the sheet: the reception, the choice of a cure, and the health check.
public sealed partial class HospitalPanel
{
    const int MaxCures = 2;
    const float CardHeight = 556;

    /// <summary>The illness, the two types of registration, and a preview of the cures.</summary>
    IEnumerable<Element?> ReceptionPage(Sick sick)
    {
        yield return new DiagnosisCard(Game, sick);
        yield return ServiceCard.InGrid(RegistrationCard(HospitalRules.Queue), RegistrationCard(HospitalRules.SkipQueue));
        yield return new Space();
        yield return new Label(Game.Text(Txt.RegisterFirst), TextStyle.Body.Strong, Theme.Soft);
        yield return new Grid(2, Gap.Block).WithChildren(CuresOf(sick).Select(cure => CurePreviewRow(sick, cure)));
    }

    /// <summary>The illness and the cures to choose from.</summary>
    IEnumerable<Element?> CuresPage(Sick sick)
    {
        yield return new DiagnosisCard(Game, sick);
        yield return new Label(Game.Text(Txt.TakeYourPick), TextStyle.Head);
        yield return ServiceCard.InGrid(CuresOf(sick).Select(cure => CureCard(sick, cure)));
        yield return new Space();
        var decline = new Button(Game.Text(Txt.NotToday)) { Kind = ButtonKind.Secondary, Pressed = GiveUp };
        yield return decline.AlignSelf(Alignment.End);
    }

    IEnumerable<Element?> HealthCheckPage()
    {
        yield return new HealthCheckView(Game);
    }

    static IEnumerable<int> CuresOf(Sick sick) => Enumerable.Range(0, Math.Min(MaxCures, sick.treatWays.Length));

    static SKColor ColorOfCure(int cure) => cure == GentleCure ? GentleCureColor : StrongCureColor;

    string NameOfCure(Sick sick, int cure) => Game.Text(sick.treatWays[cure]).Trim();

    string NameOfRegistration(int type) => Game.Text(type == HospitalRules.SkipQueue ? Txt.SkipQueue : Txt.Queue);

    ServiceCard RegistrationCard(int type)
    {
        var (fee, hours) = HospitalRules.RegistrationOf(type);
        var skipsQueue = type == HospitalRules.SkipQueue;
        var picture = skipsQueue
            ? new PosePicture(PlayerAppearance.Of(Game.PlayerData), "walk", .3f, SkipQueueColor, "bolt")
            : new PosePicture(PlayerAppearance.Of(Game.PlayerData), "doze", 3, QueueColor, "hourglass");
        return PricedCard(picture, NameOfRegistration(type), hours, fee, new Button(Game.Text(Txt.Register), small: true)
        {
            Name = $"hospital.register.{type}",
            Pressed = () => Register(type),
        });
    }

    ServiceCard CureCard(Sick sick, int cure)
    {
        var picture = cure == GentleCure
            ? new PosePicture(PlayerAppearance.Of(Game.PlayerData), "shy", 0, GentleCureColor, "heart")
            : new PosePicture(PlayerAppearance.Of(Game.PlayerData), "surprised", .4f, StrongCureColor, "pill");
        var button = new Button(Game.Text(Txt.TreatMe), small: true)
        {
            Name = $"hospital.cure.{cure}",
            Pressed = () => showTreatGame(cure),
        };
        return PricedCard(picture, NameOfCure(sick, cure), Life.Hospital.HoursOfCure(sick, cure), sick.costMoney[cure], button);
    }

    ServiceCard PricedCard(Element picture, string name, int hours, int price, Button button)
    {
        var missing = price - Game.PlayerData.money;
        button.Price = price.ToString();
        if (missing > 0) button.Kind = ButtonKind.Locked;
        var refusal = missing > 0 ? string.Format(Game.Text(SharedTxt.CoinsMissing), missing) : "";
        return new ServiceCard(Game, picture, name, hours, button, [], refusal).FixedHeight(CardHeight);
    }

    Row CurePreviewRow(Sick sick, int cure) => new Row(Gap.Tight)
    {
        new Icon("pill", 24, ColorOfCure(cure)),
        new Label(NameOfCure(sick, cure), TextStyle.Note.Strong).ShrinkToFit().Grow(),
        new Chip($"{Life.Hospital.HoursOfCure(sick, cure)}{Game.Text(SharedTxt.Hours)}".TrimEnd(), Theme.Info, "clock"),
        new Chip($"{sick.costMoney[cure]}", Theme.Price, "coin"),
    }.WithSurface(Surfaces.Card, (Gap.Inner, Gap.Tight));
}
