global using Dragonship.Battle;
global using Dragonship.Data;
global using Dragonship.Engine;
global using Dragonship.Framework;
global using Dragonship.MiniGames;
global using Dragonship.Model;
global using Dragonship.Platform;
global using Dragonship.Sea;
global using Dragonship.UI.Activities;
global using Dragonship.UI.Cabins;
global using Dragonship.UI.Crew;
global using Dragonship.UI.Dungeons;
global using Dragonship.UI.Hold;
global using Dragonship.UI.Main;
global using Dragonship.UI.Results;
global using Dragonship.UI.Rewards;
global using Dragonship.UI.Ship;
global using Dragonship.UI.Shop;
global using Dragonship.UI.Voyage;
global using Zu.Combat;

// The combat runtime and the system libraries have types of the same names.
global using AttributeComponent = Dragonship.Battle.AttributeComponent;
global using AttributeType = Dragonship.Model.AttributeType;
global using Component = Dragonship.Engine.Component;
global using EventComponent = Dragonship.Battle.EventComponent;
global using GameFunction = Dragonship.Model.GameFunction;
global using TaskStatus = Dragonship.Model.TaskStatus;
