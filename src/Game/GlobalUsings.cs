global using System.Numerics;
global using Brevane.Engine.Composition;
global using Brevane.Engine.Ecs;
global using Brevane.Engine.Scenes;
global using Brevane.Engine.Signals;
global using Brevane.Tarnwick.Data.ECS;
global using Brevane.Tarnwick.Installers;
global using Brevane.Toolkit;
// The drawing one: the other is never needed here.
global using Plane = Brevane.Engine.Drawing.Plane;
