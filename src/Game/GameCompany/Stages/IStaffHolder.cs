namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>A node that shows an employee, who can be dragged from it to a seat.</summary>
interface IStaffHolder
{
    GameCompanyStaff? Staff { get; }
}
