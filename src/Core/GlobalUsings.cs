global using LanternStreet.Core.Data;
global using LanternStreet.Core.State;
