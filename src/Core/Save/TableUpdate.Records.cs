namespace LanternStreet.Core.Save;

// Records of the saved state that name a row, and may hold a few of its columns.
sealed partial class TableUpdate
{
    /// <summary>Removes the records whose rows have left the table. The money in a course, an investment or a stock comes back.</summary>
    void RemoveRecords()
    {
        player.npcs.RemoveAll(npc => tables.AllContacts.Find(npc.id) == null);
        player.myJobAwards.RemoveAll(award => tables.AllJobAwards.Find(award.id) == null);
        player.books.RemoveAll(book => tables.AllBooks.Find(book.id) == null);
        player.propList.RemoveAll(prop => tables.AllGoods.Find(prop.propId) == null);
        player.propList2.RemoveAll(prop => tables.AllGoods.Find(prop.propId) == null);
        player.shopGoods.RemoveAll(stock => tables.AllGoods.Find(stock.id) == null);
        player.myWeekTasks.RemoveAll(task => tables.AllWeekTasks.Find(task.id) == null);
        player.myNewsInvests.RemoveAll(offer => tables.AllInvests.Find(offer.id) == null);
        player.myNewsInvests2.RemoveAll(offer => tables.AllInvests.Find(offer.id) == null);
        foreach (var kind in FurnitureSlots.Kinds)
        {
            ref var goodsId = ref FurnitureSlots.Of(player, kind);
            if (tables.AllGoods.Find(goodsId) == null) goodsId = 0;
        }
        foreach (var npc in player.npcs)
        {
            // Today's topics are drawn anew if the contact no longer likes any of them.
            var likedTopics = tables.AllContacts.Find(npc.id)!.likeId;
            npc.dullTopics.RemoveAll(likedTopics.Contains);
            if (!npc.offeredTopics.Exists(likedTopics.Contains)) npc.offeredTopics.Clear();
            npc.offeredTopics.RemoveAll(id => tables.AllChatLikes.Find(id) == null);
            npc.offeredDates.RemoveAll(id => tables.AllOutingKinds.Find(id) == null);
        }
        if (player.journey is { } journey && !(journey.days <= tables.AllTravels.Find(journey.travelId)?.costDays)) player.journey = null;
        if (player.job == null || tables.AllSences.Find(player.job.sceneId) == null) player.isEmployee = false;
        if (player.pet_dog is { } dog && tables.AllPets.Find(dog.id) == null) player.pet_dog = null;
        if (player.pet_cat is { } cat && tables.AllPets.Find(cat.id) == null) player.pet_cat = null;

        // Without its row, a course can neither be continued nor make room for another.
        if (player.cer is { } course && tables.AllCertificates.Find(course.id) == null)
        {
            player.cer = null;
            life.Earn(course.costMoney, Booking.Windfall);
        }
        foreach (var invest in player.myInvests.FindAll(invest => tables.AllInvests.Find(invest.id) == null))
        {
            player.myInvests.Remove(invest);
            life.Earn(invest.cost, Booking.InvestmentSale);
        }
        foreach (var stock in player.ListedStocks.FindAll(stock => stock.id != StockId.OwnCompany && RowOf(stock) == null))
        {
            life.Stocks.SellLogic(stock.id, life.Stocks.BlocksHeld(stock.id));
            player.ListedStocks.Remove(stock);
        }
        foreach (var staff in player.gameCompanyBase.staffs.FindAll(staff => tables.AllStaffs.Find(staff.Id) == null))
            life.Staff.Resign(staff);
        foreach (var kind in player.businessCompanyBase.staffs.FindAll(kind => tables.AllBusinessStaffs.Find(kind.Id) == null))
            life.ShopStaff.Remove(kind);
    }

