global using LanternStreet.Engine.Storage;
