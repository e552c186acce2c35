global using Dragonship.Data;
global using Dragonship.Engine;
global using Dragonship.Framework;
global using Dragonship.Model;
global using Zu.Combat;

// The combat runtime and the system libraries have types of the same names.
global using AttributeType = Dragonship.Model.AttributeType;
global using Component = Dragonship.Engine.Component;
global using GameFunction = Dragonship.Model.GameFunction;
global using TaskStatus = Dragonship.Model.TaskStatus;
