global using LanternStreet.Engine.Storage;
global using LanternStreet.Game.Shell;