    /// <summary>Updates the records that hold columns of their rows.</summary>
    void UpdateRecords()
    {
        UpdateHome();
        foreach (var pet in life.Pets.All) pet.pressValue = tables.AllPets.Find(pet.id)!.pressValue;
        foreach (var task in player.myWeekTasks) task.maxValue = tables.AllWeekTasks.Find(task.id)!.limit;

        // A story may have put a good on sale in this life.
        foreach (var stock in player.shopGoods) stock.onSale = Math.Max(stock.onSale, tables.AllGoods.Find(stock.id)!.onSale);

        foreach (var stock in player.ListedStocks)
        {
            // A price at the new floor would take the stock off the market, and the shares would be lost.
            if (RowOf(stock) is not { } row || stock.PriceRealTime <= row.PriceFloor) continue;
            stock.PriceFloor = row.PriceFloor;
            stock.PriceCap = row.PriceCap;
        }

        foreach (var kind in player.businessCompanyBase.staffs)
        {
            kind.Id = CurrentIdOf(kind);
            ShopStaffRules.ReadRow(kind, tables.AllBusinessStaffs.Find(kind.Id)!);
        }
        foreach (var line in player.businessCompanyBase.goods)
        {
            if (tables.AllBusinessSupplys.Find(line.Id) is not { } row) continue;
            line.type = row.type;
            ShopStockRules.SetMarketPrice(line, row.price);
        }

        // These lists are empty until a company is founded or its office is entered.
        if (player.myCompanyTasks.Count > 0) UpdateCompanyTasks();
        if (player.gameCompanyBase.techs.Count > 0) life.Research.UpdateTechs();
        RecordAnswerAboutKnocks();
    }

    /// <summary>
    /// Lets the shop's stories go on. Until version 1.9.0, the first of them did not record the answer, to which all others return.
    /// </summary>
    void RecordAnswerAboutKnocks()
    {
        var queue = life.CompanyEventQueue;
        var isTold = player.triggeredBaseEventControlID.Contains(BaseEventControlId.KnocksForSale)
            && !player.waitingBaseEvents.Contains(BaseEventControlId.KnocksForSale)
            && player.runningEvent?.triggerId != BaseEventControlId.KnocksForSale;
        if (!isTold || queue.checkTriggeredBaseEventTrend(BaseEventId.KnocksSold) || queue.checkTriggeredBaseEventTrend(BaseEventId.KnocksFree))
            return;
        if (tables.AllBaseEvents.Find(BaseEventId.KnocksFree) is { } answer) queue.AddTriggeredBaseEventTrendID(answer);
    }

    /// <summary>
    /// The id of a kind of people in the shop. Keeper and marketer had each other's until version 1.7.0, and the next three versions took
    /// the keeper of a shop from version 1.3.0 for a second marketer. So the first who does marketing is the marketer.
    /// </summary>
    int CurrentIdOf(BusinessCompanyStaff kind)
    {
        if (kind.Id is not (BusinessStaffId.Keeper or BusinessStaffId.Marketer)) return kind.Id;
        var marketer = player.businessCompanyBase.staffs.Find(other => other.jobId == ShopJob.Marketing);
        return kind == marketer ? BusinessStaffId.Marketer : BusinessStaffId.Keeper;
    }

    /// <summary>Moves a player whose home has left the table to the nearest one of the same kind.</summary>
    void UpdateHome()
    {
        if (player.myHouse.id == 0 || tables.AllHouses.Find(player.myHouse.id) != null) return;
        var home = tables.AllHouses
            .Where(house => house.IsForRent != player.hasHome)
            .MinBy(house => Math.Abs(house.id - player.myHouse.id));
        player.myHouse = new MyHouse { id = home?.id ?? 0 };
    }

    void UpdateCompanyTasks() => player.myCompanyTasks =
    [
        .. tables.AllCompanyTasks.Select(row => new MyCompanyTask
        {
            id = row.id,
            type = row.type,
            status = player.myCompanyTasks.Find(task => task.id == row.id)?.status ?? CompanyTaskStatus.Open,
        }),
    ];

    Stock? RowOf(ListedStock stock) => tables.AllStocks.Find(stock.id);
}
