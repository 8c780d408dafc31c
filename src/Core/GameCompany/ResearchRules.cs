namespace LanternStreet.Core.GameCompany;

/// <summary>What the game company can learn: kinds of game, their contents, qualities, and techniques for engines.</summary>
public sealed class ResearchRules(DataManager life)
{
    const int Learnt = 1;

    /// <summary>The <see cref="GameCompanyInDev.kind"/> of a technique for engines.</summary>
    const int EngineTechKind = 4;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Adds the rows of the tables that the company does not have yet, as in a new company or after an update.</summary>
    internal void AddNewTechs()
    {
        foreach (var row in life.GameData.AllGCTechTrees.Where(row => !Company.techs.Exists(tech => tech.TechId == row.id)))
        {
            Company.techs.Add(new GameCompanyTech
            {
                TechId = row.id,
                kind = row.kind,
                qualityType = row.qualityType,
                qualityPara = row.qualityPara,
                unlock = row.unlock,
            });
        }
        foreach (var row in life.GameData.AllGameEngineTechs.Skip(Company.gameEngineTechs.Count))
        {
            Company.gameEngineTechs.Add(new GameEngineTechs
            {
                TechId = row.id,
                unlock = row.unLockLv < 1 ? Learnt : 0,
                unLockLv = row.unLockLv,
                devCost = row.devCost,
                devDays = row.devDays,
                type = row.type,
                nameId = row.nameId,
                costPoints = row.costPoints,
            });
        }
    }

    /// <summary>Ends the current research. Returns the name of what was learnt.</summary>
    internal string Finish()
    {
        var research = Company.gcInDev;
        if (research.kind == EngineTechKind)
        {
            if (Company.gameEngineTechs.Find(tech => tech.TechId == research.id) is { } engineTech) engineTech.unlock = Learnt;
        }
        else if (Company.techs.Find(tech => tech.TechId == research.id) is { } tech)
        {
            tech.unlock = Learnt;
        }
        Company.gcInDev = new GameCompanyInDev();
        return research.name;
    }
}
