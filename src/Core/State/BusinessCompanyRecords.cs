using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The online shop's money in one month.</summary>
public sealed class BusinessCompanyFundFlu
{
    [Unread] public int year;
    [Unread] public int month;
    public long investIncome;
    public long adIncome;
    public long awardIncome;
    public long sellIncome;
    public long otherIncome;
    public long staffCost;
    public long devCost;
    public long adCost;
    public long investCost;
    public long rentCost;
    public long purchaseCost;
    public long otherCost;
}

/// <summary>The online shop's money in the month or the week that its next report is about.</summary>
public sealed class BusinessCompanyMonthly
{
    [Unread] public int year;
    [Unread] public int month;
    public long financingIncome;
    public long saleIncome;
    public long otherIncome;
    public long staffCost;
    public long purchaseCost;
    public long adCost;
    public long investCost;
    public long rentCost; // of the month only; the week has BusinessCompanyBase.weekRent
    public long otherCost;
}

/// <summary>One kind of goods that the online shop trades.</summary>
public sealed class BusinessCompanyGoods
{
    public int Id;
    public int type;
    public int amount;
    public int mPrice; // market price
    public int pPrice; // purchase price: the mean of the last one and the one before, whatever their quantities
    public double unitCost; // what each unit in stock has cost on average; 0 in older saves, until more is bought
    public int sPrice; // selling price
    public int state; // 1: on sale
    public bool isTakenOff; // it was on sale when all goods were taken off
    public bool isOnlyInCheapSale; // it is on sale only while all goods are sold at their lowest prices
    public bool isKeptOnSale; // the owner has put it on sale although others would earn more without it
    public long orders; // waiting to be shipped
    public List<BusinessCompanyOrders> ordersAtOtherPrices = []; // those among them that were placed before the last change of price
    public double orderRate; // percent
}

/// <summary>Waiting orders for one good that were placed at the same price.</summary>
public sealed class BusinessCompanyOrders
{
    public int price;
    public long orders;
}

/// <summary>The people who do one kind of work in the online shop.</summary>
public sealed class BusinessCompanyStaff
{
    public int Id;
    public int jobId;
    public int salary; // per month and person, in thousands
    public int baseSalary;
    [Unread] public int salaryRate;
    public int stationId;
    [Range(0, 1_000_000)] public int num; // number of people
    public int ability;
    public int abilityLimit;
    public int updays; // days of training left
}

/// <summary>A customer's complaint; both ids are texts.</summary>
public sealed class BusinessComplain
{
    public int userId;
    [Unread] public int show;
    public int infoId;
}
