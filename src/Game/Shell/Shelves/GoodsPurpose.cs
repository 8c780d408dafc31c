namespace LanternStreet.Game.Shell.Shelves;

/// <summary>Says in plain words what a good is for, and when its effects apply.</summary>
static class GoodsPurpose
{
    /// <summary>The text for a good. It is empty if the good's own description says what it is for.</summary>
    public static string TextOf(GameStage game, Shop good)
    {
        var pet = game.DataManager.GetPetDataById(good.shopId);
        var bringsNumber = game.DataManager.Calls.ParentsSendNumber && !game.DataManager.checkPhone();
        return good.shopType switch
        {
            _ when BackpackRules.IsConsumable(good) => game.Text(Txt.Consumable),
            _ when pet != null => Format(Txt.Pet, pet.hp),
            _ when IsSpare(game.DataManager, good) => game.Text(Txt.Spare),
            _ when ComputerRules.IsComputer(good.shopId) =>
                string.Format(game.Text(Txt.Computer), LivingCostRules.InternetCost, BrowsingRules.PricePerHour),
            GoodsKind.Phone => Format(bringsNumber ? Txt.PhoneAndLetter : Txt.Phone, LivingCostRules.PhoneCost),
            GoodsKind.Present when good.close > 0 =>
                Format(Txt.Present, game.DataManager.NpcActions.GainOfGift(good, isLiked: false)),
            GoodsKind.PetFood => game.Text(Txt.PetFood),
            GoodsKind.PetMedicine => Format(Txt.PetMedicine, PetRules.MaxHearts),
            GoodsKind.PetToy => game.Text(Txt.ForPet),
            GoodsKind.StallStock => game.Text(Txt.ForStall),
            GoodsKind.LotteryTicket => string.Format(game.Text(Txt.LotteryTicket), $"{LotteryTicket.GetReward(1):#,0}"),
            GoodsKind.Chair => game.Text(Txt.Chair),
            GoodsKind.Mural or GoodsKind.LargePot => Format(Txt.WorksDuringSleep, SleepRules.MaxHoursOfRelief),
            GoodsKind.Table or GoodsKind.Sheet or GoodsKind.Rug => game.Text(Txt.Decoration),
            GoodsKind.SmallPot => game.Text(Txt.Plant),
            _ => "",
        };

        string Format(int textId, int value) => string.Format(game.Text(textId), value);
    }

    /// <summary>Whether a good is another phone, computer or chair for somebody who has one.</summary>
    static bool IsSpare(DataManager life, Shop good) => !life.checkProp2(good.shopId) && good.shopType switch
    {
        GoodsKind.Phone => life.checkPhone(),
        GoodsKind.Chair => life.PlayerData.chair_id != 0,
        _ => ComputerRules.IsComputer(good.shopId) && life.checkComputer(),
    };

    static class Txt
    {
        public const int Present = 69571;
        public const int ForPet = 69572;
        public const int ForStall = 69573;
        public const int PetFood = 736730;
        public const int PetMedicine = 736731;
        public const int Consumable = 745001;
        public const int Pet = 745002;
        public const int Computer = 745003;
        public const int Phone = 745004;
        public const int PhoneAndLetter = 745090;
        public const int Chair = 745005;
        public const int WorksDuringSleep = 745006;
        public const int Decoration = 745007;
        public const int Spare = 745008;
        public const int LotteryTicket = 746013;
        public const int Plant = 749300;
    }
}
