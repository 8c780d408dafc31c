using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Venues;

// What stands on the sheet: the reception, the doctor's offer, or what a healthy role is told.
public sealed partial class HospitalPanel
{
    const int HoursLong = 82017;
    const float OfferHeight = 556;

    /// <summary>The illness, two ways to the doctor, and what waits behind the door.</summary>
    IEnumerable<Element?> Reception(Sick sick)
    {
        yield return new Diagnosis(Game, sick);
        yield return ServiceCard.SideBySide(WayIn(HospitalRules.Queue), WayIn(HospitalRules.SkipQueue));
        yield return new Space();
        yield return new Label(Game.Text(RegisterFirst), TextStyle.Body.Strong, Theme.Soft);
        yield return new Grid(2, Gap.Block).WithChildren(WaysOf(sick).Select(way => Preview(sick, way)));
    }

    /// <summary>The cures, to choose one.</summary>
    IEnumerable<Element?> Cures(Sick sick)
    {
        yield return new Diagnosis(Game, sick);
        yield return new Label(Game.Text(TakeYourPick), TextStyle.Head);
        yield return ServiceCard.SideBySide(WaysOf(sick).Select(way => Cure(sick, way)));
        yield return new Space();
        yield return new Button(Game.Text(NotToday)) { Kind = ButtonKind.Secondary, Pressed = GiveUp }.AlignSelf(Alignment.End);
    }

    IEnumerable<Element?> CheckUp()
    {
        yield return new HealthCheck(Game);
    }

    static IEnumerable<int> WaysOf(Sick sick) => Enumerable.Range(0, Math.Min(2, sick.treatWays.Length));

    ServiceCard WayIn(int type)
    {
        var (fee, hours) = HospitalRules.RegistrationOf(type);
        var isQuick = type == HospitalRules.SkipQueue;
        var picture = isQuick
            ? new Posture(PlayerAppearance.Of(Game.PlayerData), "walk", .3f, Quick, "bolt")
            : new Posture(PlayerAppearance.Of(Game.PlayerData), "doze", 3, Calm, "hourglass");
        return Buy(picture, Game.Text(NameOf(type)), hours, fee, new Button(Game.Text(RegisterIt), small: true)
        {
            Name = $"hospital.register.{type}",
            Pressed = () => Register(type),
        });
    }

    ServiceCard Cure(Sick sick, int way)
    {
        var picture = way == 0
            ? new Posture(PlayerAppearance.Of(Game.PlayerData), "shy", 0, Gentle, "heart")
            : new Posture(PlayerAppearance.Of(Game.PlayerData), "surprised", .4f, Strong, "pill");
        return Buy(picture, Game.Text(sick.treatWays[way]).Trim(), Life.Hospital.HoursOfCure(sick, way), sick.costMoney[way],
            new Button(Game.Text(TreatIt), small: true) { Name = $"hospital.cure.{way}", Pressed = () => showTreatGame(way) });
    }

    ServiceCard Buy(Element picture, string name, int hours, int price, Button button)
    {
        var missing = price - Game.PlayerData.money;
        button.Price = price.ToString();
        if (missing > 0) button.Kind = ButtonKind.Locked;
        return new ServiceCard(Game, picture, name, hours, button, [], missing > 0 ? string.Format(Game.Text(Short), missing) : "")
            .FixedHeight(OfferHeight);
    }

    Row Preview(Sick sick, int way) => new Row(Gap.Tight)
    {
        new Icon("pill", 24, way == 0 ? Gentle : Strong),
        new Label(Game.Text(sick.treatWays[way]).Trim(), TextStyle.Note.Strong).ShrinkToFit().Grow(),
        new Chip($"{Life.Hospital.HoursOfCure(sick, way)}{Game.Text(HoursLong)}".TrimEnd(), Theme.Info, "clock"),
        new Chip($"{sick.costMoney[way]}", Theme.Price, "coin"),
    }.WithSurface(Surfaces.Card, (Gap.Inner, Gap.Tight));
}
