namespace LanternStreet.Game.Shell.Looks;

/// <summary>The phone on which the player talks: the best one that the player owns.</summary>
public static class OwnedPhone
{
    public static PhoneModel ModelOf(DataManager life) => life switch
    {
        _ when life.checkProp2(GoodsId.SliderPhone) => PhoneModel.Slider,
        _ when life.checkProp2(GoodsId.ClamPhone) => PhoneModel.Clam,
        _ => PhoneModel.Brick,
    };
}
