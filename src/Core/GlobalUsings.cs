global using LanternStreet.Core.Data;
global using LanternStreet.Core.Ids;
global using LanternStreet.Core.State;
