using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

// The three pages of the sheet: the reception, the choice of a cure, and the health check.
public sealed partial class HospitalPanel
{
    const int MaxCures = 2;
    const float PictureWidth = 300;

    /// <summary>The illness, the two types of registration, and a preview of the cures.</summary>
    IEnumerable<Element?> ReceptionPage(Sick sick)
    {
        yield return new DiagnosisCard(Game, sick);
        yield return RegistrationCard(sick, HospitalRules.Queue);
        yield return RegistrationCard(sick, HospitalRules.SkipQueue);
        yield return new Label(Game.Text(Txt.RegisterFirst), TextStyle.Body.Strong, Theme.Soft);
        yield return new Column(Gap.Tight).WithChildren(CuresOf(sick).Select(cure => CurePreviewRow(sick, cure)));
        yield return AdviceOnMoney(HospitalRules.RegistrationOf(HospitalRules.Queue).Fee + sick.costMoney[GentleCure]);
    }

    /// <summary>The illness and the cures to choose from.</summary>
    IEnumerable<Element?> CuresPage(Sick sick)
    {
        yield return new DiagnosisCard(Game, sick);
        yield return new Label(Game.Text(HospitalRules.Txt.ChooseCure), TextStyle.Head);
        foreach (var cure in CuresOf(sick)) yield return CureCard(sick, cure);
        yield return AdviceOnMoney(sick.costMoney[GentleCure]);
        var decline = new Button(Game.Text(Txt.NotToday)) { Kind = ButtonKind.Secondary, Pressed = ConfirmGivingUp };
        yield return decline.AlignSelf(Alignment.End);
    }

    IEnumerable<Element?> HealthCheckPage()
    {
        yield return new HealthCheckView(Game);
    }

    /// <summary>Says how to come by money, if the player cannot pay for the cheapest cure.</summary>
    Label? AdviceOnMoney(int price) => Game.PlayerData.money >= price
        ? null
        : new Label(string.Format(Game.Text(Txt.WaysToMoney), WorkRules.MinHealth), TextStyle.Body.Strong, Theme.Info);

    static IEnumerable<int> CuresOf(Sick sick) => Enumerable.Range(0, Math.Min(MaxCures, sick.treatWays.Length));

    static SKColor ColorOfCure(int cure) => cure == GentleCure ? GentleCureColor : StrongCureColor;

    string NameOfCure(Sick sick, int cure) => Game.Text(sick.treatWays[cure]).Trim();

    string NameOfRegistration(int type) => Game.Text(type == HospitalRules.SkipQueue ? Txt.SkipQueue : Txt.Queue);

    ServiceCard RegistrationCard(Sick sick, int type)
    {
        var (fee, hours) = HospitalRules.RegistrationOf(type);
        var skipsQueue = type == HospitalRules.SkipQueue;
        var picture = skipsQueue
            ? new PosePicture(PlayerAppearance.Of(Game.PlayerData), "walk", .3f, SkipQueueColor, "bolt")
            : new PosePicture(PlayerAppearance.Of(Game.PlayerData), "doze", 3, QueueColor, "hourglass");
        // Nobody registers without a cure, and the cheapest follows on the same day unless the wait lasts until after midnight.
        var later = Game.PlayerData.hour + hours < DataManager.HoursPerDay ? sick.costMoney[GentleCure] : 0;
        return PricedCard(picture, NameOfRegistration(type), hours, fee, later, new Button(Game.Text(Txt.Register))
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
        var button = new Button(Game.Text(Txt.TreatMe))
        {
            Name = $"hospital.cure.{cure}",
            Pressed = () => showTreatGame(cure),
        };
        var hours = Life.Hospital.HoursOfCure(sick, cure);
        var effect = new EffectCaption(Game.Text(Txt.EndsIllness), "pulse", Theme.Good);
        return PricedCard(picture, NameOfCure(sick, cure), hours, sick.costMoney[cure], later: 0, button, effect);
    }

    /// <param name="later">What follows from it today, and counts for the warning too.</param>
    ServiceCard PricedCard(
        Element picture, string name, int hours, int price, int later, Button button, params EffectCaption[] effects)
    {
        var missing = price - Game.PlayerData.money;
        button.Price = price.ToString();
        if (missing > 0) button.Kind = ButtonKind.Locked;
        var refusal = missing > 0 ? string.Format(Game.Text(SharedTxt.CoinsMissing), missing) : null;
        var note = refusal ?? OverspendingWarning.Of(Game, price + later) ?? "";
        return new ServiceCard(Game, picture.FixedWidth(PictureWidth), name, hours, button, effects, note);
    }

    Element CurePreviewRow(Sick sick, int cure)
    {
        var hours = Life.Hospital.HoursOfCure(sick, cure);
        // The most that it can be, because the two types of registration end at different hours.
        var lostPay = new[] { HospitalRules.Queue, HospitalRules.SkipQueue }
            .Select(type => Life.Work.PayLostIn(hours, startingIn: HospitalRules.RegistrationOf(type).Hours))
            .MaxBy(loss => loss.Quiet);
        return new Row(Gap.Tight).WithChildren(
        [
            new Icon("pill", 24, ColorOfCure(cure)),
            new Label(NameOfCure(sick, cure), TextStyle.Body.Strong).Grow(),
            DurationText.HoursChip(Game, hours),
            .. DurationText.LostPayChips(Game, lostPay),
            new Chip($"−{sick.costMoney[cure]}", Theme.Price, "coin"),
        ]).WithSurface(Surfaces.Card, (Gap.Inner, Gap.Tight));
    }
}
