// Compiled into every project that uses Core.
global using LanternStreet.Core.Career;
global using LanternStreet.Core.Companies;
global using LanternStreet.Core.Data;
global using LanternStreet.Core.Ecommerce;
global using LanternStreet.Core.Events;
global using LanternStreet.Core.Exam;
global using LanternStreet.Core.Finance;
global using LanternStreet.Core.GameCompany;
global using LanternStreet.Core.Ids;
global using LanternStreet.Core.Life;
global using LanternStreet.Core.MiniGames;
global using LanternStreet.Core.Rules;
global using LanternStreet.Core.Shopping;
global using LanternStreet.Core.Social;
global using LanternStreet.Core.State;
global using LanternStreet.Core.Street;
