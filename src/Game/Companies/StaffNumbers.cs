namespace LanternStreet.Game.Companies;

/// <summary>Creates the numbers by which the lists compare employees and applicants.</summary>
static class StaffNumbers
{
    const float MaxTalent = 90;

    static readonly SKColor AbilityColor = Colors.Rgb(0x4f94e8);
    static readonly SKColor DiligenceColor = Colors.Rgb(0x2fb583);
    static readonly SKColor HealthColor = Colors.Rgb(0x57b86b);
    static readonly SKColor TalentColor = Colors.Rgb(0x9a6fd8);
    static readonly SKColor MoodColor = Colors.Rgb(0xf5a623);
    static readonly SKColor LoyaltyColor = Colors.Rgb(0xea5570);

    /// <summary>The numbers of an employee.</summary>
    public static IEnumerable<StaffNumber> Of(GameStage game, GameCompanyStaff staff)
    {
        yield return Ability(game, staff.ability);
        yield return new StaffNumber(game.StudioText(StaffGameCommonTxt.Health), $"{staff.hp}", (float)staff.hp / StaffRules.MaxHp, HealthColor);
        yield return new StaffNumber(game.StudioText(StaffGameCommonTxt.Mood), $"{staff.mp}", (float)staff.mp / StaffRules.MaxMp, MoodColor)
        {
            IsWarning = staff.mp <= StaffRules.LowMood,
        };
        yield return new StaffNumber(
            game.StudioText(StaffGameCommonTxt.Loyalty), $"{staff.loyalty}", (float)staff.loyalty / StaffRules.MaxLoyalty, LoyaltyColor)
        {
            IsWarning = staff.loyalty < StaffTalkRules.SafeLoyalty,
        };
    }

    public static StaffNumber Ability(GameStage game, int ability) =>
        new(game.StudioText(StaffGameCommonTxt.Ability), $"{ability:#,0}", (float)ability / TrainingRules.MaxAbility, AbilityColor);

    public static StaffNumber Diligence(GameStage game, int diligence) =>
        new(game.StudioText(StaffGameCommonTxt.Diligence), $"{diligence}", (float)diligence / TrainingRules.MaxDiligence, DiligenceColor);

    /// <summary>How much a course of the same kind teaches this person, compared with somebody without talent.</summary>
    public static StaffNumber Talent(GameStage game, int talent) =>
        new(game.Text(Txt.Talent), $"×{TrainingRules.GainFactorOf(talent)}", talent / MaxTalent, TalentColor);

    static class Txt
    {
        public const int Talent = 11518;
    }
}
