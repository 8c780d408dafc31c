global using LanternStreet.Engine.Drawing;
global using LanternStreet.Engine.Effects;
global using LanternStreet.Engine.Figures;
global using LanternStreet.Engine.Interface;
global using LanternStreet.Engine.Scene;
global using LanternStreet.Engine.Text;
global using LanternStreet.Game.Shell;
global using SkiaSharp;
