global using LanternStreet.Core.Data;
global using LanternStreet.Core.Rules;
global using LanternStreet.Core.State;
global using LanternStreet.Engine.Storage;
