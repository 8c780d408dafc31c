namespace LanternStreet.Core.GameCompany;

/// <summary>What the boss can do for the game company's people and games with <see cref="BossBoostRules"/>.</summary>
public sealed class StudioBoostRules(DataManager life)
{
    public const int MoodGain = 50;
    public const int MoodDays = 5;
    public const int AbilityGain = 200;

    /// <summary>The surplus from which the office shows an attribute as ample.</summary>
    const int AmpleSurplus = 100;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Whether the boss has enough attributes to spare for any help that is possible now.</summary>
    public bool CanHelp => RefusalOfMood() == null || RefusalOfAbility() == null || RefusalOfSales() == null;

    /// <summary>Whether an attribute of the boss is far above what the company needs.</summary>
    public bool IsAmple(AttributeKind kind) => life.WorkWeek.SpareAttributes[kind] >= AmpleSurplus;

    /// <summary>The games that are neither advertised nor in the spotlight.</summary>
    public IEnumerable<OnSaleProject> GamesToPromote =>
        Company.onSaleProjects.Where(game => game is { AttrDays: 0, ADDays: 0 });

    /// <summary>The reason why no game can be put in the spotlight, or null.</summary>
    public Refusal? RefusalOfSales()
    {
        if (life.BossBoosts.RefusalForThisWeek(AttributeKind.Social) is { } refusal) return refusal;
        if (Company.onSaleProjects.Count == 0) return Refusal.OfStudio(GameCommonTxt.NoGameOnSale);
        return GamesToPromote.Any() ? null : Refusal.Of(Txt.AllGamesPromoted);
    }

    /// <summary>Puts a game in the spotlight for the rest of the week.</summary>
    public void UpSales(OnSaleProject game)
    {
        if (RefusalOfSales() != null || !GamesToPromote.Contains(game)) return;
        life.BossBoosts.Pay(AttributeKind.Social);
        game.AttrDays = life.DaysLeftInWeek;
    }

    /// <summary>The reason why the people cannot be cheered up, or null.</summary>
    public Refusal? RefusalOfMood()
    {
        if (Company.staffs.Count == 0) return Refusal.Of(Txt.NoStaff);
        if (Company.staffMpDays != 0) return Refusal.OfStudio(GameCommonTxt.IsCheerful);
        return life.BossBoosts.RefusalOf(AttributeKind.Passion);
    }

    public void UpStaffMp()
    {
        if (RefusalOfMood() != null) return;
        life.BossBoosts.Pay(AttributeKind.Passion);
        Company.staffMpDays = MoodDays;
        foreach (var staff in Company.staffs)
        {
            staff.mpTemp = MoodGain;
            StaffRules.changeMp(staff, MoodGain);
        }
    }

    /// <summary>The reason why the people cannot be made more able, or null.</summary>
    public Refusal? RefusalOfAbility()
    {
        if (Company.staffs.Count == 0) return Refusal.Of(Txt.NoStaff);
        if (Company.staffAbilityDays != 0) return Refusal.OfStudio(GameCommonTxt.IsSharp);

        // It would end before anybody works again. Only research that asks for more ability can still begin.
        var research = life.Research;
        var helpsResearch = research.Needpoints() > 0 && research.RefusalOfResearch() == null;
        if (Company.visitWeek == StudioWeekState.Over && !helpsResearch) return BossBoostRules.WeekIsOver;
        return life.BossBoosts.RefusalForThisWeek(AttributeKind.Iq);
    }

    public void UpStaffAbility()
    {
        if (RefusalOfAbility() != null) return;
        life.BossBoosts.Pay(AttributeKind.Iq);
        Company.staffAbilityDays = life.DaysLeftInWeek;
        foreach (var staff in Company.staffs)
        {
            staff.abilityTemp = AbilityGain;
            staff.ability += AbilityGain;
        }
    }

    /// <summary>Daily: counts the effects down, and takes back those that end.</summary>
    internal void gameCompanyStaffOtherLogic()
    {
        if (Company.staffMpDays > 0 && --Company.staffMpDays == 0)
        {
            foreach (var staff in Company.staffs)
            {
                StaffRules.changeMp(staff, -staff.mpTemp);
                staff.mpTemp = 0;
            }
        }
        if (Company.staffAbilityDays > 0 && --Company.staffAbilityDays == 0)
        {
            foreach (var staff in Company.staffs)
            {
                staff.ability = Math.Max(staff.ability - staff.abilityTemp, 0);
                staff.abilityTemp = 0;
            }
        }
    }

    static class Txt
    {
        public const int AllGamesPromoted = 14028;
        public const int NoStaff = 766258;
    }

    static class GameCommonTxt
    {
        public const int IsCheerful = 43308;
        public const int IsSharp = 43309;
        public const int NoGameOnSale = 50071;
    }
}
